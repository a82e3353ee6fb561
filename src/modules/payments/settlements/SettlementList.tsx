import type { ComponentProps } from 'react';
import { ListScreen, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { IMG_NO_SETTLEMENT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

type Props<Item> = Omit<ComponentProps<typeof ListScreen<Item>>, 'empty' | 'emptyPicture'>;

export const SettlementList = <Item,>(props: Props<Item>) => (
  <ListScreen
    search
    hasBottomBar
    empty={`${language.empty_settlement}\n${language.empty_settlement_desc}`}
    emptySearch={language.not_found}
    emptyPicture={IMG_NO_SETTLEMENT}
    {...props}
  />
);

export const ExportButton = ({ what, onPress }: { what: string; onPress: () => void }) => (
  <SideButton
    title={`${language.export} ${what}`}
    iconBefore={{ name: 'download', color: PRIMARY_COLOR }}
    textStyle={TextStyles.semiBold}
    onPress={onPress}
    containerStyle={{ marginBottom: SPACE.l }}
  />
);
