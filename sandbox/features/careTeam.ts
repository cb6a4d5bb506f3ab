import { z } from 'zod';

import { Business, Engagement, ProviderFinder } from '@core/models';
import { CareTeamFeatures as Flag } from '@sdks/careteam/contract';
import type { CareCoordinatorsResponse, CareTeamResponse, WireCareTeamMember } from '@sdks/careteam/services/wire';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { HttpError } from '../backend/HttpError';
import type { Account, Person } from '../members';
import { rememberFor } from '../state';
import { kinds } from './providerFinder/directory/kinds';
import type { DirectoryProvider } from './providerFinder/directory/types';
import { isHmo } from './providerFinder/plans';
import { primaryDoctorOf } from './providerFinder/primaryCare';
import { patientOf, providerOf, text } from './providerFinder/request';

const { ProviderTypeCode } = ProviderFinder;

/** Whom a person has added, with their own names for them, by provider id. */
const addedBy = rememberFor((_person: Person) => new Map<string, string | undefined>());

function toMember(
  { say }: Call,
  { id, kind, name, offices }: DirectoryProvider,
  nickName?: string,
): WireCareTeamMember {
  const [{ id: addressId, phone, street, town }] = offices;
  return {
    address: {
      addressId,
      addressLineOne: street,
      city: town?.city,
      stateCd: { code: town?.state },
      zipCd: town?.zipCode,
    },
    memberType: 'provider',
    nickName,
    phone: { number: phone },
    providerDisplayNm: name,
    providerId: id,
    providerTypeCodes: [kinds[kind].type],
    specialtyNm: say(...kinds[kind].names),
  };
}

/** Some members have someone who knows their plan and answers their questions, in the chat too. */
export const ADVOCATE = { name: 'Joan Ferris', phoneNumber: '800-555-0133' };

const advocate: WireCareTeamMember = {
  memberType: 'advocate',
  phone: { number: ADVOCATE.phoneNumber },
  providerDisplayNm: ADVOCATE.name,
};

const hasAdvocate = ({ traits }: Account) => traits.includes('medicare') || traits.includes('notified');

/** The doctors of an HMO belong to one, which helps their patients itself. */
const healthSystem = ({ say }: Call): WireCareTeamMember['healthSystem'] => ({
  hsePhNo: '800-555-0147',
  links: [
    {
      description: say('Visits, results and bills', 'Visitas, resultados y facturas'),
      externalLink: 'https://alder-health.example/patients',
      label: say('Patient Portal', 'Portal para pacientes'),
    },
    {
      description: say('Advice from a nurse, day and night', 'Consejos de enfermería, día y noche'),
      label: say('Nurse Line', 'Línea de enfermería'),
      nurseProgramId: Engagement.ProgramID.NURSE_HELP_LINE,
    },
    {
      description: say('Questions about your plan', 'Preguntas sobre su plan'),
      label: say('Contact Us', 'Contáctenos'),
    },
  ],
  name: 'Alder Health',
  searches: [
    {
      description: say('Who can be your PCP', 'Que pueden ser su PCP'),
      mainHeader: say('Find Care at Alder Health', 'Buscar atención en Alder Health'),
      providerTypeSearch: ProviderTypeCode.DOCTOR_PROFESSIONAL,
      subHeader: say('Doctors', 'Médicos'),
    },
    { providerTypeSearch: ProviderTypeCode.HOSPITAL, subHeader: say('Hospitals', 'Hospitales') },
  ],
});

function getCareTeam(call: Call): CareTeamResponse {
  const { account, params, person } = call;
  const doctor = primaryDoctorOf(call, person, params.contractUid);
  const pcp = doctor && {
    ...toMember(call, doctor.provider),
    healthSystem: isHmo(account) ? healthSystem(call) : undefined,
  };
  const added = [...addedBy(person)]
    .filter(([id]) => id !== doctor?.provider.id)
    .map(([id, nickName]) => toMember(call, providerOf(call, id), nickName));
  return {
    careTeam: [...added, ...(hasAdvocate(account) ? [advocate] : [])],
    pcp: { hasPCPFeature: true, providers: pcp ? [pcp] : [] },
  };
}

function addProvider(call: Call): void {
  const { careTeam } = call.parse(z.object({ careTeam: z.object({ nickName: text, providerId: z.string() }) }));
  const { id } = providerOf(call, careTeam.providerId);
  addedBy(patientOf(call)).set(id, careTeam.nickName ?? undefined);
}

function changeProviders(call: Call): void {
  const change = z.object({ isRemoved: z.boolean(), nickName: text, providerId: z.string() });
  const team = addedBy(patientOf(call));
  for (const { isRemoved, nickName, providerId } of call.parse(z.object({ careTeam: z.array(change) })).careTeam) {
    if (!team.has(providerId)) throw new HttpError(404, 'That provider is not in the care team.');
    if (isRemoved) team.delete(providerId);
    else team.set(providerId, nickName ?? undefined);
  }
}

function getCoordinators({ account, params, session }: Call): CareCoordinatorsResponse {
  if (params.subscriberId !== session.person.hcid) {
    throw new HttpError(403, 'That member is not on your plan.');
  }
  if (account.traits.includes('firstVisit')) return { careCoordinator: [] };
  return {
    careCoordinator: [
      {
        email: 'rosa.delgado@example.com',
        firstName: 'Rosa',
        isPrimary: 'Yes',
        lastName: 'Delgado',
        phone1: '8005550140',
      },
      {
        email: 'andre.whitman@example.com',
        firstName: 'Andre',
        isPrimary: 'No',
        lastName: 'Whitman',
        phone1: '8005550141',
      },
    ],
  };
}

function flags({ business, traits }: Account): string[] {
  if (business !== Business.TOLVA || traits.includes('inactive')) return [];
  return [
    Flag.CARE_COORDINATOR,
    Flag.CARE_COORDINATOR_ADD_CHANGE_PCP,
    Flag.CARE_COORDINATOR_SEND_MESSAGE,
    Flag.CARE_TEAM_SDK,
  ];
}

export const careTeam: SandboxFeature = {
  flags,
  operations: {
    ADD_CARE_TEAM_PROVIDER: addProvider,
    GET_CARE_COORDINATOR: getCoordinators,
    GET_CARE_TEAM: getCareTeam,
    UPDATE_CARE_TEAM_PROVIDER: changeProviders,
  },
};
