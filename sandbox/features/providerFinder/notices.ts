/*
 * Tells members what to know around a search: page alerts, disclaimers, health texts and how far
 * they have come toward their plan's limits. Alerts weigh the page and the codes searched for
 * against the account's brand, state, traits and covered care. Health texts are built from the
 * procedures and kinds, and the progress figures from the household's medical spending and its
 * HSA. The handlers read their data afresh on each call and store nothing themselves.
 */
import { z } from 'zod';

import { Brand, ProviderFinder } from '@core/models';
import type { Spending } from '@sdks/benefits/mocks/progress';
import { MemberPlanProgressLabel as Label } from '@sdks/providerfinder/services/enums';
import type {
  BenefitDetailResponse,
  DisclaimersResponse,
  HealthwiseContentResponse,
  HealthwiseDescriptionResponse,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { household, type Person } from '../../members';
import { limitsOf } from '../benefits/contracts';
import { spendingOf } from '../claims/claimRecords';
import { accountsOf, toRecord } from '../spendingAccounts/accounts';
import { categories, kinds } from './directory/kinds';
import { covers } from './networks';
import { proceduresFor } from './procedures';
import { patientOf, texts } from './request';

const { AlertId, DisclaimerId, ProviderTypeCode } = ProviderFinder;

/**
 * Only page is required. The object is loose, so fields not listed here pass through the check.
 */
const alertsBody = z.looseObject({
  page: z.string(),
  procedureCode: z.string().nullish(),
  provTypeCodes: texts,
  specialtyCategoryCodes: texts,
  taxonomies: texts,
});

/** One where a search touches a single arrangement, several where it touches more. */
function alerts(call: Call) {
  const { page, procedureCode, provTypeCodes, specialtyCategoryCodes, taxonomies } = call.parse(alertsBody);
  const { address, brand, traits } = call.account;
  const isBrand = (...brands: Brand[]) => brands.some((one) => one === brand);
  // A search can name a category outright or only through a taxonomy, so both ways count. In the
  // second case the kinds table supplies the category that the taxonomy belongs to.
  const isAmong = (category: string) =>
    specialtyCategoryCodes?.includes(category) ||
    Object.values(kinds).some((kind) => kind.category === category && taxonomies?.includes(kind.taxonomy));
  const isBehavioral = isAmong(kinds.counselor.category);
  const isCovered = covers(call, kinds.counselor.careType);
  // Dental alerts need both a dental search and dental coverage. Without provTypeCodes this is
  // undefined and not false, which is why the table below allows undefined.
  const isDental = provTypeCodes?.includes(ProviderTypeCode.DENTAL) && covers(call, kinds.dentist.careType);
  const hasLibertyDental = isBrand(Brand.ARVELLA, Brand.MLV, Brand.NAPQ, Brand.PLM);
  const hasCarveOuts = traits.includes('carveOuts') && page === 'landing';
  const isNewYork = address.state === 'NY';
  // Rows are independent and several can be due at once; the answer keeps their order. On the
  // landing page with the carveOuts trait and no codes, the bariatric replacement and the vision
  // alert are due. The two dental rows exclude each other through hasLibertyDental, as do the two
  // behavioral rows that test isCovered.
  const due: [id: ProviderFinder.AlertId, isDue: boolean | undefined][] = [
    [AlertId.PA_BARIATRIC_REPLACEMENT_ALERT, hasCarveOuts],
    [AlertId.PA_LIBERTY_DENTAL_NEW, isDental && hasLibertyDental],
    [AlertId.PA_GANVIRE_DENTAL, isDental && !hasLibertyDental],
    [AlertId.PA_VESKOR_VISION, isAmong(kinds.optometry.category) || hasCarveOuts],
    [AlertId.PA_BEHAVIORAL_ALERT, isBehavioral && !isCovered],
    [AlertId.PA_NY_COMMERCIAL_BH_PROVIDERS_SECURE, isBehavioral && isCovered && isNewYork],
    [AlertId.PA_MSIP_BEHAVIORAL, isBehavioral && isBrand(Brand.MLV)],
    [AlertId.PA_NETWORK_NOTICE, isNewYork && page === 'results'],
    [AlertId.PA_BARIATRIC_ALERT, procedureCode === 'bariatric-surgery'],
  ];
  return { pageAlerts: due.flatMap(([id, isDue]) => (isDue ? id : [])) };
}

/**
 * Three optional switches choose the cost texts, and a missing or null one counts as off. Either
 * isEyc or isCpt is enough for the two tab disclaimers. The two general messages are sent in every
 * case.
 */
function disclaimers(call: Call): DisclaimersResponse {
  const { isCpt, isEyc, isVitalRequired } = call.parse(
    z.looseObject({
      isCpt: z.boolean().nullish(),
      isEyc: z.boolean().nullish(),
      isVitalRequired: z.boolean().nullish(),
    }),
  );
  return {
    costDisclaimers: {
      dataDisclaimer: isVitalRequired ? [DisclaimerId.PROVIDER_RATINGS] : [],
      tabDisclaimer: isEyc || isCpt ? [DisclaimerId.COST_ESTIMATE, DisclaimerId.PRIOR_AUTHORIZATION] : [],
    },
    messages: [DisclaimerId.DIRECTORY_ACCURACY, DisclaimerId.NETWORK_STATUS],
  };
}

function healthContent(call: Call): HealthwiseContentResponse {
  const { procedureCategoryCode } = call.parse(z.looseObject({ procedureCategoryCode: texts }));
  const { say } = call;
  // Despite its name, procedureCategoryCode is compared with procedure codes. Without it nothing
  // matches and the list is empty. Each text starts with the procedure's name in the member's
  // language.
  return {
    hwContentDesciptionList: proceduresFor(say)
      .filter(({ code }) => procedureCategoryCode?.includes(code))
      .map(({ code, name }) => ({
        code: {
          code,
          description: say(
            `<h3>${name}</h3><p>Your care team explains how to prepare, what happens on the day and how to look after yourself afterward.</p>`,
            `<h3>${name}</h3><p>Su equipo de atención le explica cómo prepararse, qué sucede ese día y cómo cuidarse después.</p>`,
          ),
          name,
        },
        isHealthwiseContent: true,
      })),
  };
}

function healthDescriptions(call: Call): HealthwiseDescriptionResponse {
  const { specialtyCategoryCodes, taxonomyCodes } = call.parse(
    z.looseObject({ specialtyCategoryCodes: texts, taxonomyCodes: texts }),
  );
  const { say } = call;
  // The search goes through the kinds in their own order, so with several taxonomies the first
  // matching kind wins, not the first code in the request.
  const specialty = Object.values(kinds).find(({ taxonomy }) => taxonomyCodes?.includes(taxonomy));
  // A matching taxonomy is preferred because it is narrower. Failing that, only the first category
  // code is looked at, and then the answer's taxonomy fields stay undefined.
  const names = specialty?.names ?? categories[specialtyCategoryCodes?.[0] ?? ''];
  // With neither a known taxonomy nor a known category there is no name to write about, so the
  // answer is an empty list and not an error.
  if (!names) return { data: [] };
  const name = say(...names);
  const paragraph = (text: string) => ({ text, type: 'paragraph' as const });
  return {
    data: [
      {
        code: specialty?.taxonomy,
        hwContent: {
          json: [
            { text: name, type: 'title' },
            paragraph(
              say(
                'Providers of this specialty are trained to prevent, find and treat the conditions that belong to it.',
                'Los proveedores de esta especialidad están capacitados para prevenir, detectar y tratar las afecciones que le corresponden.',
              ),
            ),
            paragraph(
              say(
                'Ask your primary doctor whether you need a referral.',
                'Pregunte a su médico de atención primaria si necesita un referido.',
              ),
            ),
          ],
        },
        isHealthwiseContent: true,
        name,
        taxonomyCode: specialty?.taxonomy,
      },
    ],
  };
}

/**
 * Individual figures follow the patient whom the request names, while family figures add up the
 * whole household. The limits come from limitsOf, and every amount is sent as text with two
 * decimals.
 */
function benefitDetails(call: Call): BenefitDetailResponse {
  const { account } = call;
  const { deductible, outOfPocket } = limitsOf(account);
  const dollars = (amount: number) =>
    amount.toLocaleString('en-US', { maximumFractionDigits: 2, minimumFractionDigits: 2 });
  // Both sides are held at the limit, so overspending never shows a negative rest. With a limit of
  // 1500 and 1800 spent, the three texts are 1,500.00 for the limit, 0.00 remaining and 1,500.00
  // spent.
  const of = (limit: number, spent: number) => ({
    limit: dollars(limit),
    remaining: dollars(Math.max(0, limit - spent)),
    spent: dollars(Math.min(limit, spent)),
  });
  // Sums one kind of medical spending over the people given. Passing a list of one lets the
  // individual and the family figures share the same code.
  const spentBy = (people: Person[], limit: keyof Spending) =>
    people.reduce((sum, { mbrUid }) => sum + spendingOf(account, mbrUid, 'medical')[limit], 0);
  const family = household(account);
  const patient = patientOf(call);
  const savings = accountsOf(account).find(({ id }) => id === 'hsa');
  // Without an HSA the empty object leaves balance and contributions undefined, and the fallbacks
  // to 0 below keep the sum a number.
  const { balance, contributions } = savings ? toRecord(savings, call) : {};
  // What went into the account is this year's election plus the rollover. With 2000 elected, 500
  // rolled over and 1800 available, the limit is 2500, the spent part 700 and the rest 1800.
  const saved = (contributions?.annualElectionAmount ?? 0) + (balance?.rolloverBalance ?? 0);
  // Spreading false or undefined adds no keys, so someone without a family gets no family labels
  // and an account without an HSA no savings label. Family limits are twice the individual ones: a
  // deductible of 1500 becomes 3000.
  return {
    [Label.IND_DEDUCTIBLE_IN]: of(deductible, spentBy([patient], 'deductible')),
    [Label.IND_OUTOFPOCKET_IN]: of(outOfPocket, spentBy([patient], 'outOfPocket')),
    ...(family.length > 1 && {
      [Label.FAM_DEDUCTIBLE_IN]: of(deductible * 2, spentBy(family, 'deductible')),
      [Label.FAM_OUTOFPOCKET_IN]: of(outOfPocket * 2, spentBy(family, 'outOfPocket')),
    }),
    ...(savings && { [Label.SPENDING_ACCOUNT_HSA]: of(saved, saved - (balance?.availableBalance ?? 0)) }),
  };
}

export const noticeOperations = {
  GET_CARE_ALERTS: alerts,
  GET_CARE_BENEFIT_DETAILS: benefitDetails,
  GET_CARE_DISCLAIMERS: disclaimers,
  GET_CARE_DISCLAIMERS_LEGACY: disclaimers,
  GET_CARE_HEALTHWISE_CONTENT: healthContent,
  GET_CARE_HEALTHWISE_DESCRIPTION: healthDescriptions,
  GET_CARE_SCENARIO_ALERTS: ({ account }: Call) => ({
    pageAlerts: account.traits.includes('carveOuts') ? [{ id: AlertId.PA_OSTREL_SUPPRESSION, pages: ['landing'] }] : [],
  }),
  // The parse is there for its check that primaryTaskFeedback is a boolean. The feedback itself is
  // not kept.
  SUBMIT_CARE_FEEDBACK: (call: Call) => {
    call.parse(z.looseObject({ primaryTaskFeedback: z.boolean() }));
    return {};
  },
};
