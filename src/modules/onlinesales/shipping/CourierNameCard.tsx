import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  DELETE_SHIPPING_COURIER_ACTION,
  UPDATE_SHIPPING_NAME_ACTION,
  type ShippingCourierRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, Input, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE } from '@/theme';
import { deleteQuestion, isAbroad } from './rates';

type Props = {
  courier: ShippingCourierRecord & { postalcode?: boolean };
  isLocked: boolean;
};

export function CourierNameCard({ courier, isLocked }: Props) {
  const { courier_id, postalcode } = courier;
  const { setParams } = useStack('SHIPPING_NAVIGATOR');
  const [name, setName] = useState(courier.name);
  const international = isAbroad(courier);

  async function rename(typed: string) {
    if (typed === courier.name) return;
    const body = { name: typed, ...(!postalcode && { international }) };
    const { status } = await UPDATE_SHIPPING_NAME_ACTION(body, courier_id, postalcode);
    if (status) setParams({ name: typed });
    else setName(courier.name);
  }

  return (
    <View style={styles.card}>
      <Input
        title={language.name}
        value={name}
        onChangeText={setName}
        onEndEditing={(_submitted, typed) => void rename(typed)}
        update={!isLocked}
        readOnly={isLocked}
      />
      {!isLocked && (
        <DeleteRecord
          question={deleteQuestion(courier)}
          onDelete={() =>
            DELETE_SHIPPING_COURIER_ACTION({ courier_id, international }, postalcode ? courier_id : undefined)
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: SPACE.m, marginBottom: SPACE.l } });
