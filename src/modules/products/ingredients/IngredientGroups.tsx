import { StyleSheet, Text, View } from 'react-native';
import type { MaterialGroupRecord } from '@/actions/ServiceFacade';
import { Icon, ImageFallback, ListScreen, Row, StatusBadge, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, GRAY_DARK, TextStyles, WHITE } from '@/theme';
import { useIngredients } from './useIngredients';

type Props = { opens: 'INGREDIENTS_GROUP_FRANCHISOR_SCREEN' | 'INGREDIENTS_GROUP_FRANCHISEE_SCREEN' };

function IngredientGroups({ opens }: Props) {
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const { product, list } = useIngredients(true);
  return (
    <ListScreen list={list} count="item" empty={language.product_no_price_tiers}>
      {(ingredsGroup) => (
        <Row
          title={ingredsGroup.name || '-'}
          right={
            <>
              <Pictures group={ingredsGroup} />
              <Icon name="chevron-right" color={GRAY_DARK} container={styles.arrow} />
            </>
          }
          onPress={() => navigate(opens, { productId: product.id, ingredsGroup })}
        />
      )}
    </ListScreen>
  );
}

/** The first ingredient's photo and a count of the rest. */
function Pictures({ group: { materials = [] } }: { group: MaterialGroupRecord }) {
  const [first] = materials;
  if (!first) return <StatusBadge text={language.modProduct.withoutIngred} color={GRAY_DARK} />;
  return (
    <View style={styles.discs}>
      <ImageFallback disabled uri={first.photo_md} style={styles.disc} />
      {materials.length > 1 && (
        <View style={[styles.disc, styles.others]}>
          <Text style={TextStyles.regularTinyGrayDark}>+{materials.length - 1}</Text>
        </View>
      )}
    </View>
  );
}

export const IngredientsFranchisor = () => <IngredientGroups opens="INGREDIENTS_GROUP_FRANCHISOR_SCREEN" />;
export const IngredientsFranchisee = () => <IngredientGroups opens="INGREDIENTS_GROUP_FRANCHISEE_SCREEN" />;

const styles = StyleSheet.create({
  discs: { flexDirection: 'row' },
  disc: { width: 32, height: 32, borderRadius: 16 },
  others: {
    marginLeft: -10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: WHITE,
    backgroundColor: GRAY3,
  },
  arrow: { width: 20 },
});
