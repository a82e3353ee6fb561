import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, ModalConfirmDelete, Touch, useBackHandler } from '@/components/SharedComponents';
import { language } from '@/languages';
import { RED, RED_LIGHT, SHADOW, SPACE, TextStyles, WHITE } from '@/theme';

export type CardAction = {
  title: string;
  icon: string;
  /** In red, and confirmed first. */
  isDeletion?: boolean;
  onPress: () => void;
};

type Props = { isOpen: boolean; onToggle: () => void; actions: CardAction[] };

export function CardMenu({ isOpen, onToggle, actions }: Props) {
  const [asked, setAsked] = useState<CardAction>();
  useBackHandler(isOpen, onToggle);
  return (
    <View style={styles.corner}>
      <Icon name="more-vertical" label="modGlobal.more" onPress={onToggle} />
      {isOpen && (
        <View style={styles.panel}>
          {actions.map((action) => (
            <Touch
              key={action.title}
              onPress={() => {
                onToggle();
                if (action.isDeletion) setAsked(action);
                else action.onPress();
              }}
              style={[styles.action, action.isDeletion && styles.red]}
            >
              <Icon
                name={action.icon}
                size={16}
                color={action.isDeletion ? RED : undefined}
                container={styles.icon}
              />
              <Text style={action.isDeletion ? TextStyles.semiBoldRed : TextStyles.semiBold}>
                {action.title}
              </Text>
            </Touch>
          ))}
        </View>
      )}
      <ModalConfirmDelete
        isVisible={asked !== undefined}
        onClose={() => setAsked(undefined)}
        delay={350}
        onConfirm={asked?.onPress}
        text={language.confirm_delete}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { zIndex: 1 },
  panel: {
    position: 'absolute',
    top: 38,
    right: SPACE.xs,
    width: 148,
    padding: SPACE.xs,
    borderRadius: 10,
    backgroundColor: WHITE,
    ...SHADOW.raised,
  },
  action: { minHeight: 40, flexDirection: 'row', alignItems: 'center', borderRadius: 6 },
  icon: { width: 36 },
  red: { backgroundColor: RED_LIGHT },
});
