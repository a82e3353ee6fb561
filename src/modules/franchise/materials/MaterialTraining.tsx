import { GET_MATERIAL_TRAINING_ACTION } from '@/actions/ServiceFacade';
import { FloatButtonPlus } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { TrainingList } from '../MaterialLists';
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

export const MaterialTrainingScreen = () => (
  <TrainingList
    read={GET_MATERIAL_TRAINING_ACTION}
    top={<MaterialNotice name="material_training" text={language.infoMaterialTraining} />}
    menu={
      <FloatButtonPlus
        menus={additions}
        bottom={16}
        onSelect={({ route }) => NavigationService.navigate(STACK, { screen: route })}
      />
    }
    onOpen={(item) =>
      NavigationService.navigate(STACK, { screen: forms[item.document_type], params: { item } })
    }
  />
);
