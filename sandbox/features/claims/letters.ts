/*
 * Works out a claim's letters from the claim itself: the list of them, the token that opens each
 * and the text behind a token all come from the same record. Opening a letter goes the other way,
 * building the letters of one claim after another until a token matches. The title and the text
 * both depend on whether the claim was denied, so the two choices have to agree. The appeal
 * wording goes into a denial letter and is also exported for use with a date of the caller's
 * choosing.
 */
import { DateTime } from 'luxon';

import { formatDate } from '@core/format';
import { Business } from '@core/models';
import type { ClaimDto } from '@sdks/claims/services/wire/claims';

import type { Call } from '../../backend/Call';
import { type Account, fullName } from '../../members';
import { isMedicareAdvantage } from '../benefits/contracts';
import { claimsOf, type DemoClaim, processDate, serviceDate } from './claimRecords';
import type { Text } from './visits';

const DENIED: Text = ['Why we denied your claim', 'Por qué denegamos su reclamación'];
const ACCIDENT: Text = ['We need accident details', 'Necesitamos los detalles del accidente'];

const ADDRESS = 'P.O. Box 4100, Dayton, OH 45401';

/** The letters about a claim, the one with the decision first. */
export function lettersOf(claim: DemoClaim, { say }: Pick<Call, 'say'>): ClaimDto['notifications'] {
  // No process date means no letters, and neither does a claim that is not denied and not from a
  // facility, even if it lists extra ones in `letters`.
  const docDt = processDate(claim);
  if (!docDt || !(claim.denial || claim.isFacility)) return undefined;
  return [claim.denial ? DENIED : ACCIDENT, ...(claim.letters ?? [])].map((title, index) => {
    // The first letter takes the bare claim id and later ones add their position: claim 77 with
    // one extra letter gives 77 and 77-2. Tokens are built from this, so changing the order of
    // `letters` changes which one a token opens.
    const id = index === 0 ? claim.id : `${claim.id}-${index + 1}`;
    return { docDt, docNm: `Letter${id}`, docTitle: say(...title), downloadToken: `claim-letter-${id}` };
  });
}

/** As the law sets them for Medicaid, Medicare Advantage and employer plans. */
function appealDays(account: Account): number {
  if (account.business === Business.TOLVA) return 60;
  return isMedicareAdvantage(account) ? 65 : 180;
}

/** How to appeal a decision of this day, and until when. */
export function howToAppeal(date: string, { account, say }: Pick<Call, 'account' | 'say'>): string[] {
  const days = appealDays(account);
  // Counts calendar days: a decision of 2024-01-01 with 60 days gives 2024-03-01.
  const deadline = formatDate(DateTime.fromISO(date).plus({ days }).toISODate());
  return [
    say(
      `If you disagree, you can appeal until ${deadline}. Write to us and add anything that supports your case:`,
      `Si no está de acuerdo, puede apelar hasta el ${deadline}. Escríbanos y adjunte lo que respalde su caso:`,
    ),
    say(`Appeals, ${ADDRESS}`, `Apelaciones, ${ADDRESS}`),
  ];
}

/**
 * The empty default satisfies the type; `readLetter` comes here just for claims with a denial.
 */
const decision = ({ denial = [] }: DemoClaim, date: string, call: Call) => [
  call.say('We have not paid this claim, for these reasons:', 'No pagamos esta reclamación por estos motivos:'),
  ...denial.map(([code, text]) => `${code}: ${call.say(...text)}`),
  ...howToAppeal(date, call),
];

const accident = ({ say }: Call) => [
  say(
    'Was this care needed because of an accident? Tell us when and where it happened, and whether another insurer pays for it.',
    '¿Necesitó esta atención por un accidente? Díganos cuándo y dónde ocurrió, y si lo paga otra aseguradora.',
  ),
  say(`Write to: Claims, ${ADDRESS}`, `Escriba a: Reclamaciones, ${ADDRESS}`),
];

/** What a letter says, wherever it is opened. */
export function readLetter(call: Call, token: string) {
  for (const claim of claimsOf(call)) {
    // Tokens are compared as a whole and not taken apart, so the format can change in `lettersOf`
    // alone.
    const letter = lettersOf(claim, call)?.find(({ downloadToken }) => downloadToken === token);
    if (!letter) continue;
    const { id, lines, patient, provider } = claim;
    const care = lines.map(({ text }) => call.say(...text)).join(', ');
    // Name and title belong to the letter that matched, while the lines depend on the claim, so
    // letters of one claim share their text.
    return {
      name: letter.docNm,
      title: letter.docTitle,
      lines: [
        formatDate(letter.docDt),
        fullName(patient),
        call.say(`Claim ${id}`, `Reclamación ${id}`),
        `${care}, ${provider[0]}, ${formatDate(serviceDate(claim))}`,
        ...(claim.denial ? decision(claim, letter.docDt, call) : accident(call)),
      ],
    };
  }
  return undefined;
}
