import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DELETE_PRODUCT_INGREDIENT_ACTION,
  GET_PRODUCT_INGREDIENTS_ACTION,
  type MaterialGroupRecord,
} from '@/actions/ServiceFacade';
import {
  AddButton,
  Icon,
  Page,
  EmptyOrError,
  ModalConfirmDelete,
  OpenableRow,
  Row,
  StatusBadge,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { readPart } from '@/services/factories';
import type { Id } from '@/state/records';
import { BLUE_LIGHT2, IMG_NO_INGREDIENTS_FRANCHISOR, RED, SPACE, TextStyles } from '@/theme';
import { isOn, sameId } from '@/utils/values';
import { BY_NAME } from './useIngredients';

const KINDS = {
  franchisor: {
    form: 'INGREDIENTS_FORM_FRANCHISOR_SCREEN',
    badge: 'required',
    mark: 'must_buy_from_franchisor',
  },
  franchisee: {
    form: 'INGREDIENTS_FORM_FRANCHISEE_SCREEN',
    badge: 'franchisor',
    mark: 'is_materials_from_franchisor',
  },
} as const;

const numberOf = (text?: string | null) => Number(String(text ?? 0).replaceAll(',', ''));

function GroupScreen({ kind }: { kind: keyof typeof KINDS }) {
  const { productId, ingredsGroup } = useParams('PRODUCT_NAVIGATOR', 'INGREDIENTS_GROUP_FRANCHISOR_SCREEN');
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const { modProduct, modGlobal } = language;
  const { form, badge, mark } = KINDS[kind];

  const record = useRecord(() =>
    readPart(
      GET_PRODUCT_INGREDIENTS_ACTION({ product_id: productId, ...BY_NAME, per_page: 1000 }),
      // A group without ingredients isn't listed.
      (groups: MaterialGroupRecord[]) =>
        groups.find(({ id }) => sameId(id, ingredsGroup.id)) ?? { ...ingredsGroup, materials: [] },
    ),
  );
  const materials = record.data?.materials ?? [];

  const [asked, setAsked] = useState<Id>();

  return (
    <>
      <Page record={record} onRefresh={record.reload} style={styles.page}>
        <View style={styles.head}>
          <Text role="heading" style={TextStyles.bold1}>
            {record.data?.name || '-'}
          </Text>
          <Text style={TextStyles.regularSmallGreyDark}>
            {counted(materials.length, 'modProduct.ingredientSmall')}
          </Text>
        </View>
        {materials.length === 0 && (
          <EmptyOrError text={modProduct.noIngredYet2} picture={IMG_NO_INGREDIENTS_FRANCHISOR} />
        )}
        {materials.map((item) => (
          <OpenableRow key={item.id} list={record} row={item}>
            <Row
              image={item.photo_md ?? null}
              title={`${Number(item.qty)}x ${item.item_name ?? item.product_name ?? '-'}`}
              subtitle={
                numberOf(item.fuom_conversion) > 0 ? `${item.fuom_conversion} ${item.uom ?? ''}` : null
              }
              right={isOn(item[mark]) && <StatusBadge text={modGlobal[badge]} />}
              aside={
                (kind === 'franchisor' || !isOn(item[mark])) && (
                  <Icon name="x" color={RED} label="delete" onPress={() => setAsked(item.id)} />
                )
              }
              onPress={() => navigate(form, { ...item, productId, title: modProduct.updateIngredRecVar })}
            />
          </OpenableRow>
        ))}
      </Page>
      <AddButton label="headings.addIngredient" onPress={() => navigate(form, { productId })} />
      <ModalConfirmDelete
        isVisible={asked !== undefined}
        onClose={() => setAsked(undefined)}
        delay={350}
        onConfirm={() => asked !== undefined && void DELETE_PRODUCT_INGREDIENT_ACTION(asked)}
        text={language.confirm_delete}
      />
    </>
  );
}

export const IngredientsGroupFranchisor = () => <GroupScreen kind="franchisor" />;
export const IngredientsGroupFranchisee = () => <GroupScreen kind="franchisee" />;

const styles = StyleSheet.create({
  // The last row scrolls clear of the add button.
  page: { gap: 0, paddingBottom: 120 },
  head: { gap: 2, marginBottom: SPACE.m, padding: SPACE.m, borderRadius: 10, backgroundColor: BLUE_LIGHT2 },
});
