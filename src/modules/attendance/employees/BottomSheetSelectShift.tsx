import { useState } from 'react';
import type { PlannedShift, ShiftRecord } from '@/actions/ServiceFacade';
import { CheckBox, Notice, Page, Row, SheetForm, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { sameId } from '@/utils';
import { ClockBadge } from '../ClockBadge';
import { shiftHours } from '../clock';
import { shiftId } from './employee';

type Props = {
  day?: string;
  shifts: LoadedRecord<ShiftRecord[]>;
  value?: readonly PlannedShift[];
  onChange: (shifts: PlannedShift[]) => void;
  onClose: () => void;
};

/** Multi-select for one day's shifts, kept in the order they were ticked. */
export function BottomSheetSelectShift({ day = '', shifts, value = [], onChange, onClose }: Props) {
  const [chosen, setChosen] = useState(value);
  const isThis = (shift: ShiftRecord) => (one: PlannedShift) => sameId(shiftId(one), shift.id);
  const toggle = (shift: ShiftRecord) =>
    setChosen(chosen.some(isThis(shift)) ? chosen.filter((one) => !isThis(shift)(one)) : [...chosen, shift]);
  return (
    <SheetForm
      title={`${language.shift_for_day}${day}`}
      onClose={onClose}
      onSave={async () => {
        onChange([...chosen]);
        return { status: true };
      }}
    >
      <Notice text={language.advance_shift_info} />
      {shifts.phase !== 'ready' && <Page record={shifts} />}
      {shifts.data?.map((shift) => {
        const isChosen = chosen.some(isThis(shift));
        return (
          <Row
            key={shift.id}
            title={shift.name}
            isSelected={isChosen}
            style={{ marginBottom: 0 }}
            onPress={() => toggle(shift)}
            right={
              <>
                <ClockBadge isPlain={!isChosen} text={shiftHours(shift)} />
                <CheckBox value={isChosen} aria-label={shift.name} onChange={() => toggle(shift)} />
              </>
            }
          />
        );
      })}
    </SheetForm>
  );
}
