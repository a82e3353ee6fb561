import { DELETE_PRODUCT_ACTION, type ProductListItem } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { CardOptions } from '../CardOptions';
import { useCanEditProducts } from '../useCanEditProducts';
import { openProduct } from './moves';

export type OptionsProps = {
  item: ProductListItem;
  copyScreen?: 'COPY_PRODUCT_SCREEN' | 'COPY_PRODUCT_FRANCHISOR_SCREEN';
  /** The store can't delete the product. */
  isDeleteLocked?: boolean;
};

export function ProductOptions({ item, copyScreen, isDeleteLocked }: OptionsProps) {
  const mayChange = useCanEditProducts();
  const copy = () =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: copyScreen ?? 'COPY_PRODUCT_SCREEN',
      params: item,
    });

  return (
    <CardOptions
      item={item}
      options={[
        { option: language.copyProduct, icon: { name: 'copy' }, handler: copy },
        {
          option: language.detailProduct,
          icon: { name: 'stack-overflow', source: 'fa' },
          handler: () => openProduct(item),
        },
      ]}
      deletion={
        isDeleteLocked || !mayChange
          ? undefined
          : { title: language.deleteProduct, onDelete: () => DELETE_PRODUCT_ACTION(item.id) }
      }
      style={narrow}
    />
  );
}

const narrow = { width: 36 };
