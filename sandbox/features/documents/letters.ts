/*
 * Turns a fixed table of rows into the letters of an account, then lists, counts and groups them
 * and marks them as read. The rows give an age in place of a date, so the letters move along with
 * the clock. lettersOf is the source for all the rest: it applies the account's traits, multiplies
 * rows that concern claims and works out who is addressed. Opened letters are remembered per
 * account by uuid, and that uuid depends on the row's position in the table.
 */
import { z } from 'zod';

import { Documents } from '@core/models';
import {
  ApiResponseType,
  type GeneralNotificationsResponse,
  type GrievanceAppealResponse,
  type LetterDTO,
  type UnreadDocumentCountResponse,
  type UpdateNotificationResponse,
} from '@sdks/documents/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { dayFromNow } from '../../clock';
import { type Account, COVER_ENDED_DAYS_AGO, fullName, household } from '../../members';
import { rememberFor } from '../../state';
import { contractOf } from '../benefits/contracts';
import { claimsOnPlan, type DemoClaim } from '../claims/claimRecords';
import { lettersOf as claimLettersOf } from '../claims/letters';

const { LetterType: Type, NotificationCategory: Category } = Documents;

/** A letter was sent so many days ago, or on a day of the member's own. */
type Row = [
  category: string,
  type: string,
  sent: number | ((account: Account) => string),
  english: string,
  spanish: string,
  more?: More,
];

/**
 * What remains after claim and person are taken out is copied into the letter as it is, so a field
 * added here shows up in the response.
 */
interface More {
  caseId?: string;
  /** The claims that such letters are about. Who has none has no letter. */
  claim?: (claim: DemoClaim) => boolean | undefined;
  /** A position in the household. */
  person?: number;
}

/**
 * Add rows at the end where possible: a row's position becomes its letter's id, so an insertion
 * renames the letters after it and detaches them from what was remembered as opened. Within one
 * caseId the newest letter must come first, because getCases takes the last as the oldest.
 */
const LETTERS: Row[] = [
  [Category.GENERAL, Type.PLAN_STATUS_UPDATES, 6, 'RENEWAL CONFIRMATION', 'RENOVACIÓN CONFIRMADA'],
  [Category.GENERAL, Type.PLAN_NETWORK_CHANGES, 24, 'PROVIDER LEAVING NETWORK', 'PROVEEDOR SALIENTE', { person: 2 }],
  [
    Category.GENERAL,
    Type.ADDITIONAL_INSURANCE_POLICIES,
    130,
    'COVERAGE QUESTIONNAIRE',
    'CUESTIONARIO ANUAL',
    { person: 1 },
  ],
  [Category.GENERAL, Type.BIRTHDAY, lastBirthday, 'BIRTHDAY CHECKUP REMINDER', 'RECORDATORIO PREVENTIVO'],
  [Category.GENERAL, Type.PLAN_STATUS_UPDATES, 410, 'WELCOME LETTER', 'BIENVENIDA'],
  [Category.BILLING, Type.PLAN_STATUS_UPDATES, 15, 'PREMIUM CHANGE', 'NUEVA PRIMA'],
  [Category.BILLING, Type.PLAN_STATUS_UPDATES, 200, 'AUTOPAY CONFIRMATION', 'PAGO AUTOMÁTICO CONFIRMADO'],
  [
    Category.COMMERCIAL_OPERATIONAL_LETTERS,
    Type.CLAIMS,
    45,
    'MORE INFORMATION NEEDED',
    'INFORMACIÓN NECESARIA',
    { claim: ({ isFacility }) => isFacility },
  ],
  [
    Category.DENIED_CLAIMS,
    Type.DENIED_CLAIMS,
    96,
    'DENIAL NOTICE',
    'PAGO DENEGADO',
    { claim: ({ denial }) => denial !== undefined },
  ],
  [Category.GRIEVANCE_APPEAL, Type.APPEAL, 9, 'APPEAL DECISION', 'APELACIÓN RESUELTA', { caseId: 'A-204817' }],
  [Category.GRIEVANCE_APPEAL, Type.APPEAL, 38, 'APPEAL RECEIVED', 'APELACIÓN RECIBIDA', { caseId: 'A-204817' }],
  [Category.GRIEVANCE_APPEAL, Type.GRIEVANCE, 240, 'GRIEVANCE RESOLVED', 'QUEJA RESUELTA', { caseId: 'G-118052' }],
];

/** Older letters start out read. */
const NEW_FOR_DAYS = 30;

/** The last one whose letter is no longer new. */
function lastBirthday({ dateOfBirth }: Account): string {
  // One day more than NEW_FOR_DAYS, since a letter of exactly 30 days still counts as new.
  const latest = dayFromNow(-NEW_FOR_DAYS - 1);
  // Joins the year of that day with the month and day of birth, hyphens included, so that dates
  // compare as text.
  const [year, birthday] = [latest.slice(0, 4), dateOfBirth.slice(4)];
  // On 2031-03-15 the latest day is 2031-02-12. A birthday on February 10 gives 2031-02-10, while
  // one on February 20 would be too recent and falls back to 2030-02-20.
  return year + birthday <= latest ? year + birthday : `${Number(year) - 1}${birthday}`;
}

/**
 * Kept per account and not per person: a letter opened by one member is read for the whole
 * household.
 */
const openedBy = rememberFor(() => new Set<string>());

/**
 * Makes the letters afresh on each call, in the order of the table and not by date.
 */
export function lettersOf(call: Call) {
  const { account } = call;
  // Someone who has only just joined has had no mail yet.
  const rows = account.traits.includes('firstVisit') ? [] : LETTERS;
  // A row can yield no letter, one or several, hence flatMap at both levels.
  return rows.flatMap(([category, letterType, sent, english, spanish, more = {}], index) => {
    const { claim: isSubject, person = 0, ...fields } = more;
    // A row without a claim condition gets the single subject undefined and so makes one letter.
    // With a condition, it makes one for each matching claim on the plan, and none if there is no
    // match.
    const subjects = isSubject ? claimsOnPlan(account).filter(isSubject) : [undefined];
    return subjects.flatMap((subject) => {
      // The claim's id keeps letters from the same row apart: the first row gives 0, while the
      // eighth gives 7- followed by the id of the claim.
      const id = subject ? `${index}-${subject.id}` : String(index);
      const uuid = `letter-${id}`;
      // The claim itself shows it too.
      const [own] = (subject && claimLettersOf(subject, call)) ?? [];
      // The date of the claim's own letter wins over the row's, so that both places show the same
      // day. Otherwise a number counts back from today, and a function works the date out from the
      // account.
      const letterDate = own?.docDt ?? (typeof sent === 'number' ? dayFromNow(-sent) : sent(account));
      // Cover that has ended brings no more mail, so letters dated after its last day are left
      // out. One from that very day stays.
      if (account.traits.includes('inactive') && letterDate > dayFromNow(-COVER_ENDED_DAYS_AGO)) return [];
      // The comparison is strict: a letter of 30 days is unread until opened, and one of 31 days
      // is read from the start. The addressee is the patient of the claim, or else the person at
      // the row's position. A household too small for that position falls back to the account
      // holder, so the letter is not lost.
      return {
        ...fields,
        category,
        claimId: subject?.id,
        downloadToken: own?.downloadToken ?? `token-${uuid}`,
        hcid: account.hcid,
        id,
        isRead: letterDate < dayFromNow(-NEW_FOR_DAYS) || openedBy(account).has(uuid),
        letterDate,
        letterSubType: call.say(english, spanish),
        letterType,
        mbrFullName: fullName(subject?.patient ?? household(account)[person] ?? account),
        product: account.planName,
        uuid,
      };
    });
  });
}

/**
 * Without a category nothing matches, and the result is an empty list.
 */
const inCategory = (call: Call, category?: string) => lettersOf(call).filter((letter) => letter.category === category);

export function getLetters(call: Call): GeneralNotificationsResponse {
  return { data: inCategory(call, call.params.category) };
}

/**
 * Groups appeals and grievances by case, in the order in which the cases first appear.
 */
export function getCases(call: Call): GrievanceAppealResponse {
  const letters = inCategory(call, Category.GRIEVANCE_APPEAL);
  return {
    data: [...new Set(letters.map(({ caseId = '' }) => caseId))].map((caseId) => {
      const documents = letters.filter((letter) => letter.caseId === caseId);
      // The last letter of a case is its oldest, and its date stands for the day of receipt. Case
      // A-204817 has letters of 9 and 38 days ago, so both carry the date of 38 days ago.
      const companyReceiptDate = documents.at(-1)?.letterDate;
      return { caseId, documents: documents.map((letter) => ({ ...letter, companyReceiptDate })) };
    }),
  };
}

/**
 * Counts for the whole account and gives the numbers as text. Letters in the two claim categories
 * are not counted here.
 */
export function getUnreadCounts(call: Call): UnreadDocumentCountResponse {
  const count = (category: string) => String(inCategory(call, category).filter(({ isRead }) => !isRead).length);
  return {
    metadataInfo: {
      BILLING: count(Category.BILLING),
      GENERAL: count(Category.GENERAL),
      GRIEVANCE_APPEAL: count(Category.GRIEVANCE_APPEAL),
    },
  };
}

const readRequest = z.object({
  contractUid: z.string(),
  notificationsCategory: z.string(),
  selectedMbrUid: z.string(),
  UUID: z.string(),
});

/**
 * Marks a letter as read once contract, category, addressee and uuid all point to the same listed
 * letter.
 */
export function markRead(call: Call): UpdateNotificationResponse {
  const { contractUid, notificationsCategory, selectedMbrUid, UUID } = call.parse(readRequest);
  const { hcid } = contractOf(call, contractUid);
  const addressee = fullName(call.personOnPlan(selectedMbrUid));
  // The uuid alone would do to find the letter; the other two comparisons make sure that the
  // request names the right contract and member. Letters hold the full name and not an id, so the
  // member's id is turned into a name first.
  const isMeant = (letter: LetterDTO) =>
    letter.uuid === UUID && letter.hcid === hcid && letter.mbrFullName === addressee;
  if (!inCategory(call, notificationsCategory).some(isMeant)) throw new HttpError(404, 'No such letter.');
  // Must use the same key as the isRead check in lettersOf, which looks under the account. Opening
  // a letter twice changes nothing, as the set already holds it.
  openedBy(call.account).add(UUID);
  return { status: ApiResponseType.SUCCESS };
}
