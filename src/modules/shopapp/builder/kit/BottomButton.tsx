import { Foot, FootButton, FootSideButton } from '@/components/SharedComponents';
import { GREEN1 } from '@/theme';

type Props = {
  labelLeft: string;
  actionLeft: () => void;
  labelRight: string;
  actionRight: () => void;
  disabledRight?: boolean;
};

/** The two buttons at the bottom of the builder's pages and dialogs. */
export const BottomButton = (props: Props) => (
  <Foot>
    <FootSideButton title={props.labelLeft} onPress={props.actionLeft} />
    <FootButton
      title={props.labelRight}
      disabled={props.disabledRight}
      onPress={props.actionRight}
      color={GREEN1}
    />
  </Foot>
);
