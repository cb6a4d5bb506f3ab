import { Business, Engagement } from '@core/models';
import { DashboardFeatures } from '@sdks/dashboard/contract';

import type { SandboxFeature } from '../../backend/feature';

/**
 * Who has My Health, and the other flags that they have there: one line for a member. With `MIGRATION_…` flags of
 * `MyHealthDashboardFeatures` it is the health dashboard's screens that they see.
 */
const members: Record<string, string[]> = {
  'grace.whitlock': [],
  'ruth.okafor': [],
  'tanya.brooks': [],
  'walter.brandt': [],
};

const WEEKDAYS = { closeTime: '6:00 PM', openTime: '8:00 AM', scheduleDay: 'Monday-Friday' };
const SATURDAY = { closeTime: '1:00 PM', openTime: '9:00 AM', scheduleDay: 'Saturday' };
const timeZone = 'EST';

const chats = [
  { code: Engagement.ProgramID.CONDITION_CARE, hours: [WEEKDAYS, SATURDAY], topic: 'Condition Care' },
  { code: Engagement.ProgramID.CASE_MANAGEMENT, hours: [WEEKDAYS], topic: 'Case Management' },
];

export const wellnessArea: SandboxFeature = {
  flags: ({ username }) => {
    const flags = members[username];
    return flags ? [DashboardFeatures.ENGAGEMENT, ...flags] : [];
  },
  operations: {
    GET_PROGRAM_CHAT_HOURS: ({ business }) =>
      business === Business.TOLVA
        ? chats.map(({ code, hours }) => ({
            chatHours: {
              regularHoursOfOperation: hours.map(({ scheduleDay, ...times }) => ({
                ...times,
                scheduledDay: scheduleDay,
                timeZone,
              })),
            },
            topicCode: code,
          }))
        : {
            topicsInfo: chats.map(({ code, hours, topic }) => ({
              additionalInfo: { programCode: code },
              simpleOpenSchedule: hours,
              timeZone,
              topic,
            })),
          },
  },
};
