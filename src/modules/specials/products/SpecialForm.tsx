import { useState } from 'react';
import type { SpecialCandidateRow } from '@/actions/ServiceFacade';
import { Chips, FindField, FormScreen } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { KINDS, type Kind } from './kinds';

function SpecialForm({ kind }: { kind: Kind }) {
  const [picked, setPicked] = useState<SpecialCandidateRow[]>([]);
  const ids = picked.map(({ product_id }) => product_id).join(',');
  return (
    <FormScreen onSave={ids ? () => kind.add({ ids }) : undefined}>
      <FindField<SpecialCandidateRow>
        title={language.modSpecialType.product}
        desc={textOf(kind.hint)}
        alwaysShowSuggestions={!kind.isPatient}
        read={kind.search}
        query={{ per_page: 15, page: 1, sort_column: 'name', sort_type: 'asc' }}
        searchBy={(text) => ({ search_column: 'name', search_text: text })}
        searchAfter={350}
        textOf={({ name }) => name}
        onPick={(product) => product && setPicked([...picked, product])}
      />
      <Chips
        chosen={picked.map(({ name }, place) => ({ id: place, value: name }))}
        onRemove={({ id }) => setPicked(picked.filter((_, place) => place !== id))}
      />
    </FormScreen>
  );
}

export const FeaturedForm = () => <SpecialForm kind={KINDS.featured} />;
export const LatestReleaseForm = () => <SpecialForm kind={KINDS.latestRelease} />;
export const SaleForm = () => <SpecialForm kind={KINDS.sale} />;
export const PopularForm = () => <SpecialForm kind={KINDS.popular} />;
export const EmptyStockForm = () => <SpecialForm kind={KINDS.emptyStock} />;
export const PreOrderForm = () => <SpecialForm kind={KINDS.preOrder} />;
export const RawMaterialForm = () => <SpecialForm kind={KINDS.rawMaterial} />;
