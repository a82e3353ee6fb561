import { useState, type ComponentProps, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { config, GET_PRODUCT_ONLY_ACTION } from '@/actions/ServiceFacade';
import * as Kit from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK, SPACE } from '@/theme';
import { accept, LONG_NAME, noop, tree } from './samples';

const read = { phase: 'ready', reload: async () => undefined } as const;
const stale = { ...read, saving: ['1'], isStale: true, hasReloadFailed: true };

function Products() {
  const list = Kit.usePagedList(GET_PRODUCT_ONLY_ACTION);
  return (
    <Kit.ListScreen search list={list} count="product" empty={language.not_found} onAdd={noop}>
      {({ name }) => <Kit.Row title={name} />}
    </Kit.ListScreen>
  );
}

function Documents() {
  const list = Kit.usePagedList(GET_PRODUCT_ONLY_ACTION);
  return (
    <Kit.DocumentList list={list} empty={language.emptyLists.openOrders} onAdd={noop}>
      {({ id, name }) => <Kit.DocumentRow number={`INV/${id}`} subtitle={name} facts={[]} onPress={noop} />}
    </Kit.DocumentList>
  );
}

function Form() {
  const draft = Kit.useDraft({ name: '' });
  return (
    <Kit.FormScreen
      onSave={draft.isChanged ? accept : undefined}
      onSaved={draft.reset}
      onCancel={draft.reset}
    >
      <Kit.Input title="Nama" {...draft.text('name')} />
    </Kit.FormScreen>
  );
}

function Settings() {
  const record = Kit.useRecord(async () => ({ status: true as const, data: {} }));
  const draft = Kit.useDraft({ size: 'Kecil' });
  return (
    <Kit.SettingsScreen title="Pengaturan" record={record} draft={draft} onSave={accept}>
      {['Kecil', 'Besar'].map((size) => (
        <Kit.ChoiceRow
          key={size}
          title={size}
          isChosen={draft.values.size === size}
          onPress={() => draft.set({ size })}
        />
      ))}
      <Kit.RecordSection title="RecordSection" record={record}>
        {() => <Kit.Row title="RecordSection" />}
      </Kit.RecordSection>
    </Kit.SettingsScreen>
  );
}

function WaitingButtons() {
  const list = Kit.usePagedList(GET_PRODUCT_ONLY_ACTION);
  return (
    <Kit.ButtonsWait value>
      <Kit.ReloadNotice record={stale} />
      <View style={[styles.fill, styles.padded]}>
        <Kit.ListSearch list={list} />
        <Kit.Row title={LONG_NAME} />
      </View>
      <Kit.Foot>
        <Kit.SaveButton onPress={noop} containerStyle={styles.fill} />
      </Kit.Foot>
    </Kit.ButtonsWait>
  );
}

const inside = { Products, Form };
const [products, form] = (['Products', 'Form'] as const).map((name) => Kit.screen(async () => inside, name));

const drawer = {
  navigation: { closeDrawer: noop },
  state: { index: 0, routes: [{ name: 'DASHBOARD_SCREEN' }], history: [], default: 'open' },
} as unknown as ComponentProps<typeof Kit.SideBar>;

const ratings = [1, 2, 3].map((rate) => ({ value: rate, rate, name: 'Bintang' }));

const screens: Record<string, ComponentType> = {
  ListScreen: Products,
  DocumentList: Documents,
  FormScreen: Form,
  'DetailForm, failed': () => (
    <Kit.DetailForm record={{ ...read, phase: 'failed' }} onSave={accept} onDelete={accept} />
  ),
  SettingsScreen: Settings,
  Page: () => (
    <Kit.Page
      foot={
        <Kit.Foot>
          <Kit.FootSideButton title="FootSideButton" onPress={noop} />
          <Kit.FootButton title="FootButton" onPress={noop} />
        </Kit.Foot>
      }
    >
      <Kit.Row title={LONG_NAME} />
    </Kit.Page>
  ),
  FormButtons: () => (
    <Kit.Foot>
      <Kit.FormButtons onCancel={noop} onSave={noop} />
    </Kit.Foot>
  ),
  'Page, loading': () => <Kit.Page record={{ ...read, phase: 'loading' }} />,
  'Page, failed': () => <Kit.Page record={{ ...read, phase: 'failed' }} />,
  RecordFrame: () => (
    <Kit.RecordFrame record={stale}>
      <View style={styles.padded}>
        <Kit.Row title={LONG_NAME} />
      </View>
    </Kit.RecordFrame>
  ),
  'ReloadNotice, buttons that wait': WaitingButtons,
  AddButton: () => <Kit.AddButton onPress={noop} />,
  SaveSheet: () => (
    <>
      <Kit.SortableScroll contentContainerStyle={styles.padded}>
        <Kit.Row title={LONG_NAME} />
      </Kit.SortableScroll>
      <Kit.SaveSheet isShown isSaving={false} onSave={noop} />
    </>
  ),
  TabShell: () => (
    <Kit.TabShell
      tabs={[
        { name: 'LIST', title: 'Daftar', screen: products! },
        { name: 'FORM', title: 'Formulir', screen: form! },
      ]}
    />
  ),
  MenuStack: () => (
    <Kit.MenuStack
      bottom={80}
      screens={[
        { route: 'LIST', static_title: 'Daftar', screen: products! },
        { route: 'FORM', static_title: 'Formulir', screen: form! },
      ]}
    />
  ),
  SortScreen: () => (
    <Kit.SortScreen rows={tree} onSave={accept} onAdd={noop}>
      {({ name }, handle) => <Kit.Row title={name} left={handle} />}
    </Kit.SortScreen>
  ),
  OrderedList: () => (
    <Kit.OrderedList<(typeof tree)[number]>
      title={language.productGroup}
      read={async () => ({ status: true, data: tree })}
      sort={accept}
      onAdd={noop}
      addLabel="add"
    >
      {({ name }, handle) => <Kit.Row title={name} left={handle} />}
    </Kit.OrderedList>
  ),
  TreeScreen: () => (
    <Kit.TreeScreen
      record={read}
      tree={tree}
      title={language.productGroup}
      empty=""
      onSort={noop}
      onAdd={noop}
    >
      {(entry) => <Kit.TreeEntry entry={entry} onEdit={noop} />}
    </Kit.TreeScreen>
  ),
  TreeEntryForm: () => (
    <Kit.TreeEntryForm
      title="Nama"
      tree={tree}
      entry={tree[1]}
      actions={{
        read: GET_PRODUCT_ONLY_ACTION,
        add: accept,
        update: accept,
        sort: accept,
        remove: accept,
      }}
    />
  ),
  CopyFromStore: () => (
    <Kit.CopyFromStore
      read={(_store, query) => GET_PRODUCT_ONLY_ACTION(query)}
      query={{}}
      onCopy={accept}
      empty={language.not_found}
    >
      {({ name }, pick) => <Kit.PickRow title={name} pick={pick} />}
    </Kit.CopyFromStore>
  ),
  SurveyPager: () => (
    <Kit.SurveyPager
      survey="satisfaction"
      questions={[{ title: LONG_NAME, choices: ratings }]}
      askComment={language.netPromotorAsk}
      onLater={noop}
      onSend={accept}
    />
  ),
  'PromotorSurvey, failed': () => <Kit.PromotorSurvey askComment="" onLater={noop} onSent={noop} />,
  SideBar: () => <Kit.SideBar {...drawer} />,
  ServicePage: () => <Kit.ServicePage url={`${config.BASE_URL_STATIC}/courier-tracking`} />,
  ServiceDocument: () => <Kit.ServiceDocument url={`${config.BASE_URL_STATIC}/courier-tracking`} />,
  PdfDocument: () => (
    <View style={[styles.fill, { backgroundColor: GRAY_DARK }]}>
      <Kit.PdfDocument uri={`${config.BASE_URL}/pictures/document/guide.pdf`} />
    </View>
  ),
  NoInternet: () => <Kit.NoInternet />,
};

const options = Object.keys(screens).map((name) => ({ id: name, name }));

export function ScreensShown() {
  const [name, setName] = useState('ListScreen');
  const Shown = screens[name] ?? Products;
  return (
    <>
      <Kit.PillBar options={options} chosen={name} onChoose={({ id }) => setName(id)} style={styles.names} />
      <View testID="shown" style={styles.fill}>
        <Shown />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  padded: { padding: SPACE.l },
  names: { marginBottom: SPACE.s },
});
