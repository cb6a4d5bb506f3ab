import { html, raw } from 'hono/html';
import { z } from 'zod';

import { incentives as rewardsOf } from '@app/features/engagement/mocks/rewards';
import type { Translate } from '@core/content';
import { AppUrl, Business, Engagement, Incentives } from '@core/models';
import { IncentivesFeatures } from '@sdks/incentives/contract';
import type { IncentiveEligibilityResponse, IncentiveTokenResponse } from '@sdks/incentives/services/wire';

import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';
import { timeFromNow } from '../clock';
import type { Account, Person } from '../members';
import { remember } from '../state';
import { page } from '../web/page';
import { contractsOf } from './benefits/contracts';
import { rewardsStoryOf } from './wellness/rewards';

const { PENDING, SUCCESS } = Incentives.IncentiveEligibilityStatus;

type Words = [english: string, spanish: string];
type Offer = [name: string, reward: string];
type Story = ReturnType<typeof rewardsStoryOf>;

/** Whoever has asked for a token last: the app's stand-in for the vendor's own view doesn't pass it on. */
const visitor = remember((): { latest?: { account: Account; person: Person } } => ({}));

const worth = (amount: number, t: Translate, story?: Story) =>
  story?.rewardType === 'POINTS' ? t(`${amount} points`, `${amount} puntos`) : `$${amount}`;

/** What My Rewards still lists as open. */
const openRewards = (t: Translate, story?: Story): Offer[] =>
  (rewardsOf(t, story).programs ?? []).flatMap(({ dollarAmount, status, subPrograms = [], title = '' }): Offer[] => {
    if (status === 'COMPLETED') return [];
    const tasks = subPrograms.flatMap((part) => part.tasks ?? []);
    const earned = tasks.filter((task) => task.status === 'COMPLETED').map((task) => Number(task.dollarAmount));
    return [
      [
        title,
        worth(
          earned.reduce((left, amount) => left - amount, Number(dollarAmount)),
          t,
          story,
        ),
      ],
    ];
  });

const AREAS: Record<string, { offersOf: (t: Translate, story?: Story) => Offer[]; title: Words }> = {
  rewards: { offersOf: openRewards, title: ['My Rewards', 'Mis recompensas'] },
  challenges: {
    offersOf: (t, story) => [
      [t('Walk every day for a month', 'Camine a diario durante un mes'), worth(25, t, story)],
      [t('Sleep well for two weeks', 'Duerma bien durante dos semanas'), worth(15, t, story)],
    ],
    title: ['Challenges', 'Desafíos'],
  },
  store: {
    offersOf: (t) => [
      [t('Grocery gift card', 'Tarjeta de regalo de supermercado'), '$25'],
      [t('Fitness tracker', 'Monitor de actividad'), '$80'],
    ],
    title: ['Redeem Rewards', 'Canjear recompensas'],
  },
};

const PROGRAM = JSON.stringify({ ssoType: Engagement.SsoType.AppLink, url: AppUrl.PREVENTIVE_CARE_GUIDE });
const SCRIPT = `<script>
  document.getElementById('program').onclick = () => window.ReactNativeWebView?.postMessage('${PROGRAM}');
</script>`;

function groupsOf(account: Account): Required<IncentiveEligibilityResponse>['groups'] {
  const { groupId: ownGroup, planName, traits } = account;
  if (!traits.includes('multiContract')) return [{ groupId: ownGroup, planName }];
  return contractsOf(account).map(({ defaultPlanNm, groupId }) => ({ groupId, planName: defaultPlanNm }));
}

const proxyOf = ({ mbrUid }: Person) => `proxy-${mbrUid}`;

const activity = z.object({ activityId: z.enum(Incentives.IncentiveActivityType), activityName: z.string().min(1) });
const audit = z.object({
  error: z.object({ errorCode: z.enum(Incentives.IncentiveAuditErrorCode).optional() }).optional(),
  groupId: z.string(),
  hasError: z.boolean(),
  proxyId: z.string(),
});

export const incentives: SandboxFeature = {
  flags: ({ business, traits }) => {
    if (traits.includes('inactive')) return [];
    return [
      IncentivesFeatures.INCENTIVES,
      IncentivesFeatures.INCENTIVE_AUDIT_EVENT,
      // The older screens have rewards of their own, and Tolva's home screen has a card for them under the plan.
      ...(traits.includes('olderScreens') || business === Business.TOLVA ? [] : [IncentivesFeatures.SMART_REWARDS]),
      ...(traits.includes('multiContract')
        ? [IncentivesFeatures.SMARTREWARDS_MULTICONTRACT, IncentivesFeatures.CHALLENGES_COMINGSOON]
        : []),
    ];
  },
  operations: {
    GET_INCENTIVE_ELIGIBILITY: ({ account }): IncentiveEligibilityResponse => ({ groups: groupsOf(account) }),
    GET_INCENTIVE_TOKEN({ account, params, person }): IncentiveTokenResponse {
      const vendorClientId = params.groupId ?? account.groupId;
      if (!groupsOf(account).some(({ groupId }) => groupId === vendorClientId))
        throw new HttpError(403, 'Not your group.');
      visitor().latest = { account, person };
      return {
        id: person.mbrUid,
        memberStatus: account.traits.includes('firstVisit') ? PENDING : SUCCESS,
        proxyId: proxyOf(person),
        timestamp: timeFromNow(0),
        token: crypto.randomUUID(),
        vendorClientId,
      };
    },
    UPDATE_INCENTIVE_ACTIVITY: (call) => void call.parse(activity),
    UPDATE_INCENTIVE_AUDIT(call): void {
      const { groupId, proxyId } = call.parse(audit);
      const isOwn =
        proxyId === proxyOf(call.person) && groupsOf(call.account).some((group) => group.groupId === groupId);
      if (!isOwn) throw new HttpError(403, 'Those are not your rewards.');
    },
  },
  routes(app) {
    for (const [name, { offersOf, title }] of Object.entries(AREAS)) {
      app.get(`/web/rewards.tavrin.example/${name}`, (c) => {
        const language = c.req.query('lang') === 'es' ? 'es' : 'en';
        const t: Translate = (english, spanish) => (language === 'es' ? spanish : english);
        const { latest } = visitor();
        const cards = offersOf(t, latest && rewardsStoryOf(latest)).map(
          ([offer, reward]) => html`<p class="card">${offer}<span class="quiet">${reward}</span></p>`,
        );
        const program = html`<button id="program">${t('Start an activity', 'Comenzar una actividad')}</button>`;
        return c.html(page(t(...title), html`${cards}${program}${raw(SCRIPT)}`, language));
      });
    }
  },
};
