/*
 * Answers what care costs: one visit or procedure in detail, visit prices for a list of providers,
 * and the procedures a provider performs. Requests are first resolved to a provider and a
 * procedure, and the pricing itself is left to costInfoOf and treatmentCostOf. Office visits take
 * a path of their own, because their base price depends on the kind of provider and an added
 * service can raise it.
 */
import { z } from 'zod';

import { ProviderFinder } from '@core/models';
import { CPT_OFFICE_VISIT_COST_CODE } from '@sdks/providerfinder/services/enums';
import type {
  CostEstimationResponse,
  MedicalProceduresResponse,
  OfficeVisitCostResponse,
  ProviderCostInfoResponse,
  ProviderProceduresResponse,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import type { DirectoryProvider } from './directory/types';
import { costInfoOf, medicalCodes, type Procedure, proceduresFor, treatmentCostOf } from './procedures';
import { providerOf, text } from './request';

/** What can be done at an office visit, with what it adds to the price. Vaccines are free. */
const visits: [english: string, spanish: string, extra: number, isFree?: boolean][] = [
  ['Office Visit', 'Visita al consultorio', 0],
  ['Office Visit & Lab Tests', 'Visita y análisis de laboratorio', 85],
  ['Office Visit & Vaccination', 'Visita y vacunación', 60, true],
];

/** What a visit counts as depends on whom it is to. The last is for everyone else. */
const OFFICE_VISITS = ['primary-care', 'counseling', 'specialist'];

/**
 * Encoded for the wire, so "Office Visit & Lab Tests" goes out with %20 and %26. visitAt decodes
 * the name when the client sends it back.
 */
const serviceNames = ({ say }: Call) => visits.map(([english, spanish]) => encodeURIComponent(say(english, spanish)));

/**
 * Finds the visit that fits the provider's kind and adds the price of the chosen service. The
 * result is a copy, so the shared procedure keeps its base price.
 */
function visitAt(
  { say }: Call,
  { kind }: DirectoryProvider,
  service: string | null | undefined,
): Procedure | undefined {
  // Walks OFFICE_VISITS in order rather than filtering once, so the specialist visit is last and
  // at(-1) can serve as the fallback.
  const offered = OFFICE_VISITS.flatMap((wanted) => proceduresFor(say).filter(({ code }) => code === wanted));
  const visit = offered.find((procedure) => procedure.kinds.includes(kind)) ?? offered.at(-1);
  // Matches the name in either language, whatever the call's language is. No name or an unknown
  // one gives an extra of 0, a plain visit.
  const [, , extra = 0, isFree] = visits.find((names) => service && names.includes(decodeURIComponent(service))) ?? [];
  // Lab tests add 85 to the cost and also 85 to notInCopay. A vaccination adds 60 to the cost but
  // 0 to notInCopay, because it is marked free.
  return visit && { ...visit, cost: visit.cost + extra, notInCopay: isFree ? 0 : extra };
}

/**
 * Accepts both a medical code, which the table translates, and a procedure's own code, which
 * passes through untranslated. A code that fits neither gives undefined.
 */
function procedureOf(call: Call, wanted: string): Procedure | undefined {
  const code = medicalCodes.find(([medicalCode]) => medicalCode === wanted)?.[1] ?? wanted;
  return proceduresFor(call.say).find((procedure) => procedure.code === code);
}

const costBody = z.looseObject({
  procedureCodeCriteria: z.looseObject({ code: z.string() }),
  providerKey: z.string(),
  serviceName: text,
});

/**
 * One code stands for an office visit and leads to visitAt; the others go to procedureOf. When no
 * procedure is found costInfo is undefined and the reply still goes out. Service names come along
 * for visits alone.
 */
function costDetail(call: Call): ProviderCostInfoResponse {
  const { procedureCodeCriteria, providerKey, serviceName } = call.parse(costBody);
  const isVisit = procedureCodeCriteria.code === CPT_OFFICE_VISIT_COST_CODE;
  const provider = providerOf(call, providerKey);
  const procedure = isVisit ? visitAt(call, provider, serviceName) : procedureOf(call, procedureCodeCriteria.code);
  return {
    costInfo: procedure && costInfoOf(procedure, provider),
    serviceNames: isVisit ? serviceNames(call) : [],
    vendorDetails: { name: 'Tavrin Cost Estimator' },
  };
}

const officeVisitBody = z.looseObject({
  providerList: z.array(z.object({ addrKey: z.string(), providerKey: z.string() })),
  serviceName: text,
});

/**
 * Replies with one entry per requested provider, in the same order, and returns both keys so that
 * the client can pair them up. Providers whose number ends in 9, such as 19, get the text instead
 * of a price.
 */
function officeVisitCosts(call: Call): OfficeVisitCostResponse {
  const { providerList, serviceName } = call.parse(officeVisitBody);
  return {
    providerList: providerList.map(({ addrKey, providerKey }) => {
      const provider = providerOf(call, providerKey);
      const visit = visitAt(call, provider, serviceName);
      // A few providers have not agreed on a price. The app knows that by this text, in any language.
      const costInfo =
        visit && provider.number % 10 !== 9 ? costInfoOf(visit, provider) : { memberResponsibility: 'Not Available' };
      return { addressKey: addrKey, costInfo, providerKey };
    }),
    serviceNames: serviceNames(call),
  };
}

const performedBy = ({ kind }: DirectoryProvider, { say }: Call) =>
  proceduresFor(say).filter((procedure) => procedure.kinds.includes(kind));

/**
 * The part that both procedure lists share. The treatment line bears the procedure's own name.
 */
function contentOf({ name }: Procedure, { say }: Call) {
  return {
    procedureInclude: [
      say('Your visits', 'Sus visitas'),
      say('Supplies used during your care', 'Suministros usados durante la atención'),
    ],
    procedureServicesList: [
      { code: 'evaluation', name: say('Evaluation', 'Evaluación') },
      { code: 'treatment', name },
    ],
  };
}

function procedures(call: Call): ProviderProceduresResponse {
  const provider = providerOf(call, call.parse(z.looseObject({ providerIdentifier: z.string() })).providerIdentifier);
  return {
    providerCosts: performedBy(provider, call).map((procedure) => {
      // The estimate is turned into a number here because the other prices are computed from it.
      const bill = Number(costInfoOf(procedure, provider).estimatedBill);
      // For a bill of 200 the range is 180.00 to 240.00. A facility procedure also gets 280.00 and
      // 220.00, which stay undefined for other categories. The experience figure lies between 10
      // and 209: provider 250 gets 60.
      return {
        ...contentOf(procedure, call),
        costInfo: {
          costIHC:
            procedure.category === ProviderFinder.ProcedureProviderCategoryCode.FACILITY
              ? (bill * 1.4).toFixed(2)
              : undefined,
          costILC:
            procedure.category === ProviderFinder.ProcedureProviderCategoryCode.FACILITY
              ? (bill * 1.1).toFixed(2)
              : undefined,
          costTAC: bill.toFixed(2),
          costTHC: (bill * 1.2).toFixed(2),
          costTLC: (bill * 0.9).toFixed(2),
        },
        procedureCode: procedure.code,
        procedureDescription: procedure.name,
        procedureName: procedure.name,
        providerExperience: String(10 + (provider.number % 200)),
      };
    }),
  };
}

/**
 * Lists the same procedures as procedures does for that provider, but without prices.
 */
function medicalProcedures(call: Call): MedicalProceduresResponse {
  const provider = providerOf(call, call.parse(z.looseObject({ providerKey: z.string() })).providerKey);
  return {
    procedureCodes: performedBy(provider, call).map((procedure) => ({
      ...contentOf(procedure, call),
      billingType: ProviderFinder.BillingType.TCC,
      code: procedure.code,
      description: procedure.name,
      name: procedure.name,
    })),
  };
}

const estimationBody = z.looseObject({
  providerIdentifier: z.string(),
  providerProcedureInfo: z.looseObject({ code: text }),
});

function estimation(call: Call): CostEstimationResponse {
  const { providerIdentifier, providerProcedureInfo } = call.parse(estimationBody);
  const provider = providerOf(call, providerIdentifier);
  // A missing or unknown code falls back to the first procedure this provider performs. If there
  // is none, the reply holds an empty list.
  const procedure = procedureOf(call, providerProcedureInfo.code ?? '') ?? performedBy(provider, call)[0];
  return { providerEycCostInfo: procedure ? [{ ...treatmentCostOf(procedure, provider), providerIdentifier }] : [] };
}

export const costOperations = {
  GET_CARE_COST_DETAIL: costDetail,
  GET_CARE_COST_ESTIMATION: estimation,
  GET_CARE_MEDICAL_PROCEDURES: medicalProcedures,
  GET_CARE_OFFICE_VISIT_COST: officeVisitCosts,
  GET_CARE_PROVIDER_PROCEDURES: procedures,
};
