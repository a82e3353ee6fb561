import { StyleSheet, Text, View } from 'react-native';
import {
  Icon,
  ImageFallback,
  mayOpenStockDocument,
  Touch,
  useMayOpen,
  useRights,
} from '@/components/SharedComponents';
import { SPACE, TextStyles, WHITE, WHITE2 } from '@/theme';
import { noticeKindOf, type SubList } from './noticeKinds';
import type { NotificationEntry } from './notices';

type Props = { notice: NotificationEntry; index: number; onOpen: (list: SubList) => void };

export function NoticeRow({ notice, index, onOpen }: Props) {
  const { icon, title, hasTime, badge, go, screen, document, opens } = noticeKindOf(notice);
  const mark = badge?.(notice);
  const can = useRights();
  const mayOpen = useMayOpen();
  const mayGo =
    (!screen || mayOpen(screen)) && (!document || mayOpenStockDocument(can, document.module, document));
  const press = opens ? () => onOpen(opens) : go && mayGo ? () => go(notice) : undefined;
  return (
    <Touch onPress={press} style={[styles.row, { backgroundColor: index % 2 ? WHITE : WHITE2 }]}>
      {icon ? (
        <Icon size={24} {...icon} />
      ) : (
        <ImageFallback disabled uri={notice.details?.photo_xs} style={styles.photo} />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={3} style={TextStyles.semiBold}>
          {title ? title(notice) : notice.message}
        </Text>
        {hasTime && notice.time_diff ? (
          <Text style={TextStyles.regularSmallGrey}>{notice.time_diff}</Text>
        ) : null}
      </View>
      {mark && (
        <View style={[styles.badge, { borderColor: mark.color }]}>
          <Text numberOfLines={2} style={[TextStyles.smallSemiBold, { color: mark.color }]}>
            {mark.text}
          </Text>
        </View>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingVertical: SPACE.s,
    paddingHorizontal: SPACE.l,
  },
  photo: { borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  badge: { maxWidth: '40%', paddingVertical: 2, paddingHorizontal: SPACE.s, borderWidth: 1, borderRadius: 6 },
});
