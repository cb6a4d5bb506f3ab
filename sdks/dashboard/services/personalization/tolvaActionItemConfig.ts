/*
 * Lists the action items that the Tolva service can show, each with its flag, route, weight and,
 * where needed, a check on the member's profile. The service filters by flag and check, takes the
 * text by content key and sorts by weight, so adding an item means adding an entry here plus a
 * text under the same key.
 */
import { CoreFeatures as Flag } from '@core/features';
import { AppUrl, Dashboard, type MemberProfile } from '@core/models';

import { BENEFITS_ONBOARDING_ROUTE } from '../../contract';
import type { Destination } from './types';

const { Category } = Dashboard.ActionItem;

const RENEWAL_NOTICE_DAYS = 30;

export interface TolvaActionItemEntry extends Destination {
  category?: Dashboard.ActionItem.Category;
  /** Names both the item's text and the flag that turns it on. */
  contentKey: Flag;
  /** What the member's profile must bear out besides. */
  enabled?: (profile: MemberProfile) => boolean;
  /**
   * Higher comes first; the position in the list only decides between equal weights.
   */
  relevancyWeight: number;
}

export const tolvaActionItemConfig: TolvaActionItemEntry[] = [
  {
    contentKey: Flag.RENEWALS_EXPIRATION_BANNER,
    // Days are fractional and the limit is included: a renewal 10 days off shows, one 200 days off
    // doesn't. A date already past gives a negative number and so shows too. Without a date the
    // item stays off.
    enabled: ({ renewalDate }) => renewalDate !== undefined && renewalDate.diffNow('days').days <= RENEWAL_NOTICE_DAYS,
    relevancyWeight: 100,
    route: AppUrl.RENEWALS,
  },
  { contentKey: Flag.BENEFITS_ACTION_ITEM, category: Category.BENEFITS, relevancyWeight: 95, route: AppUrl.RENEWALS },
  {
    contentKey: Flag.WELCOME_ACTION_ITEM,
    category: Category.BENEFITS,
    relevancyWeight: 90,
    route: BENEFITS_ONBOARDING_ROUTE,
  },
  {
    contentKey: Flag.NO_PCP_ASSIGNED,
    category: Category.CARE,
    // A provider without a name counts as none assigned.
    enabled: ({ primaryCareProvider }) => !primaryCareProvider?.name,
    relevancyWeight: 80,
    route: AppUrl.PRIMARY_CARE_PROVIDER,
  },
  {
    contentKey: Flag.HAS_ACTIONABLE_PRESCRIPTIONS,
    category: Category.PHARMACY,
    relevancyWeight: 70,
    route: AppUrl.REFILL_RENEW,
  },
  { contentKey: Flag.HEALTH_RISK_SCREENER_ALERT, relevancyWeight: 60, route: AppUrl.ENGAGEMENT_PROGRAMS_LANDING },
  { contentKey: Flag.MEDICAL_PROFILE_ALERT, category: Category.PROFILE, relevancyWeight: 50, route: AppUrl.PROFILE },
  {
    contentKey: Flag.UPDATE_PROFILE_SETTINGS_ALERT,
    category: Category.PROFILE,
    relevancyWeight: 45,
    route: AppUrl.PROFILE,
  },
  {
    contentKey: Flag.PHARMACY_ALERT,
    category: Category.KESTROVA_PHARMACY,
    relevancyWeight: 40,
    route: AppUrl.PHARMACY_LANDING,
  },
  {
    contentKey: Flag.TOBACCO_CONSUMER_DISCLAIMER,
    // Needs an explicit yes, so a member whose answer is unknown doesn't get this one.
    enabled: ({ usesTobacco }) => usesTobacco === true,
    relevancyWeight: 30,
    route: AppUrl.PROFILE,
  },
  {
    contentKey: Flag.NON_TOBACCO_CONSUMER_DISCLAIMER,
    // The exact opposite of the check above, with an unknown answer falling on this side. With
    // both flags on, a member therefore sees one of the two and never both.
    enabled: ({ usesTobacco }) => usesTobacco !== true,
    relevancyWeight: 20,
    route: AppUrl.PROFILE,
  },
  { contentKey: Flag.COVID_ALERT_CARD, category: Category.CARE, relevancyWeight: 10, route: AppUrl.COVID_RESOURCES },
];
