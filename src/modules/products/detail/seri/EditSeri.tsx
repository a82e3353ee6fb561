import { DELETE_PRODUCT_SERIAL_ACTION } from '@/actions/ServiceFacade';
import { Input, InputList, Page, useParams, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DeleteRecord } from '../DeleteRecord';

/** A registered piece stays as it is, or goes. */
export function EditSeri() {
  const { item } = useParams('PRODUCT_NAVIGATOR', 'EDIT_SERI_SCREEN');
  const { goBack } = useStack('PRODUCT_NAVIGATOR');

  async function remove() {
    const { status } = await DELETE_PRODUCT_SERIAL_ACTION(item.id);
    if (status) goBack();
  }

  return (
    <Page>
      <InputList
        disabled
        title={language.variant}
        value={{ value: item.product_variant_name || language.all }}
      />
      <Input disabled title={language.serialNumber} value={item.serial_no} />
      <DeleteRecord question={language.confirmDeleteSerial} onDelete={remove} />
    </Page>
  );
}
