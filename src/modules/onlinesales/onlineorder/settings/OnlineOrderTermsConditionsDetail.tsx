import { useState } from 'react';
import { Text } from 'react-native';
import { UPDATE_ONLINE_STORE_SETTING_ACTION } from '@/actions/ServiceFacade';
import {
  FormScreen,
  HtmlEditor,
  ModalConfirm,
  SideButton,
  useMay,
  useSingleFlight,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';

export function OnlineOrderTermsConditionsDetail() {
  const { modGlobal, modOnlineOrder } = language;
  const { dataSetting, reload } = useParams('ONLINE_ORDER_NAVIGATOR', 'ONLINE_ORDER_STORE_TNC_DETAIL_SCREEN');
  const { goBack } = useStack('ONLINE_ORDER_NAVIGATOR');
  const isLocked = !useMay('online_order_setting')('update');
  const template = dataSetting.tnc_store_default?.content ?? '';
  const [start] = useState(dataSetting.tnc_store_content || template);
  const [text, setText] = useState(start);
  const [isAsking, setAsking] = useState(false);

  const save = (tnc_store_content: string) =>
    UPDATE_ONLINE_STORE_SETTING_ACTION({ enable_tnc_store: 1, tnc_store_content });

  const [takeTemplate] = useSingleFlight(async () => {
    if (!(await save(template)).status) return;
    reload?.();
    goBack();
  });

  return (
    <FormScreen onSave={() => save(text)} isLocked={isLocked}>
      {!isLocked && (
        <SideButton
          title={modGlobal.template}
          iconBefore={{ name: 'file-text' }}
          disabled={!template}
          onPress={() => setAsking(true)}
        />
      )}
      <HtmlEditor start={start} onChange={setText} isLocked={isLocked} />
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
