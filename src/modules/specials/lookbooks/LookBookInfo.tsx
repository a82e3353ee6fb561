import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  toForm,
  UPDATE_LOOKBOOK_ACTION,
  UPLOAD_LOOKBOOK_MEDIA_ACTION,
  type LookBookRecord,
} from '@/actions/ServiceFacade';
import {
  Fact,
  Icon,
  ImageFallback,
  Modal,
  ModalImagePicker,
  Section,
  SheetForm,
  SideButton,
  useDraft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedPhoto } from '@/platform/media';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isOn, wait } from '@/utils';
import { lookBookBody, lookBookValues, type PartProps } from './lookBook';
import { LookBookFields } from './LookBookFields';
import { useGroups } from './useGroups';

const AFTER_PICKER = 350;

/** The photo, name and group of a look book. */
export function LookBookInfo({ book, mayChange, onChange, reload }: PartProps) {
  const { modGlobal, modProduct } = language;
  const [open, setOpen] = useState<'form' | 'photo'>();
  const close = () => setOpen(undefined);

  function take(changed: LookBookRecord) {
    onChange(changed);
    reload?.();
  }

  async function upload({ path }: PickedPhoto) {
    await wait(AFTER_PICKER);
    const file = { uri: path, type: 'image/jpeg', name: 'images.jpeg' };
    const { status, data } = await UPLOAD_LOOKBOOK_MEDIA_ACTION(await toForm({ file, id: book.id }));
    if (status) take(data);
  }

  return (
    <>
      <Section
        title={modProduct.lookBookInfo}
        action={
          mayChange && (
            <Icon name="edit-2" color={PRIMARY_COLOR} label="edit" onPress={() => setOpen('form')} />
          )
        }
      >
        <View style={styles.photo}>
          <ImageFallback uri={book.photo_md} style={styles.picture} />
          {mayChange && (
            <SideButton
              title={modProduct.changePhoto}
              iconBefore={{ name: 'camera', size: 16 }}
              textStyle={TextStyles.semiBold}
              onPress={() => setOpen('photo')}
            />
          )}
        </View>
        <Fact label={modGlobal.name} value={book.name || '-'} />
        <Fact label={modGlobal.group} value={book.group_name || '-'} />
        <Fact label={modGlobal.published} value={isOn(book.published) ? modGlobal.yes : modGlobal.no} />
      </Section>
      <Modal place="bottom" isVisible={open === 'form'} onClose={close} backdropOpacity={0.4}>
        <InfoForm book={book} onChange={take} onClose={close} />
      </Modal>
      <ModalImagePicker
        isVisible={open === 'photo'}
        setVisible={close}
        onFinishedSelect={(photo) => void upload(photo)}
      />
    </>
  );
}

type FormProps = Pick<PartProps, 'book' | 'onChange'> & { onClose: () => void };

function InfoForm({ book, onChange, onClose }: FormProps) {
  const groups = useGroups().data;
  const draft = useDraft(lookBookValues(book));
  async function save() {
    const result = await UPDATE_LOOKBOOK_ACTION(lookBookBody(draft.values, groups ?? [], book), book.id);
    if (result.status) onChange(result.data);
    return result;
  }
  return (
    <SheetForm title={language.modProduct.lookBookInfo} onSave={save} onClose={onClose}>
      <LookBookFields draft={draft} groups={groups} />
    </SheetForm>
  );
}

const styles = StyleSheet.create({
  photo: { flexDirection: 'row', alignItems: 'center', gap: SPACE.l, paddingBottom: SPACE.m },
  picture: { width: 80, height: 80, borderRadius: 10 },
});
