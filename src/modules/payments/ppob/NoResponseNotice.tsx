import { Notice, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { TextStyles } from '@/theme';

/** Warns against repeating a write that may have gone through. */
export const NoResponseNotice = ({ hasHistory = true }: { hasHistory?: boolean }) => (
  <Notice kind="error" text={language.digitalGoods.unanswered}>
    {hasHistory && (
      <SideButton
        title={language.modMarketplace.history}
        textStyle={TextStyles.semiBold}
        onPress={() => NavigationService.navigate('PPOB_NAVIGATOR', { screen: 'PPOB_HISTORY' })}
      />
    )}
  </Notice>
);
