import { Image } from 'expo-image';
import { FEATURES } from '@/services/menu';
import { NavigationService, type ScreenName } from '@/services/NavigationService';
import { useAppSelector, useSelectedStore } from '@/state/hooks';
import { IcBellWhite, TextStyles, WHITE } from '@/theme';
import { isOn } from '@/utils/values';
import { goBackOnce } from '../hooks/goBackOnce';
import { Icon, type IconProps } from '../media/Icon';
import { Bar, Title, type HeaderParams, type HeaderProps } from './bar';

/** The notification types that show the dot on the bell. */
const LIGHTS_DOT = new Set([
  'openorder',
  'customer',
  'running_low_product_stock',
  'runs_out_product_stock',
  'pending_received_stock_in',
  'posted_received_stock_in',
  'outstanding_stock_transferred',
]);

export const hasUnread = (notifications: { tipe: string; count: number }[]) =>
  notifications.some(({ tipe, count }) => LIGHTS_DOT.has(tipe) && Number(count) > 0);

type Shortcut = IconProps & {
  feature: keyof typeof FEATURES;
  screen: ScreenName<'DASHBOARD_NAVIGATOR'>;
  forFranchisor?: boolean;
};

const bell = () => <Image source={IcBellWhite} style={{ width: 20, height: 20 }} />;

const SHORTCUTS: Shortcut[] = [
  { feature: 'smartfinder', name: 'search', screen: 'SMARTFINDER_SCREEN', label: 'smartfinder' },
  { feature: 'news', name: 'gift', screen: 'NEWS_SCREEN', forFranchisor: true, label: 'news' },
  { feature: 'inbox', name: 'mail', screen: 'MAILS_SCREEN', label: 'mail' },
  { feature: 'notification', customIcon: bell, screen: 'NOTIFICATION_SCREEN', label: 'notification' },
];

/** The header of the drawer's screens. */
export function DashboardHeader({ navigation, route, ...props }: HeaderProps) {
  const isFranchisor = isOn(useSelectedStore().is_franchisor);
  const dot = useAppSelector((state) => hasUnread(state.notification.notifications));
  const params = (route?.params ?? {}) as HeaderParams;
  const shown = SHORTCUTS.filter(
    ({ feature, forFranchisor }) => FEATURES[feature].active && (forFranchisor || !isFranchisor),
  );
  return (
    <Bar gradient={['#0078CE', '#0B94F5']} slanted {...props} status="light">
      <Icon name="menu" size={20} color={WHITE} label="menu" onPress={() => navigation?.openDrawer?.()} />
      <Title style={[TextStyles.bold2White, props.textStyle]}>{props.title ?? params.title ?? 'Title'}</Title>
      {shown.map(({ feature, screen, ...icon }) => (
        <Icon
          key={feature}
          {...icon}
          size={20}
          color={WHITE}
          active={route?.name === screen}
          countNotif={feature === 'notification' && dot}
          onPress={() =>
            route?.name === screen
              ? goBackOnce(navigation)
              : NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen })
          }
        />
      ))}
    </Bar>
  );
}
