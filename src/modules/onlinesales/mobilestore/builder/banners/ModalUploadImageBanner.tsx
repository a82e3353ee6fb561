import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ImageScale, Input, SwitchLabel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { ContentForm } from '../kit/ContentForm';
import { PhotoPick } from '../kit/PhotoPick';
import { storePicture } from '../kit/storePicture';
import type { OpeningProps } from '../kit/useRecordDialog';
import { linkOf, type BannerImageDraft, type BannerPicture } from './pictures';

type Props = OpeningProps<BannerImageDraft> & {
  onSave: (picture: Omit<BannerPicture, 'id'>, id?: string) => void;
  onDelete: (id?: string) => void;
};

export function ModalUploadImageBanner({ record = {}, onSave, onDelete, ...dialog }: Props) {
  const { banner, bannerWithLink, editPhoto, pasteLink, upload } = language.modMobileStore;
  const [photo, setPhoto] = useState(record.photo);
  const [isLinked, setLinked] = useState(isOn(record.has_link));
  const [link, setLink] = useState(record.link_url ?? '');

  async function save() {
    const { file_name = '', image = '' } = record;
    const { stored, body } = photo ? await storePicture(photo) : { stored: { file_name, photo_sm: image } };
    if (stored) {
      const file = { file_name: stored.file_name, image: stored.photo_sm };
      onSave({ ...file, ...linkOf(record, isLinked, link) }, record.id);
    }
    return { status: stored !== undefined, body };
  }

  return (
    <ContentForm
      {...dialog}
      title={`${upload} ${banner.toLowerCase()}`}
      isChanged={false}
      onSave={save}
      onDelete={async () => {
        onDelete(record.id);
        return { status: true };
      }}
    >
      <PhotoPick label={editPhoto} onPick={setPhoto} style={styles.photo}>
        <ImageScale source={{ uri: photo?.path ?? record.image }} ratio={0.55} />
        <View style={styles.band}>
          <Text style={TextStyles.semiBoldWhite}>{editPhoto}</Text>
        </View>
      </PhotoPick>
      <SwitchLabel label={bannerWithLink} value={isLinked} onSwitch={setLinked} />
      {isLinked && <Input placeholder={pasteLink} keyboardType="url" value={link} onChangeText={setLink} />}
    </ContentForm>
  );
}

const styles = StyleSheet.create({
  photo: { borderRadius: 10, overflow: 'hidden' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#27272799',
  },
});
