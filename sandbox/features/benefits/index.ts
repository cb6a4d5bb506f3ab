/*
 * Assembles the benefits feature: the flags an account gets, the handler for each operation, and
 * the routes for the welcome media. Handlers from the extras, services and summary modules are
 * spread into one table, and those added here pass the account's contracts, limits or doctor to
 * builders that shape the answer. Some handlers read the account's traits, as `flags` does, so one
 * account sees matching flags and content.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';

import { CoreFeatures } from '@core/features';
import { Business } from '@core/models';
import { BenefitsFeatures as Flag } from '@sdks/benefits/contract';
import { annualNotices, documentTitles, planDocuments, welcomeVideo } from '@sdks/benefits/mocks/documents';
import { onboardingSummary } from '@sdks/benefits/mocks/medicare';
import { eligibilityOf } from '@sdks/benefits/mocks/plan';
import type { PcpResponse } from '@sdks/benefits/services/wire';
import { ChatbotFeatures } from '@sdks/chatbot/contract';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { makePng, pdfResponse } from '../../files';
import { type Account, fullName, type Trait } from '../../members';
import { splitName } from '../providerFinder/directory/people';
import { primaryDoctorOf } from '../providerFinder/primaryCare';
import { contractsOf, coverageOf, limitsOf } from './contracts';
import { extrasOperations } from './extras';
import { serviceOperations } from './services';
import { outsideAddress, summaryOperations } from './summary';

/**
 * Shared by the video's address and the routes below. `outsideAddress` puts the server's origin
 * and `/web/` in front of it, which is the path that the routes serve, so the two can't drift
 * apart.
 */
const MEDIA = 'media.tavrin.example/onboarding';

const POSTER = `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="360">
  <rect width="640" height="360" fill="#14549a"/><circle cx="560" cy="40" r="170" fill="#2f78c4"/><circle cx="60" cy="350" r="130" fill="#0e417a"/>
  <text x="40" y="70" font-size="36" font-weight="700" fill="#fff">Tavrin Health</text>
</svg>`;

/**
 * A trait without an entry adds nothing, which is why the map may be partial and `flags` falls
 * back to an empty list.
 */
const flagsByTrait: Partial<Record<Trait, string[]>> = {
  carveOuts: [Flag.ONBOARDING_COMMERCIAL, Flag.SHOW_PLAN_LEVEL_INFO],
  medicare: [
    Flag.DUAL_SPECIAL_NEEDS_PLAN,
    Flag.FLEX_CARD_REUSE_MESSAGE,
    Flag.MEDICARE_FORMULARY_MESSAGE,
    Flag.NATIONS_BENEFITS_BALANCES_CIRCULAR_GRAPH,
    Flag.NATIONS_BENEFITS_DISCLAIMER,
    Flag.PLAN_LEVEL_INFO_MEDICARE,
  ],
  staticBenefits: [Flag.BENEFITS_STATIC],
};

/**
 * The groups add up. A commercial account with just the traits `medicare` and `firstVisit` gets
 * ten flags: one for the chatbot, two for its business, one for onboarding and six for Medicare.
 */
function flags({ business, traits }: Account): string[] {
  const isNewToMedicare = traits.includes('medicare') && traits.includes('firstVisit');
  return [
    ChatbotFeatures.BENEFITS,
    ...(business === Business.COMMERCIAL
      ? [Flag.BENEFIT_NATURAL_SEARCH_FIND_CARE_LINK, Flag.DENTAL_HEALTH_ASSESSMENT]
      : []),
    ...(isNewToMedicare ? [CoreFeatures.ONBOARDING_MEDICARE] : []),
    ...traits.flatMap((trait) => flagsByTrait[trait] ?? []),
  ];
}

function primaryCare(call: Call): PcpResponse {
  const { person } = call;
  const doctor = primaryDoctorOf(call, person);
  // Without a doctor the member is still listed but has no `pcp`, so the answer keeps its shape.
  if (!doctor) return { eligibility: [{ member: [{ mbrUid: person.mbrUid }] }] };
  const [{ phone, street, town }] = doctor.provider.offices;
  const { firstName: pcpFirstNm, lastName: pcpLastNm } = splitName(doctor.provider.name);
  // An address is sent only when both street and town are known, since a partial one would lack
  // city or zip code. The list is otherwise empty, and the phone number still goes out.
  const offices =
    street && town
      ? [{ addressLineOne: street, city: town.city, stateCd: { code: town.state }, zipCd: town.zipCode }]
      : [];
  const pcp = {
    address: offices,
    pcpFirstNm,
    pcpId: doctor.pcpId,
    pcpLastNm,
    telephone: [{ phoneNbr: phone }],
  };
  return { eligibility: [{ member: [{ mbrUid: person.mbrUid, pcp }] }] };
}

/**
 * `coverageOf` throws while the lines are being built, so a coverage that isn't the member's gives
 * a 403 and no PDF. A document type that is missing or has no title of its own gets the general
 * one.
 */
function planDocument(call: Call): Promise<Response> {
  const { account, params, say } = call;
  return pdfResponse({
    lines: [
      `${say('Member', 'Miembro')}: ${fullName(account)} (${account.hcid})`,
      `Plan: ${coverageOf(call).planNm}`,
      say(
        'This document describes what your plan covers and what you pay.',
        'Este documento describe lo que cubre su plan y lo que usted paga.',
      ),
    ],
    title: documentTitles(say)[params.documentType ?? ''] ?? say('Member Resource', 'Recurso para miembros'),
  });
}

/**
 * Serves both onboarding operations; the trait, not the operation called, tells the builder
 * whether this is Medicare.
 */
const onboarding = ({ account, say }: Call) =>
  onboardingSummary(limitsOf(account), account.traits.includes('medicare'), say);

/**
 * Keys written after the spreads win over spread ones of the same name, so a handler added here
 * would silently replace one from the other modules.
 */
export const benefits: SandboxFeature = {
  flags,
  operations: {
    ...extrasOperations,
    ...serviceOperations,
    ...summaryOperations,
    GET_BENEFITS_ELIGIBILITY: ({ account }) => eligibilityOf(contractsOf(account)),
    GET_COVERAGE_PERIOD: ({ account }) => ({ eligibility: contractsOf(account) }),
    GET_BENEFITS_PCP_DETAILS: primaryCare,
    GET_PLAN_DOCUMENTS: ({ params, say }) => planDocuments(params.coverageCode ?? '', say),
    GET_ANNUAL_NOTICE_OF_CHANGE_DOCUMENTS: ({ params, say }) => annualNotices(params.planYear ?? '', say),
    DOWNLOAD_PLAN_DOCUMENT: planDocument,
    GET_ONBOARDING_BENEFIT_SUMMARY: onboarding,
    GET_MEDICARE_ONBOARDING_BENEFITS_SUMMARY: onboarding,
    GET_WELCOME_VIDEO_URL: (call) => welcomeVideo(outsideAddress(call, `${MEDIA}/welcome.mp4`)),
  },
  routes: (app) => {
    app.get(
      `/web/${MEDIA}/welcome.png`,
      () => new Response(new Uint8Array(makePng(POSTER)), { headers: { 'content-type': 'image/png' } }),
    );
    // The video is read from this module's own folder at each request, so `welcome.mp4` has to
    // stay beside the code.
    app.get(
      `/web/${MEDIA}/welcome.mp4`,
      async () =>
        new Response(await readFile(path.join(__dirname, 'welcome.mp4')), { headers: { 'content-type': 'video/mp4' } }),
    );
  },
};
