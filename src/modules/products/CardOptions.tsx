import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { Named } from '@/actions/ServiceFacade';
import {
  closeThen,
  Icon,
  ModalConfirmDelete,
  ModalOptions,
  type SheetOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { GRAY_DARK, RED, RED_LIGHT, SPACE } from '@/theme';
import { sameId } from '@/utils/values';

type Props = {
  item: Named;
  /** The sheet closes before a handler runs. */
  options: SheetOption[];
  /** Listed last, in red, and confirmed first. */
  deletion?: { title: string; onDelete: () => Promise<unknown> };
  style?: StyleProp<ViewStyle>;
};

export function CardOptions({ item, options, deletion, style }: Props) {
  // The list recycles cards, so the open state is tied to the record's id.
  const [sheet, setSheet] = useState<{ of?: Id; open?: 'options' | 'question' }>({});
  const show = (open?: 'options' | 'question') => setSheet({ of: item.id, open });
  const close = () => show();
  const shown = options.map((option): SheetOption => ({
    ...option,
    handler: () => closeThen(close, () => option.handler?.(), 0),
  }));
  const last = deletion && {
    option: deletion.title,
    icon: { name: 'trash-2', color: RED },
    textStyle: { color: RED },
    style: styles.deletion,
    handler: () => closeThen(close, () => show('question'), 500),
  };
  return (
    <>
      <Icon
        name="more-vertical"
        size={20}
        color={GRAY_DARK}
        label="modGlobal.more"
        onPress={() => show('options')}
        container={style}
      />
      {sameId(sheet.of, item.id) && (
        <>
          <ModalOptions
            fitsContent
            isVisible={sheet.open === 'options'}
            onClose={close}
            title={item.name}
            options={last ? [...shown, last] : shown}
          />
          <ModalConfirmDelete
            isVisible={sheet.open === 'question'}
            onClose={close}
            delay={350}
            onConfirm={() => void deletion?.onDelete()}
            text={`${language.modGlobal.deleteConfirm} ${item.name}?`}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  deletion: { marginTop: SPACE.m, borderRadius: 5, backgroundColor: RED_LIGHT },
});
