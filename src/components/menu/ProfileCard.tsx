import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_USER_ACTION, LOGOUT_ACTION } from '@/actions/session';
import { GET_STORE_INFO_ACTION } from '@/actions/stores';
import { language, type TextKey } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { useAppSelector } from '@/state/hooks';
import { PRIMARY_COLOR, RED, SHADOW, TextStyles, WHITE } from '@/theme';
import { isOn } from '@/utils/values';
import { Touch } from '../buttons/Touch';
import { useRights } from '../hooks/useRights';
import { AnimateIn } from '../layout/AnimateIn';
import { Icon } from '../media/Icon';
import { ImageFallback } from '../media/ImageFallback';
import { ProgressRing } from '../feedback/ProgressRing';
import { completionRatio } from './rules';

type Props = {
  /** The top safe-area inset. */
  top: number;
  isOpen: boolean;
  onToggle: () => void;
  /** Closes the drawer, then runs `next` after `wait` ms. */
  leave: (next: () => void, wait?: number) => void;
};

/** The drawer's header: the user and role, expanding to profile, store and logout. */
export function ProfileCard({ top, isOpen, onToggle, leave }: Props) {
  const { user, store, profile, infoStore } = useAppSelector((state) => state.auth);
  const can = useRights();
  const done = completionRatio(profile);
  const hasInfo = Object.keys(infoStore).length > 0;
  const seesStore =
    hasInfo && !isOn(store.is_franchisor) && can({ permission: { module: 'store', feature: 'index' } });
  function toggle() {
    if (!user.id) void GET_USER_ACTION();
    if (!hasInfo) void GET_STORE_INFO_ACTION();
    onToggle();
  }
  return (
    <View style={styles.place}>
      <Touch testID="profile" aria-expanded={isOpen} onPress={toggle} pressedOpacity={0.85}>
        <LinearGradient
          colors={['#0078CE', '#0B94F5']}
          start={{ x: 0.1, y: 0.7 }}
          end={{ x: 1, y: 1 }}
          style={[styles.card, { paddingTop: top + 16 }]}
        >
          <View style={styles.ring}>
            <ImageFallback disabled uri={user.photo} style={styles.photo} />
          </View>
          <View style={styles.names}>
            <View style={styles.line}>
              <Text numberOfLines={1} style={[TextStyles.bold1White, styles.name]}>
                {user.name}
              </Text>
              {done === 1 && <Icon name="check-circle" size={14} color={WHITE} container={styles.check} />}
            </View>
            <Text numberOfLines={1} style={[TextStyles.regularWhite, styles.role]}>
              {store.role_name}
            </Text>
          </View>
          {done !== 1 && <ProgressRing done={done} size={36} color={WHITE} track="#FFFFFF40" />}
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color={WHITE} container={styles.caret} />
        </LinearGradient>
      </Touch>
      {isOpen && (
        <AnimateIn duration={400} style={styles.options}>
          <Option
            name="profile"
            icon="user"
            onPress={() =>
              leave(() => NavigationService.navigate('PROFILE_NAVIGATOR', { screen: 'PROFILE_SCREEN' }))
            }
          >
            <Done part={done} />
          </Option>
          {seesStore && (
            <Option
              name="store"
              icon="home"
              onPress={() =>
                leave(() => NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: 'STORE_SCREEN' }))
              }
            >
              <Done part={completionRatio(infoStore)} />
            </Option>
          )}
          <Option name="logout" icon="log-out" color={RED} onPress={() => leave(LOGOUT_ACTION, 100)} />
        </AnimateIn>
      )}
    </View>
  );
}

const Done = ({ part }: { part: number }) =>
  part === 1 ? (
    <Icon name="check-circle" color={PRIMARY_COLOR} container={styles.done} />
  ) : (
    <ProgressRing done={part} />
  );

type OptionProps = { name: TextKey; icon: string; color?: string; onPress: () => void; children?: ReactNode };

function Option({ name, icon, color, onPress, children }: OptionProps) {
  return (
    <Touch onPress={onPress} style={styles.option}>
      <Icon name={icon} color={color} container={styles.caret} />
      <Text style={[TextStyles.semiBold, styles.names, color ? { color } : null]}>
        {language[name as 'profile']}
      </Text>
      {children}
    </Touch>
  );
}

const styles = StyleSheet.create({
  place: { zIndex: 2 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  ring: { borderRadius: 28, borderWidth: 2, borderColor: '#FFFFFF80' },
  photo: { width: 48, height: 48, borderRadius: 24 },
  names: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  role: { opacity: 0.9 },
  check: { width: 16, height: 16 },
  done: { width: 34 },
  caret: { width: 24, height: 24 },
  options: {
    position: 'absolute',
    top: '100%',
    left: 12,
    right: 12,
    marginTop: -8,
    paddingVertical: 6,
    borderRadius: 10,
    backgroundColor: WHITE,
    ...SHADOW.raised,
  },
  option: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
});
