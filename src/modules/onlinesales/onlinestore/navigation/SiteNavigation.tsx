import {
  GET_SITE_NAVIGATION_ACTION,
  SORT_SITE_NAVIGATION_ACTION,
  type MenuPosition,
  type SiteMenuEntry,
} from '@/actions/ServiceFacade';
import {
  Icon,
  Page,
  EmptyOrError,
  SITE_FOOTER_LINK_TYPES,
  SITE_LINK_TYPES,
  useRecord,
  sorting,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readAll, readPart } from '@/services/factories';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5 } from '@/theme';
import { ContentRow } from '../ContentRow';
import { SortCard } from '../SortCard';

const MENUS = {
  H: { title: 'mainMenu', addTitle: 'addMainMenu', types: SITE_LINK_TYPES },
  F: { title: 'footerMenu', addTitle: 'addFooterMenu', types: SITE_FOOTER_LINK_TYPES },
} as const;

const NONE: SiteMenuEntry[] = [];

async function readMenus() {
  const { status, data } = await readAll(GET_SITE_NAVIGATION_ACTION({ per_page: 1000, page: 1 }));
  const menu = (wanted: MenuPosition) => data.filter(({ position }) => position === wanted);
  return { status, data: { H: menu('H'), F: menu('F') } };
}

const saveOrder = (position: MenuPosition) =>
  sorting(
    (order: Parameters<typeof SORT_SITE_NAVIGATION_ACTION>[0]) =>
      SORT_SITE_NAVIGATION_ACTION(order, { per_page: 1000 }),
    () => readPart(readMenus(), (menus) => menus[position]),
    (sorted_ids) => ({ position, sorted_ids }),
  );

/** The web shop's main menu and footer menu. */
export function SiteNavigation() {
  const record = useRecord(readMenus);
  const hasFailed = record.phase === 'failed';
  return (
    <Page isSortable record={hasFailed ? undefined : record} onRefresh={record.reload}>
      {hasFailed && <EmptyOrError text={language.loadFailed} onRetry={() => void record.reload()} />}
      <MenuCard position="H" entries={record.data?.H} reload={record.reload} />
      <MenuCard position="F" entries={record.data?.F} reload={record.reload} />
    </Page>
  );
}

type Props = {
  position: MenuPosition;
  /** Undefined after a failed load; an entry can still be added. */
  entries?: SiteMenuEntry[];
  reload: () => Promise<void>;
};

function MenuCard({ position, entries, reload }: Props) {
  const menu = MENUS[position];
  const types = menu.types();
  return (
    <SortCard
      discardsOnLeave
      title={language[menu.title]}
      rows={entries ?? NONE}
      empty={entries && language.not_found}
      onSave={saveOrder(position)}
      reload={reload}
      onAdd={() =>
        NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
          screen: 'FORM_SITE_NAVIGATION_SCREEN',
          params: { title: language[menu.addTitle], position, types },
        })
      }
      onPress={(entry) =>
        NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
          screen: 'DETAIL_SITE_NAVIGATION_SCREEN',
          params: { ...entry, types },
        })
      }
    >
      {(entry, handle) => (
        <ContentRow
          left={handle}
          title={entry.title}
          link={entry.link_type_name}
          right={<Icon name="chevron-right" color={GRAY5} />}
        />
      )}
    </SortCard>
  );
}
