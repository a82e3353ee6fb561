import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { TextStyles, WHITE } from '@/theme';
import { lazyComponent } from '../layout/lazyComponent';
import { Spinner } from '../feedback/Spinner';

const PdfPage = lazyComponent(async () => (await import('@/platform/ui/PdfPage')).PdfPage);

/** A PDF viewer with loading and error states. */
export function PdfDocument({ uri }: { uri?: string }) {
  const [isUnreadable, setUnreadable] = useState(!uri);
  return (
    <View style={styles.fill}>
      {/* Sits behind the pages, which cover it once loaded. */}
      <View style={[StyleSheet.absoluteFill, styles.wait]}>
        {isUnreadable ? (
          <Text style={TextStyles.regular1White}>{language.loadFailed}</Text>
        ) : (
          <Spinner color={WHITE} />
        )}
      </View>
      {uri && !isUnreadable && (
        <PdfPage
          uri={uri}
          onError={(reason) => {
            setUnreadable(true);
            console.log('[PDF]: ', reason);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  wait: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
