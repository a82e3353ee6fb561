import { StyleSheet, Text } from 'react-native';
import type { ShiftRecord } from '@/actions/ServiceFacade';
import { Input, InputTime, Pair, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles, WHITE1 } from '@/theme';
import { clockSpanText } from '../clock';

export type ShiftForm = Required<Omit<ShiftRecord, 'id'>>;

export function ShiftFields({ draft: { values, text } }: { draft: Draft<ShiftForm> }) {
  const length = clockSpanText(values.start_time, values.end_time);
  return (
    <>
      <Input title={`${language.name} *`} {...text('name')} />
      <Pair>
        <InputTime
          title={language.startTime}
          value={values.start_time}
          onChange={text('start_time').onChangeText}
        />
        <InputTime
          title={language.endTime}
          value={values.end_time}
          onChange={text('end_time').onChangeText}
        />
      </Pair>
      {length !== '' && <Text style={[TextStyles.semiBold3, styles.length]}>{length}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  length: { padding: 12, borderRadius: 8, overflow: 'hidden', textAlign: 'center', backgroundColor: WHITE1 },
});
