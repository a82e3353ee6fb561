import type { ComponentProps } from 'react';
import { language } from '@/languages';
import { IMG_NO_PRODUCT } from '@/theme';
import { ListScreen } from './ListScreen';

type Props<Item> = Omit<ComponentProps<typeof ListScreen<Item>>, 'empty'> & { empty?: string };

/** `ListScreen` with the defaults for orders, purchases and other documents. */
export const DocumentList = <Item,>(props: Props<Item>) => (
  <ListScreen
    search
    hasBottomBar
    count="item"
    empty={language.not_found}
    emptyPicture={IMG_NO_PRODUCT}
    {...props}
  />
);
