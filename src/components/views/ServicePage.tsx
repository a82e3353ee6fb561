import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage } from '@/platform/WebPage';
import { config } from '@/services/config';
import { useFront } from '../hooks/useFront';
import { Loading } from './Loading';

const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0]?.toLowerCase();

/** Whether an address lies on the service's own site. */
export const isOwnPage = (url: string) => originOf(url) === originOf(config.BASE_URL_STATIC);

/** A page of the service's site, loaded anew whenever its screen comes to the front. */
export function ServicePage({ url }: { url: string }) {
  return useFront() && url ? <Page key={url} url={url} /> : null;
}

function Page({ url }: { url: string }) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.fill}>
      <WebPage url={url} stays={isOwnPage} onLoaded={() => setLoading(false)} />
      {isLoading && <Loading style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
