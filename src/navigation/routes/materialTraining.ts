/*
 * Builds the training material stack, where images, files and links each have their own add and
 * edit route, plus one preview. The six form screens are separate exports of a single module,
 * TrainingForm. Titles are fixed per route, so the params hold only the item.
 */
import type { TrainingMaterialRecord } from '@/actions/materials';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Media } from './params';

export type MaterialTrainingRoutes = {
  /**
   * The kind of material is expressed by the route name, since the add routes take no params that
   * could say it.
   */
  ADD_IMAGE_MATERIAL_TRAINING_SCREEN: undefined;
  ADD_FILE_MATERIAL_TRAINING_SCREEN: undefined;
  ADD_LINK_MATERIAL_TRAINING_SCREEN: undefined;
  /**
   * The three edit routes accept the same record type, so the compiler cannot catch a file record
   * sent to the image route. The caller has to choose the route that fits the record.
   */
  EDIT_IMAGE_MATERIAL_TRAINING_SCREEN: { item: TrainingMaterialRecord };
  EDIT_FILE_MATERIAL_TRAINING_SCREEN: { item: TrainingMaterialRecord };
  EDIT_LINK_MATERIAL_TRAINING_SCREEN: { item: TrainingMaterialRecord };
  /**
   * Uses the same Media shape and the same PreviewMedia screen as the marketing stack, so a change
   * to either affects both stacks.
   */
  PREVIEW_MEDIA_MATERIAL_TRAINING_SCREEN: { item: Media };
};

/**
 * Opening one form loads the code for all six, while the preview stays in its own module until it
 * is needed.
 */
export const MaterialTrainingNavigator = makeStack<MaterialTrainingRoutes>({
  ADD_IMAGE_MATERIAL_TRAINING_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/materials/TrainingForm'),
      'AddImageMaterialTrainingScreen',
    ),
    header: 'detail',
    title: 'addImage',
  },
  ADD_FILE_MATERIAL_TRAINING_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/materials/TrainingForm'),
      'AddFileMaterialTrainingScreen',
    ),
    header: 'detail',
    title: 'addFile',
  },
  ADD_LINK_MATERIAL_TRAINING_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/materials/TrainingForm'),
      'AddLinkMaterialTrainingScreen',
    ),
    header: 'detail',
    title: 'addLink',
  },
  EDIT_IMAGE_MATERIAL_TRAINING_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/materials/TrainingForm'),
      'EditImageMaterialTrainingScreen',
    ),
    header: 'detail',
    title: 'editImage',
  },
  EDIT_FILE_MATERIAL_TRAINING_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/materials/TrainingForm'),
      'EditFileMaterialTrainingScreen',
    ),
    header: 'detail',
    title: 'editFile',
  },
  EDIT_LINK_MATERIAL_TRAINING_SCREEN: {
    screen: screen(
      () => import('@/modules/franchise/materials/TrainingForm'),
      'EditLinkMaterialTrainingScreen',
    ),
    header: 'detail',
    title: 'editLink',
  },
  PREVIEW_MEDIA_MATERIAL_TRAINING_SCREEN: {
    screen: screen(() => import('@/modules/franchise/PreviewMedia'), 'PreviewMedia'),
    header: 'detail',
    title: 'preview',
  },
});
