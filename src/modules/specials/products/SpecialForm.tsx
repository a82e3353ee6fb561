import { useState } from 'react';
import type { SpecialCandidateRow } from '@/actions/ServiceFacade';
import { Chips, FindField, FormScreen } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { SPECIAL_KINDS, type SpecialKind } from './kinds';

function SpecialForm({ kind }: { kind: SpecialKind }) {
  const [picked, setPicked] = useState<SpecialCandidateRow[]>([]);
  const ids = picked.map(({ product_id }) => product_id).join(',');
  return (
    <FormScreen onSave={ids ? () => kind.add({ ids }) : undefined}>
      <FindField<SpecialCandidateRow>
        title={language.modSpecialType.product}
        desc={textOf(kind.hint)}
        alwaysShowSuggestions={!kind.suggestsAfterTyping}
        read={kind.search}
        query={{ per_page: 15, page: 1, sort_column: 'name', sort_type: 'asc' }}
        searchBy={(text) => ({ search_column: 'name', search_text: text })}
        debounceMs={350}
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

export const FeaturedForm = () => <SpecialForm kind={SPECIAL_KINDS.featured} />;
export const LatestReleaseForm = () => <SpecialForm kind={SPECIAL_KINDS.latestRelease} />;
export const SaleForm = () => <SpecialForm kind={SPECIAL_KINDS.sale} />;
export const PopularForm = () => <SpecialForm kind={SPECIAL_KINDS.popular} />;
export const EmptyStockForm = () => <SpecialForm kind={SPECIAL_KINDS.emptyStock} />;
export const PreOrderForm = () => <SpecialForm kind={SPECIAL_KINDS.preOrder} />;
export const RawMaterialForm = () => <SpecialForm kind={SPECIAL_KINDS.rawMaterial} />;
