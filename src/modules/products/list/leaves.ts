import type { Branching, Named } from '@/actions/ServiceFacade';
import { isOn } from '@/utils';

/** Child groups first, then groups without children. */
export const leavesOf = (rows: readonly Branching[]): Named[] => [
  ...rows.flatMap(({ with_children, children = [] }) => (isOn(with_children) ? children : [])),
  ...rows.filter(({ with_children }) => !isOn(with_children)),
];
