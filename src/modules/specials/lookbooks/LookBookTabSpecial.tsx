import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwitchBar, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, WHITE } from '@/theme';
import { GroupLookBooksSpecial } from './GroupLookBooksSpecial';
import { LookBooksSpecial } from './LookBooksSpecial';

export function LookBookTabSpecial() {
  const [part, setPart] = useState(0);
  const { sideMargin } = useScreen();
  return (
    <View style={styles.page}>
      <SwitchBar
        bars={[language.lookBook, language.modGlobal.lookBookGroup]}
        index={part}
        onChange={setPart}
        container={{ margin: SPACE.l, marginBottom: 0, marginHorizontal: SPACE.l + sideMargin }}
      />
      <View style={styles.part}>{part === 0 ? <LookBooksSpecial /> : <GroupLookBooksSpecial />}</View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: WHITE }, part: { flex: 1 } });
