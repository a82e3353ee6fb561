import { useState, type ReactNode } from 'react';
import { GET_PRODUCT_ONLY_ACTION } from '@/actions/ServiceFacade';
import {
  ModalGetMapLocation,
  DEFAULT_MAP_DELTA,
  MultiPick,
  ModalSearchProductOnly,
  ModalSelectProduct,
  InputListItem,
  ListSheet,
  ModalPickMultiple,
  PickSheet,
  Row,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { LONG_NAME, MONAS } from './samples';

/** Renders a dialog; `tell` records its result. */
export type Shown = (isVisible: boolean, close: () => void, tell: (...what: unknown[]) => void) => ReactNode;

const groups = [
  { id: 1, name: 'Minuman', children: [{ id: 2, name: LONG_NAME }] },
  { id: 3, name: 'Makanan' },
];

export const pickers: Record<string, Shown> = {
  'ModalGetMapLocation, from the device': (isVisible, close, tell) => (
    <ModalGetMapLocation
      isVisible={isVisible}
      onClose={close}
      onSelectLocation={(region) => (tell(region), close())}
    />
  ),
  'ModalGetMapLocation, from a record': (isVisible, close, tell) => (
    <ModalGetMapLocation
      isVisible={isVisible}
      initialRegion={{ ...MONAS, ...DEFAULT_MAP_DELTA }}
      onClose={close}
      onSelectLocation={(region) => (tell(region), close())}
    />
  ),
  MultiPick: (isVisible, close, tell) => <Products isVisible={isVisible} onClose={close} tell={tell} />,
  ModalSearchProductOnly: (isVisible, close, tell) => (
    <ModalSearchProductOnly isVisible={isVisible} onClose={(item) => (tell(item?.name), close())} />
  ),
  'ModalSelectProduct, products': (isVisible, onClose, tell) => (
    <ModalSelectProduct
      isVisible={isVisible}
      onClose={onClose}
      onSubmit={({ products, qty }) => tell(products.length, qty)}
    />
  ),
  'ModalSelectProduct, packet': (isVisible, onClose, tell) => (
    <ModalSelectProduct
      productPackage
      isVisible={isVisible}
      onClose={onClose}
      onSubmit={({ combo, qty }) =>
        tell(
          combo?.products.map(({ product_name }) => product_name),
          qty,
        )
      }
    />
  ),
  ModalPickMultiple: (isVisible, onClose, tell) => (
    <ModalPickMultiple
      usingDoneToApply
      isInstantList
      isVisible={isVisible}
      onClose={onClose}
      headerText={language.productGroup}
      buttonText={language.modGlobal.done}
      data={groups}
      onSelectData={(picked) => tell(picked.map(({ id }) => id))}
    />
  ),
  PickSheet: (isVisible, close, tell) => (
    <PickSheet
      isVisible={isVisible}
      onClose={(item) => (tell(item?.name), close())}
      action={GET_PRODUCT_ONLY_ACTION}
    >
      {({ name }, pick) => <Row title={name} onPress={pick} />}
    </PickSheet>
  ),
  ListSheet: (isVisible, onClose) => (
    <ListSheet isVisible={isVisible} onClose={onClose} title={LONG_NAME}>
      <InputListItem value={LONG_NAME} onPress={onClose} />
    </ListSheet>
  ),
};

function Products({
  tell,
  ...props
}: {
  isVisible: boolean;
  onClose: () => void;
  tell: (what: unknown) => void;
}) {
  const [products, setProducts] = useState<{ id: Id; name: string }[]>([]);
  return (
    <MultiPick
      {...props}
      waitsForDone
      title={language.product}
      action={GET_PRODUCT_ONLY_ACTION}
      selected={products}
      onSelect={(picked) => {
        setProducts(picked);
        tell(picked.map(({ name }) => name));
      }}
    />
  );
}
