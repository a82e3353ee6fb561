import { StyleSheet, Text, View } from 'react-native';
import {
  Button,
  Icon,
  ImageScale,
  Shadowed,
  SkletonView,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language, type TextKey } from '@/languages';
import { GREEN1, PRIMARY_COLOR, SPACE, TextStyles, TRANSPARENT, type Picture } from '@/theme';

type Props = {
  /** The panel shows this record's loading and failure states. */
  record: LoadedRecord<unknown>;
  mainDescription?: string | null;
  subDescription?: string;
  smallLeftButtonIcon?: Picture;
  smallRightButtonIcon?: string;
  smallRightButtonLabel?: TextKey;
  /** Absent for users who may only view. */
  smallRightButtonAction?: () => void;
  /** Shows an add button instead of the icon. */
  buttonRight?: boolean;
};

export function BankPanel({ record, smallLeftButtonIcon, smallRightButtonAction: act, ...props }: Props) {
  const hasFailed = record.phase === 'failed' || record.hasReloadFailed;
  if (record.phase === 'loading' || (record.isStale && !hasFailed))
    return <SkletonView style={[styles.card, styles.block]} />;
  return (
    <Shadowed style={styles.card}>
      {smallLeftButtonIcon !== undefined && !hasFailed && (
        <ImageScale source={smallLeftButtonIcon} resizeMode="contain" style={styles.picture} />
      )}
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{hasFailed ? language.loadFailed : props.mainDescription}</Text>
        {props.subDescription && !hasFailed && (
          <Text style={TextStyles.regularSmallGreyDark}>{props.subDescription}</Text>
        )}
      </View>
      {hasFailed ? (
        <Icon name="refresh-cw" color={PRIMARY_COLOR} label="tryAgain" onPress={() => void record.reload()} />
      ) : !act ? null : props.buttonRight ? (
        <Button
          title={language.add}
          style={{ backgroundColor: GREEN1 }}
          textStyle={TextStyles.semiBoldWhite}
          onPress={act}
        />
      ) : (
        <Icon
          name={props.smallRightButtonIcon}
          color={PRIMARY_COLOR}
          label={props.smallRightButtonLabel}
          onPress={act}
        />
      )}
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  block: { height: 64 },
  picture: { width: 24, height: 24, backgroundColor: TRANSPARENT },
  texts: { flex: 1, gap: 2 },
});
