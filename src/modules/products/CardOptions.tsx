import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { Named } from '@/actions/ServiceFacade';
import { closeThen, Icon, ModalOptions, type SheetOption } from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import { GRAY_DARK, RED, RED_LIGHT, SPACE } from '@/theme';
import { sameId } from '@/utils/values';

type Props = {
  item: Named;
  /** The sheet closes before a handler runs. */
  options: SheetOption[];
  /** Listed last, in red; deletes without confirmation. */
  deletion?: { title: string; onDelete: () => Promise<void> };
  style?: StyleProp<ViewStyle>;
};

export function CardOptions({ item, options, deletion, style }: Props) {
  // The list recycles cards, so the open state is tied to the record's id.
  const [sheet, setSheet] = useState<{ of?: Id; isOpen: boolean }>({ isOpen: false });
  const close = () => setSheet({ of: item.id, isOpen: false });
  const shown = options.map((option): SheetOption => ({
    ...option,
    handler: () => closeThen(close, () => option.handler?.(), 0),
  }));
  const last = deletion && {
    option: deletion.title,
    icon: { name: 'trash-2', color: RED },
    textStyle: { color: RED },
    style: styles.deletion,
    handler: () => closeThen(close, () => void deletion.onDelete(), 500),
  };
  return (
    <>
      <Icon
        name="more-vertical"
        size={20}
        color={GRAY_DARK}
        label="modGlobal.more"
        onPress={() => setSheet({ of: item.id, isOpen: true })}
        container={style}
      />
      {sameId(sheet.of, item.id) && (
        <ModalOptions
          fitsContent
          isVisible={sheet.isOpen}
          onClose={close}
          title={item.name}
          options={last ? [...shown, last] : shown}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  deletion: { marginTop: SPACE.m, borderRadius: 5, backgroundColor: RED_LIGHT },
});
