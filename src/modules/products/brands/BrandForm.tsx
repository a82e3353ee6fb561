import {
  ADD_BRAND_ACTION,
  DELETE_BRAND_ACTION,
  UPDATE_BRAND_ACTION,
  type BrandBody,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Icon, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK } from '@/theme';

type Props = {
  brand: BrandBody;
  /** Maximum commission. */
  maxCommission?: number;
  onSave: (brand: BrandBody) => Promise<{ status: boolean }>;
  onDelete?: () => Promise<{ status: boolean }>;
  reload?: () => void;
};

function BrandForm({ brand, maxCommission, onSave, onDelete, reload }: Props) {
  const { values, text } = useDraft(brand);
  return (
    <FormScreen reload={reload} onSave={values.name ? () => onSave(values) : undefined}>
      <Input title={language.brandName} {...text('name')} />
      <Input
        decimal
        title={language.commission}
        maxNumber={maxCommission}
        {...text('comission_pct')}
        renderRightComponent={() => <Icon name="percent" source="fa5" size={12} color={GRAY_DARK} />}
      />
      {onDelete && <DeleteRecord reload={reload} onDelete={onDelete} />}
    </FormScreen>
  );
}

export function FormBrand() {
  const { reload } = useParams('PRODUCT_NAVIGATOR', 'FORM_BRAND_SCREEN');
  return (
    <BrandForm
      brand={{ name: '', comission_pct: 0 }}
      maxCommission={100}
      reload={reload}
      onSave={(brand) => ADD_BRAND_ACTION(brand)}
    />
  );
}

export function EditBrand() {
  const { id, name, comission_pct, reload } = useParams('PRODUCT_NAVIGATOR', 'EDIT_BRAND_SCREEN');
  return (
    <BrandForm
      brand={{ name: name ?? '', comission_pct: comission_pct || '' }}
      reload={reload}
      onSave={(brand) => UPDATE_BRAND_ACTION(brand, id)}
      onDelete={() => DELETE_BRAND_ACTION(id)}
    />
  );
}
