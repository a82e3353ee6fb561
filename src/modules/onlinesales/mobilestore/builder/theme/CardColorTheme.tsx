import { ScrollView, StyleSheet, Text } from 'react-native';
import type { ThemeColorSet } from '@/actions/ServiceFacade';
import { FormSection, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_SOFT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Swatch } from './Swatch';

type Props = {
  data: ThemeColorSet;
  colors: { name: string; color: string }[];
  selectColor: (color: string) => void;
};

export const CardColorTheme = ({ data, colors, selectColor }: Props) => (
  <FormSection title={language.modMobileStore.themeColors}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {colors.map(({ name, color }) => {
        const isChosen = color === data.theme;
        return (
          <Touch
            key={color}
            aria-selected={isChosen}
            onPress={() => selectColor(color)}
            style={[styles.badge, isChosen && { borderColor: PRIMARY_COLOR }]}
          >
            <Swatch color={color} size={24} />
            <Text style={TextStyles.semiBold}>{name}</Text>
          </Touch>
        );
      })}
    </ScrollView>
  </FormSection>
);

const styles = StyleSheet.create({
  row: { gap: SPACE.s },
  badge: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: SPACE.s,
    paddingRight: SPACE.m,
    borderWidth: 1,
    borderColor: GRAY_SOFT,
    borderRadius: 22,
  },
});
