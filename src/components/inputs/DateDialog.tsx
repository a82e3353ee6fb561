import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import DateTimePicker from 'react-native-ui-datepicker';
import { language } from '@/languages';
import { BLUE_LIGHT, GRAY10, GRAY_TEXT, PRIMARY_COLOR, TextStyles } from '@/theme';
import { formatWithLocale, newDate } from '@/utils/dates';
import { Icon } from '../media/Icon';
import { readDay } from './periods';
import { PickerDialog } from './PickerDialog';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  minimumDate?: string;
  maximumDate?: string;
  onPick: (date: string) => void;
};

/** A calendar dialog. Starts on today, or on the nearest selectable day. */
export function DateDialog({ isVisible, onClose, minimumDate, maximumDate, onPick }: Props) {
  const first = minimumDate ? readDay(minimumDate) : undefined;
  const last = maximumDate ? readDay(maximumDate) : undefined;
  const [date, setDate] = useState(() => {
    const today = newDate();
    if (last && today > last) return last;
    return first && today < first ? first : today;
  });
  return (
    <PickerDialog isVisible={isVisible} onClose={onClose} onChoose={() => onPick(formatWithLocale(date))}>
      <View style={styles.calendar}>
        <DateTimePicker
          mode="single"
          date={date}
          minDate={first}
          maxDate={last}
          onChange={({ date: picked }) => picked && setDate(newDate(picked as Date))}
          locale={language.currentLanguage === 'cn' ? 'zh' : language.currentLanguage}
          firstDayOfWeek={1}
          weekdaysFormat="short"
          styles={look}
          components={{
            IconPrev: <Icon name="chevron-left" size={22} />,
            IconNext: <Icon name="chevron-right" size={22} />,
          }}
        />
      </View>
    </PickerDialog>
  );
}

const chosen = { backgroundColor: PRIMARY_COLOR, borderRadius: 8 };
const cell = { borderRadius: 8 };

const look = {
  day: cell,
  day_label: TextStyles.regular,
  today: { ...cell, backgroundColor: BLUE_LIGHT },
  today_label: TextStyles.regularBlue,
  selected: chosen,
  selected_label: TextStyles.semiBoldWhite,
  disabled_label: { color: GRAY10 },
  weekday_label: { ...TextStyles.regularSmall, color: GRAY_TEXT },
  month_selector_label: TextStyles.semiBold1,
  year_selector_label: TextStyles.semiBold1,
  month: cell,
  month_label: TextStyles.regular,
  selected_month: chosen,
  selected_month_label: TextStyles.semiBoldWhite,
  year: cell,
  year_label: TextStyles.regular,
  selected_year: chosen,
  selected_year_label: TextStyles.semiBoldWhite,
  active_year: { ...cell, backgroundColor: BLUE_LIGHT },
};

const styles = StyleSheet.create({ calendar: { minHeight: 340 } });
