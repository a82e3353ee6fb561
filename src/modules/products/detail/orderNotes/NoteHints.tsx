import { Text, View } from 'react-native';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

export const NoteHints = () => (
  <View style={{ gap: SPACE.xs }}>
    <Text role="heading" style={TextStyles.bold1}>
      {language.orderNote}
    </Text>
    {[language.orderMsg1, language.orderMsg2].map((hint) => (
      <Text key={hint} style={TextStyles.regularSmallGreyDark}>
        • {hint}
      </Text>
    ))}
  </View>
);
