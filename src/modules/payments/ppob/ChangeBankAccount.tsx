import { Image } from 'expo-image';
import { useState } from 'react';
import { DOWNLOAD_PPOB_ADDENDUM_ACTION, GET_PPOB_ADDENDUM_EXAMPLE_ACTION } from '@/actions/ServiceFacade';
import { FormHeader, Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AddendumPage } from '../AddendumPage';

export function ChangeBankAccount() {
  const [example, setExample] = useState<string>();
  const { modMarketplace: texts, modSettlement } = language;
  const close = () => setExample(undefined);
  return (
    <AddendumPage
      intro={texts.changeBankAcc}
      steps={[
        texts.changeBankAcc1,
        texts.changeBankAcc2,
        texts.changeBankAcc3,
        texts.changeBankAcc4,
        texts.changeBankAcc5,
      ]}
      outro={texts.changeBankAcc6}
      onDownload={DOWNLOAD_PPOB_ADDENDUM_ACTION}
      onExample={async () => {
        const { status, data } = await GET_PPOB_ADDENDUM_EXAMPLE_ACTION();
        if (status && data.image_lg) setExample(data.image_lg);
      }}
    >
      <Modal place="tall" isVisible={example !== undefined} onClose={close}>
        <FormHeader title={modSettlement.addendumEx} onClose={close} isShadow={false} />
        <Image source={{ uri: example }} contentFit="contain" style={{ flex: 1, margin: 12 }} />
      </Modal>
    </AddendumPage>
  );
}
