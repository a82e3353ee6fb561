import { later } from '../screen';
import { makeStack } from '../table';
import type { Item, Media } from './params';

export type MaterialTrainingRoutes = {
  ADD_IMAGE_MATERIAL_TRAINING_SCREEN: undefined;
  ADD_FILE_MATERIAL_TRAINING_SCREEN: undefined;
  ADD_LINK_MATERIAL_TRAINING_SCREEN: undefined;
  EDIT_IMAGE_MATERIAL_TRAINING_SCREEN: { item: Item };
  EDIT_FILE_MATERIAL_TRAINING_SCREEN: { item: Item };
  EDIT_LINK_MATERIAL_TRAINING_SCREEN: { item: Item };
  PREVIEW_MEDIA_MATERIAL_TRAINING_SCREEN: { item: Media };
};

/** The training materials of a franchisor. */
export const MaterialTrainingNavigator = makeStack<MaterialTrainingRoutes>({
  ADD_IMAGE_MATERIAL_TRAINING_SCREEN: { screen: later, header: 'detail', title: 'addImage' },
  ADD_FILE_MATERIAL_TRAINING_SCREEN: { screen: later, header: 'detail', title: 'addFile' },
  ADD_LINK_MATERIAL_TRAINING_SCREEN: { screen: later, header: 'detail', title: 'addLink' },
  EDIT_IMAGE_MATERIAL_TRAINING_SCREEN: { screen: later, header: 'detail', title: 'editImage' },
  EDIT_FILE_MATERIAL_TRAINING_SCREEN: { screen: later, header: 'detail', title: 'editFile' },
  EDIT_LINK_MATERIAL_TRAINING_SCREEN: { screen: later, header: 'detail', title: 'editLink' },
  PREVIEW_MEDIA_MATERIAL_TRAINING_SCREEN: { screen: later, header: 'detail', title: 'preview' },
});
