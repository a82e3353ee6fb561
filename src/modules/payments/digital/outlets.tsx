/*
 * Supplies the outlets that an application can cover, and the components that pick and frame them.
 * The hook joins the selected store from the Redux state with its branches and merges the two
 * reads into one phase and one reload. The store comes first, in the same shape as a branch, so
 * callers need not tell them apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_BRANCHS_ACTION, GET_STORE_INFO_ACTION } from '@/actions/ServiceFacade';
import {
  Icon,
  PickRow,
  Shadowed,
  useReduxRecord,
  useRecord,
  type usePicks,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useAppSelector } from '@/state/hooks';
import type { Id, StoreInfo } from '@/state/records';
import { GREEN1, SPACE, TextStyles } from '@/theme';

/** The store itself or one of its branches. */
export type Outlet = StoreInfo & {
  id: Id;
  name: string;
  url_id?: string | null;
  village?: string | null;
  status_location_business?: number | string | null;
  ext_domain?: string | null;
};

/** The selected store first, then its branches. */
export function useOutlets() {
  const { store, infoStore } = useAppSelector((state) => state.auth);
  // The store's details are taken from infoStore below; info contributes its phase and reload.
  const info = useReduxRecord(infoStore, GET_STORE_INFO_ACTION);
  const branches = useRecord<Outlet[]>(() => GET_BRANCHS_ACTION());
  // The spread comes first so that id and url_id are those of the selected store, whatever
  // infoStore holds. For the name it is the other way round: infoStore has priority and the
  // store's own name is the fallback.
  const own: Outlet = {
    ...infoStore,
    id: store.store_id ?? '',
    url_id: store.url_id,
    name: infoStore.name ?? store.name ?? '',
  };
  // A failure outranks loading, and loading outranks ready. So loading with failed gives 'failed'
  // at once, and ready with loading gives 'loading'. Only when neither occurs is the whole
  // 'ready'.
  const phases = [info.phase, branches.phase];
  return {
    outlets: [own, ...(branches.data ?? [])],
    phase:
      phases.find((phase) => phase === 'failed') ?? phases.find((phase) => phase === 'loading') ?? 'ready',
    // Starts both reads again, also when just one had failed. The promise rejects as soon as
    // either of them does.
    reload: () => Promise.all([info.reload(), branches.reload()]),
  } as const;
}

type PickProps = { outlets: readonly Outlet[]; picks: ReturnType<typeof usePicks<Outlet>> };

/**
 * Whether a row is picked and how it toggles comes from picks.of, so a caller can pass a wrapped
 * version with its own toggle.
 */
export const OutletPicks = ({ outlets, picks }: PickProps) => (
  <View>
    <Text style={[TextStyles.regular, styles.question]}>{language.application.chooseOutlets}</Text>
    {outlets.map((outlet) => (
      <PickRow key={outlet.id} title={outlet.name} image={outlet.logo ?? null} pick={picks.of(outlet)} />
    ))}
  </View>
);

type CardProps = { name: string; children: ReactNode };

/**
 * The name is cut off after two lines and shares its row with the tick.
 */
export const OutletCard = ({ name, children }: CardProps) => (
  <Shadowed style={styles.card}>
    <View style={styles.head}>
      <Text role="heading" numberOfLines={2} style={[TextStyles.bold1, styles.name]}>
        {name}
      </Text>
      <Icon name="check-circle" color={GREEN1} container={styles.tick} />
    </View>
    {children}
  </Shadowed>
);

const styles = StyleSheet.create({
  question: { marginBottom: SPACE.m },
  card: { paddingHorizontal: SPACE.l, paddingVertical: SPACE.s, borderRadius: 10 },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  name: { flex: 1 },
  tick: { width: 24, height: 24 },
});
