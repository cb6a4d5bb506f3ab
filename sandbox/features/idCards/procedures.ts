/*
 * Answers the procedures of the ID-card micro app from the same cards and drawings as the native
 * feature. getCards lists people with their cards, and the ids it hands out come back in later
 * requests, where findCard turns them into a card and its owner. Downloads, passes and sending all
 * go through findCard, so an id outside the people whom the call may see ends in a 404. Both
 * directions rely on cardsOfPerson for the ids. Nothing is kept here between calls.
 */
import {
  CoverageType,
  type DownloadedFile,
  FileMimeType,
  MicroAppName,
  SupportedPlatform,
  TelecomSystem,
} from '@models/lib/common';
import {
  type CardInfo,
  CardInfoIdentifierType,
  CoverageClassType,
  Feature,
  HealthIdentificationCardStatus as Status,
  type IdCardData,
  type IdCardIdentifier,
  IdCardIdentifierType,
  IdCardType,
  LevelOfIdCard,
} from '@models/lib/idcard';

import { Business } from '@core/models';

import type { Call } from '../../backend/Call';
import type { ProcedureHandlers } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { currentYear } from '../../clock';
import { makePdf } from '../../files';
import { type Account, fullName, household, type Person, type Trait } from '../../members';
import { remoteConfigurationOf } from '../microApps/configuration';
import { pdfFile, toPatient } from '../microApps/records';
import { cardDataOf, cardsOf, type DemoCard, hasOnlyData, RX } from './cards';
import { drawBothFaces, drawFaces } from './faces';

/**
 * Also the complete set for a visitor who has not logged in, so nothing that depends on an account
 * belongs here.
 */
const EVERYONE = [Feature.ADD_TO_WALLET, Feature.COLD_STATE, Feature.HEADER_DESCRIPTION, Feature.OFFLINE_DOWNLOAD];
const COMMERCIAL = [Feature.DESCRIPTION, Feature.FAX, Feature.GO_DIGITAL_EXPERIENCE];
const BY_TRAIT: Partial<Record<Trait, Feature[]>> = {
  calledUs: [Feature.MAIL_TO_ME, Feature.REPLACEMENT_CARD_TITLE],
  carveOuts: [Feature.EXTERNAL_PLAN_ALERT, Feature.STANDALONE_EXTERNAL_PLAN],
  jointAgency: [Feature.DIGITAL_CARD_ONLY],
  medicare: [Feature.REPLACEMENT_CARD_TITLE],
  multiContract: [Feature.FUTURE_ID_CARDS_AVAILABLE_ALERT],
  notified: [Feature.INFO_MESSAGE],
  partnerMedical: [Feature.EXTERNAL_PLAN_ALERT, Feature.STANDALONE_EXTERNAL_PLAN],
  unprintedCard: [Feature.SHARE_TRANSIENT],
};

/**
 * The same layering as for the native feature: the common flags, then those of the business line,
 * then those of each trait.
 */
const flagsOf = ({ business, traits }: Account): Feature[] => [
  ...EVERYONE,
  ...(business === Business.COMMERCIAL ? COMMERCIAL : [Feature.ID_CARD_DOWNLOAD_PDF]),
  ...traits.flatMap((trait) => BY_TRAIT[trait] ?? []),
];

/** A Tolva session shows one person's card; a commercial one the whole plan's. */
const peopleOf = ({ account, business, person }: Call) => (business === Business.TOLVA ? [person] : household(account));

/** A Tolva member has one card, which the native feature knows by the member's id. */
function cardsOfPerson({ account, business }: Pick<Call, 'account' | 'business'>, person: Person): DemoCard[] {
  // On the Tolva line a first card with the id medical-7 of member 7 goes out as 7. Listing and
  // lookup must both use this function, or findCard would not know the ids that getCards gave out.
  const cards = cardsOf(account, person);
  return business === Business.TOLVA ? cards.slice(0, 1).map((card) => ({ ...card, id: person.mbrUid })) : cards;
}

/** The same call, asking about someone else on the plan. */
const about = ({ account, business, say }: Call, person: Person) => ({ account, business, person, say });

const dataUri = (png: string) => `data:image/png;base64,${png}`;

/**
 * Stands in for the pictures when an account has only the data of a card: the app gets the plan,
 * pharmacy and member numbers to show by itself.
 */
function cardInfoOf(account: Account, person: Person, { kind, planName }: DemoCard): CardInfo {
  const isDental = kind === 'dental';
  return {
    coverage: {
      class: [
        { type: CoverageClassType.Plan, value: planName },
        ...(isDental
          ? []
          : [
              { type: CoverageClassType.Rxbin, value: RX.bin },
              { type: CoverageClassType.Rxpcp, value: RX.pcn },
              { type: CoverageClassType.Rxgroup, value: RX.group },
            ]),
      ],
      type: isDental ? CoverageType.Dental : [CoverageType.Medical, CoverageType.Pharmacy],
    },
    identifier: [
      { type: CardInfoIdentifierType.HealthcareId, value: person.hcid },
      { type: CardInfoIdentifierType.GroupId, value: account.groupId },
    ],
  };
}

/**
 * A card carries either pictures or cardInfo, and isTransient decides which, together with the
 * card type and the kind of identifier. A card for next year is marked as future, the others as
 * active.
 */
function toCard(call: Call, person: Person, card: DemoCard) {
  const { account } = call;
  const isTransient = hasOnlyData(account);
  // Goes through about because the faces show the name and member ID of the call's person; without
  // it each card in the family would bear those of the person who asked. Data-only accounts skip
  // the slow drawing.
  const faces = isTransient ? undefined : drawFaces(about(call, person), card);
  return {
    backImageUri: faces && dataUri(faces.back),
    cardInfo: isTransient ? cardInfoOf(account, person, card) : undefined,
    cardType: isTransient ? IdCardType.TRANSIENT : IdCardType.NORMAL,
    frontImageUri: faces && dataUri(faces.front),
    identifier: {
      type: isTransient ? IdCardIdentifierType.IdCardTransientId : IdCardIdentifierType.IdCardId,
      value: card.id,
    },
    status: card.year > currentYear() ? Status.FutureActive : Status.Active,
  };
}

/**
 * Two contracts outweigh a plan change when an account has both traits.
 */
function recipientLevelOf({ traits }: Account): LevelOfIdCard {
  if (traits.includes('multiContract')) return LevelOfIdCard.SubscriberOnly;
  return traits.includes('planChange') ? LevelOfIdCard.SubscriberAndSpouse : LevelOfIdCard.AllMembers;
}

function getCards(call: Call): IdCardData {
  const { account } = call;
  // Ended coverage is an empty list here, whereas the native listing answers with a 404.
  if (account.traits.includes('inactive')) return { patient: [] };
  return {
    patient: peopleOf(call).map((person) => ({
      ...toPatient(person),
      healthIdentificationCard: cardsOfPerson(call, person).map((card) => toCard(call, person, card)),
      subscriber: person.relationship === 'subscriber',
      supportingInfo: {
        cardRecipientLevel: recipientLevelOf(account),
        jointAgencyAgreementMessageType: cardDataOf(account, person).isTransientCardAndJaaMember ? 'JAA' : undefined,
      },
      telecom:
        person.relationship === 'subscriber' && account.email
          ? [{ system: TelecomSystem.Email, value: account.email }]
          : undefined,
    })),
  };
}

/** Refuses a card of another plan. */
function findCard(call: Call, { value }: IdCardIdentifier): { card: DemoCard; person: Person } {
  // The owner is returned with the card because a DemoCard does not say whose it is, and drawing
  // needs the person.
  for (const person of peopleOf(call)) {
    const card = cardsOfPerson(call, person).find(({ id }) => id === value);
    if (card) return { card, person };
  }
  throw new HttpError(404, 'There is no such card.');
}

/**
 * Gives a PNG or a PDF of the same picture. The faces are drawn here, so even a card that getCards
 * lists without pictures can be downloaded.
 */
async function download(call: Call, identifier: IdCardIdentifier): Promise<DownloadedFile> {
  const { card, person } = findCard(call, identifier);
  const name = `id-card-${card.id}`;
  // Drawn for the card's owner, who on a family plan may be someone other than the person who
  // asked.
  const picture = drawBothFaces(about(call, person), card);
  // PNG has to be asked for in the accept header; a missing header or any other type leads to the
  // PDF.
  if (call.headers.get('accept')?.includes(FileMimeType.PNG)) {
    return { file: picture.toString('base64'), name: `${name}.png`, type: FileMimeType.PNG };
  }
  const title = call.say('ID card', 'Tarjeta de identificación');
  return pdfFile(name, await makePdf({ lines: [`${fullName(person)}, ${card.planName}`], picture, title }));
}

/**
 * Email, fax and mail share this check and send nothing. One unknown id refuses the request, and
 * an empty list passes.
 */
const accept = (call: Call, identifiers: IdCardIdentifier[]) => {
  for (const identifier of identifiers) findCard(call, identifier);
  return {};
};

/**
 * Typed as a full Record, so a platform added to the enum does not compile until it has a page
 * here.
 */
const PASS_PAGES: Record<SupportedPlatform, string> = {
  [SupportedPlatform.ANDROID]: 'https://pay.google.com/gp/v/save/',
  [SupportedPlatform.IOS]: 'https://wallet.tavrin.example/passes/',
  [SupportedPlatform.WEB]: 'https://wallet.tavrin.example/passes/',
};

/** What the ID-card micro app asks for: the cards of the native feature, under the same ids. */
export const idCardProcedures: ProcedureHandlers = {
  // Also asked for before login, when there is no member.
  'idcard.v1.microappConfiguration': (call) => {
    // The header must be looked at before the account, since there is no member to read before
    // login. The configuration then gets the common flags and an undefined account.
    const account = call.headers.has('authorization') ? call.account : undefined;
    return remoteConfigurationOf(MicroAppName.IDCARD, account ? flagsOf(account) : EVERYONE, account, {
      idCardHeader: {
        description: call.say(
          'Show your card on your phone, or send a copy to your doctor or pharmacy.',
          'Muestre su tarjeta en el teléfono o envíe una copia a su médico o farmacia.',
        ),
      },
    });
  },
  'idcard.v1.idCards': getCards,
  'idcard.v1.downloadIdCard': (call, { identifier }) => download(call, identifier),
  'idcard.v1.email': (call, { identifier }) => accept(call, identifier),
  'idcard.v1.fax': (call, { identifier }) => accept(call, identifier),
  'idcard.v1.mailIdCard': (call, { message }) => accept(call, message.identifier),
  'idcard.v1.walletPass': (call, { identifier, platform }) => ({
    pass: `${PASS_PAGES[platform]}${identifier.map((each) => findCard(call, each).card.id).join('.')}`,
  }),
};
