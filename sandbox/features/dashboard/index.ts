/*
 * Puts the dashboard together for the sandbox: which feature flags an account has, which web pages
 * are served and which function answers each operation. Flags come from the account's business and
 * traits and from whether the person takes medicine. The operations hand over to the action items,
 * assistant and notifications modules, and the few written out here are fixed or check their
 * input.
 */
import { z } from 'zod';

import { CoreFeatures } from '@core/features';
import { Business } from '@core/models';
import { DASHBOARD_TAGS, DashboardFeatures as Flag } from '@sdks/dashboard/contract';
import type { InteractionTagsResponse } from '@sdks/dashboard/services/personalization/wire';

import type { SandboxFeature } from '../../backend/feature';
import type { Account, Trait } from '../../members';
import { takesMedicine } from '../claims/claimRecords';
import { getActionItems, receiveActionEvent, receiveReport, sessionIdOf } from './actionItems';
import { assistantOperations, assistantPages } from './assistant';
import { getNotifications, receiveFeedback } from './notifications';

const COMMERCIAL_FLAGS = [Flag.MANAGE_ALL_ACTION_ITEMS, Flag.TRANSFER_OPPORTUNITIES_NOTIFICATION];

// On this line each flag is an action item.
const TOLVA_FLAGS = [
  CoreFeatures.COVID_ALERT_CARD,
  CoreFeatures.NO_PCP_ASSIGNED,
  CoreFeatures.PHARMACY_ALERT,
  CoreFeatures.RENEWALS_EXPIRATION_BANNER,
  CoreFeatures.UPDATE_PROFILE_SETTINGS_ALERT,
];

/**
 * Several traits bring GENERATIVE_AI, so an account that has two of them gets it twice in the
 * list. What sets these traits apart is the landing page flag that comes with it, and carveOuts
 * has none.
 */
const TRAIT_FLAGS: Partial<Record<Trait, string[]>> = {
  assistant: [Flag.GENERATIVE_AI, Flag.GENERATIVE_AI_LANDING_PAGE_MOBILE],
  calledUs: [Flag.GENERATIVE_AI, Flag.GENERATIVE_AI_LANDING_PAGE_TILE_LAYOUT],
  carveOuts: [Flag.GENERATIVE_AI],
  contactUpdateDue: [Flag.GENERATIVE_AI, Flag.GENERATIVE_AI_LANDING_PAGE_REDESIGN],
  firstVisit: [CoreFeatures.WELCOME_ACTION_ITEM],
  notified: [Flag.ACTIVE_CHALLENGES, Flag.ADVANCE_ACCESS, Flag.BRAND_CHANGE_ALERT, Flag.DYNAMIC_SEEDS],
  olderScreens: [Flag.FIND_PHARMACY, Flag.PHARMACY_UPDATES, Flag.PRICE_MEDICATIONS],
};

/**
 * At least one question must be reported, and ids run from WC001 to WC007: WC008 does not match,
 * nor does WC0010, because the pattern is anchored at both ends.
 */
const careGuideReport = z.object({
  questionnaire: z.array(z.object({ isReviewed: z.boolean(), questionId: z.string().regex(/^WC00[1-7]$/) })).min(1),
});

/** A supplement to Medicare covers no medicines, and a partner brings its own pharmacy. */
const hasOwnPharmacy = ({ traits }: Account) => !traits.includes('medicareSupplement') && !traits.includes('carveOuts');

export const dashboard: SandboxFeature = {
  // An inactive account loses the pharmacy card, the flags of its business and the prescriptions
  // flag, but keeps those of its traits. The prescriptions flag depends on the person as well as
  // the account, so two members of one TOLVA household can differ in it.
  flags: (account, person) => {
    const { business, traits } = account;
    return [
      ...(traits.includes('olderScreens') ? [] : [Flag.WELCOME_DASHBOARD]),
      ...(traits.includes('inactive')
        ? []
        : [
            ...(hasOwnPharmacy(account) ? [Flag.PHARMACY_DASHBOARD_CARD] : []),
            ...(business === Business.COMMERCIAL ? COMMERCIAL_FLAGS : TOLVA_FLAGS),
          ]),
      ...traits.flatMap((trait) => TRAIT_FLAGS[trait] ?? []),
      ...(business === Business.TOLVA && !traits.includes('inactive') && takesMedicine({ account, person })
        ? [CoreFeatures.HAS_ACTIONABLE_PRESCRIPTIONS]
        : []),
    ];
  },
  routes: assistantPages,
  operations: {
    ...assistantOperations,
    // The same tag for everyone: the call is not looked at.
    GET_ACTION_ITEMS_INTERACTION_TAGS: (): InteractionTagsResponse => ({
      analyticsAction: [DASHBOARD_TAGS.ACTIONS.ID_CARD_BUTTON],
      analyticsState: [],
      navigation: [],
    }),
    GET_IN_APP_NOTIFICATIONS: getNotifications,
    // Has to use the same function as the check in receiveReport, or the app's later reports would
    // be turned down with a 403.
    GET_PERSONALIZATION_SESSION_ID: (call) => ({ personalizedSessionId: sessionIdOf(call) }),
    GET_RECOMMENDED_ACTION_ITEMS: getActionItems,
    POST_NOTIFICATIONS_FEEDBACK: receiveFeedback,
    PUBLISH_ACTION_ITEM_EVENT: receiveActionEvent,
    PUBLISH_ACTION_ITEM_INTERACTION: receiveReport,
    PUBLISH_IMPRESSION_ACTION_ITEMS_EVENT: receiveReport,
    // Parsing is all that happens here. The void discards the parsed report, so nothing is stored
    // and the operation returns undefined.
    SUBMIT_CARE_GUIDE: (call) => void call.parse(careGuideReport),
  },
};
