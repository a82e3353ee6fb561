import { useState, type ReactNode } from 'react';
import { GET_PRODUCT_ONLY_ACTION } from '@/actions/ServiceFacade';
import * as Kit from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { LONG_NAME, MONAS, tree } from './samples';

export type Dialog = { isVisible: boolean; onClose: () => void };
/** Closes the dialog and prints its result. */
export type Report = (...what: unknown[]) => void;
export type DialogRenderer = (dialog: Dialog, report: Report) => ReactNode;

export const pickerSamples: Record<string, DialogRenderer> = {
  'ModalGetMapLocation, from the device': (dialog, report) => (
    <Kit.ModalGetMapLocation {...dialog} onSelectLocation={report} />
  ),
  'ModalGetMapLocation, from a record': (dialog, report) => (
    <Kit.ModalGetMapLocation
      {...dialog}
      initialRegion={{ ...MONAS, ...Kit.DEFAULT_MAP_DELTA }}
      onSelectLocation={report}
    />
  ),
  MultiPick: (dialog) => <Products {...dialog} />,
  ModalSearchProductOnly: (dialog, report) => (
    <Kit.ModalSearchProductOnly {...dialog} onClose={(item) => report(item?.name)} />
  ),
  'ModalSelectProduct, products': (dialog, report) => (
    <Kit.ModalSelectProduct {...dialog} onSubmit={async ({ qty }) => void report(qty)} />
  ),
  'ModalSelectProduct, packet': (dialog, report) => (
    <Kit.ModalSelectProduct {...dialog} productPackage onSubmit={async ({ qty }) => void report(qty)} />
  ),
  ModalPickMultiple: (dialog, report) => (
    <Kit.ModalPickMultiple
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
    <Kit.PickSheet {...dialog} onClose={(item) => report(item?.name)} action={GET_PRODUCT_ONLY_ACTION}>
      {({ name }, pick) => <Kit.Row title={name} onPress={pick} />}
    </Kit.PickSheet>
  ),
  ListSheet: (dialog) => (
    <Kit.ListSheet {...dialog} title={LONG_NAME}>
      <Kit.InputListItem value={LONG_NAME} onPress={dialog.onClose} />
    </Kit.ListSheet>
  ),
};

function Products(dialog: Dialog) {
  const [products, setProducts] = useState<{ id: Id; name: string }[]>([]);
  return (
    <Kit.MultiPick
      {...dialog}
      waitsForDone
      title={language.product}
      action={GET_PRODUCT_ONLY_ACTION}
      selected={products}
      onSelect={setProducts}
    />
  );
}
