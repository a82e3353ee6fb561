import * as Application from 'expo-application';
import { WebView } from 'react-native-webview';

/** YouTube embeds play only when the app identifies itself in the Referer header. */
export function VideoPage({ videoId }: { videoId: string }) {
  const uri = `https://www.youtube.com/embed/${encodeURIComponent(videoId)}?playsinline=1&rel=0`;
  return (
    <WebView<object>
      source={{ uri, headers: { Referer: `https://${Application.applicationId}` } }}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      style={{ flex: 1, backgroundColor: 'transparent' }}
    />
  );
}
