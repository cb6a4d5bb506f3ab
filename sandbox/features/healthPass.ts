/*
 * Answers the health pass calls of the sandbox: the vaccine card, the member's own report, its
 * verification, and the photos of both sides of the card. The card calls find their person by the
 * `mcid` argument through namedCard, while the photo calls use the person of the call itself.
 * Upload and download agree on the side through sideOf, and both shape their answer by the line of
 * business.
 */
import { Business, HealthPass } from '@core/models';
import { HealthPassFeatures as Flag } from '@sdks/healthpass/contract';
import { mockVaccineCard } from '@sdks/healthpass/mocks';
import type { HealthPassResponse, UploadResponse, VaccineCardWire } from '@sdks/healthpass/services/wire';
import type { ViewableMembersResponse } from '@sdks/profile/contract';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import { graphqlArgument } from '../backend/graphqlArgument';
import { HttpError } from '../backend/HttpError';
import { makePng } from '../files';
import type { Person } from '../members';
import { rememberFor } from '../state';

const photosOf = rememberFor((): Partial<Record<'back' | 'front', Buffer>> => ({}));

/** No claim names the vaccination of a child, or of someone who has only just joined. */
const cardOf = rememberFor(({ isNew, relationship }: Person & { isNew: boolean }): VaccineCardWire =>
  isNew || relationship === 'child' ? { cardType: HealthPass.CardType.COVID_19 } : structuredClone(mockVaccineCard),
);

const namedCard = (call: Call) =>
  cardOf({
    ...call.personOnPlan(graphqlArgument(call, 'mcid')),
    isNew: call.account.traits.includes('firstVisit'),
  });
/**
 * The parameter comes in two spellings. Anything other than BACK counts as the front, also a
 * missing value.
 */
const sideOf = ({ params }: Call) =>
  (params.cardFace ?? params.cardface) === HealthPass.CardFace.BACK ? 'back' : 'front';

async function uploadPhoto(call: Call): Promise<UploadResponse> {
  const image = call.body instanceof FormData ? call.body.get('image') : undefined;
  // A body that is no form, a text field in place of a file and an empty file all end here, before
  // a stored photo is replaced.
  if (!(image instanceof Blob) || image.size === 0) throw new HttpError(400, 'The photo is missing.');

  // Photos arrive as JPEG and are served as PNG.
  const source = `data:image/jpeg;base64,${Buffer.from(await image.arrayBuffer()).toString('base64')}`;
  const side = sideOf(call);
  // `slice` fills the whole frame and crops what sticks out. A photo of 1600 by 1200 is scaled by
  // 0.6 to 960 by 720, and loses 80 on the left and on the right.
  photosOf(call.person)[side] = makePng(
    `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="720">
      <image width="800" height="720" preserveAspectRatio="xMidYMid slice" href="${source}"/>
    </svg>`,
  );
  const message = `The ${side} of the card was stored`;
  return call.business === Business.TOLVA ? { message } : { [side]: { message, upload: true } };
}

function getPhoto(call: Call) {
  const photo = photosOf(call.person)[sideOf(call)];
  if (!photo) throw new HttpError(404, 'There is no such photo.');
  // This line of business expects the picture as base64 text inside JSON, the others the PNG
  // itself.
  if (call.business === Business.TOLVA) return { imageUrl: photo.toString('base64') };
  return new Response(new Uint8Array(photo), { headers: { 'content-type': 'image/png' } });
}

export const healthPass: SandboxFeature = {
  flags: ({ business, dependents }) => [
    Flag.HEALTHPASS,
    Flag.HEALTHPASS_SELF_REPORT,
    ...(business === Business.COMMERCIAL && dependents.length > 0 ? [Flag.HEALTHPASS_DEPENDENTS] : []),
  ],
  graphql: {
    healthPasses: (call): HealthPassResponse => ({ data: { healthPasses: { vaccineCards: [namedCard(call)] } } }),
    selfReportHealthPass(call) {
      // A new report replaces the earlier one as a whole. Only the text 'true' counts as yes, so a
      // side that is left out becomes false.
      namedCard(call).selfReported = {
        cardBack: graphqlArgument(call, 'cardBack') === 'true',
        cardFront: graphqlArgument(call, 'cardFront') === 'true',
      };
      return { data: { selfReportHealthPass: true } };
    },
    verifyHealthPass(call) {
      const { claimsReported } = namedCard(call);
      // The mock card was cloned for this person, so the change stays out of mockVaccineCard, from
      // which the health records also read their doses. A card without claims, like that of a
      // child, has nothing to verify and answers false.
      if (claimsReported) claimsReported.verified = graphqlArgument(call, 'verified');
      return { data: { verifyHealthPass: Boolean(claimsReported) } };
    },
  },
  operations: {
    GET_HEALTH_PASS_IMAGE: getPhoto,
    GET_HEALTH_PASS_VIEWABLE_MEMBERS: ({ account }): ViewableMembersResponse => ({
      allowedMembers: account.dependents.map(({ dateOfBirth: dob, firstName: firstNm, lastName: lastNm, mbrUid }) => ({
        member: { dob, firstNm, lastNm, mbrUid },
      })),
    }),
    UPLOAD_HEALTH_PASS_IMAGE: uploadPhoto,
  },
};
