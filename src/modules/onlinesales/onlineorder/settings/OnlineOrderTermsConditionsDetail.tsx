/*
 * Edits the store's terms as HTML, starting from the saved text or, if there is none, from the
 * default template. There are two ways to save, and both go through the same updater: the form
 * sends the draft, and the confirmed template button sends the template in its place and then
 * leaves the screen.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import type { OnlineOrderSettingRecord } from '@/actions/ServiceFacade';
import {
  FormScreen,
  HtmlEditor,
  ModalConfirm,
  SideButton,
  useDraft,
  useMay,
  useSingleFlight,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { changing } from '@/services/update';
import { TextStyles } from '@/theme';
import { savingTogether } from '../useOnlineSettings';

/**
 * An empty saved text falls back to the template just as a null one does. With neither, the result
 * is an empty string.
 */
const termsOf = ({ tnc_store_content, tnc_store_default }: OnlineOrderSettingRecord) => ({
  tnc_store_content: tnc_store_content || (tnc_store_default?.content ?? ''),
});

/** The store's own terms are in force once they have been saved. */
const saveTerms = savingTogether({
  values: termsOf,
  body: (terms) => ({ enable_tnc_store: 1, ...terms }),
});

export function OnlineOrderTermsConditionsDetail() {
  const { modGlobal, modOnlineOrder } = language;
  const { dataSetting } = useParams('ONLINE_ORDER_NAVIGATOR', 'ONLINE_ORDER_STORE_TNC_DETAIL_SCREEN');
  const { goBack } = useStack('ONLINE_ORDER_NAVIGATOR');
  const isLocked = !useMay('online_order_setting')('update');
  const template = dataSetting.tnc_store_default?.content ?? '';
  // Kept in state so that the draft and the editor share one starting text for as long as the
  // screen lives, even if the params change.
  const [start] = useState(termsOf(dataSetting));
  const draft = useDraft(start);
  const [isAsking, setAsking] = useState(false);

  // Runs as a single flight, because two overlapping runs could each go back and leave one screen
  // too many.
  const [takeTemplate] = useSingleFlight(async () => {
    // The template goes straight to the save and does not touch the draft, so after a failure the
    // user's edited text is still there.
    const { status } = await saveTerms(changing({ tnc_store_content: template }));
    if (status) goBack();
  });

  return (
    <FormScreen onSave={() => saveTerms(draft)} isLocked={isLocked}>
      {!isLocked && (
        <SideButton
          title={modGlobal.template}
          iconBefore={{ name: 'file-text' }}
          disabled={!template}
          onPress={() => setAsking(true)}
        />
      )}
      <HtmlEditor
        start={start.tnc_store_content}
        onChange={(tnc_store_content) => draft.set({ tnc_store_content })}
        isLocked={isLocked}
      />
      <ModalConfirm
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        delay={350}
        onConfirm={() => void takeTemplate()}
        btnYesText={modOnlineOrder.useTemplate}
        content={() => (
          <Text style={[TextStyles.regular, { textAlign: 'center' }]}>
            {modOnlineOrder.confirmTemplateTNC}{' '}
            <Text style={TextStyles.bold}>{modOnlineOrder.willNotSaved}</Text>
          </Text>
        )}
      />
    </FormScreen>
  );
}
