import * as Application from 'expo-application';
import { WebView } from 'react-native-webview';

/** The player of a video on YouTube, which plays only for an app that says who it is. */
export function VideoPage({ videoId }: { videoId: string }) {
  const uri = `https://www.youtube.com/embed/${encodeURIComponent(videoId)}?playsinline=1&rel=0`;
  return (
    <WebView
      source={{ uri, headers: { Referer: `https://${Application.applicationId}` } }}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      style={{ flex: 1, backgroundColor: 'transparent' }}
    />
  );
}
