/*
 * Lists a vendor's contacts, each with its phone number and opening hours, followed by the email
 * address as a link. Numbers are formatted for display, and the email link is sent straight to the
 * SDK's navigation rather than through a view model.
 */
import { BodyLink } from '@components';
import { View } from 'react-native';

import { formatPhoneNumber } from '@core/format';
import { Engagement } from '@core/models';
import { PhoneLink } from '@ui';

import { useEngagementSdk, useStyles } from '../../core/hooks';
import type { ProgramsCmsContent } from '../../documents/types/programs';
import type { VendorProgram } from '../data/types';
import { getHoursLabels, transformHours } from '../services/hours';
import { Hours } from './ProgramHours';

interface VendorContactsProps {
  cmsContent?: ProgramsCmsContent;
  program: VendorProgram;
}

/** How to reach a vendor. */
export function VendorContacts({ cmsContent, program: { contact = [], email } }: VendorContactsProps) {
  const { ssoNavigate } = useEngagementSdk();
  const { sectionContainer } = useStyles().programs.programDetail;
  return (
    <>
      {contact.map(({ hours_of_operation: hours = [], phone_num: phone }) => {
        // Renames the vendor's fields to those transformHours takes; the time zone is not carried
        // over. A contact without hours gives an empty schedule, and if no labels come back, Hours
        // gets an empty list and draws nothing.
        const schedule = hours.map(({ closes, days, opens }) => ({
          closeTime: closes,
          openTime: opens,
          scheduleDay: days,
        }));
        return (
          <View key={phone} style={sectionContainer}>
            {phone ? <PhoneLink displayNumber={formatPhoneNumber(phone)} icon /> : null}
            <Hours hours={transformHours(schedule, '', getHoursLabels(cmsContent)) ?? []} />
          </View>
        );
      })}
      {email ? (
        <BodyLink
          onPress={() =>
            ssoNavigate({ additionalParams: { email }, ssoType: Engagement.SsoType.EmailLink, url: email })
          }
        >
          {email}
        </BodyLink>
      ) : null}
    </>
  );
}
