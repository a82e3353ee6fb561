import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { MainButton, SideButton } from '../buttons/Button';
import { CHANNEL, channels, type OtpChannel } from './channels';

type Props = {
  phone?: string;
  onPick: (channel: OtpChannel) => void;
  /** The recommended channel, listed first. */
  first?: OtpChannel;
  disabled?: boolean;
};

/** Lets the user choose how a one-time code is sent. */
export function ChannelChoice({ phone, onPick, first = CHANNEL.whatsapp, disabled }: Props) {
  const choices = [...channels].sort((a, b) => Number(b.channel === first) - Number(a.channel === first));
  return (
    <View style={styles.list}>
      {phone ? <Text style={[TextStyles.semiBold1, styles.text]}>{phone}</Text> : null}
      <Text style={[TextStyles.regular1, styles.text]}>{language.select_verify_option}</Text>
      {choices.map(({ channel, name, icon }) => {
        const Choice = channel === first ? MainButton : SideButton;
        return (
          <Choice
            key={channel}
            title={name === 'call' ? language.call : name}
            disabled={disabled}
            iconBefore={{ size: 18, color: channel === first ? WHITE : PRIMARY_COLOR, ...icon }}
            onPress={() => onPick(channel)}
            containerStyle={styles.choice}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: SPACE.m },
  text: { textAlign: 'center' },
  choice: { height: 44 },
});
