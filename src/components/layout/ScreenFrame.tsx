import { Component, Suspense, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '../feedback/Loading';
import { EmptyOrError } from '../feedback/EmptyOrError';
import { language } from '@/languages';
import { reportError } from '@/platform/crash';
import { WHITE } from '@/theme';

type Props = { route: { name: string }; children: ReactNode };

/** Wraps every screen with its `testID`, a Suspense fallback and an error boundary. */
export function ScreenFrame({ route, children }: Props) {
  return (
    <View testID={route.name} style={styles.frame}>
      <Guard>
        <Suspense fallback={<Loading />}>{children}</Suspense>
      </Guard>
    </View>
  );
}

class Guard extends Component<{ children: ReactNode }, { broken: boolean }> {
  override state = { broken: false };

  static getDerivedStateFromError = () => ({ broken: true });

  override componentDidCatch(error: unknown) {
    void reportError(error);
  }

  override render() {
    if (!this.state.broken) return this.props.children;
    return (
      <EmptyOrError text={language.somethingWentWrong} onRetry={() => this.setState({ broken: false })} />
    );
  }
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: WHITE } });
