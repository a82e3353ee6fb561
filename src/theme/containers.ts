import { StyleSheet } from 'react-native';
import { IS_TABLET, MARGIN_TAB } from '@/constants/screen';
import { GRAY1, GRAY10, WHITE, WHITE1 } from './colors';

export const ContainerStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: WHITE },
  container1: { flex: 1, backgroundColor: WHITE1 },
  rowCenter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  flexText: { flex: 1, justifyContent: 'center', paddingHorizontal: 8 },
  iconContainer: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  imgRounded: { width: 40, height: 40, borderRadius: 5 },
  modal: {
    borderRadius: 10,
    backgroundColor: WHITE,
    overflow: 'hidden',
    marginHorizontal: IS_TABLET ? MARGIN_TAB : 0,
  },
  divider: { height: 1, backgroundColor: GRAY1, borderRadius: 100 },
  toggle: {
    width: 32,
    height: 6,
    borderRadius: 100,
    backgroundColor: GRAY10,
    alignSelf: 'center',
    marginVertical: 2,
  },
  flexWrap: { flexDirection: 'row', flexWrap: 'wrap' },
});
