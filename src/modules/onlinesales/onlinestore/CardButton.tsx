import { StyleSheet } from 'react-native';
import { SaveButton, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = { title?: string; disabled?: boolean; onPress: () => void };

/** A card's header button; "Add" by default. */
export const CardButton = ({ title = `+ ${language.add}`, ...button }: Props) => (
  <SideButton title={title} textStyle={TextStyles.semiBold} {...button} containerStyle={styles.button} />
);

/** Replaces `CardButton` while the card has unsaved changes. */
export const CardSave = (props: { onPress: () => void; disabled?: boolean }) => (
  <SaveButton {...props} containerStyle={styles.button} />
);

const styles = StyleSheet.create({ button: { height: 34, minWidth: 88, marginRight: SPACE.s } });
