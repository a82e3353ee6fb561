import { useState } from 'react';
import { View } from 'react-native';
import {
  GET_CUSTOMER_TYPES_ACTION,
  UPDATE_SITE_ACTION,
  type CustomerTypeRecord,
  type SiteRecord,
} from '@/actions/ServiceFacade';
import { Chips, FindField, Icon, Modal, Section, SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { RED } from '@/theme';
import { sameId } from '@/utils';
import { CardButton } from '../CardButton';
import { ContentRow } from '../ContentRow';
import { useSiteSettings, type Card } from './card';

type Type = { id: Id; name: string };

const write = (types: Type[] = []) => ({ view_stock_customer_types: types.map(({ id }) => id).join(',') });

/** The customer types that can see stock levels. */
export function CardShowStock(card: Card) {
  const { values, set } = useSiteSettings(card, (change: SiteRecord) =>
    write(change.view_stock_customer_types),
  );
  const types = values.view_stock_customer_types ?? [];
  const [isAdding, setAdding] = useState(false);
  const close = () => setAdding(false);

  async function add(picked: Type[]) {
    const result = await UPDATE_SITE_ACTION(write([...types, ...picked]));
    if (result.status) await card.reload();
    return result;
  }

  return (
    <Section title={language.allowSeenStock} action={<CardButton onPress={() => setAdding(true)} />}>
      {types.map((type) => (
        <ContentRow
          key={type.id}
          title={type.name}
          right={
            <Icon
              name="x"
              color={RED}
              label="delete"
              onPress={() => set({ view_stock_customer_types: types.filter((other) => other !== type) })}
            />
          }
        />
      ))}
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
