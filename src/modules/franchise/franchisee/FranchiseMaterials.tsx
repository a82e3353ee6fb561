import {
  GET_FRANCHISE_MATERIAL_MARKETING_ACTION,
  GET_FRANCHISE_MATERIAL_TRAINING_ACTION,
  type TrainingMaterialRecord,
} from '@/actions/ServiceFacade';
import { ListScreen, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { openUrl } from '@/services/pages';
import { MarketingCard, TrainingCard } from '../MaterialCard';
import { newestFirst } from '../newestFirst';

const STACK = 'FRANCHISE_OUTLET_NAVIGATOR';

export function FranchiseMaterialMarketingScreen() {
  const list = usePagedList(GET_FRANCHISE_MATERIAL_MARKETING_ACTION, {
    query: { ...newestFirst, search: '' },
    reloadOnFocus: true,
  });
  return (
    <ListScreen
      list={list}
      empty={language.materialMarketingNotFound}
      count="materialMarketing"
      search
      isLow
      isPatient={false}
    >
      {(item) => (
        <MarketingCard
          item={item}
          onPress={() =>
            NavigationService.navigate(STACK, {
              screen: 'FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN',
              params: { item },
            })
          }
        />
      )}
    </ListScreen>
  );
}

function open({ document_type, source }: TrainingMaterialRecord) {
  if (document_type === 'link') openUrl(source);
  else
    NavigationService.navigate(STACK, {
      screen: 'FRANCHISE_PREVIEW_MEDIA_SCREEN',
      params: { item: { source: { uri: source }, ...(document_type === 'pdf' && { isPdf: true }) } },
    });
}

export function FranchiseMaterialTrainingScreen() {
  const list = usePagedList(GET_FRANCHISE_MATERIAL_TRAINING_ACTION, {
    query: newestFirst,
    reloadOnFocus: true,
  });
  return (
    <ListScreen list={list} empty={language.materialTrainingNotFound} count="materialTraining">
      {(item) => <TrainingCard item={item} onPress={() => open(item)} />}
    </ListScreen>
  );
}
