import { StyleSheet, Text, View } from 'react-native';
import {
  ImageFallback,
  Input,
  LinkFields,
  SwitchLabel,
  type LinkType,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import type { useBannerDraft } from './useBannerDraft';

type Props = Pick<ReturnType<typeof useBannerDraft>, 'draft' | 'send'> & {
  types: LoadedRecord<LinkType[]>;
  disabled?: boolean;
};

export function BannerFields({ draft, send, types, disabled }: Props) {
  const { photos, has_link, link } = draft.values;
  const { modSite, modMobileStore } = language;
  return (
    <>
      <View style={styles.photo}>
        <Text style={TextStyles.regularSmall}>{modSite.bannerImg}</Text>
        <ImageFallback
          upload={!disabled}
          uri={photos?.[0]?.photo_md}
          handlerUpload={send}
          style={styles.picture}
          wrapperStyle={styles.frame}
        />
      </View>
      <Input title={modSite.linkTitle} disabled={disabled} {...draft.text('title')} />
      <SwitchLabel label={modSite.bannerWithLink} disabled={disabled} {...draft.flag('has_link')} />
      {has_link === 1 && (
        <LinkFields
          isApp
          types={types}
          link={link}
          onChange={(changed) => draft.set({ link: changed })}
          disabled={disabled}
        />
      )}
      <SwitchLabel label={modMobileStore.publishedMobile} disabled={disabled} {...draft.flag('published')} />
    </>
  );
}

const styles = StyleSheet.create({
  photo: { gap: SPACE.s, alignItems: 'flex-start' },
  picture: { width: 100, height: 100, borderRadius: 10 },
  frame: { borderRadius: 10 },
});
