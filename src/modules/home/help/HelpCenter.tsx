import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Foot, ModalGuide, screen, SideButton, TabShell, useScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { AppDownload } from './AppDownload';
import { HelpBanner } from './HelpBanner';

const tutorials = screen(() => import('./VideoList'), 'VideoTutorialList');
const help = screen(() => import('./VideoList'), 'VideoHelpList');

export function HelpCenter() {
  const [open, setOpen] = useState<'apps' | 'guide'>();
  const { isTablet } = useScreen();
  const { bottom } = useSafeAreaInsets();
  const close = () => setOpen(undefined);
  const download = (
    <SideButton
      title={`${language.download} Zemtak`}
      iconBefore={{ name: 'download', color: PRIMARY_COLOR }}
      onPress={() => setOpen('apps')}
      textStyle={TextStyles.bold1Blue}
      containerStyle={isTablet ? [styles.floating, { bottom: SPACE.xl + bottom }] : styles.wide}
      style={isTablet && styles.pill}
    />
  );
  return (
    <View style={styles.page}>
      <HelpBanner onGuide={() => setOpen('guide')} />
      <View style={styles.films}>
        <TabShell
          tabs={[
            { name: 'TUTORIAL_SCREEN', title: language.tutorial, screen: tutorials },
            { name: 'HELP_SCREEN', title: language.help, screen: help },
          ]}
        />
      </View>
      {isTablet ? download : <Foot>{download}</Foot>}
      <AppDownload isVisible={open === 'apps'} onClose={close} />
      <ModalGuide isVisible={open === 'guide'} onClose={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  films: { flex: 1 },
  wide: { flex: 1, height: 44 },
  floating: { position: 'absolute', right: SPACE.xl, height: 48 },
  pill: { borderRadius: 24, paddingRight: SPACE.l },
});
