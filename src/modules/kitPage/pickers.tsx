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

/** Renders a dialog; `report` records its result. */
export type DialogRenderer = (
  isVisible: boolean,
  close: () => void,
  report: (...what: unknown[]) => void,
) => ReactNode;

const groups = [
  { id: 1, name: 'Minuman', children: [{ id: 2, name: LONG_NAME }] },
  { id: 3, name: 'Makanan' },
];

export const pickerSamples: Record<string, DialogRenderer> = {
  'ModalGetMapLocation, from the device': (isVisible, close, report) => (
    <ModalGetMapLocation
      isVisible={isVisible}
      onClose={close}
      onSelectLocation={(region) => (report(region), close())}
    />
  ),
  'ModalGetMapLocation, from a record': (isVisible, close, report) => (
    <ModalGetMapLocation
      isVisible={isVisible}
      initialRegion={{ ...MONAS, ...DEFAULT_MAP_DELTA }}
      onClose={close}
      onSelectLocation={(region) => (report(region), close())}
    />
  ),
  MultiPick: (isVisible, close, report) => <Products isVisible={isVisible} onClose={close} report={report} />,
  ModalSearchProductOnly: (isVisible, close, report) => (
    <ModalSearchProductOnly isVisible={isVisible} onClose={(item) => (report(item?.name), close())} />
  ),
  'ModalSelectProduct, products': (isVisible, onClose, report) => (
    <ModalSelectProduct
      isVisible={isVisible}
      onClose={onClose}
      onSubmit={({ products, qty }) => report(products.length, qty)}
    />
  ),
  'ModalSelectProduct, packet': (isVisible, onClose, report) => (
    <ModalSelectProduct
      productPackage
      isVisible={isVisible}
      onClose={onClose}
      onSubmit={({ combo, qty }) =>
        report(
          combo?.products.map(({ product_name }) => product_name),
          qty,
        )
      }
    />
  ),
  ModalPickMultiple: (isVisible, onClose, report) => (
    <ModalPickMultiple
      usingDoneToApply
      isInstantList
      isVisible={isVisible}
      onClose={onClose}
      headerText={language.productGroup}
      buttonText={language.modGlobal.done}
      data={groups}
      onSelectData={(picked) => report(picked.map(({ id }) => id))}
    />
  ),
  PickSheet: (isVisible, close, report) => (
    <PickSheet
      isVisible={isVisible}
      onClose={(item) => (report(item?.name), close())}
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
  report,
  ...props
}: {
  isVisible: boolean;
  onClose: () => void;
  report: (what: unknown) => void;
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
        report(picked.map(({ name }) => name));
      }}
    />
  );
}
