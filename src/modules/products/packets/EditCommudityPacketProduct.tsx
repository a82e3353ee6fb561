import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DELETE_ITEM_PACKET_PRODUCTS_ACTION, type ComponentNode } from '@/actions/ServiceFacade';
import { useStorePick } from '../shared/useStorePick';
import {
  flattenTree,
  FormScreen,
  Icon,
  ImageFallback,
  ModalChecklistStore,
  ModalConfirmDelete,
  EmptyOrError,
  Shadowed,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { changing } from '@/services/update';
import { useSelectedStore } from '@/state/hooks';
import { loading, toast } from '@/state/overlays';
import { RED, SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils/values';
import { ComponentFields, type ComponentChange } from './ComponentFields';
import { saveComponent } from './components';
import { ModalChecklistStorePacket } from './ModalChecklistStorePacket';
import { componentTree } from './packet';

export function EditCommudityPacketProduct() {
  const opened = useParams('PRODUCT_NAVIGATOR', 'EDIT_COMMUDITY_PACKET_SCREEN');
  const { id } = opened.dataMaster;
  const [stored, setStored] = useState(opened.commudity_expand);
  const [changes, setChanges] = useState<Record<string, ComponentChange>>({});
  const [asked, setAsked] = useState<ComponentNode>();
  const saving = useStorePick();
  const removing = useStorePick();
  const isForOthers = saving.storeIds !== String(useSelectedStore().store_id);
  const sent = stored.filter((component) => isForOthers || changes[component.id]);
  const components = stored.map((component) => ({ ...component, ...changes[component.id] }));
  const { modGlobal } = language;

  /** One request per component; if any is refused, the form stays open. */
  async function save() {
    const inStore = pinStore();
    let refused = 0;
    loading.show();
    for (const before of sent) {
      const change = changes[before.id] ?? {};
      const { status } = await inStore(() => saveComponent(changing(change), id, before.id, saving.storeIds));
      if (status) {
        setStored((all) => all.map((one) => (one.id === before.id ? { ...one, ...change } : one)));
        setChanges(({ [before.id]: _saved, ...others }) => others);
      } else refused += 1;
    }
    loading.hide();
    if (refused === sent.length) console.warn('Update failed: No updates were successful.');
    if (refused === 0) toast.success(language.successfully_updated);
    return { status: refused === 0 };
  }

  async function remove({ id: pk }: ComponentNode) {
    const { status, data } = await DELETE_ITEM_PACKET_PRODUCTS_ACTION({
      id,
      pk,
      to_store_id: removing.storeIds,
    });
    if (!status) return;
    if (data?.items) setStored(flattenTree(componentTree(data.items.data)).all);
    else setStored(stored.filter((one) => !sameId(one.id, pk) && !sameId(one.parent_id, pk)));
  }

  return (
    <FormScreen
      onSave={sent.length > 0 ? save : undefined}
      footField={<ModalChecklistStore {...saving.checklist} />}
    >
      {components.length === 0 && <EmptyOrError text={modGlobal.dataNotExist} />}
      {components.map((component) => (
        <Shadowed key={component.id} style={styles.card}>
          <View style={styles.head}>
            <ImageFallback uri={component.photo_md} disabled style={styles.picture} />
            <Text numberOfLines={2} style={[TextStyles.semiBold, styles.name]}>
              {component.product_name}
            </Text>
            <Icon
              name="trash-2"
              color={RED}
              label="delete"
              onPress={() => {
                removing.reset();
                setAsked(component);
              }}
            />
          </View>
          <ComponentFields
            component={component}
            onChange={(change) =>
              setChanges((all) => ({ ...all, [component.id]: { ...all[component.id], ...change } }))
            }
          />
        </Shadowed>
      ))}
      <ModalConfirmDelete
        isVisible={asked !== undefined}
        onClose={() => setAsked(undefined)}
        delay={700}
        onConfirm={() => asked && void remove(asked)}
        btnNoText={modGlobal.cancel}
        btnYesText={modGlobal.yesDeleteIt}
        content={() => (
          <View style={styles.question}>
            <Text style={TextStyles.semiBold1}>
              {modGlobal.deleteConfirm} {asked?.product_name}?
            </Text>
            <ModalChecklistStorePacket {...removing.checklist} />
          </View>
        )}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  picture: { width: 40, height: 40, borderRadius: 20 },
  name: { flex: 1 },
  question: { gap: SPACE.l },
});
