import { useState, type ComponentProps, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import {
  ChoiceRow,
  Foot,
  FootButton,
  Input,
  ModalConfirm,
  Page,
  useSingleFlight,
  useStack,
  useUnsaved,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import type { Market } from './markets';

type Props<Reason> = {
  market: Market;
  /** The order, so that a rejection whose answer was lost isn't sent again. */
  record: ComponentProps<typeof Page>['record'];
  canReject: boolean;
  reasons?: Reason[];
  labelOf: (reason: Reason) => string;
  notice?: ReactNode;
  heading: string;
  placeholder: string;
  /** Confirmation text shown before the rejection is sent. */
  confirmation?: string;
  send: (reason: Reason, comment: string) => Promise<{ status: boolean }>;
};

/** Rejects an order with one of the marketplace's reasons and an optional comment. */
export function RejectForm<Reason>({ market, reasons = [], confirmation, send, ...props }: Props<Reason>) {
  const { goBack } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const [chosen, setChosen] = useState<Reason>();
  const [comment, setComment] = useState('');
  useUnsaved(comment !== '');
  const [isConfirming, setConfirming] = useState(false);

  const [reject, isSending] = useSingleFlight(async () => {
    if (chosen && (await send(chosen, comment.trim())).status) goBack();
  });

  return (
    <>
      <Page
        record={props.record}
        foot={
          <Foot>
            <FootButton
              title={language.modMarketplace.rejectOrder}
              color={market.color}
              disabled={!chosen || isSending || !props.canReject}
              onPress={() => (confirmation ? setConfirming(true) : void reject())}
            />
          </Foot>
        }
      >
        {props.notice}
        <Text role="heading" style={TextStyles.bold}>
          {props.heading}
        </Text>
        <View role="radiogroup">
          {reasons.map((reason, index) => (
            <ChoiceRow
              key={index}
              title={props.labelOf(reason)}
              isChosen={reason === chosen}
              onPress={() => setChosen(reason)}
            />
          ))}
        </View>
        <Input multiline placeholder={props.placeholder} value={comment} onChangeText={setComment} />
      </Page>
      <ModalConfirm
        delay={500}
        isVisible={isConfirming}
        onClose={() => setConfirming(false)}
        onConfirm={() => void reject()}
        text={confirmation}
      />
    </>
  );
}
