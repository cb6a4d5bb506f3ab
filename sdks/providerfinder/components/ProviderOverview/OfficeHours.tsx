/*
 * Shows opening hours in one of three ways: always open, not available, or today's hours with the
 * week folded below. The raw hours are read by the formatter from `useFormatProviderHours`, and
 * the component only picks the case.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Accordion, Text } from '@ui';

import { useFormatProviderHours } from '../../hooks/useFormatProviderHours';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { FactRow } from './FactRow';

interface OfficeHoursProps {
  officeHours: string[];
  open24Hours: boolean;
}

/** Today's hours, and those of the week on a press. */
export function OfficeHours({ officeHours, open24Hours }: OfficeHoursProps) {
  const { content, styles, testId } = useProviderFinderContext('providerOverview');
  // The hook returns a function, which is called at once with the hours.
  const { alwaysOpen, available, expandedHours, todaysHours } = useFormatProviderHours()(officeHours, open24Hours);

  // The conditions exclude each other, with `alwaysOpen` winning over `available`, so just one
  // text has the `hours` test id. A closed day is known by its text being equal to
  // `content.notOpen`.
  return (
    <FactRow icon={Icon.CLOCK} title={content.officeHours}>
      {alwaysOpen && <Text testID={testId`hours`}>{content.alwaysOpen}</Text>}
      {!alwaysOpen && !available && <Text testID={testId`hours`}>{content.notAvailable}</Text>}
      {!alwaysOpen && available && (
        <>
          <Text testID={testId`hours`}>{formatLabel(content.today, { hours: todaysHours?.hours })}</Text>
          <Accordion label={content.allHours} singleLine testID={testId`allHours`}>
            {expandedHours.map(({ day, hours }) => (
              <View accessible key={day} style={styles.expandedHours}>
                <Text bodySmall>{day}</Text>
                <Text bodySmall style={hours === content.notOpen && styles.notOpen}>
                  {hours}
                </Text>
              </View>
            ))}
          </Accordion>
        </>
      )}
    </FactRow>
  );
}
