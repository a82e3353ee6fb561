import type { FranchiseOutletRecord } from '@/actions/ServiceFacade';
import { DocumentRow, ImageFallback, StatusBadge } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLACK, BLUE_DARK, GRAY_DARK, ORANGE_DARK } from '@/theme';

const colors = { P: GRAY_DARK, F: BLACK, A: BLUE_DARK };

type Props = {
  outlet: FranchiseOutletRecord;
  /** Without the split. */
  isBrief?: boolean;
  onPress?: () => void;
};

export function OutletCard({ outlet, isBrief, onPress }: Props) {
  const { name } = outlet;
  const status_added = outlet.status_added ?? 'A';
  const indicator = outlet.indicator ?? {};
  const { modFranchise, modGlobal } = language;
  const split: [string, string | undefined][] = [
    [modFranchise.profit, indicator.fprofit_indicator],
    [modGlobal.fixOpex, indicator.ffix_opex_indicator],
    [modFranchise.cogsOther, indicator.fhpp_indicator],
    [modFranchise.royalty, indicator.froyalty_indicator],
  ];
  return (
    <DocumentRow
      number={name}
      subtitle={indicator.locking_cost_description}
      left={<ImageFallback uri={outlet.logo_md ?? outlet.logo} style={size} />}
      status={<StatusBadge text={outlet.status_added_desc} color={colors[status_added]} />}
      facts={
        status_added === 'A' && !isBrief
          ? split.map(([label, value]) => ({
              label,
              value,
              color: indicator.locking_cost === 'D' ? ORANGE_DARK : undefined,
            }))
          : []
      }
      onPress={onPress}
    />
  );
}

const size = { width: 36, height: 36 };
