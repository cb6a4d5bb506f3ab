/*
 * Shows the member's name and, if it can be worked out, the age in years, with the styles of the
 * landing header.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Text } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import { getYearsFromDateTimeUntilNow } from './age';

export function PreventiveCareGuideMemberInfo() {
  const { content, state, styles: sheets } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuideHeader;
  // Without a profile all three values are undefined rather than causing an error.
  const { dateOfBirth, firstName, lastName } = state.memberContext.profile ?? {};
  // Also undefined for an unreadable date. The check below is against undefined, so an age of 0 is
  // still shown.
  const age = dateOfBirth ? getYearsFromDateTimeUntilNow(dateOfBirth) : undefined;

  return (
    <View style={styles.member}>
      <Text bold style={styles.text}>
        {formatLabel(content.memberInfo.name, { firstName, lastName })}
      </Text>
      {age !== undefined && (
        <Text bodySmall style={styles.text}>
          {formatLabel(content.memberInfo.memberAge, { age })}
        </Text>
      )}
    </View>
  );
}
