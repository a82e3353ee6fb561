import type { ComponentProps } from 'react';
import { IMG_NO_PRODUCT } from '@/theme';
import { ListScreen } from './ListScreen';

/** `ListScreen` with the defaults for orders, purchases and other documents. */
export const DocumentList = <Item,>(props: ComponentProps<typeof ListScreen<Item>>) => (
  <ListScreen search hasBottomBar count="item" emptyPicture={IMG_NO_PRODUCT} {...props} />
);
