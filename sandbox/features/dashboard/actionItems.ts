/*
 * Builds the list of recommended action items for a member and takes in the reports sent back
 * about them. A request for the assistant's destination gets suggested questions; one for the home
 * screen gets the items that concern the person, split into current and past by the outcomes
 * remembered for them. An archive or acknowledge event writes such an outcome, so the item changes
 * lists on the next request. Reports have to carry the session id that was derived for the same
 * person.
 */
import { z } from 'zod';

import { Dashboard, PreventiveCareGuide } from '@core/models';
import { BENEFITS_ONBOARDING_ROUTE } from '@sdks/dashboard/contract';
import { actionItemsResponse, mockActionItems } from '@sdks/dashboard/mocks/actionItems';
import type { ActionItemDTO, ActionItemsResponse } from '@sdks/dashboard/services/personalization/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { timeFromNow } from '../../clock';
import { rememberFor } from '../../state';
import { takesMedicine } from '../claims/claimRecords';
import { isDue } from '../preventiveCare';
import { lettersTo } from '../profile';
import { hasChosenDoctor } from '../providerFinder/primaryCare';
import { hasSpendingAccount } from '../spendingAccounts/transactions';
import { suggestedQuestions } from './assistant';

const { Category, LinkType, Origin, Status } = Dashboard.ActionItem;

/**
 * Keyed by actionId and kept per person, so one member's archived item stays current for the
 * others on the account.
 */
const outcomesOf = rememberFor(() => new Map<string, { status: string; updatedOn: string }>());

/**
 * Derived from the member's id and not stored, so the id handed out and the one checked in
 * receiveReport agree without any shared state.
 */
export const sessionIdOf = ({ person }: Call) => `personalization-${person.mbrUid}`;

function welcomeItems({ account, say }: Call): ActionItemDTO[] {
  if (!account.traits.includes('firstVisit')) return [];
  return [
    {
      actionId: 'welcome',
      body: say('See how your new plan works.', 'Vea cómo funciona su nuevo plan.'),
      callToAction: say('Get started', 'Comenzar'),
      header: say('Get to know your benefits', 'Conozca sus beneficios'),
      link: { type: LinkType.APP_LINK, url: BENEFITS_ONBOARDING_ROUTE },
      nbaCategory: Category.BENEFITS,
      relevancyscore: '200',
    },
  ];
}

const { FLU, WELLNESS } = PreventiveCareGuide.ServiceCode;

/** Whom an item can concern. One that is not listed concerns everyone. */
const CONCERNS: Partial<Record<string, (call: Call) => boolean>> = {
  'choose-doctor': ({ account: { traits }, person }) =>
    !traits.includes('medicareSupplement') && !traits.includes('partnerMedical') && !hasChosenDoctor(person),
  'compare-prices': takesMedicine,
  'flu-shot': (call) => isDue(call, FLU),
  'go-paperless': ({ person }) => lettersTo(person).some(({ isDigital }) => !isDigital),
  'home-delivery': takesMedicine,
  'nearby-pharmacy': ({ account }) => !account.traits.includes('medicareSupplement'),
  'refill-due': takesMedicine,
  'spending-account': ({ account }) => hasSpendingAccount(account),
  'yearly-checkup': (call) => isDue(call, WELLNESS),
};

/**
 * The suggested questions return early: they skip both the CONCERNS check and the split by
 * outcome. Apart from them, a destination other than HOME, or an inactive account, gets an empty
 * list.
 */
export function getActionItems(call: Call): ActionItemsResponse {
  const { actionType, nbaDestination } = call.params;
  if (nbaDestination === Origin.GEN_AI) return actionItemsResponse(suggestedQuestions(call.say), sessionIdOf(call));
  const hasItems = nbaDestination === Origin.HOME && !call.account.traits.includes('inactive');
  const outcomes = outcomesOf(call.person);
  // CONCERNS gives undefined for an unlisted id, which ?? turns into true, while a false answer
  // stands. An item with an outcome passes only when actionType is 'past', and one without only
  // when it is not. The outcome's status and updatedOn are then merged in; for a current item
  // there is nothing to merge.
  const items = (
    hasItems
      ? [
          ...welcomeItems(call),
          ...mockActionItems(call.say).filter(({ actionId }) => CONCERNS[actionId]?.(call) ?? true),
        ]
      : []
  )
    .filter(({ actionId }) => outcomes.has(actionId) === (actionType === 'past'))
    .map((item) => ({ ...item, ...outcomes.get(item.actionId) }));
  return actionItemsResponse(items, sessionIdOf(call));
}

/** Checks that a report belongs to the session of the member who sends it. */
export function receiveReport(call: Call): void {
  const { personalizedSessionId } = call.parse(z.object({ personalizedSessionId: z.string() }));
  if (personalizedSessionId !== sessionIdOf(call)) throw new HttpError(403, 'That is not your session.');
}

const actionEvent = z.object({ actionId: z.string(), actionTaken: z.enum(['acknowledged', 'archived']) });

export function receiveActionEvent(call: Call): void {
  // Comes first so that a foreign session throws before an outcome is written. Both schemas read
  // the same body, and each ignores the fields that it does not name.
  receiveReport(call);
  const { actionId, actionTaken } = call.parse(actionEvent);
  const status = actionTaken === 'archived' ? Status.ARCHIVED : Status.ACKNOWLEDGED;
  // A later event replaces the earlier one: an item acknowledged and then archived ends up as
  // ARCHIVED, with the newer time.
  outcomesOf(call.person).set(actionId, { status, updatedOn: timeFromNow(0) });
}
