import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { language } from '@/languages';
import { WebPage } from '@/platform/ui/WebPage';
import type { WebPageProps } from '@/platform/ui/webPageTypes';
import { config } from '@/services/config';
import { openUrl } from '@/services/pages';
import { WHITE } from '@/theme';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { Loading } from '../feedback/Loading';
import { EmptyOrError } from '../feedback/EmptyOrError';

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0]?.toLowerCase();

/** Whether a URL has the origin of the service's website. */
const isOwnPage = (url: string) => originOf(url) === originOf(config.BASE_URL_STATIC);

type Props = Pick<WebPageProps, 'url' | 'interceptUrl' | 'isFresh'> & {
  canLoadInPlace?: WebPageProps['canLoadInPlace'];
  /** Stays mounted while another screen is focused; otherwise it reloads on return. */
  keepMounted?: boolean;
};

/** A web view for a page of the service's website, with loading and error states. */
export function ServicePage({ keepMounted, ...page }: Props) {
  const isFocused = useIsScreenFocused();
  return page.url && (isFocused || keepMounted) ? <Page key={page.url} {...page} /> : null;
}

function Page({ canLoadInPlace = isOwnPage, ...page }: Omit<Props, 'keepMounted'>) {
  const [phase, setPhase] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);

  function retry() {
    setPhase('loading');
    setAttempt(attempt + 1);
  }

  return (
    <View style={styles.fill}>
      <WebPage
        key={attempt}
        {...page}
        canLoadInPlace={canLoadInPlace}
        onOutsideLink={openUrl}
        onLoaded={() => setPhase((now) => (now === 'failed' ? now : 'ready'))}
        onFailed={() => setPhase('failed')}
      />
      {phase === 'loading' && <Loading style={StyleSheet.absoluteFill} />}
      {phase === 'failed' && (
        <View style={styles.cover}>
          <EmptyOrError text={language.loadFailed} onRetry={retry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { position: 'absolute', inset: 0, backgroundColor: WHITE },
});
