import {
  Component,
  createContext,
  Suspense,
  useState,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
} from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

type PortalEntry = {
  id: string;
  content: ReactNode;
  isModal: boolean;
  /** Its screen is covered. */
  isAway: boolean;
  onError: (error: unknown) => void;
};

export const SetPortals = createContext<Dispatch<SetStateAction<PortalEntry[]>> | undefined>(undefined);

/** Whether no dialog covers this: true inside the topmost one, and in the app while none is open. */
export const IsTopmost = createContext(true);

/** Draws the content of every `Portal` over its children, in the order of opening. */
export function PortalHost({ children }: { children: ReactNode }) {
  const [portals, setPortals] = useState<PortalEntry[]>([]);
  const topmost = portals.findLastIndex(({ isModal, isAway }) => isModal && !isAway);
  return (
    <SetPortals value={setPortals}>
      <Layer isCovered={topmost >= 0} style={styles.app}>
        <IsTopmost value={topmost < 0}>{children}</IsTopmost>
      </Layer>
      {portals.map(({ id, content, isAway, onError }, index) => (
        <Layer key={id} isCovered={isAway || index < topmost} style={[styles.portal, isAway && styles.away]}>
          <IsTopmost value={index === topmost}>
            <ErrorRelay onError={onError}>
              <Suspense>{content}</Suspense>
            </ErrorRelay>
          </IsTopmost>
        </Layer>
      ))}
    </SetPortals>
  );
}

// Never flattened: covering it would otherwise reparent its native children, which resets them.
const Layer = ({ isCovered, ...view }: ViewProps & { isCovered: boolean }) => (
  <View
    {...view}
    collapsable={false}
    accessibilityElementsHidden={isCovered}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
  />
);

class ErrorRelay extends Component<Pick<PortalEntry, 'onError'> & { children: ReactNode }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  portal: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  // Still laid out: hiding a web view would reload it on iOS, and lose what was drawn or typed in it.
  away: { transform: [{ translateX: '-100%' }] },
});
