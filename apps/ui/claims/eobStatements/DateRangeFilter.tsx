/*
 * Renders a dropdown of statement ranges with a button beside it. It holds no state: a pick is
 * reported through onDateRangeChange and comes back as selectedDateRange, while the button reports
 * its press separately, so the parent decides when a range takes effect.
 */
import { Button, Dropdown, Text } from '@microapps/ui';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { STATEMENT_RANGES, type StatementRange } from './statementRanges';

interface DateRangeFilterProps {
  /**
   * Carries no range, so the parent has to remember the one reported last.
   */
  onButtonClick: () => void;
  onDateRangeChange: (range: StatementRange) => void;
  selectedDateRange: StatementRange;
}

export function DateRangeFilter({ onButtonClick, onDateRangeChange, selectedDateRange }: DateRangeFilterProps) {
  const { content, isMobile, styles, testId } = useClaimsMicroappContext('dateRangeFilter');
  return (
    <View style={styles.container}>
      <Text heading={3} variant="titleMedium">
        {content.title}
      </Text>
      <View style={styles.row}>
        <View style={styles.dropdown}>
          <Dropdown
            accessibilityLabel={content.dropdownAccessibilityLabel}
            items={STATEMENT_RANGES.map((range) => ({ label: content.options[range], value: range }))}
            label={content.title}
            onChange={(value) => {
              // The lookup narrows the dropdown's value to a StatementRange. A value that isn't in
              // the list is dropped, and the selection stays as it was.
              const range = STATEMENT_RANGES.find((each) => each === value);
              if (range) onDateRangeChange(range);
            }}
            testID={testId`date-range-dropdown`}
            value={selectedDateRange}
          />
        </View>
        <Button
          accessibilityLabel={content.showButtonAccessibilityLabel}
          expand={isMobile}
          icon="eye"
          label={content.showButton}
          onPress={onButtonClick}
          testID={testId`show-button`}
        />
      </View>
    </View>
  );
}
