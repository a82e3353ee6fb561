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
};

function BrandForm({ brand, maxCommission, onSave, onDelete }: Props) {
  const { values, text } = useDraft(brand);
  return (
    <FormScreen onSave={values.name ? () => onSave(values) : undefined}>
      <Input title={language.brandName} {...text('name')} />
      <Input
        decimal
        title={language.commission}
        maxNumber={maxCommission}
        {...text('comission_pct')}
        renderRightComponent={() => <Icon name="percent" source="fa5" size={12} color={GRAY_DARK} />}
      />
      {onDelete && <DeleteRecord onDelete={onDelete} />}
    </FormScreen>
  );
}

export function FormBrand() {
  return (
    <BrandForm
      brand={{ name: '', comission_pct: 0 }}
      maxCommission={100}
      onSave={(brand) => ADD_BRAND_ACTION(brand)}
    />
  );
}

export function EditBrand() {
  const { id, name, comission_pct } = useParams('PRODUCT_NAVIGATOR', 'EDIT_BRAND_SCREEN');
  return (
    <BrandForm
      brand={{ name: name ?? '', comission_pct: comission_pct || '' }}
      onSave={(brand) => UPDATE_BRAND_ACTION(brand, id)}
      onDelete={() => DELETE_BRAND_ACTION(id)}
    />
  );
}
