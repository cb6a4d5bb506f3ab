/*
 * Lets a time be set by an hour list, a minute list and two chips for AM and PM. It keeps no
 * state: each change copies the current value, replaces one field and passes the whole to
 * `onChange`. Without a value it shows noon, which also fills the fields not yet chosen.
 */
import { useIsMobile } from '@microapps/runtime/device';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type ActionAnalytics, useAnalyticsTracking } from '../../analytics';
import { useComponentsContent } from '../../content';
import { type TokenOverrides, useComponentsTheme } from '../../theme';
import { Chip } from '../Chip/Chip';
import { Dropdown, type DropdownValue } from '../Dropdown/Dropdown';
import { Text } from '../Text/Text';

export interface TimeValue {
  /**
   * From 1 to 12, to be read together with `period`.
   */
  hour: number;
  minute: number;
  period: 'AM' | 'PM';
}

export interface TimePickerProps extends ActionAnalytics {
  disabled?: boolean;
  onChange: (value: TimeValue) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  tokens?: TokenOverrides<'dropdown'>;
  value?: TimeValue;
}

const formatTimeValue = (value: number) => String(value).padStart(2, '0');
/**
 * `toItems(12, 1)` gives the values 1 to 12 labelled '01' to '12', and `toItems(60, 0)` gives 0 to
 * 59 labelled '00' to '59'. The values stay numbers, and only the labels are padded.
 */
const toItems = (count: number, first: number) =>
  Array.from({ length: count }, (_, index) => ({ label: formatTimeValue(first + index), value: first + index }));

const hours = toItems(12, 1);
const minutes = toItems(60, 0);
/**
 * Stands in for a missing value without being reported. Choosing minute 30 first therefore yields
 * 12:30 PM.
 */
const noon: TimeValue = { hour: 12, minute: 0, period: 'PM' };

export function TimePicker({
  analytics,
  analyticsProperties,
  disabled = false,
  onChange,
  style,
  testID,
  tokens,
  value = noon,
}: TimePickerProps) {
  const { dimensions } = useComponentsTheme();
  const content = useComponentsContent('timePicker');
  const isMobile = useIsMobile();
  const { dataSet, handleAnalytics } = useAnalyticsTracking({ analytics: analytics ?? testID, analyticsProperties });
  // The lists and chips get test IDs even when the caller gives none, such as 'timePicker-hour'.
  // The outer view keeps the caller's `testID` as it is.
  const prefix = testID ?? 'timePicker';

  const gap = dimensions['Spacings/1'];
  // On mobile the two lists share the width of the row equally, and elsewhere each has a fixed
  // width.
  const listStyle = isMobile ? styles.share : styles.list;
  const renderList = (field: 'hour' | 'minute', items: typeof hours) => (
    <View style={listStyle}>
      <Dropdown
        accessibilityLabel={content[field]}
        disabled={disabled}
        items={items}
        onChange={handleAnalytics((chosen: DropdownValue) => {
          // The type test narrows what the dropdown hands over to a number. Anything else is
          // ignored, so `hour` and `minute` cannot become text.
          if (typeof chosen === 'number') onChange({ ...value, [field]: chosen });
        })}
        testID={`${prefix}-${field}`}
        tokens={tokens}
        value={value[field]}
      />
    </View>
  );
  const renderPeriod = (period: TimeValue['period']) => (
    <Chip
      disabled={disabled}
      label={content[`period${period}`]}
      mode="outlined"
      onPress={() => {
        // With nothing to wrap, the handler is made and called at once. It stands outside the
        // condition below, so a press on the period already chosen goes through analytics too.
        handleAnalytics()();
        // The chosen chip cannot be switched off: one period always holds, and pressing it again
        // reports no change.
        if (value.period !== period) onChange({ ...value, period });
      }}
      selected={value.period === period}
      testID={`${prefix}-${period.toLowerCase()}-chip`}
    />
  );

  return (
    <View {...{ dataSet }} style={[isMobile ? styles.stacked : styles.row, { gap }, style]} testID={testID}>
      <View style={isMobile ? styles.wideRow : styles.row}>
        {renderList('hour', hours)}
        <Text style={{ paddingHorizontal: gap }}>{content.timeSeparator}</Text>
        {renderList('minute', minutes)}
      </View>
      <View style={[styles.row, { gap }, !isMobile && { marginStart: gap }]}>
        {renderPeriod('AM')}
        {renderPeriod('PM')}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: 100 },
  row: { alignItems: 'center', flexDirection: 'row' },
  share: { flex: 1 },
  stacked: { alignItems: 'flex-start' },
  wideRow: { alignItems: 'center', alignSelf: 'stretch', flexDirection: 'row' },
});
