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
  const isIn = (list: readonly PlannedShift[], shift: PlannedShift) =>
    list.some((one) => sameId(shiftId(one), shiftId(shift)));
  const toggle = (shift: PlannedShift) =>
    setChosen(isIn(chosen, shift) ? chosen.filter((one) => !isIn([shift], one)) : [...chosen, shift]);
  const { data: known } = shifts;
  // Shifts that were deleted since they were planned can still be unticked.
  const deleted = known ? value.filter((shift) => !isIn(known, shift)) : [];
  const rows: (PlannedShift & Partial<ShiftRecord>)[] = [...(known ?? []), ...deleted];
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
      {rows.map((shift) => {
        const isChosen = isIn(chosen, shift);
        return (
          <Row
            key={shiftId(shift)}
            title={shift.name || '-'}
            isSelected={isChosen}
            style={{ marginBottom: 0 }}
            onPress={() => toggle(shift)}
            right={
              <>
                <ClockBadge isPlain={!isChosen} text={shiftHours(shift)} />
                <CheckBox value={isChosen} aria-label={shift.name || '-'} onChange={() => toggle(shift)} />
              </>
            }
          />
        );
      })}
    </SheetForm>
  );
}
