import { GET_MATERIAL_MARKETING_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { MarketingList } from '../MaterialLists';
import { MaterialNotice } from './MaterialNotice';

const STACK = 'FRANCHISE_MATERIAL_MARKETING_NAVIGATOR';

export const MaterialMarketingScreen = () => (
  <MarketingList
    read={GET_MATERIAL_MARKETING_ACTION}
    top={<MaterialNotice name="material_marketing" text={language.infoMaterialMarketing} />}
    onAdd={() => NavigationService.navigate(STACK, { screen: 'ADD_MATERIAL_MARKETING_SCREEN' })}
    addLabel="addMaterialMarketing"
    onOpen={(item) =>
      NavigationService.navigate(STACK, { screen: 'EDIT_MATERIAL_MARKETING_SCREEN', params: { item } })
    }
  />
);
