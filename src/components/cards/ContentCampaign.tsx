import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { USE_CAMPAIGN_ACTION } from '@/actions/campaigns';
import { language } from '@/languages';
import { storage } from '@/platform/storage';
import { openUrl } from '@/services/pages';
import type { CampaignRecord } from '@/state/records';
import { HEADLINE, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils/values';
import { MainButton } from '../buttons/Button';
import { CheckBox } from '../inputs/CheckBox';
import { Icon } from '../media/Icon';
import { ImageScale } from '../media/ImageScale';

type Props = Pick<
  CampaignRecord,
  'id' | 'content' | 'image_md' | 'dont_show_again' | 'button_name' | 'url'
> & {
  onClose: () => void;
};

/** The content of a campaign announcement. */
export function ContentCampaign({
  id,
  content,
  image_md,
  dont_show_again,
  button_name,
  url,
  onClose,
}: Props) {
  const [isLast, setLast] = useState(false);
  const end = (clicked: 0 | 1) => {
    onClose();
    void USE_CAMPAIGN_ACTION({ campaign_id: id, dont_show_again: isLast ? 1 : 0, clicked });
  };
  function act() {
    end(1);
    if (url) setTimeout(() => openUrl(url), 500);
    if (isLast) void storage.set(`bc${id}`, '1');
  }
  return (
    <View style={styles.card}>
      <Icon name="x" label="done" onPress={() => end(0)} container={styles.close} />
      <Text role="heading" style={styles.headline}>
        {content}
      </Text>
      {image_md ? <ImageScale source={{ uri: image_md }} ratio={1} style={styles.picture} /> : null}
      {isOn(dont_show_again) && (
        <CheckBox
          value={isLast}
          onChange={setLast}
          label={language.dontShowAgain}
          labelStyle={TextStyles.regular}
        />
      )}
      <MainButton isShadow title={button_name || language.ok} onPress={act} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.m, padding: SPACE.l },
  close: { alignSelf: 'flex-end', margin: -8 },
  headline: { fontFamily: HEADLINE, fontSize: 20, color: PRIMARY_COLOR, textAlign: 'center' },
  picture: { width: '100%', maxWidth: 360, alignSelf: 'center', borderRadius: 8 },
  button: { borderRadius: 20 },
});
