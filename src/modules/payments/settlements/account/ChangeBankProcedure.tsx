import { DOWNLOAD_ADENDUM_ACTION, GET_EXAMPLE_ADENDUM_ACTION } from '@/actions/ServiceFacade';
import { useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AddendumPage } from '../../AddendumPage';

export function ChangeBankProcedure() {
  const { navigate } = useStack('SETTLEMENT_NAVIGATOR');
  const { adden1, addendum2, addendum3, addendum4, addendum5, ...texts } = language.modSettlement;
  return (
    <AddendumPage
      intro={texts.addendumDesc}
      steps={[adden1, addendum2, addendum3, addendum4, addendum5]}
      outro={texts.emailChange}
      onDownload={DOWNLOAD_ADENDUM_ACTION}
      onExample={async () => {
        const { status, data } = await GET_EXAMPLE_ADENDUM_ACTION();
        if (status && data.image_lg) navigate('ADENDUM_PREVIEW_SETTLEMENT_SCREEN', { image: data.image_lg });
      }}
    />
  );
}
