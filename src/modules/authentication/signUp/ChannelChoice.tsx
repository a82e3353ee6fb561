import { StyleSheet, Text, View } from 'react-native';
import { Button, CHANNEL, type Channel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN_DARK, PRIMARY_COLOR, TextStyles, WHITE } from '@/theme';

type Props = { phone: string; onPick: (channel: Channel) => void; disabled?: boolean };

/** Asks how the one-time code shall be sent. */
export function ChannelChoice({ phone, onPick, disabled }: Props) {
  const ways = [
    { channel: CHANNEL.whatsapp, title: 'WhatsApp', icon: { name: 'whatsapp', source: 'mci' } },
    { channel: CHANNEL.call, title: language.call, icon: { name: 'phone-call' } },
    { channel: CHANNEL.sms, title: 'SMS', icon: { name: 'message-square' } },
  ];
  return (
    <View style={styles.list}>
      <Text style={[TextStyles.regular1, styles.text]}>{language.verify_your_number}</Text>
      <Text style={[TextStyles.semiBold2, styles.text]}>{phone}</Text>
      <Text style={[TextStyles.regularGreyDark, styles.text]}>{language.select_verify_option}</Text>
      {ways.map(({ channel, title, icon }) => (
        <Button
          key={channel}
          title={title}
          disabled={disabled}
          iconBefore={{ size: 20, color: WHITE, ...icon }}
          onPress={() => onPick(channel)}
          containerStyle={styles.way}
          style={{ backgroundColor: channel === CHANNEL.whatsapp ? GREEN_DARK : PRIMARY_COLOR }}
          textStyle={TextStyles.bold1White}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: 12 },
  text: { textAlign: 'center' },
  way: { height: 48 },
});
