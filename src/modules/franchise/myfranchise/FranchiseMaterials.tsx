import {
  GET_FRANCHISE_MATERIAL_MARKETING_ACTION,
  GET_FRANCHISE_MATERIAL_TRAINING_ACTION,
  type TrainingMaterialRecord,
} from '@/actions/ServiceFacade';
import { NavigationService } from '@/services/NavigationService';
import { openWebUrl } from '@/services/pages';
import { MarketingList, TrainingList } from '../MaterialLists';

const STACK = 'FRANCHISE_OUTLET_NAVIGATOR';

export const FranchiseMaterialMarketingScreen = () => (
  <MarketingList
    read={GET_FRANCHISE_MATERIAL_MARKETING_ACTION}
    onOpen={(item) =>
      NavigationService.navigate(STACK, {
        screen: 'FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN',
        params: { item },
      })
    }
  />
);

function openTraining({ document_type, source }: TrainingMaterialRecord) {
  if (document_type === 'link') openWebUrl(source);
  else
    NavigationService.navigate(STACK, {
      screen: 'FRANCHISE_PREVIEW_MEDIA_SCREEN',
      params: { item: { source: { uri: source }, ...(document_type === 'pdf' && { isPdf: true }) } },
    });
}

export const FranchiseMaterialTrainingScreen = () => (
  <TrainingList read={GET_FRANCHISE_MATERIAL_TRAINING_ACTION} onOpen={openTraining} />
);
