import type { ReactNode } from 'react';
import { BLUE_LIGHT } from '@/theme';
import { CheckBox } from '../inputs/CheckBox';
import { Row } from './Row';
import type { usePicks } from './usePicks';

type Props = {
  title?: string;
  /** The checkbox's accessibility label, for a row without a title. */
  'aria-label'?: string;
  subtitle?: string | null;
  image?: string | null;
  left?: ReactNode;
  pick: ReturnType<ReturnType<typeof usePicks>['of']>;
  children?: ReactNode;
};

/** A list row with a checkbox, for use with `usePicks`. */
export const PickRow = ({
  title,
  'aria-label': name,
  subtitle,
  image,
  left,
  pick: { isPicked, isBlocked, toggle },
  children,
}: Props) => (
  <Row
    title={title}
    subtitle={subtitle}
    image={image}
    left={left}
    isSelected={isPicked}
    onPress={toggle}
    right={<CheckBox aria-label={name ?? title} value={isPicked} disabled={isBlocked} onChange={toggle} />}
    style={isPicked && { backgroundColor: BLUE_LIGHT }}
  >
    {children}
  </Row>
);
