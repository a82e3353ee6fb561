import { BLUE_LIGHT } from '@/theme';
import { CheckBox } from '../inputs/CheckBox';
import { Row } from './Row';
import type { usePicks } from './usePicks';

type Props = {
  title: string;
  subtitle?: string | null;
  pick: ReturnType<ReturnType<typeof usePicks>['of']>;
};

/** A row that can be picked among others. */
export const PickRow = ({ title, subtitle, pick: { isPicked, isBlocked, toggle } }: Props) => (
  <Row
    title={title}
    subtitle={subtitle}
    isSelected={isPicked}
    onPress={toggle}
    right={<CheckBox value={isPicked} disabled={isBlocked} onChange={toggle} />}
    style={isPicked && { backgroundColor: BLUE_LIGHT }}
  />
);
