import type { CashKind } from '@/actions/ServiceFacade';
import { ModalOptions } from '@/components/SharedComponents';
import { language } from '@/languages';
import { EXPENSE, INCOME } from './KindBadge';

type Props = {
  isVisible?: boolean;
  onClose?: (chosen: false) => void;
  onNavigate?: (kind: CashKind) => void;
};

export const ModalSelectType = ({ isVisible, onClose, onNavigate }: Props) => (
  <ModalOptions
    fitsContent
    isVisible={isVisible}
    onClose={() => onClose?.(false)}
    title={language.modGlobal.chooseMenu}
    options={[
      { option: language.modGlobal.income, icon: { name: 'plus' }, handler: () => onNavigate?.(INCOME) },
      { option: language.modGlobal.expenses, icon: { name: 'minus' }, handler: () => onNavigate?.(EXPENSE) },
    ]}
  />
);
