import { DELETE_PRODUCT_ACTION, type ProductRecord } from '@/actions/ServiceFacade';
import { closeThen, ModalOptions, type SheetOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { RED, RED_LIGHT, SPACE } from '@/theme';
import { openProduct } from './moves';

export type OptionsProps = {
  product: ProductRecord;
  isVisible: boolean;
  onClose: () => void;
  /** Brings the list up to date after a change. */
  onChange: () => void;
  onDeleted?: () => void;
  copyScreen?: 'COPY_PRODUCT_SCREEN' | 'COPY_PRODUCT_FRANCHISOR_SCREEN';
  /** The store can't delete the product. */
  isKept?: boolean;
};

const AFTER_SHEET = 500;

/** What can be done with a product of the list. */
export function ProductOptions({ product, isVisible, onClose, onChange, onDeleted, ...props }: OptionsProps) {
  const { copyScreen = 'COPY_PRODUCT_SCREEN', isKept } = props;

  function copy() {
    onClose();
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: copyScreen,
      params: { ...product, reload: onChange },
    });
  }

  async function remove() {
    const { status } = await DELETE_PRODUCT_ACTION(product.id);
    if (!status) return;
    onDeleted?.();
    onChange();
  }

  const options: SheetOption[] = [
    { option: language.copyProduct, icon: { name: 'copy' }, handler: copy },
    {
      option: language.detailProduct,
      icon: { name: 'stack-overflow', source: 'fa' },
      handler: () => {
        onClose();
        openProduct(product, onChange);
      },
    },
  ];
  const deletion: SheetOption = {
    option: language.deleteProduct,
    icon: { name: 'trash-2', color: RED },
    textStyle: { color: RED },
    style: { marginTop: SPACE.m, borderRadius: 5, backgroundColor: RED_LIGHT },
    handler: () => closeThen(onClose, () => void remove(), AFTER_SHEET),
  };
  return (
    <ModalOptions
      isShort
      isVisible={isVisible}
      onClose={onClose}
      title={product.name}
      options={isKept ? options : [...options, deletion]}
    />
  );
}
