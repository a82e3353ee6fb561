import { useState } from 'react';
import {
  DELETE_PRODUCT_VARIANT_ACTION,
  DELETE_PRODUCT_VARIANTS_ACTION,
  GET_PRODUCT_VARIANTS_ACTION,
  UPDATE_VARIANT_PRICE_ACTION,
  type ListQuery,
  type ProductVariantRecord,
  type VariantTypes,
} from '@/actions/ServiceFacade';
import { ListScreen, SideButton, usePicks, useStack } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import type { Id } from '@/state/records';
import { PRIMARY_COLOR, TextStyles } from '@/theme';
import { isOn, sameId } from '@/utils/values';
import { BulkDelete } from '../BulkDelete';
import type { CardAction } from '../CardMenu';
import { PartHead } from '../PartHead';
import { useCanEditProducts } from '../useCanEditProducts';
import { usePartList } from '../usePartList';
import { ALL_VARIANTS } from './readVariants';
import { VariantCard } from './VariantCard';

const KINDS = {
  plain: { add: 'VARIANT_FORM_SCREEN', edit: 'VARIANT_EDIT_SCREEN' },
  franchisor: { add: 'VARIANT_FORM_FRANCHISOR_SCREEN', edit: 'VARIANT_EDIT_FRANCHISOR_SCREEN' },
  franchisee: { add: 'VARIANT_FORM_SCREEN', edit: 'VARIANT_EDIT_FRANCHISEE_SCREEN' },
} as const;

/** The product's variant types come with the first page. */
async function read(query: ListQuery) {
  const { variant_label, ...result } = await GET_PRODUCT_VARIANTS_ACTION(query);
  return { ...result, summary: { variantTypes: variant_label } };
}

function VariantList({ kind }: { kind: keyof typeof KINDS }) {
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const { product, list } = usePartList(read, { query: ALL_VARIANTS });
  const [opened, setOpened] = useState<Id>();
  const picks = usePicks(Infinity);
  const isFromFranchisor = kind === 'franchisee' && isOn(product.is_product_from_franchisor);
  const mayEdit = useCanEditProducts();
  const mayChange = kind === 'plain' ? mayEdit : !isFromFranchisor;
  const mayAdd = mayChange && list.phase === 'ready';
  const productId = product.id;
  const variants = list.items;
  // A deleted one stays picked.
  const picked = picks.picked.filter((id) => variants.some((variant) => sameId(variant.id, id)));
  const variantTypes = (list.summary.variantTypes ?? {}) as VariantTypes;

  function actions(variant: ProductVariantRecord): CardAction[] {
    const open = () =>
      navigate(KINDS[kind].edit, { ...variant, productId, variantTypes, title: variant.name || '-' });
    if (mayChange)
      return [
        { title: language.edit, icon: 'edit-2', onPress: open },
        {
          title: language.delete,
          icon: 'trash-2',
          isDeletion: true,
          onPress: () => void DELETE_PRODUCT_VARIANT_ACTION(variant.id),
        },
      ];
    return kind === 'franchisee' ? [{ title: language.modGlobal.detail, icon: 'menu', onPress: open }] : [];
  }

  const sort = () =>
    navigate('VARIANT_SORT_SCREEN', {
      productId,
      variants,
      title: `${language.sort} (${product.name})`,
    });

  return (
    <ListScreen
      list={list}
      extraData={[opened, picked, mayChange, product, variantTypes]}
      top={
        variants.length > 0 ? (
          <PartHead
            title={language.variant}
            count={counted(variants.length, 'item')}
            action={
              variants.length > 1 &&
              !isFromFranchisor && (
                <SideButton
                  title={language.sort}
                  iconBefore={{ name: 'sort', source: 'fa', size: 14, color: PRIMARY_COLOR }}
                  textStyle={TextStyles.boldBlue}
                  onPress={sort}
                />
              )
            }
          />
        ) : null
      }
      empty={language.product_no_variants}
      onAdd={mayAdd ? () => navigate(KINDS[kind].add, { productId, variantTypes, variants }) : undefined}
      addLabel="headings.addVariant"
      over={
        <BulkDelete
          ids={picked}
          question={language.confirm_delete_selected_variant}
          onDelete={(variant_id) => DELETE_PRODUCT_VARIANTS_ACTION({ variant_id })}
        />
      }
    >
      {(variant) => (
        <VariantCard
          key={variant.id}
          variant={variant}
          kind={kind}
          hasStock={isOn(product.track_inventory)}
          mayChange={mayChange}
          isPicked={picks.has(variant.id)}
          onPick={picks.of(variant.id).toggle}
          menu={{
            actions: actions(variant),
            isOpen: sameId(opened, variant.id),
            onToggle: () => setOpened(sameId(opened, variant.id) ? undefined : variant.id),
          }}
          onSave={(price) =>
            UPDATE_VARIANT_PRICE_ACTION({ product_id: variant.product_id, ...price }, variant.id)
          }
        />
      )}
    </ListScreen>
  );
}

export const Variants = () => <VariantList kind="plain" />;
export const VariantsFranchisor = () => <VariantList kind="franchisor" />;
export const VariantsFranchisee = () => <VariantList kind="franchisee" />;
