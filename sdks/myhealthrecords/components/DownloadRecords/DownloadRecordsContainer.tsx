/*
 * Draws the form of the download drawer: checkboxes for the categories, radio items for the
 * period, and two date fields for a period of one's own. It holds no state; values come in as the
 * DownloadForm of useDownloadRecords, and each press goes back through its callbacks. Pressing a
 * date field also moves the surrounding modal to its date level, so the form must be rendered
 * inside a LevelTwoModal.
 */
import { View } from 'react-native';

import { formatDate, formatLabel } from '@core/format';
import { FilterByDateOption, Icon } from '@core/models';
import { isOfEnumType } from '@core/utils';
import { CheckBox, Field, InlineAlert, Radio, renderIcon, Text, Touchable, useLevelTwoModalContext } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import { CategoryType } from '../../services/types';
import { type DateField, type DownloadForm, LevelChange, MONTHS } from './useDownloadRecords';

const CATEGORIES = Object.values(CategoryType);
/**
 * Radio value for the member's own dates. It must differ from the values of FilterByDateOption,
 * since failing that enum check is what turns it into an undefined range.
 */
const OWN_DATES = 'OWN_DATES';

function CategoryChoice({ categories, onCategoriesChange }: Pick<DownloadForm, 'categories' | 'onCategoriesChange'>) {
  const { downloadRecords: content } = useMyHealthRecordsContextOnly().content;
  // Comparing lengths is enough because toggle adds a category only when it is absent, so the list
  // holds no duplicates. Were there four categories, unticking one leaves 3 and clears the box for
  // all; pressing that box then selects all 4 again.
  const isAllCategoriesSelected = categories.length === CATEGORIES.length;
  // Builds a new array either way, so neither the form's state nor the shared CATEGORIES list is
  // changed in place.
  const toggle = (category: CategoryType) =>
    categories.includes(category) ? categories.filter((each) => each !== category) : [...categories, category];

  return (
    <View>
      <Field label={content.all} reverse type="checkboxGroup">
        <CheckBox
          checked={isAllCategoriesSelected}
          onPress={() => onCategoriesChange(isAllCategoriesSelected ? [] : CATEGORIES)}
        />
      </Field>
      {CATEGORIES.map((category) => (
        <Field key={category} label={content.categories[category]} reverse type="checkboxGroup">
          <CheckBox
            checked={categories.includes(category)}
            onPress={() => onCategoriesChange(toggle(category))}
            testID={`myHealthRecords.download.${category}`}
          />
        </Field>
      ))}
    </View>
  );
}

/**
 * Needs the modal's context for changeLevel, and takes start and end as the rest props so that a
 * field name can index them.
 */
function OwnDates({ onCustomDatePress, ...dates }: Pick<DownloadForm, 'end' | 'onCustomDatePress' | 'start'>) {
  const {
    content: { downloadRecords: content },
    getIcon,
    styles: { downloadRecordsContainer: styles },
  } = useMyHealthRecordsContextOnly();
  const { changeLevel } = useLevelTwoModalContext();

  const renderDate = (field: DateField, label: string) => {
    // Where formatDate yields no text, the prompt to select stands in, both on screen and in the
    // spoken label.
    const date = formatDate(dates[field]) || content.selectDate;
    const pickDate = () => {
      // Notes which field is being filled before the picker shows, because the picker hands back a
      // date without saying whether it is the start or the end.
      onCustomDatePress(field);
      changeLevel(LevelChange.PICK_DATE);
    };
    return (
      <Touchable
        aria-label={`${label}: ${date}`}
        onPress={pickDate}
        style={styles.dateInput}
        testID={`myHealthRecords.download.${field}`}
      >
        <Text caption style={styles.startEndText}>
          {label}
        </Text>
        <View style={styles.date}>
          {renderIcon(getIcon(Icon.CALENDAR), styles.calendarIcon)}
          <Text>{date}</Text>
        </View>
      </Touchable>
    );
  };

  return (
    <View style={styles.dateRangeContainer}>
      {renderDate('start', content.startDate)}
      {renderDate('end', content.endDate)}
    </View>
  );
}

/** Which records, and of which period. */
export function DownloadRecordsContainer({ hasFailed, hasReversedDates, onRangeChange, range, ...form }: DownloadForm) {
  const {
    content: { downloadRecords: content },
    styles: { downloadRecordsContainer: styles },
  } = useMyHealthRecordsContextOnly();

  // Each entry of MONTHS becomes a radio item whose value is the enum value and whose label
  // carries the number, so 6 reads "Last 6 months" in English. A range added to MONTHS appears
  // here by itself.
  const ranges = Object.entries(MONTHS).map(([value, months]) => ({
    label: formatLabel(content.lastMonths, { months }),
    value,
  }));
  const ownDates = { children: <OwnDates {...form} />, label: content.chooseDates, value: OWN_DATES };

  // An undefined range shows as OWN_DATES, and choosing OWN_DATES sends undefined back, so the
  // radio and the form state stay in step.
  return (
    <View style={styles.downloadRecordsContainer}>
      {hasFailed && <InlineAlert type="error">{content.error}</InlineAlert>}
      <Text h3 role="heading">
        {content.chooseRecords}
      </Text>
      <CategoryChoice {...form} />
      <Text h3 role="heading">
        {content.choosePeriod}
      </Text>
      <Radio
        accessibilityLabel={content.choosePeriod}
        items={[...ranges, ownDates]}
        noLineBreak
        onValueChange={(value) => onRangeChange(isOfEnumType(FilterByDateOption)(value) ? value : undefined)}
        value={range ?? OWN_DATES}
      />
      {hasReversedDates && (
        <Text aria-live="polite" bodySmall role="alert" style={styles.errorMessageText}>
          {content.reversedDates}
        </Text>
      )}
    </View>
  );
}
