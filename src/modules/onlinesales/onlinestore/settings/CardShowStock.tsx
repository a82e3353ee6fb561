import { useState } from 'react';
import { View } from 'react-native';
import {
  GET_CUSTOMER_TYPES_ACTION,
  GET_SITE_ACTION,
  UPDATE_SITE_ACTION,
  type CustomerTypeRecord,
  type SiteRecord,
} from '@/actions/ServiceFacade';
import {
  ButtonsWait,
  Chips,
  FindField,
  Icon,
  Modal,
  Section,
  SheetForm,
  useSavedSettings,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { RED } from '@/theme';
import { sameId } from '@/utils';
import { listOver } from '@/utils/merge';
import { CardButton } from '../CardButton';
import { ContentRow } from '../ContentRow';
import type { Card } from './card';

type Type = { id: Id; name: string };

const saveTypes = update(UPDATE_SITE_ACTION, {
  read: () => GET_SITE_ACTION(),
  values: ({ view_stock_customer_types: types }: SiteRecord) => ({ types: types ?? [] }),
  body: ({ types }) => ({ view_stock_customer_types: types.map(({ id }) => id).join() }),
});

const without = (types: readonly Type[], others: readonly Type[]) =>
  types.filter(({ id }) => !others.some((other) => sameId(other.id, id)));

/** The customer types that can see stock levels. */
export function CardShowStock({ site }: Card) {
  const { values, set } = useSavedSettings(site, ({ view_stock_customer_types: left }) =>
    saveTypes({
      over: ({ types }) => ({ types: listOver(types, site.view_stock_customer_types ?? [], left ?? []) }),
    }),
  );
  const types = values.view_stock_customer_types ?? [];
  const [isAdding, setAdding] = useState(false);
  const close = () => setAdding(false);

  const add = (picked: Type[]) =>
    saveTypes({ over: (latest) => ({ types: [...latest.types, ...without(picked, latest.types)] }) });
  const remove = (type: Type) => set({ view_stock_customer_types: without(types, [type]) });

  return (
    <Section title={language.allowSeenStock} action={<CardButton onPress={() => setAdding(true)} />}>
      <ButtonsWait value={false}>
        {types.map((type) => (
          <ContentRow
            key={type.id}
            title={type.name}
            right={<Icon name="x" color={RED} label="delete" onPress={() => remove(type)} />}
          />
        ))}
      </ButtonsWait>
      <Modal place="bottom" isVisible={isAdding} onClose={close} backdropOpacity={0.4}>
        <AddTypes known={types} onSave={add} onClose={close} />
      </Modal>
    </Section>
  );
}

const BY_NAME = { sort_column: 'name', sort_type: 'asc', search: '' };

type Props = { known: Type[]; onSave: (picked: Type[]) => Promise<{ status: boolean }>; onClose: () => void };

function AddTypes({ known, onSave, onClose }: Props) {
  const [picked, setPicked] = useState<Type[]>([]);
  const isNew = ({ id }: Type) => ![...known, ...picked].some((type) => sameId(type.id, id));
  return (
    <SheetForm
      title={language.addCustomerType}
      onSave={picked.length ? () => onSave(picked) : undefined}
      onClose={onClose}
    >
      <View>
        <FindField<CustomerTypeRecord>
          title={language.customerType}
          read={GET_CUSTOMER_TYPES_ACTION}
          query={BY_NAME}
          textOf={({ name }) => name}
          onPick={(type) => type && isNew(type) && setPicked([...picked, type])}
        />
        <Chips
          chosen={picked.map(({ id, name }) => ({ id, value: name }))}
          onRemove={({ id }) => setPicked(picked.filter((type) => !sameId(type.id, id)))}
        />
      </View>
    </SheetForm>
  );
}
