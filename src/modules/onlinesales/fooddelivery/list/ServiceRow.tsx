import { StyleSheet, Text, View } from 'react-native';
import type { Channel } from '@/actions/ServiceFacade';
import { Icon, Row, StatusBadge } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { GRAY10, GRAY_DARK, GREEN1, SPACE, TextStyles, WHITE } from '@/theme';
import { toMoney } from '@/utils';
import { isActive, isFresh, isWaiting } from './registration';

type Props = { service: Channel; products: number; since?: string; onPress: () => void };

export function ServiceRow({ service, products, since, onPress }: Props) {
  const { modGlobal, modMarketplace } = language;
  const application = service.main_store?.[0];
  const isLive = isActive(application);
  return (
    <Row
      title={service.alias_name}
      subtitle={isLive ? counted(toMoney(products), 'product') : undefined}
      image={service.photo ?? null}
      onPress={onPress}
      right={
        <View style={styles.state}>
          {isLive ? (
            <StatusBadge
              text={since || modGlobal.active}
              {...(since ? { color: GRAY_DARK, frame: GRAY10 } : undefined)}
            />
          ) : (
            <View style={styles.badge}>
              <Text style={TextStyles.smallSemiBoldWhite}>
                {isWaiting(application) ? modGlobal.beingProc : modMarketplace.apply}
              </Text>
              {isFresh(application) && (
                <Icon name="chevron-right" size={16} color={WHITE} container={styles.arrow} />
              )}
            </View>
          )}
          {!isFresh(application) && <Icon name="chevron-right" size={20} container={styles.arrow} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  state: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  badge: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACE.s,
    borderRadius: 5,
    backgroundColor: GREEN1,
  },
  arrow: { width: 20, height: 20 },
});
