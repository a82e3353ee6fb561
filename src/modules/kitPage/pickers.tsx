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
import { LONG_NAME, MONAS, tree } from './samples';

export type Dialog = { isVisible: boolean; onClose: () => void };
/** Closes the dialog and prints its result. */
export type Report = (...what: unknown[]) => void;
export type DialogRenderer = (dialog: Dialog, report: Report) => ReactNode;

export const pickerSamples: Record<string, DialogRenderer> = {
  'ModalGetMapLocation, from the device': (dialog, report) => (
    <ModalGetMapLocation {...dialog} onSelectLocation={report} />
  ),
  'ModalGetMapLocation, from a record': (dialog, report) => (
    <ModalGetMapLocation
      {...dialog}
      initialRegion={{ ...MONAS, ...DEFAULT_MAP_DELTA }}
      onSelectLocation={report}
    />
  ),
  MultiPick: (dialog) => <Products {...dialog} />,
  ModalSearchProductOnly: (dialog, report) => (
    <ModalSearchProductOnly {...dialog} onClose={(item) => report(item?.name)} />
  ),
  'ModalSelectProduct, products': (dialog, report) => (
    <ModalSelectProduct {...dialog} onSubmit={async ({ qty }) => void report(qty)} />
  ),
  'ModalSelectProduct, packet': (dialog, report) => (
    <ModalSelectProduct {...dialog} productPackage onSubmit={async ({ qty }) => void report(qty)} />
  ),
  ModalPickMultiple: (dialog, report) => (
    <ModalPickMultiple
      {...dialog}
      usingDoneToApply
      isInstantList
      headerText={language.productGroup}
      buttonText={language.modGlobal.done}
      data={tree}
      onSelectData={(picked) => report(picked.map(({ id }) => id))}
    />
  ),
  PickSheet: (dialog, report) => (
    <PickSheet {...dialog} onClose={(item) => report(item?.name)} action={GET_PRODUCT_ONLY_ACTION}>
      {({ name }, pick) => <Row title={name} onPress={pick} />}
    </PickSheet>
  ),
  ListSheet: (dialog) => (
    <ListSheet {...dialog} title={LONG_NAME}>
      <InputListItem value={LONG_NAME} onPress={dialog.onClose} />
    </ListSheet>
  ),
};

function Products(dialog: Dialog) {
  const [products, setProducts] = useState<{ id: Id; name: string }[]>([]);
  return (
    <MultiPick
      {...dialog}
      waitsForDone
      title={language.product}
      action={GET_PRODUCT_ONLY_ACTION}
      selected={products}
      onSelect={setProducts}
    />
  );
}
