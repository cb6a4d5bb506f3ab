/*
 * Answers the ID-card operations of the sandbox and tells which ID-card flags an account has.
 * Reading operations find the card through cardOf and then return its faces, its data or a pass;
 * sending operations share accept, which checks the body and the card ids and sends nothing. The
 * business line matters throughout, since it selects the flags, the accepted bodies and the way a
 * card is named. The only state is a count of image requests, which makes a new member's first
 * request come back empty.
 */
import { z } from 'zod';

import { CoreFeatures } from '@core/features';
import { Business } from '@core/models';
import { MAX_EMAIL_ADDRESSES } from '@core/validators';
import { IDCardFeatures as Flag } from '@sdks/idcard/contract';
import type {
  CardImagesResponse,
  ListCardsResponse,
  TolvaCardsResponse,
  TransientCardsResponse,
} from '@sdks/idcard/services/wire';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { makePdf } from '../../files';
import { type Account, fullName, household, type Trait } from '../../members';
import { rememberFor } from '../../state';
import { cardDataOf, cardsOf, listMember, RX } from './cards';
import { drawFaces } from './faces';
import { idCardProcedures } from './procedures';

const EVERYONE = [
  Flag.APPLE_WALLET,
  Flag.DIGITAL_ID_CARD_DISCLAIMER,
  Flag.DOWNLOAD_ID_CARD,
  Flag.DOWNLOAD_ID_CARD_ALERT,
  Flag.EMAIL,
  Flag.GOOGLE_WALLET,
  Flag.IDCARD,
  Flag.MAIL,
  Flag.SHOW_APPLE_WALLET_BANNERS,
];
/**
 * Added to EVERYONE on the commercial line; any other line gets the transient card flag in their
 * place.
 */
const COMMERCIAL = [
  Flag.FAX,
  Flag.IDCARDS_JAA_MESSAGE,
  Flag.IDCARD_MULTIPLE_USERS,
  Flag.REFRESH_DIGITAL_IDCARD,
  Flag.UPDATE_MAILING_ADDRESS,
];
/**
 * Traits add to the flags and never take one away. An account with several traits gets the flags
 * of each, and a flag may then appear twice.
 */
const BY_TRAIT: Partial<Record<Trait, (CoreFeatures | Flag)[]>> = {
  calledUs: [CoreFeatures.LUMENO_IDCARD],
  carveOuts: [CoreFeatures.LUMENO_IDCARD, Flag.OSTREL_STANDALONE],
  jointAgency: [CoreFeatures.LUMENO_IDCARD],
  multiContract: [Flag.APPLE_WALLET_PRIMARY_CONTRACT_MESSAGE, Flag.FUTURE_ID_CARDS_AVAILABLE_ALERT],
  notified: [CoreFeatures.LUMENO_IDCARD],
  partnerMedical: [Flag.OSTREL_STANDALONE],
  planChange: [CoreFeatures.LUMENO_IDCARD],
  reattestationDue: [CoreFeatures.LUMENO_IDCARD],
  retiree: [Flag.GO_DIGITAL_EXPERIENCE],
  unprintedCard: [CoreFeatures.LUMENO_IDCARD, Flag.IDCARD_V2_EXPERIENCE],
};

/**
 * The order of the checks matters: an inactive commercial account must keep its flags, so that the
 * app goes on to ask for the cards and receives the 404 of listCards.
 */
function flags({ business, traits }: Account): string[] {
  const isCommercial = business === Business.COMMERCIAL;
  // Only the commercial back end explains that there is no card any more.
  if (!isCommercial && traits.includes('inactive')) return [];
  const isOlder = traits.includes('olderScreens');
  return [
    ...EVERYONE,
    ...(isCommercial ? COMMERCIAL : [Flag.TRANSIENT_ID_CARD]),
    ...(isOlder ? [] : [Flag.VIEW_IDCARD_WITHOUT_SIGN_IN]),
    ...(isCommercial && !isOlder && !traits.includes('firstVisit') ? [Flag.TRANSIENT_IDCARD_FAX_EMAIL] : []),
    ...traits.flatMap((trait) => BY_TRAIT[trait] ?? []),
  ];
}

/**
 * An object and not a bare number, so that getImages can raise the count in place and find it
 * again on the next call.
 */
const imageRequestsOf = rememberFor(() => ({ count: 0 }));

/**
 * Looks among the cards of the call's person alone, so the id of another family member's card ends
 * in a 404 here.
 */
function cardOf({ account, business, person }: Call, cardId?: string) {
  // On the Tolva line a card goes by its member.
  const isOnlyCard = cardId === undefined || (business === Business.TOLVA && cardId === person.mbrUid);
  // Without an id the first card wins, which is this year's medical one. As cardsOf returns at
  // least one card, the 404 below can only come from an id that does not match.
  const card = cardsOf(account, person).find(({ id }) => isOnlyCard || id === cardId);
  if (!card) throw new HttpError(404, 'There is no such card.');
  return card;
}

function listCards({ account }: Call): ListCardsResponse {
  if (account.traits.includes('inactive')) {
    throw new HttpError(404, { code: 'NO_ACTIVE_COVERAGE', isActive: false, message: 'The coverage has ended.' });
  }
  // The household is listed as the members of a single contract, even for an account whose cards
  // belong to two.
  return { contracts: [{ member: household(account).map((person) => listMember(account, person)) }] };
}

/** A new member's card is ready the second time it is asked for. */
function getImages(call: Call): CardImagesResponse {
  const isNew = call.account.traits.includes('firstVisit');
  // The count goes up only for a new member, because && stops before it for others. The first
  // request makes it 1 and gets an empty object before the card id is looked at; the second makes
  // it 2 and gets the faces.
  return isNew && ++imageRequestsOf(call.person).count === 1 ? {} : drawFaces(call, cardOf(call, call.params.cardId));
}

function getTolvaCard(call: Call): TolvaCardsResponse {
  const { account, params, person } = call;
  if (!account.traits.includes('firstVisit')) return drawFaces(call, cardOf(call));
  // A new member has no faces to show yet. The caller must ask for the fallback with the exact
  // text true to get the bare numbers, and otherwise receives an empty object.
  if (params.transientIdCardFallback !== 'true') return {};
  return { transientData: { groupId: account.groupId, hcId: person.hcid, rxInfo: RX } };
}

async function getTransientCards(call: Call): Promise<TransientCardsResponse> {
  const { params, person, say } = call;
  const card = cardOf(call);
  const document = { lines: [fullName(person), person.hcid], title: say('Temporary ID card', 'Tarjeta temporal') };
  // The PDF holds just the name and the member ID as text, while the other formats get the front
  // face as a PNG. Both are sent as base64.
  const files = params.format === 'pdf' ? (await makePdf(document)).toString('base64') : drawFaces(call, card).front;
  return { transientIdCards: [{ cardId: card.id, files, mbrUid: person.mbrUid }] };
}

const emails = z.array(z.email()).min(1).max(MAX_EMAIL_ADDRESSES);
const cardIds = z.array(z.string()).min(1);
/**
 * A fax number is exactly ten digits, with no dots, spaces or country code.
 */
const recipients = z.array(z.object({ faxNbr: z.string().regex(/^\d{10}$/), recipientNm: z.string().min(1) })).min(1);
const text = z.string().min(1);
const address = z.object({ addressLineOne: text, city: text, stateCd: z.object({ code: text }), zipCd: text });

/** Takes a request whose body is right for its line, and whose cards are all the household's. */
const accept =
  (commercial: z.ZodType, tolva: z.ZodType = z.never()) =>
  (call: Call) => {
    // An operation that gives no second schema falls back to z.never, which matches no body, so it
    // works on the commercial line alone.
    call.parse(call.business === Business.COMMERCIAL ? commercial : tolva);
    const cards = household(call.account).flatMap((person) => cardsOf(call.account, person));
    const named =
      z
        .object({ idCardUid: cardIds })
        .or(z.object({ idCardUids: cardIds }))
        .safeParse(call.body).data ?? {};
    // Bodies name their cards under idCardUid or idCardUids, or not at all; in the last case named
    // is empty and there is nothing to look up. A single unknown id refuses the whole request.
    for (const uid of Object.values(named).flat())
      if (!cards.some(({ id }) => id === uid)) throw new HttpError(404, 'There is no such card.');
    return { status: 'ACCEPTED' };
  };

const passText = z.object({ defaultValue: z.object({ language: z.string(), value: z.string().min(1) }) });
const walletPass = z.object({ header: passText, idCardUid: z.string(), title: passText, type: z.string() });

export const idCards: SandboxFeature = {
  flags,
  procedures: idCardProcedures,
  operations: {
    // The body is parsed first, so a malformed pass is refused before any card is looked for.
    CREATE_GOOGLE_WALLET_PASS: (call) => ({ token: `pass-${cardOf(call, call.parse(walletPass).idCardUid).id}` }),
    EMAIL_ID_CARD: accept(z.object({ emailAddress: emails, idCardUid: cardIds }), z.object({ emailAddresses: emails })),
    EMAIL_ID_CARD_V2: accept(
      z.object({ emailIdCardRequests: z.array(z.object({ emailAddresses: emails, name: z.string() })).min(1) }),
    ),
    EMAIL_UNAVAILABLE_ID_CARD: accept(
      z.object({ message: z.object({ mbrEmailAddress: z.email(), mcid: z.string() }) }),
    ),
    FAX_ID_CARD: accept(z.object({ idCardUids: cardIds, recipients })),
    FAX_ID_CARD_V2: accept(
      z.object({ faxIdCardRequests: z.array(z.object({ pdfBase64: z.string(), recipients })).min(1) }),
    ),
    GET_APPLE_WALLET_PASS: (call) => ({
      url: `https://passes.example.com/${cardOf(call, call.params.cardId).id}.pkpass`,
    }),
    GET_ID_CARDS: getTolvaCard,
    GET_ID_CARD_DATA(call) {
      // Called for its 404 alone; the data returned below depends on the person and not on which
      // card was named.
      cardOf(call, call.params.cardId);
      return cardDataOf(call.account, call.person);
    },
    GET_ID_CARD_IMAGES: getImages,
    GET_TRANSIENT_ID_CARDS: getTransientCards,
    LIST_ID_CARDS: listCards,
    MAIL_ID_CARD: accept(z.object({ address: z.array(address).optional(), idCardUid: cardIds }), z.unknown()),
  },
};
