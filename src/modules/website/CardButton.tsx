import { StyleSheet } from 'react-native';
import { SaveButton, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = { title?: string; onPress: () => void };

/** The button at the head of a card; it adds something, unless it says otherwise. */
export const CardButton = ({ title = `+ ${language.add}`, onPress }: Props) => (
  <SideButton
    title={title}
    textStyle={TextStyles.semiBold}
    onPress={onPress}
    containerStyle={styles.button}
  />
);

/** Stands in its place while the card has something to save. */
export const CardSave = (props: { onPress: () => void; disabled?: boolean }) => (
  <SaveButton {...props} containerStyle={styles.button} />
);

const styles = StyleSheet.create({ button: { height: 34, minWidth: 88, marginRight: SPACE.s } });
