import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DOWNLOAD_ONLINE_STORE_QR_CODE_ACTION,
  POST_ONLINE_STORE_QR_CODE_ACTION,
} from '@/actions/ServiceFacade';
import { ImageScale, Section, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { copyToClipboard } from '@/services/clipboard';
import { useSelectedStore } from '@/state/hooks';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { pictureOf, type PartProps } from './parts';
import { TextSetting } from './TextSetting';

export function OrderLink({ settings, code, isLocked, onSave }: PartProps & { code?: string }) {
  const { modGlobal, ordering } = language;
  const store = useSelectedStore();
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
            onSave={(link_order) => onSave({ link_order })}
          >
            {(text) => <CodePreview text={text} />}
          </TextSetting>
        }
      >
        <View style={styles.link}>
          {code && <ImageScale source={{ uri: code }} resizeMode="contain" style={styles.code} />}
          <Text selectable style={[TextStyles.semiBold, styles.address]}>
            {link || '-'}
          </Text>
        </View>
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
              void DOWNLOAD_ONLINE_STORE_QR_CODE_ACTION({ is_preview: 0 }, `QR Code_${store.name}`)
            }
            containerStyle={styles.button}
          />
        </View>
      </Section>
      <TextSetting
        title={ordering.ownDomain}
        value={settings.ext_domain}
        isLocked={isLocked}
        onSave={(ext_domain) => onSave({ ext_domain })}
      />
    </>
  );
}

/** Previews a link's QR code before it is saved. */
function CodePreview({ text }: { text: string }) {
  const [drawn, setDrawn] = useState<{ text: string; uri?: string }>();
  async function draw() {
    const { data } = await POST_ONLINE_STORE_QR_CODE_ACTION(
      { is_preview: 1, custom_text: text, custom_size: 100 },
      true,
    );
    setDrawn({ text, uri: pictureOf(data) });
  }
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
  link: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  code: { width: 88, height: 88 },
  address: { flex: 1 },
  buttons: { flexDirection: 'row', gap: SPACE.m, paddingVertical: SPACE.m },
  button: { flex: 1 },
  preview: { width: 160, height: 160, alignSelf: 'center' },
});
