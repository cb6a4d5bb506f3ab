/*
 * Heads the records with the selected member's full name and, where an age can be worked out, the
 * date of birth and the age in years.
 */
import { DateTime } from 'luxon';
import { View } from 'react-native';

import { formatLabel, getFullName, parseFormDate } from '@core/format';
import { Text } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';

/** In whole years; not a number without a readable date of birth. */
const getAge = (dateOfBirth: string) => Math.floor(DateTime.now().diff(parseFormDate(dateOfBirth), 'years').years);

/** Whose records these are. */
export function UserInfoHeader() {
  const {
    content: {
      shared: { memberInfo: content },
    },
    state: { selectedMember },
    styles: { userInfoHeader: styles },
  } = useMyHealthRecordsContextOnly();
  const { dateOfBirth } = selectedMember;
  // Rounds down, so someone born on 15 June 2000 is still 23 on 14 June 2024 and turns 24 the next
  // day.
  const age = getAge(dateOfBirth);

  // The line with birth date and age needs an age of at least 1. An unreadable date gives NaN,
  // which fails the comparison as well, so "NaN" never reaches the screen.
  return (
    <View style={styles.rootContainer}>
      <Text h1 role="heading" style={styles.nameText}>
        {getFullName(selectedMember)}
      </Text>
      {age > 0 && (
        <View
          accessible
          aria-label={formatLabel(content.dateOfBirthAccessibilityLabel, { age, dateOfBirth })}
          style={styles.ageInfoContainer}
        >
          <Text h6 style={styles.dateOfBirthText}>
            {formatLabel(content.dateOfBirth, { dateOfBirth })}
          </Text>
          <Text h6 style={styles.ageText}>
            {formatLabel(content.age, { age })}
          </Text>
        </View>
      )}
    </View>
  );
}
