/*
 * Runs three reports that the app sends unprompted, on an incentive activity, an intervention and
 * the push pre-ask, and compares the keys of the resulting back-end calls. An ordinary member must
 * produce all three, and a context with an emulation none.
 */
import { Business, CallInterventions, Incentives } from '@core/models';
import { IncentivesService } from '@sdks/incentives/services/IncentivesService';
import { buildService, testMember } from '@testing/service';

import { InterventionService } from '../interventions/services/InterventionService';
import { getPushPreferencesServiceCommercial } from '../push/pushPreferences';

const representative = { ...testMember, business: Business.COMMERCIAL, emulation: { representativeId: 'R1' } };
const activity = Incentives.IncentiveActivityType.VIEW_CLAIMS;

test.each([
  [testMember, ['UPDATE_INCENTIVE_ACTIVITY', 'UPDATE_INTERVENTION', 'UPDATE_PUSH_PRE_ASK']],
  // Each would end in an alert about something that nobody has asked for.
  [representative, []],
])('what the app reports by itself for %j', async (memberContext, expected) => {
  // Both rows get the same answers, so an empty list means that nothing was sent, not that an
  // answer was lacking.
  const answers = { UPDATE_INCENTIVE_ACTIVITY: {}, UPDATE_INTERVENTION: {}, UPDATE_PUSH_PRE_ASK: {} };
  const state = { memberContext };
  const incentives = buildService(IncentivesService, { answers, state });
  const interventions = buildService(InterventionService, { answers, state });
  const host = { state: { current: { appLocale: 'en-US', memberContext } } };

  await incentives.service.updateIncentiveActivity({ activityId: activity, activityName: activity });
  await interventions.service.updateIntervention({ id: '1', status: CallInterventions.InterventionStatus.READ });
  // Uses the service provider of the interventions context, so this call is recorded in
  // interventions.calls and comes last in the joined list.
  await getPushPreferencesServiceCommercial(host, interventions.context.serviceProvider).updatePreAsk();

  expect([...incentives.calls, ...interventions.calls].map(({ key }) => key)).toEqual(expected);
});
