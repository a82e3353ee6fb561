import { DELETE_PRODUCT_SERIAL_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, Input, InputList, Page, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

/** A serial number can only be deleted, not edited. */
export function EditSeri() {
  const { item } = useParams('PRODUCT_NAVIGATOR', 'EDIT_SERI_SCREEN');
  return (
    <Page>
      <InputList
        disabled
        title={language.variant}
        value={{ value: item.product_variant_name || language.all }}
      />
      <Input disabled title={language.serialNumber} value={item.serial_no} />
      <DeleteRecord
        ignoresBackdrop
        question={language.confirmDeleteSerial}
        onDelete={() => DELETE_PRODUCT_SERIAL_ACTION(item.id)}
      />
    </Page>
  );
}
