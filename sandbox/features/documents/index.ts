/*
 * Serves the document centre: flags by business, lists of tax forms, letters and notices, and the
 * PDF behind a download token. Letters and notices live in their own modules, while the tax forms
 * are made up here from the current year. A download token is looked up among the tax forms, then
 * the claim letters, then the general letters, and the first hit decides what the PDF says.
 */
import { Business } from '@core/models';
import { DocumentsFeatures as Flag, type TaxDocument } from '@sdks/documents/contract';
import type { TaxDocumentsResponse } from '@sdks/documents/services/wire';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { currentYear } from '../../clock';
import { pdfResponse } from '../../files';
import { fullName } from '../../members';
import { readLetter } from '../claims/letters';
import { getCases, getLetters, getUnreadCounts, lettersOf, markRead } from './letters';
import { getNoticePdf, getNotices } from './notices';

const COMMERCIAL_FLAGS = [
  Flag.ADDITIONAL_INSURANCE_POLICIES,
  Flag.BILLING_LETTERS,
  Flag.BIRTHDAY,
  Flag.CLAIMS_NOTIFICATIONS,
  Flag.DENIED_CLAIMS_NOTIFICATIONS,
  Flag.DOCUMENT_HUB_AUTHORIZATION,
  Flag.GENERAL_NOTIFICATIONS,
  Flag.GRIEVANCE_APPEALS_DOCUMENTS,
  Flag.NOTIFICATION_LETTER_STATUS,
  Flag.PLAN_DOCUMENTS,
  Flag.PLAN_NETWORK_CHANGES,
  Flag.TAX_DOCUMENTS,
];
const TOLVA_FLAGS = [
  Flag.FORMS_STATIC,
  Flag.NOTICES_OF_ACTION,
  Flag.NOTICES_OF_ACTION_BANNER,
  Flag.PLAN_DOCUMENTS_STATIC,
];

/**
 * Gives the forms of the last two full years, newest first, or none to someone who has just
 * joined. In 2031 these are tax-2030 and tax-2029, and the first alone is marked as having an
 * accessible version.
 */
function taxFormsOf({ account, say }: Call): TaxDocument[] {
  if (account.traits.includes('firstVisit')) return [];
  return [currentYear() - 1, currentYear() - 2].map((year, index) => ({
    hasOnDemandAccessibleVersion: index === 0,
    linkName: `${say('Form', 'Formulario')} 1095-B ${year}`,
    planYear: String(year),
    uuid: `tax-${year}`,
  }));
}

/**
 * The lists are computed again for each download, so a token works just as long as its document is
 * still listed for this account.
 */
function getPdf(call: Call): Promise<Response> {
  const { accessibilityIndicator, downloadToken } = call.params;
  const { account, say } = call;
  // A tax form has no token of its own; its uuid serves as one.
  const form = taxFormsOf(call).find(({ uuid }) => uuid === downloadToken);
  if (form) {
    // Parameters are text, hence the comparison with 'true'. The accessible version differs from
    // the plain one in its title alone.
    const version = accessibilityIndicator === 'true' ? say(' (accessible version)', ' (versión accesible)') : '';
    const covered = say(
      `Covered for all 12 months of ${form.planYear}.`,
      `Con cobertura los 12 meses de ${form.planYear}.`,
    );
    return pdfResponse({ title: form.linkName + version, lines: [fullName(account), account.planName, covered] });
  }

  // Has to come before the search in lettersOf. Letters about a claim borrow the claim letter's
  // token, so the later search would find them too and print the general text in place of the
  // claim's own.
  const aboutClaim = readLetter(call, downloadToken ?? '');
  if (aboutClaim) return pdfResponse(aboutClaim);
  const letter = lettersOf(call).find((each) => each.downloadToken === downloadToken);
  if (!letter) throw new HttpError(404, 'There is no such document.');
  return pdfResponse({
    title: letter.letterSubType,
    lines: [
      letter.mbrFullName,
      say(
        `We are writing about your plan, ${account.planName}.`,
        `Le escribimos acerca de su plan, ${account.planName}.`,
      ),
      say(
        'If you have questions, call the number on your ID card.',
        'Si tiene preguntas, llame al número de su tarjeta.',
      ),
    ],
  });
}

export const documents: SandboxFeature = {
  // NOTICES_OF_ACTION_WEBVIEW follows the staticBenefits trait and not the business, so it can
  // join either list.
  flags: ({ business, traits }) => [
    Flag.DOCUMENTS,
    ...(business === Business.COMMERCIAL ? COMMERCIAL_FLAGS : TOLVA_FLAGS),
    ...(traits.includes('staticBenefits') ? [Flag.NOTICES_OF_ACTION_WEBVIEW] : []),
  ],
  operations: {
    GET_DOWNLOAD_PDF_DOCUMENTS: getPdf,
    GET_GENERAL_NOTIFICATION_DOCUMENTS: getLetters,
    GET_GRIEVANCE_APPEAL_DOCUMENTS: getCases,
    GET_MEMBER_NOTICE_DOCUMENT: getNoticePdf,
    GET_MEMBER_NOTICES: getNotices,
    // Someone without forms still gets one topic, with an empty list of documents.
    GET_TAX_DOCUMENTS: (call): TaxDocumentsResponse => ({ topics: [{ documents: taxFormsOf(call) }] }),
    GET_UNREAD_DOCUMENT_COUNT: getUnreadCounts,
    UPDATE_NOTIFICATIONS: markRead,
  },
};
