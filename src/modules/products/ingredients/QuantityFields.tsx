import { StyleSheet, Text } from 'react-native';
import { unitLabel } from '../shared/body';
import { UnitField } from '../shared/lookupFields';
import { useProductLookups } from '../shared/useProductLookups';
import { Input, Pair, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import type { ingredientValues } from './saveIngredient';

type Props = { draft: Draft<ReturnType<typeof ingredientValues>>; isPlain: boolean; disabled: boolean };

export function QuantityFields({ draft, isPlain, disabled }: Props) {
  const { text, set, values } = draft;
  const lookups = useProductLookups('units');
  const { conversionRate, measurementUnits } = language;
  const unit = (
    <UnitField
      title={measurementUnits}
      disabled={disabled}
      value={values.uom ?? ''}
      lookups={lookups}
      onChange={(typed) => {
        const known = lookups.lists.units.find((one) => unitLabel(one) === typed);
        set({ uom: String(known?.id ?? typed) });
      }}
    />
  );
  const conversion = (
    <Input
      decimal
      disabled={disabled}
      title={isPlain ? `${conversionRate} - ${measurementUnits}` : conversionRate}
      {...text('uom_conversion')}
    />
  );
  return (
    <>
      <Text style={[TextStyles.regularSmallGreyDark, styles.optional]}>{language.optional}</Text>
      <Input decimal disabled={disabled} title={language.qty} {...text('qty')} />
      {isPlain ? (
        <>
          {unit}
          {conversion}
        </>
      ) : (
        <Pair>
          {conversion}
          {unit}
        </Pair>
      )}
    </>
  );
}

const styles = StyleSheet.create({ optional: { marginTop: SPACE.s } });
