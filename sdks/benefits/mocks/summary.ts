/*
 * Builds the sample summaries of what each plan covers and costs, together with the exclusions,
 * the page for a benefit run by a partner and the supplemental health plans. Medical and pharmacy
 * prices are derived from the catalogue and the shared limits, while dental and supplemental
 * amounts are written out as text. The small helpers at the top give the rows and networks a
 * common shape, and each exported function arranges them into its own reply. Wording goes through
 * say, with the English and the Spanish text side by side.
 */
import { formatCurrency } from '@core/format';
import { Benefits } from '@core/models';

import type { SupplementalBenefitDetails } from '../services/types';
import type {
  BenefitSummaryResponse,
  CarveOutResponse,
  ExcludedBenefitsResponse,
  PharmacySummaryResponse,
  WirePharmacyCopay,
} from '../services/wire';
import { type CatalogueService, DRUG_COPAYS, medicalServices } from './catalog';
import type { Say } from './plan';
import type { Limits } from './progress';

const { CoverageTypeCode: Code } = Benefits;

const dollars = (amount: number) => formatCurrency(amount, { dollars: true });
/**
 * Turns label and value pairs into rows and keeps their order, so the order of the arguments is
 * the order in the reply.
 */
const rows = (...entries: [string, string][]) => entries.map(([name, value]) => ({ name, value }));
/**
 * Wraps the rows in an in-network entry. The description and the code are fixed texts that don't
 * go through say, unlike the labels callers pass in.
 */
const inNetwork = (...entries: [string, string][]) => ({
  benefitOptionDesc: 'In Network',
  benefitOptionNm: 'INN',
  costShare: rows(...entries),
});
const outOfNetwork = (...entries: [string, string][]) => ({
  benefitOptionDesc: 'Out of Network',
  benefitOptionNm: 'OON',
  costShare: rows(...entries),
});

/**
 * The default for services calls medicalServices with say, so say has to come before it in the
 * parameter list. A caller can pass another list to change the prices.
 */
export function medicalSummary(
  { deductible }: Limits,
  say: Say,
  services: CatalogueService[] = medicalServices(say),
): BenefitSummaryResponse {
  const perYear = say('per calendar year', 'por año calendario');
  const yourShare = say('Your share', 'Su parte');
  const find = (id: string) => services.find((service) => service.id === id);
  // A service that isn't in the list, or that has no copay, is shown with an amount of 0.
  const copayOf = (id: string) => dollars(find(id)?.copay ?? 0);
  // Both coinsurance percentages come from this one service, although the entry also names imaging
  // and surgery. A list passed in by a caller therefore needs a 'hospital-stay' with both figures.
  const hospital = find('hospital-stay');
  // The deductible is one person's in-network limit, without the doubling that progress replies
  // apply for families or out of network. Copayments are listed for in network only.
  return {
    benefit: [
      { cd: 'Deductible', network: [inNetwork(['Individual', `${dollars(deductible)} ${perYear}`])] },
      {
        cd: 'Coinsurance',
        includes: [
          say('Hospital care', 'Atención hospitalaria'),
          say('Imaging', 'Estudios de imagen'),
          say('Surgery', 'Cirugía'),
        ],
        network: [
          inNetwork([yourShare, `${hospital?.coinsurance}% ${perYear}`]),
          outOfNetwork([yourShare, `${hospital?.outOfNetwork}% ${perYear}`]),
        ],
      },
      {
        cd: 'Copayment',
        network: [
          inNetwork(
            [say('Primary care', 'Atención primaria'), copayOf('primary-care')],
            [say('Specialist', 'Especialista'), copayOf('specialist')],
            [say('Urgent care', 'Atención de urgencia'), copayOf('urgent-care')],
          ),
        ],
      },
    ],
  };
}

export function dentalSummary(say: Say): BenefitSummaryResponse {
  // Takes finished percentages in the order preventive, basic, major. Both networks spread the
  // result into their rows, so they list the same three services and differ only in the figures.
  const shares = (preventive: string, basic: string, major: string): [string, string][] => [
    [say('Preventive services', 'Servicios preventivos'), preventive],
    [say('Basic services', 'Servicios básicos'), basic],
    [say('Major services', 'Servicios mayores'), major],
  ];
  // benefitOptionNm has to follow the spread, or 'INN' from inNetwork would replace the code. The
  // three carryover entries share the label 'Individual', so this code is what tells them apart.
  const carryover = (code: string, amount: string) => ({
    ...inNetwork(['Individual', `${amount} ${say('per calendar year', 'por año calendario')}`]),
    benefitOptionNm: code,
  });
  return {
    benefit: [
      {
        cd: 'Coinsurance',
        network: [inNetwork(...shares('0%', '20%', '50%')), outOfNetwork(...shares('10%', '30%', '60%'))],
      },
      {
        cd: 'Carry Over Maximum',
        network: [
          carryover('CarryoverTotal', '$1,000'),
          carryover('CarryoverAmount', '$250'),
          carryover('CarryoverThreshold', '$500'),
        ],
      },
      {
        cd: 'Miscellaneous',
        network: [inNetwork([say('Cleanings', 'Limpiezas'), `2 ${say('per benefit year', 'por año de beneficios')}`])],
      },
    ],
  };
}

export function pharmacySummary(say: Say): PharmacySummaryResponse {
  // Prices one tier from its copay for 30 days. A copay of 10 gives 10 for 30 days at retail, 30
  // for 90 days at retail and 20 for 90 days by mail, so mail order saves one copay out of three.
  const tier = (tierDesc: string, drugType: string, copay: number) => {
    const price = (channel: WirePharmacyCopay['channel'], days: number, times: number) => ({
      amount: dollars(copay * times),
      channel,
      drugType,
      supply: say(`${days}-day supply`, `Suministro para ${days} días`),
    });
    return { copays: [price('RETAIL', 30, 1), price('RETAIL', 90, 3), price('MAIL', 90, 2)], tierDesc };
  };
  return {
    tiers: [
      tier(say('Tier 1', 'Nivel 1'), say('Generic drugs', 'Medicamentos genéricos'), DRUG_COPAYS.generic),
      tier(
        say('Tier 2', 'Nivel 2'),
        say('Preferred brand drugs', 'Medicamentos de marca preferidos'),
        DRUG_COPAYS.preferredBrand,
      ),
      tier(
        say('Tier 3', 'Nivel 3'),
        say('Non-preferred brand drugs', 'Medicamentos de marca no preferidos'),
        DRUG_COPAYS.otherBrand,
      ),
      tier(say('Tier 4', 'Nivel 4'), say('Specialty drugs', 'Medicamentos especializados'), DRUG_COPAYS.specialty),
    ],
  };
}

/**
 * Chooses between the dental and the medical list. In each, the key is a fixed code and only the
 * text depends on the language.
 */
export function exclusions(isDental: boolean, say: Say): ExcludedBenefitsResponse {
  const names = isDental
    ? {
        ATHLETIC_GUARD: say('Mouthguards', 'Protectores bucales'),
        VENEERS: say('Veneers', 'Carillas'),
        WHITENING: say('Teeth whitening', 'Blanqueamiento dental'),
      }
    : {
        COSMETIC: say('Cosmetic surgery', 'Cirugía estética'),
        EXPERIMENTAL: say('Experimental treatments', 'Tratamientos experimentales'),
        LONG_TERM_CARE: say('Custodial care', 'Cuidado custodial'),
        MASSAGE: say('Massage', 'Masajes'),
      };
  // The key ends up as value and the text as desc. Entries keep the order in which they are
  // written above.
  return { excludedBenefits: Object.entries(names).map(([value, desc]) => ({ name: { desc, value } })) };
}

/** With a `redirectUrl` the partner's site is opened by address, without one by single sign-on. */
export function carveOut(vendor: string, groupId: string, redirectUrl: string | null, say: Say): CarveOutResponse {
  // The link type depends on whether redirectUrl has content, so an empty string counts as single
  // sign-on, just like null. The ssoInfo block is filled in either way.
  return {
    carveoutResponse: {
      buttonText: say(`Go to ${vendor}`, `Ir a ${vendor}`),
      desc1: say(
        `Your employer has chosen ${vendor} to manage this benefit.`,
        `Su empleador eligió a ${vendor} para administrar este beneficio.`,
      ),
      desc2: say(
        'Visit their site to see what is covered and what you pay.',
        'Visite su sitio para ver qué está cubierto y cuánto paga usted.',
      ),
      header: say('Managed by a partner', 'Administrado por un socio'),
      linkType: redirectUrl ? Benefits.CarveoutType.REDIRECT : 'SSO',
      redirectUrl,
      ssoInfo: { groupId, ssoVendor: vendor },
      vendor,
    },
  };
}

export function supplementalHealth(say: Say): SupplementalBenefitDetails {
  // In each category the first item is its name and the remaining pairs become its benefits:
  // 'Injuries' followed by three pairs gives one category with three rows. The premium goes into
  // planDetails, next to rows that are the same for each plan.
  const plan = (contractCode: string, premium: string, ...categories: [string, ...[string, string][]][]) => ({
    benefitDetails: categories.map(([categoryName, ...entries]) => ({ benefits: rows(...entries), categoryName })),
    contractCode,
    planDetails: [
      {
        benefits: rows(
          [say('Monthly premium', 'Prima mensual'), premium],
          [say('Paid to', 'Forma de pago'), say('You, directly', 'Directo al miembro')],
          [say('Waiting period', 'Período de espera'), say('None', 'Ninguno')],
        ),
        categoryName: 'Plan',
      },
    ],
  });
  // Each plan is identified by its coverage type code. The amounts are plain text that bypasses
  // dollars, so a new one has to be typed with its currency sign and separators.
  return {
    benefitsData: [
      plan(
        Code.SUPPLEMENTAL_HEALTH_ACCIDENTAL,
        '$14.20',
        [
          say('Emergency Care', 'Atención de emergencia'),
          [say('Ambulance', 'Ambulancia'), '$300'],
          [say('Emergency room', 'Sala de emergencias'), '$200'],
        ],
        [
          say('Injuries', 'Lesiones'),
          [say('Broken bone', 'Fractura'), '$1,500'],
          [say('Concussion', 'Conmoción cerebral'), '$200'],
          [say('Stitches', 'Suturas'), '$100'],
        ],
      ),
      plan(
        Code.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS,
        '$21.75',
        [
          say('Heart and Stroke', 'Corazón y derrame cerebral'),
          [say('Heart attack', 'Ataque cardíaco'), '$15,000'],
          [say('Stroke', 'Derrame cerebral'), '$15,000'],
        ],
        [
          say('Cancer', 'Cáncer'),
          [say('Invasive cancer', 'Cáncer invasivo'), '$15,000'],
          [say('Non-invasive cancer', 'Cáncer no invasivo'), '$3,750'],
        ],
      ),
      plan(Code.SUPPLEMENTAL_HEALTH_HOSPITAL_INDEMNITY, '$18.40', [
        say('Hospital Stays', 'Hospitalizaciones'),
        [say('Admission', 'Ingreso'), '$1,000'],
        [say('Each day', 'Cada día'), '$150'],
      ]),
    ],
  };
}
