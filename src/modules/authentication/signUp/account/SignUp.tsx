import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { AnimateIn } from '@/components/SharedComponents';
import { AccountStep } from './AccountStep';
import { StoreStep } from './StoreStep';

export function SignUp() {
  const [account, setAccount] = useState<ComponentProps<typeof StoreStep>>();
  if (!account) return <AccountStep onDone={setAccount} />;
  return (
    <AnimateIn from="edge" style={styles.page}>
      <StoreStep {...account} />
    </AnimateIn>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
