import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import {
  ADD_CUSTOMER_TYPE_ACTION,
  DELETE_CUSTOMER_TYPE_ACTION,
  GET_CUSTOMER_TYPE_ACTION,
  type CustomerTypeRecord,
} from '@/actions/ServiceFacade';
import {
  closeThen,
  DocumentList,
  Input,
  Modal,
  ModalConfirmDelete,
  ModalOptions,
  SheetForm,
  useMay,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { RED } from '@/theme';
import { sameId } from '@/utils';
import { TypeCard } from './TypeCard';

type Open = { dialog?: 'menu' | 'delete' | 'add'; type?: CustomerTypeRecord };

export function CustomerType() {
  const { navigate } = useNavigation<{ navigate: (tab: string, params: object) => void }>();
  const maySeeMembers = useMay('customers')('index');
  const list = usePagedList(GET_CUSTOMER_TYPE_ACTION, {
    query: { sort_column: 'id', sort_type: 'desc', search: '' },
  });
  const [open, setOpen] = useState<Open>({});
  const [renamed, setRenamed] = useState<Id>();
  const { type } = open;
  const close = () => setOpen({ type });

  return (
    <>
      <DocumentList
        list={list}
        empty={language.emptyLists.customerTypes}
        emptySearch={language.not_found_search_customer}
        onAdd={() => setOpen({ dialog: 'add' })}
        addLabel="addCustomerType"
        extraData={renamed}
      >
        {(one) => (
          <TypeCard
            type={one}
            isRenaming={sameId(renamed, one.id)}
            onMenu={() => setOpen({ dialog: 'menu', type: one })}
            onClose={() => setRenamed(undefined)}
          />
        )}
      </DocumentList>
      <ModalOptions
        fitsContent
        isVisible={open.dialog === 'menu'}
        onClose={close}
        title={type?.name}
        options={[
          {
            option: language.edit,
            icon: { name: 'edit-2' },
            handler: () => {
              close();
              setRenamed(type?.id);
            },
          },
          ...(maySeeMembers
            ? [
                {
                  option: language.seeMember,
                  icon: { name: 'users' },
                  handler: () => {
                    close();
                    navigate('CUSTOMER_SCREEN', { itemType: type?.name });
                  },
                },
              ]
            : []),
          {
            option: language.delete,
            icon: { name: 'trash-2', color: RED },
            textStyle: { color: RED },
            handler: () => closeThen(close, () => setOpen({ dialog: 'delete', type })),
          },
        ]}
      />
      <ModalConfirmDelete
        isVisible={open.dialog === 'delete'}
        text={language.delete_confirm}
        onClose={close}
        delay={500}
        onConfirm={() => type && void DELETE_CUSTOMER_TYPE_ACTION(type.id)}
      />
      <Modal isVisible={open.dialog === 'add'} onClose={close} backdropOpacity={0.4}>
        <NewType onClose={close} />
      </Modal>
    </>
  );
}

function NewType({ onClose }: { onClose: () => void }) {
  const [name, setName] = useState('');
  return (
    <SheetForm
      title={language.addCustomerType}
      onSave={name.trim() ? () => ADD_CUSTOMER_TYPE_ACTION({ name }) : undefined}
      onClose={onClose}
    >
      <Input title={language.name} autoFocus value={name} onChangeText={setName} />
    </SheetForm>
  );
}
