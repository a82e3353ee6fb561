import { GET_PRODUCT_MOBILE_STORE_ACTION, type PickedProduct } from '@/actions/ServiceFacade';
import { Icon, PickSheet, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT2, PRIMARY_COLOR } from '@/theme';
import { img_empty_product } from './looks';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  isPicked: (product: PickedProduct) => boolean;
  /** Adds or removes a product; the sheet stays open. */
  onToggle: (product: PickedProduct) => void;
};

/** A multi-select product search. */
export const ModalSearch = ({ isVisible, onClose, isPicked, onToggle }: Props) => (
  <PickSheet
    isVisible={isVisible}
    onClose={onClose}
    action={GET_PRODUCT_MOBILE_STORE_ACTION}
    empty={language.no_found_product}
  >
    {(product) => (
      <Row
        title={product.title}
        subtitle={product.subtitle}
        image={product.image || img_empty_product}
        isSelected={isPicked(product)}
        right={isPicked(product) && <Icon name="check" color={PRIMARY_COLOR} container={check} />}
        onPress={() => onToggle(product)}
      />
    )}
  </PickSheet>
);

const check = { width: 28, height: 28, borderRadius: 14, backgroundColor: BLUE_LIGHT2 };
