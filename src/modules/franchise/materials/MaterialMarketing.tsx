import { GET_MATERIAL_MARKETING_ACTION } from '@/actions/ServiceFacade';
import { ListScreen, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { MarketingCard } from '../MaterialCard';
import { newestFirst } from '../newestFirst';
import { MaterialNotice } from './MaterialNotice';

const STACK = 'FRANCHISE_MATERIAL_MARKETING_NAVIGATOR';

export function MaterialMarketingScreen() {
  const list = usePagedList(GET_MATERIAL_MARKETING_ACTION, {
    query: { ...newestFirst, search: '' },
    reloadOnFocus: true,
  });
  return (
    <ListScreen
      list={list}
      empty={language.materialMarketingNotFound}
      count="materialMarketing"
      top={<MaterialNotice name="material_marketing" text={language.infoMaterialMarketing} />}
      search
      isLow
      isPatient={false}
      onAdd={() => NavigationService.navigate(STACK, { screen: 'ADD_MATERIAL_MARKETING_SCREEN' })}
      addLabel="addMaterialMarketing"
    >
      {(item) => (
        <MarketingCard
          item={item}
          onPress={() =>
            NavigationService.navigate(STACK, { screen: 'EDIT_MATERIAL_MARKETING_SCREEN', params: { item } })
          }
        />
      )}
    </ListScreen>
  );
}
