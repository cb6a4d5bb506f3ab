import type { DateTime } from 'luxon';
import type { DateData } from 'react-native-calendars';

import { lazyComponent } from '@core/sdk';

import { CalendarDay, toIsoDate } from './CalendarParts';

// The library is larger than the whole kit, which is loaded at start.
const Calendar = lazyComponent('Calendar', () => import('react-native-calendars'));

const Day = ({ date }: { date?: DateData }) => (date ? <CalendarDay date={date.dateString} /> : null);

// The library's own header takes its texts from a global and gives its arrows no labels.
const NoHeader = () => null;

const CALENDAR_THEME = { calendarBackground: 'transparent', weekVerticalMargin: 0 };

const FLUSH = { paddingLeft: 0, paddingRight: 0 };

interface MonthGridProps {
  /** 0 is Sunday. */
  firstDay?: number;
  month: DateTime;
}

export function MonthGrid({ firstDay = 0, month }: MonthGridProps) {
  const first = toIsoDate(month.startOf('month'));
  return (
    <Calendar
      current={first}
      customHeader={NoHeader}
      dayComponent={Day}
      firstDay={firstDay}
      hideExtraDays
      testID="commonui.monthGrid"
      key={first}
      style={FLUSH}
      theme={CALENDAR_THEME}
    />
  );
}
