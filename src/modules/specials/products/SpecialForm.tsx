import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { SpecialCandidateRow } from '@/actions/ServiceFacade';
import { Chips, FindField, FormScreen } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { KINDS } from './kinds';

/** Puts products on one of the special lists; its route says on which. The list reads itself again afterwards. */
export function SpecialForm() {
  const { name: route } = useRoute();
  const kind = Object.values(KINDS).find(({ form }) => form === route)!;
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
