import { StyleSheet, Text, View } from 'react-native';
import type { ThemeColorSet } from '@/actions/ServiceFacade';
import { Shadowed } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles, VENTABLACK, WHITE } from '@/theme';
import { color_black } from '../kit/looks';

export function CardMiniPreview({ data }: { data: ThemeColorSet }) {
  const { button, description, title } = language.modMobileStore;
  const isLight = data.primary_btn_text === color_black;
  return (
    <Shadowed style={styles.card}>
      <View style={[styles.bar, { backgroundColor: data.theme }]}>
        <Text style={[TextStyles.bold1, { color: data.primary_btn_text }]}>{title}</Text>
      </View>
      <View style={styles.body}>
        <Text style={[TextStyles.semiBold, { color: data.primary_text }]}>{title}</Text>
        <Text style={[TextStyles.regular, { color: data.secondary_text }]}>{description}</Text>
        <View style={styles.buttons}>
          <View
            style={[
              styles.button,
              { borderColor: data.primary_btn, backgroundColor: isLight ? WHITE : data.primary_btn_text },
            ]}
          >
            <Text style={[TextStyles.semiBold, { color: isLight ? VENTABLACK : data.primary_btn }]}>
              {button}
            </Text>
          </View>
          <View style={[styles.button, { borderColor: data.primary_btn, backgroundColor: data.primary_btn }]}>
            <Text style={[TextStyles.semiBold, { color: data.primary_btn_text }]}>{button}</Text>
          </View>
        </View>
      </View>
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  bar: { padding: SPACE.m },
  body: { padding: SPACE.m, gap: SPACE.xs },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: SPACE.s },
  button: {
    width: '46%',
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
  },
});
