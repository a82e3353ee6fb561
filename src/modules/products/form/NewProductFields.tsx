import { FirstFields, ProductSections } from '../shared/ProductSections';
import { Icon, PhotoStrip, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { NewProduct } from './useNewProduct';

type Props = { product: NewProduct; onSetVariants: () => void };

export function NewProductFields({ product, onSetVariants }: Props) {
  const { photos, variants, hasVariant, ...fields } = product;
  const names = variants.map(({ name }) => String(name).replaceAll(',', ' · '));
  return (
    <>
      <PhotoStrip {...photos} />
      <FirstFields {...fields} />
      {hasVariant && (
        <Row
          title={language.headings.setVariants}
          subtitle={names.join(', ')}
          right={<Icon name="chevron-right" />}
          onPress={onSetVariants}
        />
      )}
      <ProductSections {...fields} />
    </>
  );
}
