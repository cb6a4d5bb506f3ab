/*
 * Holds the sample services that the mocked benefit answers are drawn from, together with the
 * rules that turn a service into a price. The two list builders make new objects on every call,
 * with their texts chosen by the say function they are given. hasOwnCost decides whether the cost
 * outside the network is separate from the one inside, and both priceOf and the deductible check
 * rely on it, so a price and its deductible flag agree on which figure they describe.
 */
import { Benefits } from '@core/models';

import type { Say } from './plan';

/**
 * Destructuring carries over only the runtime value, so the type annotations below still spell out
 * Benefits.BenefitsNlpCategoryKey.
 */
const { BenefitsNlpCategoryKey: Category } = Benefits;

/** One covered service. The index, the search and every kind of detail are drawn from these. */
export interface CatalogueService {
  /**
   * Other mocks look services up by this exact string: the sharedWith lists, the headline table in
   * coveredServices and the onboarding filter in medicare. Changing an id means changing it there
   * too.
   */
  id: string;
  name: string;
  /**
   * Grouping in medicare compares this text itself, already in the chosen language, so services of
   * one group must carry exactly the same string.
   */
  group: string;
  /**
   * The hospital and dental services leave it undefined.
   */
  category?: Benefits.BenefitsNlpCategoryKey;
  /**
   * Each place becomes a situation of its own in the benefit detail, with the full set of costs
   * repeated for it.
   */
  places: string[];
  /** In network the member pays the copay or, without one, the coinsurance. With neither it is not covered. */
  copay?: number;
  /**
   * In percentage points. 0 is a real price, covered at no cost, and has to be told apart from
   * undefined.
   */
  coinsurance?: number;
  /** The coinsurance out of network, where it is covered there. */
  outOfNetwork?: number;
  /** Where it isn't said, what is shared by percentage comes first to the year's deductible. */
  isAfterDeductible?: boolean;
  /** By law it costs the same wherever the member is taken. */
  isEmergency?: boolean;
  /**
   * In the benefit detail this also adds a penalty of $250 to the costs outside the network.
   */
  needsApproval?: boolean;
  /** A coinsurance on top of the copay, which takes its place from some visit on. */
  tiers?: { early: number; fromVisit: number; later: number };
  /** A limit in dollars, for a child's lifetime. */
  childAllowance?: number;
  /**
   * What remains is worked out as limit minus used, so used must not exceed limit. A sharedWith
   * list names the service's own id as well as its partners.
   */
  visits?: { limit: number; sharedWith?: string[]; used: number };
}

/** What a medicine costs for 30 days, by its tier. */
export const DRUG_COPAYS = { generic: 10, preferredBrand: 35, otherBrand: 70, specialty: 150 };

/**
 * The order of the list is kept by the index, and groups appear in the order of their first
 * service. Acupuncture stands after the therapies here but belongs to the office visits, so a
 * grouped view moves it up to third place among them.
 */
export function medicalServices(say: Say): CatalogueService[] {
  const office = say('Office', 'Consultorio');
  const outpatient = say('Outpatient Hospital', 'Hospital ambulatorio');
  const inpatient = say('Inpatient Hospital', 'Hospitalización');
  const virtual = say('Telehealth', 'Telesalud');
  const home = say('Home', 'Hogar');
  const clinic = say('Clinic', 'Clínica');
  const lab = say('Laboratory', 'Laboratorio');

  // Takes the group first and the service second, so that a group's name and category are written
  // once. The costs are spread last and can replace the default of 40 percent outside the network:
  // the ambulance sets 20. An explicit undefined also replaces it, because spreading copies the
  // key, and that is how massage therapy and chiropractic lose their cover there.
  const of =
    (group: string, category?: Benefits.BenefitsNlpCategoryKey) =>
    (id: string, name: string, places: string[], costs: Partial<CatalogueService>) => ({
      category,
      group,
      id,
      name,
      outOfNetwork: 40,
      places,
      ...costs,
    });
  const visit = of(say('Office Visits', 'Visitas al consultorio'), Category.OFFICE_VISITS);
  const therapy = of(say('Therapy Services', 'Servicios de terapia'), Category.THERAPIES);
  const emergency = of(say('Emergency Care', 'Atención de emergencia'), Category.EMERGENCY_CARE_VISITS);
  const urgent = of(say('Urgent Care', 'Atención de urgencia'), Category.URGENT_CARE);
  const mental = of(say('Mental Health', 'Salud mental'), Category.MENTAL_HEALTH_SERVICES);
  const preventive = of(say('Preventive Services', 'Servicios preventivos'), Category.PREVENTIVE_CARE);
  const hospital = of(say('Hospital and Tests', 'Hospital y estudios'));
  // Both services point to this one pair of ids and repeat the same limit of 30 with 12 used,
  // since they draw on a single pool. Change the numbers of one and the other must follow.
  const sharedWith = ['physical-therapy', 'occupational-therapy'];

  // The entries cover the special cases of pricing. Massage therapy has no copay and no
  // coinsurance, so it is not covered in either network. Chiropractic has used 12 of 12 visits and
  // has none left. The emergency room still carries the default 40, but isEmergency keeps that
  // from being used, so its $250 copay holds in both networks.
  return [
    visit('primary-care', say('Primary Care Visit', 'Visita de atención primaria'), [office, virtual], { copay: 25 }),
    visit('specialist', say('Specialist Visit', 'Visita al especialista'), [office], { copay: 50 }),
    therapy('physical-therapy', say('Physical Therapy', 'Terapia física'), [office, outpatient], {
      copay: 35,
      visits: { limit: 30, sharedWith, used: 12 },
    }),
    therapy('occupational-therapy', say('Occupational Therapy', 'Terapia ocupacional'), [office, home], {
      copay: 35,
      visits: { limit: 30, sharedWith, used: 12 },
    }),
    therapy('speech-therapy', say('Speech Therapy', 'Terapia del habla'), [clinic, virtual], {
      copay: 35,
      needsApproval: true,
      visits: { limit: 20, used: 0 },
    }),
    therapy('infusion-therapy', say('Infusion Therapy', 'Terapia de infusión'), [outpatient, inpatient, home], {
      coinsurance: 20,
      needsApproval: true,
    }),
    therapy('massage-therapy', say('Massage Therapy', 'Terapia de masaje'), [office], { outOfNetwork: undefined }),
    therapy('chiropractic', say('Chiropractic Care', 'Atención quiropráctica'), [office], {
      copay: 40,
      outOfNetwork: undefined,
      visits: { limit: 12, used: 12 },
    }),
    visit('acupuncture', say('Acupuncture', 'Acupuntura'), [office], {
      copay: 30,
      tiers: { early: 10, fromVisit: 7, later: 30 },
    }),
    emergency('emergency-room', say('Emergency Room', 'Sala de emergencias'), [outpatient], {
      copay: 250,
      isEmergency: true,
    }),
    emergency('ambulance', say('Ambulance', 'Ambulancia'), [say('Ground or Air', 'Terrestre o aérea')], {
      coinsurance: 20,
      outOfNetwork: 20,
    }),
    urgent('urgent-care', say('Urgent Care Visit', 'Visita de atención de urgencia'), [clinic, virtual], { copay: 60 }),
    mental('counseling', say('Behavioral Therapy', 'Terapia conductual'), [office, virtual], { copay: 25 }),
    mental('mental-inpatient', say('Inpatient Mental Health Care', 'Hospitalización por salud mental'), [inpatient], {
      coinsurance: 20,
      needsApproval: true,
    }),
    preventive('physical', say('Annual Physical', 'Examen físico anual'), [office], {
      coinsurance: 0,
      visits: { limit: 1, used: 0 },
    }),
    preventive('vaccines', say('Immunizations', 'Vacunas'), [office, clinic], { coinsurance: 0 }),
    preventive('mammogram', say('Mammogram', 'Mamografía'), [outpatient], { coinsurance: 0 }),
    hospital('hospital-stay', say('Hospital Stay', 'Estancia hospitalaria'), [inpatient], {
      coinsurance: 20,
      needsApproval: true,
    }),
    hospital('lab', say('Lab Tests', 'Análisis de laboratorio'), [lab, office], { coinsurance: 20 }),
    hospital('mri', say('MRI and CT Scans', 'Resonancias y tomografías'), [outpatient], {
      coinsurance: 20,
      needsApproval: true,
    }),
  ];
}

/**
 * Outside the network every dental service costs ten points more: a cleaning goes from 0 to 10
 * percent, a crown from 50 to 60.
 */
export function dentalServices(say: Say): CatalogueService[] {
  const service = (id: string, name: string, coinsurance: number, visits?: CatalogueService['visits']) => ({
    coinsurance,
    group: say('Dental Care', 'Atención dental'),
    id,
    name,
    outOfNetwork: coinsurance + 10,
    places: [say('Dental Office', 'Consultorio dental')],
    visits,
  });
  // The allowance for braces is spread onto the finished service because the helper has no
  // parameter for it.
  return [
    service('cleaning', say('Cleanings', 'Limpiezas'), 0, { limit: 2, used: 1 }),
    service('dental-x-ray', say('Bitewing X-Rays', 'Radiografías de mordida'), 0, { limit: 1, used: 1 }),
    service('filling', say('Fillings', 'Empastes'), 20),
    service('extraction', say('Extractions', 'Extracciones'), 20),
    service('root-canal', say('Root Canals', 'Tratamientos de conducto'), 50),
    service('crown', say('Crowns', 'Coronas'), 50),
    { ...service('braces', say('Orthodontics', 'Ortodoncia'), 50), childAllowance: 1500 },
  ];
}

/** Whether the member's cost outside the network is a coinsurance of its own. */
export const hasOwnCost = ({ isEmergency }: CatalogueService, network: 'INN' | 'OON') =>
  network === 'OON' && !isEmergency;

/** What the member pays in one network, as the flat answers word it. */
export function priceOf(service: CatalogueService, network: 'INN' | 'OON', say: Say): { name: string; value: string } {
  const isOutside = hasOwnCost(service, network);
  // A copay wins over a coinsurance. The test is against undefined, so that a copay of 0 would
  // still be shown as a copay.
  if (!isOutside && service.copay !== undefined) return { name: say('Copay', 'Copago'), value: `$${service.copay}` };
  // A specialist costs $50 in network through the line above and 40% outside through this one. The
  // ambulance has no copay and comes here for both networks, with 20% each time.
  const percent = isOutside ? service.outOfNetwork : service.coinsurance;
  return {
    name: say('Coinsurance', 'Coseguro'),
    value: percent === undefined ? Benefits.CostShareValues.NOT_COVERED : `${percent}%`,
  };
}

/**
 * The nullish operator lets an explicit false stand. Otherwise a cost counts when it is a
 * coinsurance above 0: physical therapy is false in network, where the $35 copay applies, and true
 * outside at 40 percent. A cleaning at 0 percent gives false in network and true outside, at 10.
 */
export const isAfterDeductible = (service: CatalogueService, network: 'INN' | 'OON') =>
  service.isAfterDeductible ??
  Boolean(hasOwnCost(service, network) ? service.outOfNetwork : service.copay === undefined && service.coinsurance);

export const networkName = (network: 'INN' | 'OON', say: Say) =>
  network === 'INN' ? say('In Network', 'Dentro de la red') : say('Out of Network', 'Fuera de la red');
