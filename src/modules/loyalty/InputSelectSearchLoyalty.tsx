import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { CustomerTypeRecord } from '@/actions/ServiceFacade';
import { InputSearch, ListSheet, PickRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE } from '@/theme';
import { sameId } from '@/utils';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  data: CustomerTypeRecord[];
  selectedData: CustomerTypeRecord[];
  /** Gets the whole selection after each change. */
  onSelectRemoveData: (chosen: CustomerTypeRecord[]) => void;
};

export function InputSelectSearchLoyalty(props: Props) {
  const { data, selectedData, onSelectRemoveData } = props;
  const [text, setText] = useState('');
  const hasAll = data.length > 0 && selectedData.length === data.length;
  const shown = data.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()));
  return (
    <ListSheet
      isVisible={props.isVisible}
      onClose={props.onClose}
      title={language.modGlobal.selectCustomerType}
    >
      <InputSearch value={text} onChangeText={setText} wrapperStyle={styles.search} />
      <ScrollView contentContainerStyle={styles.rows} keyboardShouldPersistTaps="handled">
        <PickRow
          title={language.all}
          pick={{
            isPicked: hasAll,
            isBlocked: false,
            toggle: () => onSelectRemoveData(hasAll ? [] : [...data]),
          }}
        />
        {shown.map((type) => {
          const others = selectedData.filter(({ id }) => !sameId(id, type.id));
          const isPicked = others.length < selectedData.length;
          const toggle = () => onSelectRemoveData(isPicked ? others : [...selectedData, type]);
          return (
            <PickRow key={type.id} title={type.name || '-'} pick={{ isPicked, isBlocked: false, toggle }} />
          );
        })}
      </ScrollView>
    </ListSheet>
  );
}

const styles = StyleSheet.create({
  search: { margin: SPACE.m },
  rows: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.xl },
});
