import { bodySmall, inBothLanguages, type Translate } from '@core/content';
import { Brand, type ContentBlock, PlanCode, TolvaStateCode } from '@core/models';
import { deepmerge, type DeepPartial } from '@core/utils';
import { RENEWALS_CONTENT_KEY } from '@sdks/renewals/contract';

import type { AppContent } from '../../shared/content';
import { type AreaOverrides, type ContentOverrideTree, onlyFor } from '../../shared/content/mergeContentOverrides';
import { pages, postalCode, providerSearch, renewalPage, stateFolder } from '../sites';
import { californiaAbout } from './about';
import {
  type Audience,
  benefitsStatic,
  dentalBenefits,
  nyTransportationBenefits,
  transportationBenefits,
  visionBenefits,
} from './benefits';
import {
  nePlanDocumentsContent,
  nyLongTermCarePlanDocumentsContent,
  nyMedicaidPlanDocumentsContent,
  planDocumentsContent,
  scPlanDocumentsContent,
} from './planDocuments';
import { indianaRenewals, renewals, wiSsiRenewals } from './renewals';
import { withRewardsHub } from './rewardsHub';

type Page = (t: Translate, url: string) => ContentBlock[];

/** Where a state's pages differ from the line's by more than their addresses. */
interface StatePages {
  about?: (t: Translate) => Record<string, ContentBlock[]>;
  /** The prefix of the state's members at the provider search. */
  alphaPrefix?: number;
  /** Sections of the welcome drawer that replace the line's. */
  onboarding?: (t: Translate) => DeepPartial<AppContent['onboarding']['medicaidOnboarding']['section']>;
  planDocuments?: Page;
  renewals?: Page;
  /** The state's own rewards page, to which the home screen's rewards card then leads. */
  rewardsPage?: string;
  transportation?: (t: Translate) => ContentBlock[];
}

const newYork: StatePages = { planDocuments: nyMedicaidPlanDocumentsContent, transportation: nyTransportationBenefits };

const statePages: Partial<Record<TolvaStateCode, StatePages>> = {
  [TolvaStateCode.CA]: { about: californiaAbout },
  [TolvaStateCode.DC]: {
    rewardsPage: '/healthy-rewards',
    onboarding: (t) => ({
      liveChat: {
        liveChatSectionContent: [
          bodySmall(
            t(
              'Chat with Member Services about your benefits, or about the rewards you can earn for healthy activities.',
              'Chatee con Servicios para Miembros sobre sus beneficios o sobre las recompensas que puede ganar con actividades saludables.',
            ),
          ),
        ],
      },
    }),
  },
  [TolvaStateCode.IN]: {
    onboarding: (t) => ({
      pcp: {
        pcpSectionContent: [
          bodySmall(
            t(
              'In Indiana your main doctor is called your primary medical provider (PMP). You can change your PMP at no cost.',
              'En Indiana, su médico principal se llama proveedor médico primario (PMP). Puede cambiarlo sin costo.',
            ),
          ),
        ],
      },
    }),
    renewals: indianaRenewals,
  },
  [TolvaStateCode.MD]: { transportation: (t) => transportationBenefits(t, '844-555-0145') },
  [TolvaStateCode.NE]: { planDocuments: nePlanDocumentsContent },
  [TolvaStateCode.NV]: { alphaPrefix: 2334 },
  [TolvaStateCode.NY]: newYork,
  [TolvaStateCode.OH]: {
    transportation: (t) =>
      transportationBenefits(
        t,
        '844-555-0146',
        t(
          'You can book a ride up to 30 days ahead, and rides to repeat treatments such as dialysis for 90 days at a time.',
          'Puede reservar un viaje con hasta 30 días de anticipación, y los viajes para tratamientos periódicos, como la diálisis, por 90 días a la vez.',
        ),
      ),
  },
  [TolvaStateCode.SC]: { planDocuments: scPlanDocumentsContent },
  [TolvaStateCode.VA]: { transportation: (t) => transportationBenefits(t, '844-555-0147') },
  [TolvaStateCode.WNYMCD]: newYork,
};

interface PlanPages {
  audience: Audience;
  folder: string;
  planDocuments?: Page;
}

const longTermCare: PlanPages = {
  audience: 'longTermCare',
  folder: '/long-term-care',
  planDocuments: nyLongTermCarePlanDocumentsContent,
};

const planPages: Partial<Record<string, PlanPages>> = {
  [PlanCode.NYMCD_CHILD_HEALTH_PLUS]: { audience: 'children', folder: '/child-health-plus' },
  [PlanCode.NYMCD_ESSENTIAL]: { audience: 'adults', folder: '/essential-plan' },
  [PlanCode.NYMCD_HEALTH_RECOVERY]: { audience: 'adults', folder: '/health-and-recovery' },
  [PlanCode.NYMCD_MLTC]: longTermCare,
  [PlanCode.NYMCD_MLTC_MLV]: longTermCare,
};

/** The code under which Wisconsin reports coverage that comes with SSI. */
const WISCONSIN_SSI_PLAN = 'WIMCD_SSI';

/** Coverage that comes with SSI goes on by itself. */
export const needsRenewal = (planCode?: string) => planCode !== WISCONSIN_SSI_PLAN;

function stateAreas(t: Translate, state: TolvaStateCode, domain: string, label: string): AreaOverrides {
  const own = statePages[state] ?? {};
  const page = pages(domain, t, stateFolder(state));
  const about = own.about && { aboutUs: own.about(t) };
  const reroRaroLink = own.alphaPrefix ? providerSearch(domain, Brand.QOVRT, own.alphaPrefix) : page('/find-care');
  const planDocuments = (own.planDocuments ?? planDocumentsContent)(t, page('/member-handbook'));
  return {
    app: { ...about, ...(own.onboarding && { onboarding: { medicaidOnboarding: { section: own.onboarding(t) } } }) },
    benefits: benefitsStatic({
      planDocuments,
      planLink: page('/benefits'),
      transportation: own.transportation?.(t),
    }),
    coldState: {
      ...about,
      menuLanding: { sections: { manageHealthcare: { menuScreens: { reroRaroLink } } }, state: label },
    },
    ...(own.rewardsPage && { dashboard: withRewardsHub(t, page(own.rewardsPage)) }),
    documents: { planDocumentsStatic: { planDocumentsStaticDetails: planDocuments } },
    renewals: { [RENEWALS_CONTENT_KEY]: (own.renewals ?? renewals)(t, renewalPage(state)) },
  };
}

function planAreas(t: Translate, state: TolvaStateCode, domain: string, planCode: string): AreaOverrides {
  if (!needsRenewal(planCode)) return { renewals: { [RENEWALS_CONTENT_KEY]: wiSsiRenewals(t) } };
  const plan = planPages[planCode];
  if (!plan) return {};
  const page = pages(domain, t, `${stateFolder(state)}${plan.folder}`);
  const planDocuments = (plan.planDocuments ?? planDocumentsContent)(t, page('/member-handbook'));
  return {
    benefits: benefitsStatic({
      dental: dentalBenefits(t, plan.audience),
      planDocuments,
      planLink: page('/benefits'),
      vision: visionBenefits(t, plan.audience),
    }),
    documents: { planDocumentsStatic: { planDocumentsStaticDetails: planDocuments } },
  };
}

/** The overrides of one state, and of the member's plan in it, with addresses on the brand's domain. */
export function getStateContent(state: TolvaStateCode, domain: string, planCode?: string): ContentOverrideTree {
  const label = planCode === PlanCode.NYMCD_MLTC_MLV ? 'NY - Melvane' : postalCode(state);
  return inBothLanguages((t) =>
    deepmerge(
      onlyFor(state, stateAreas(t, state, domain, label)),
      planCode ? onlyFor(planCode, planAreas(t, state, domain, planCode)) : {},
    ),
  );
}
