import { useState } from 'react';
import { ADD_LOOKBOOK_ACTION, GET_PRODUCT_SEARCH_ACTION, type RelatedProduct } from '@/actions/ServiceFacade';
import { FormScreen, PickField, shortName, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { idsOf, lookBookBody, lookBookValues, productsBy } from './lookBook';
import { LookBookFields } from './LookBookFields';
import { useGroups } from './useGroups';

export function FormLookBookSpecial() {
  const groups = useGroups();
  const draft = useDraft(lookBookValues({ published: 1 }));
  const [products, setProducts] = useState<RelatedProduct[]>([]);
  const save = () =>
    ADD_LOOKBOOK_ACTION({ ...lookBookBody(draft.values, groups.data ?? []), relateds: idsOf(products) });
  return (
    // Until the groups are known, the name of one of them would be taken for a new one.
    <FormScreen record={groups.phase === 'loading' ? groups : undefined} onSave={save}>
      <LookBookFields draft={draft} groups={groups}>
        <PickField<RelatedProduct>
          title={language.modProduct.relatedProducts}
          placeholder={language.modGlobal.chooseProduct}
          action={GET_PRODUCT_SEARCH_ACTION}
          query={productsBy}
          chipOf={shortName}
          picked={products}
          onPick={setProducts}
        />
      </LookBookFields>
    </FormScreen>
  );
}
