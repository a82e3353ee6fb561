import { GET_MATERIAL_TRAINING_ACTION } from '@/actions/ServiceFacade';
import { FloatButtonPlus, ListScreen, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { TrainingCard } from '../MaterialCard';
import { newestFirst } from '../newestFirst';
import { MaterialNotice } from './MaterialNotice';

const STACK = 'FRANCHISE_MATERIAL_TRAINING_NAVIGATOR';

const forms = {
  img: 'EDIT_IMAGE_MATERIAL_TRAINING_SCREEN',
  pdf: 'EDIT_FILE_MATERIAL_TRAINING_SCREEN',
  link: 'EDIT_LINK_MATERIAL_TRAINING_SCREEN',
} as const;

const additions = [
  { title: 'image', route: 'ADD_IMAGE_MATERIAL_TRAINING_SCREEN', icon: { name: 'image' } },
  { title: 'filePdf', route: 'ADD_FILE_MATERIAL_TRAINING_SCREEN', icon: { name: 'file' } },
  { title: 'link', route: 'ADD_LINK_MATERIAL_TRAINING_SCREEN', icon: { name: 'link' } },
] as const;

export function MaterialTrainingScreen() {
  const list = usePagedList(GET_MATERIAL_TRAINING_ACTION, { query: newestFirst, reloadOnFocus: true });
  return (
    <ListScreen
      list={list}
      empty={language.materialTrainingNotFound}
      count="materialTraining"
      top={<MaterialNotice name="material_training" text={language.infoMaterialTraining} />}
      menu={
        <FloatButtonPlus
          menus={additions}
          bottom={16}
          onSelect={({ route }) => NavigationService.navigate(STACK, { screen: route })}
        />
      }
    >
      {(item) => (
        <TrainingCard
          item={item}
          onPress={() =>
            NavigationService.navigate(STACK, { screen: forms[item.document_type], params: { item } })
          }
        />
      )}
    </ListScreen>
  );
}
