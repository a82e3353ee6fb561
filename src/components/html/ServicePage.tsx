import { Fragment, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { language } from '@/languages';
import { PrivatePage } from '@/platform/ui/PrivatePage';
import { WebPage } from '@/platform/ui/WebPage';
import type { WebPageProps } from '@/platform/ui/webPageTypes';
import { config } from '@/services/config';
import { accessToken, bearerHeader } from '@/services/http';
import { openUrl } from '@/services/pages';
import { ensureToken } from '@/services/renewal';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { Loading } from '../feedback/Loading';
import { EmptyOrError } from '../feedback/EmptyOrError';

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0]?.toLowerCase();

/** Whether a URL has the origin of the service's website. */
const isOwnPage = (url: string) => originOf(url) === originOf(config.BASE_URL_STATIC);

type Props = Pick<WebPageProps, 'interceptUrl' | 'isFresh'> & {
  /** A function gets the access token, for a page that takes it in its URL. */
  url: string | ((token: string) => string);
  canLoadInPlace?: WebPageProps['canLoadInPlace'];
  /** Stays mounted while another screen is focused; otherwise it reloads on return. */
  keepMounted?: boolean;
};

/** A web view for a page of the service's website, with loading and error states. */
export function ServicePage({ url, keepMounted, canLoadInPlace = isOwnPage, ...page }: Props) {
  const isFocused = useIsScreenFocused();
  const needsToken = typeof url === 'function';
  const urlWith = needsToken ? url : () => url;
  // Without the token, so that its renewal doesn't reload the page.
  const key = urlWith('');
  if (!key || !(isFocused || keepMounted)) return null;
  return (
    <PageFrame key={key} needsToken={needsToken}>
      {(token, events) => (
        <WebPage
          url={urlWith(token)}
          canLoadInPlace={canLoadInPlace}
          onOutsideLink={openUrl}
          onRefused={needsToken ? events.onFailed : undefined}
          {...page}
          {...events}
        />
      )}
    </PageFrame>
  );
}

/** A document that the service shows only with the access token in the request's header. */
export const ServiceDocument = ({ url }: { url: string }) => (
  <PageFrame needsToken>
    {(token, events) => <PrivatePage url={url} headers={bearerHeader(token)} {...events} />}
  </PageFrame>
);

type PageEvents = { onLoaded: () => void; onFailed: () => void };
type FrameProps = { needsToken: boolean; children: (token: string, events: PageEvents) => ReactNode };

/** The page loads while its token is checked, and again if that had expired. It is shown after both. */
function PageFrame({ needsToken, children }: FrameProps) {
  const [token, setToken] = useState(accessToken);
  const [isChecked, setChecked] = useState(!needsToken);
  const [phase, setPhase] = useState<'loading' | 'ready' | 'failed'>('loading');

  const endCheck = useEffectEvent((isValid: boolean) => {
    setChecked(true);
    if (!isValid) setPhase('failed');
    else if (token !== accessToken()) {
      setToken(accessToken());
      setPhase('loading');
    }
  });
  useEffect(() => {
    if (!isChecked) void ensureToken().then(endCheck);
  }, [isChecked]);

  function retry() {
    setToken(accessToken());
    setChecked(!needsToken);
    setPhase('loading');
  }

  if (isChecked && phase === 'failed') return <EmptyOrError text={language.loadFailed} onRetry={retry} />;
  return (
    <View style={styles.fill}>
      <Fragment key={token}>
        {children(token, {
          // It is also called after a failure.
          onLoaded: () => setPhase((now) => (now === 'failed' ? now : 'ready')),
          onFailed: () => setPhase('failed'),
        })}
      </Fragment>
      {!(isChecked && phase === 'ready') && <Loading style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
