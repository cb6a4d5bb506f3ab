/*
 * Shows an office's opening hours for the week in a drawer, with today emphasised and buttons to
 * call or visit the website. Times are written in the form of the app's language before they are
 * shown.
 */
import { DateTime } from 'luxon';
import { View } from 'react-native';

import { formatTimeOfDay } from '@core/format';
import { localeOf } from '@core/models';
import { Text } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { WEEKDAYS } from '../../contract';
import { OfficeDrawer, type OfficeDrawerProps } from './OfficeDrawer';
import { weekdayOf } from './openingHours';

export function TimingsModal({
  office,
  onPhonePress,
  onWebsitePress,
  ...drawer
}: OfficeDrawerProps & { onPhonePress: () => void; onWebsitePress: () => void }) {
  const { content, language, styles } = useCommunityResourcesContext('resourceDetail');
  // The stored time text stays as it is, since the opening check parses it in a fixed English
  // format; just the displayed copy follows the locale.
  const writeTime = (time: string) => formatTimeOfDay(time, localeOf(language));
  const { phoneNumber, website } = office.contactInformation;
  const today = weekdayOf(DateTime.now());
  // An office without a number or a website gets no button for it, matching the contact row that
  // opens this drawer.
  const buttons = [
    ...(phoneNumber ? [{ onPress: onPhonePress, title: content.call }] : []),
    ...(website ? [{ inverted: true, onPress: onWebsitePress, title: content.website }] : []),
  ];

  return (
    <OfficeDrawer {...drawer} buttons={buttons} title={content.hours}>
      {WEEKDAYS.map((day) => {
        // Closed days never reach writeTime, so their time texts do not have to be readable.
        const { closeTime, open, openTime } = office.timings[day];
        return (
          <View key={day} accessible style={styles.day}>
            <Text preset={day === today ? 'h5' : 'bodySmall'}>{content.weekdays[day]}</Text>
            <Text h5>{open ? `${writeTime(openTime)} - ${writeTime(closeTime)}` : content.closed}</Text>
          </View>
        );
      })}
    </OfficeDrawer>
  );
}
