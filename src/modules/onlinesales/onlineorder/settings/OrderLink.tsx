/*
 * Shows the order link with its QR code, offers to copy the one and download the other, and adds a
 * setting for the store's own domain. The code of the saved link is a record that the caller
 * loads, while a link still being typed gets a picture on request inside its edit dialog. Link and
 * domain are saved separately, each as a change of one field.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DOWNLOAD_ONLINE_STORE_QR_CODE_ACTION,
  POST_ONLINE_STORE_QR_CODE_ACTION,
  type Preview,
} from '@/actions/ServiceFacade';
import {
  ImageScale,
  RecordSection,
  Section,
  SideButton,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { copyToClipboard } from '@/services/clipboard';
import { useSelectedStore } from '@/state/hooks';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { saveSettings } from '../useOnlineSettings';
import { pictureOf, type PartProps } from './parts';
import { TextSetting } from './TextSetting';

/**
 * The lock applies to the two text settings. Copying and downloading change nothing and stay open
 * to a locked user.
 */
export function OrderLink({ settings, code, isLocked }: PartProps & { code: LoadedRecord<Preview> }) {
  const { modGlobal, ordering } = language;
  const store = useSelectedStore();
  // A missing link becomes an empty string, which is shown as a dash and disables copying.
  const link = settings.link_order ?? '';
  return (
    <>
      <Section
        title={ordering.link}
        action={
          <TextSetting
            isPencil
            title={ordering.link}
            value={link}
            isLocked={isLocked}
            onSave={(link_order) => saveSettings({ link_order })}
          >
            {(text) => <CodePreview text={text} />}
          </TextSetting>
        }
      >
        <Text selectable style={[TextStyles.semiBold, styles.address]}>
          {link || '-'}
        </Text>
        <RecordSection record={code} title={modGlobal.qrCode}>
          {(preview) => {
            // A preview may hold no picture, and then no image is rendered.
            const uri = pictureOf(preview);
            return uri && <ImageScale source={{ uri }} resizeMode="contain" style={styles.code} />;
          }}
        </RecordSection>
        <View style={styles.buttons}>
          <SideButton
            title={language.copy}
            iconBefore={{ name: 'copy' }}
            disabled={!link}
            onPress={() => void copyToClipboard(link)}
            containerStyle={styles.button}
          />
          <SideButton
            title={modGlobal.download}
            iconBefore={{ name: 'download' }}
            onPress={() =>
              void DOWNLOAD_ONLINE_STORE_QR_CODE_ACTION({ is_preview: 0 }, `QR Code_${store.name}.png`)
            }
            containerStyle={styles.button}
          />
        </View>
      </Section>
      <TextSetting
        title={ordering.ownDomain}
        value={settings.ext_domain}
        isLocked={isLocked}
        onSave={(ext_domain) => saveSettings({ ext_domain })}
      />
    </>
  );
}

/** Previews a link's QR code before it is saved. */
function CodePreview({ text }: { text: string }) {
  // Keeps each picture with the text it was drawn for, so the two can be compared at rendering. It
  // is undefined until the first drawing.
  const [drawn, setDrawn] = useState<{ text: string; uri?: string }>();
  async function draw() {
    // Passes the text being typed as custom_text, where the page's own request for the code leaves
    // it empty.
    const { data } = await POST_ONLINE_STORE_QR_CODE_ACTION(
      { is_preview: 1, custom_text: text, custom_size: 100 },
      true,
    );
    // Records the text that was sent, not the one now in the field. If the user asks for "ab" and
    // types on to "abc" before the answer comes, the picture is stored under "ab" and does not
    // appear for "abc".
    setDrawn({ text, uri: pictureOf(data) });
  }
  // Editing after a drawing brings the button back, and returning to the drawn text shows the
  // picture again without a new request. An answer without a picture also leaves the button in
  // place, so the user can try again.
  if (drawn?.uri && drawn.text === text)
    return <ImageScale source={{ uri: drawn.uri }} resizeMode="contain" style={styles.preview} />;
  return (
    <SideButton
      title={language.ordering.preview}
      disabled={!text}
      textStyle={{ color: PRIMARY_COLOR }}
      onPress={() => void draw()}
    />
  );
}

const styles = StyleSheet.create({
  code: { width: 112, height: 112, alignSelf: 'center' },
  address: { paddingBottom: SPACE.m },
  buttons: { flexDirection: 'row', gap: SPACE.m, paddingVertical: SPACE.m },
  button: { flex: 1 },
  preview: { width: 160, height: 160, alignSelf: 'center' },
});
