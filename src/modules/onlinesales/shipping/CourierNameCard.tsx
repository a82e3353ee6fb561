import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UPDATE_SHIPPING_NAME_ACTION, type ShippingCourierRecord } from '@/actions/ServiceFacade';
import { Input, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE } from '@/theme';
import { DeleteCourier } from './DeleteCourier';
import { isAbroad } from './rates';

type Props = {
  courier: ShippingCourierRecord & { postalcode?: boolean };
  isLocked: boolean;
};

export function CourierNameCard({ courier, isLocked }: Props) {
  const { courier_id, postalcode } = courier;
  const { setParams } = useStack('SHIPPING_NAVIGATOR');
  const [name, setName] = useState(courier.name);

  async function rename(typed: string) {
    if (typed === courier.name) return;
    const body = { name: typed, ...(!postalcode && { international: isAbroad(courier) }) };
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
      {!isLocked && <DeleteCourier courier={courier} />}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: SPACE.m, marginBottom: SPACE.l } });
