import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PRIMARY_COLOR, TRANSPARENT, WHITE } from '@/theme';
import { useScreen } from '../hooks/useScreen';
import { Modal } from '../overlays/Modal';
import { lazyComponent } from '../layout/lazyComponent';
import { Loading } from '../feedback/Loading';
import { captchaPage, invisibleCaptchaPage, tokenOf } from './captcha';

const HtmlPage = lazyComponent(async () => (await import('@/platform/ui/HtmlPage')).HtmlPage);

export type CaptchaHandle = { open: () => void; close: () => void };

type Props = {
  ref?: Ref<CaptchaHandle>;
  siteKey: string;
  /** The web view's base URL, which the captcha sees as the page's origin. */
  url?: string;
  style?: StyleProp<ViewStyle>;
};

type VisibleProps = Props & {
  languageCode?: string;
  /** Called without a token when the user cancels or the check expires or fails. */
  onVerified?: (token?: string) => void;
};

/** The visible captcha dialog. Only its own buttons close it. */
export function ModalRecaptcha({ ref, onVerified, ...props }: VisibleProps) {
  const [isVisible, setVisible] = useState(false);
  const tokenTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function close() {
    clearTimeout(tokenTimer.current);
    setVisible(false);
  }

  useImperativeHandle(ref, () => ({ open: () => setVisible(true), close }));

  function handleMessage(message: string) {
    clearTimeout(tokenTimer.current);
    tokenTimer.current = setTimeout(() => {
      setVisible(false);
      onVerified?.(tokenOf(message));
    }, 500);
  }

  return (
    <Modal
      place="full"
      isVisible={isVisible}
      backdropColor={WHITE}
      backdropOpacity={0.7}
      style={styles.clear}
    >
      <Check {...props} onMessage={handleMessage} />
    </Modal>
  );
}

type CheckProps = Omit<VisibleProps, 'ref' | 'onVerified'> & { onMessage: (message: string) => void };

function Check({ siteKey, url, languageCode = 'id', style, onMessage }: CheckProps) {
  const [isLoaded, setLoaded] = useState(false);
  const { height } = useScreen();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.area, { paddingTop: 2 * top + 16, paddingBottom: bottom + 16 }]}>
      <HtmlPage
        html={captchaPage(siteKey, languageCode, height)}
        baseUrl={url}
        onMessage={onMessage}
        onLoadEnd={() => setLoaded(true)}
        style={style}
      />

      {!isLoaded && <Loading style={[StyleSheet.absoluteFill, styles.clear]} />}
    </View>
  );
}

type InvisibleProps = Props & { onVerified?: (token: string) => void };

/** The invisible captcha. Calls `onVerified` only on success. */
export function ModalRecaptchaV3({ ref, siteKey, url, style, onVerified }: InvisibleProps) {
  const [isActive, setActive] = useState(false);
  const [isLoaded, setLoaded] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setActive(true), close: () => setActive(false) }));

  function handleMessage(message: string) {
    const token = tokenOf(message);
    if (!token) return;
    setActive(false);
    onVerified?.(token);
  }

  return (
    <View style={styles.unseen}>
      {isActive && (
        <HtmlPage
          html={invisibleCaptchaPage(siteKey)}
          baseUrl={url}
          onMessage={handleMessage}
          onLoadEnd={() => setLoaded(true)}
          script="executeCaptcha()"
          style={style}
        />
      )}
      {isActive && !isLoaded && <ActivityIndicator color={PRIMARY_COLOR} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  clear: { backgroundColor: TRANSPARENT },
  area: { flex: 1, paddingHorizontal: 16 },
  unseen: { width: 0, height: 0, flex: 0.0001, overflow: 'hidden' },
});
