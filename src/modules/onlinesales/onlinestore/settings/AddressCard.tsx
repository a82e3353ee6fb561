import { useState } from 'react';
import { UPDATE_SITE_ACTION, type SiteRecord } from '@/actions/ServiceFacade';
import { EditIcon, Icon, Input, InputList, Modal, Section, SheetForm } from '@/components/SharedComponents';
import { PRIMARY_COLOR } from '@/theme';
import { CardButton } from '../CardButton';
import { ContentRow } from '../ContentRow';
import type { Card } from './card';

/** An external link and the site field that stores its URL. */
export type Address<Field extends string = string> = { field: Field; name: string; icon: string };

type Props = Card & {
  title: string;
  addresses: readonly Address<keyof SiteRecord>[];
  valueTitle: string;
  /** Texts for adding a link. Without it, all links are listed, even the empty ones. */
  adding?: { title: string; chooser: string };
};

/** A card of external links; saving one empty removes it. */
export function AddressCard({ site, title, addresses, valueTitle, adding }: Props) {
  /** The link being edited; null while adding one. */
  const [edited, setEdited] = useState<Address<keyof SiteRecord> | null>();
  const valueOf = ({ field }: Address) => String(site[field as keyof SiteRecord] ?? '');
  const close = () => setEdited(undefined);

  return (
    <Section title={title} action={adding && <CardButton onPress={() => setEdited(null)} />}>
      {addresses
        .filter((address) => !adding || valueOf(address))
        .map((address) => (
          <ContentRow
            key={address.field}
            left={
              <Icon
                name={address.icon}
                source="fa"
                size={22}
                color={PRIMARY_COLOR}
                container={{ width: 28 }}
              />
            }
            title={address.name}
            subtitle={valueOf(address)}
            right={<EditIcon onPress={() => setEdited(address)} />}
          />
        ))}
      <Modal place="bottom" isVisible={edited !== undefined} onClose={close} backdropOpacity={0.4}>
        <AddressForm
          title={edited?.name ?? adding?.title ?? ''}
          chooser={adding?.chooser}
          valueTitle={valueTitle}
          address={edited}
          value={edited ? valueOf(edited) : ''}
          free={addresses.filter((address) => !valueOf(address))}
          onClose={close}
        />
      </Modal>
    </Section>
  );
}

type FormProps = {
  title: string;
  chooser?: string;
  valueTitle: string;
  address?: Address | null;
  value: string;
  free: Address[];
  onClose: () => void;
};

function AddressForm({ chooser, valueTitle, free, ...form }: FormProps) {
  const [address, setAddress] = useState(form.address);
  const [typed, setTyped] = useState<string>();
  const value = typed ?? form.value;
  return (
    <SheetForm
      title={form.title}
      onSave={address ? () => UPDATE_SITE_ACTION({ [address.field]: value }) : undefined}
      onClose={form.onClose}
    >
      {chooser && (
        <InputList
          title={chooser}
          data={free.map((one) => ({ ...one, id: one.field, value: one.name, icon: undefined }))}
          value={address && { id: address.field, value: address.name }}
          disabled={Boolean(form.address)}
          onChange={({ field }) => setAddress(free.find((one) => one.field === field))}
        />
      )}
      <Input title={valueTitle} value={value} onChangeText={setTyped} />
    </SheetForm>
  );
}
