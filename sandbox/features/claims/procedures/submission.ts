/*
 * Serves the micro app's submission center: the cards to choose from, the questions that follow,
 * the forms and the filing of a supplemental claim. The questions come from the questionnaire of
 * the rest of the app and are flattened into a list in which options point to further questions by
 * id. Which cards appear depends on the member's coverage, accounts and questions. A filed claim
 * goes through the shared receive function, so it joins the same list as claims sent in elsewhere.
 */
import {
  type SubmissionCard,
  type SubmissionCenter,
  type SubmissionOption,
  type SubmissionQuestion,
  SubmissionType,
  type SupplementalClaimRequest,
} from '@models/lib/claims';
import { asEnumOrUndefined, Language, PatientIdentifierType } from '@models/lib/common';

import { Benefits, Claims } from '@core/models';
import type { Question, QuestionOption } from '@sdks/claims/services/types';

import type { Call } from '../../../backend/Call';
import type { ProcedureHandlers } from '../../../backend/feature';
import { HttpError } from '../../../backend/HttpError';
import { household } from '../../../members';
import { toPatient } from '../../microApps/records';
import { accountsOf } from '../../spendingAccounts/accounts';
import { getQuestionnaire, hasCoverage } from '../lookups';
import { receive } from '../submissions';
import type { Text } from '../visits';
import { findForm } from './forms';

/**
 * The order must match the destructuring in toCard. Both texts are English and Spanish pairs.
 */
type CardText = [type: SubmissionType, title: Text, description: Text];

/**
 * The cards appear in this order, after getCenter has dropped those that the member is not
 * offered.
 */
const CARDS: CardText[] = [
  [
    SubmissionType.MedicalClaims,
    ['Medical', 'Médica'],
    ['A visit, lab work or equipment that you paid for', 'Una consulta, análisis o equipo que usted pagó'],
  ],
  [SubmissionType.DentalClaims, ['Dental', 'Dental'], ['Care from a dentist', 'Atención de un dentista']],
  [
    SubmissionType.VisionClaims,
    ['Vision', 'De la vista'],
    ['An eye exam, glasses or contact lenses', 'Un examen de la vista, anteojos o lentes de contacto'],
  ],
  [
    SubmissionType.Rx,
    ['Prescriptions', 'Medicamentos recetados'],
    ['A drug that you paid for in full', 'Un medicamento que pagó por completo'],
  ],
];
/**
 * Kept apart from CARDS because it depends on the questionnaire and not on isOffered. When shown,
 * it follows the other single cards.
 */
const SUPPLEMENTAL: CardText = [
  SubmissionType.SupplementalClaims,
  ['Supplemental health', 'Salud suplementaria'],
  [
    'An accident, critical illness, hospital stay or health screening',
    'Un accidente, una enfermedad grave, una hospitalización o un examen preventivo',
  ],
];
/**
 * These come last and are shown as a group, which also gives them the reimbursement tag.
 */
const ACTIONS: CardText[] = [
  [
    SubmissionType.SpendingAccount,
    ['Use your spending account', 'Use su cuenta de gastos'],
    ['Ask for money back from your account', 'Pida un reembolso de su cuenta'],
  ],
  [
    SubmissionType.Covid19Claims,
    ['At-home COVID-19 tests', 'Pruebas de COVID-19 en casa'],
    ['Send the receipt for your test kits', 'Envíe el recibo de sus pruebas'],
  ],
];

/**
 * Takes the call and the display type first, so that the function it returns can be handed
 * straight to map.
 */
const toCard =
  ({ say }: Call, displayType: 'group' | 'single') =>
  ([code, title, description]: CardText): SubmissionCard => ({
    cardType: { code, display: say(...description), text: say(...title) },
    displayType,
    identifier: [{ type: 'submissionType', value: code }],
    tag: displayType === 'group' ? [say('Reimbursement', 'Reembolso')] : undefined,
  });

/**
 * The prescription type is translated by hand, and the rest are looked up in the micro app's own
 * enum. An undefined result tells toOption that the option does not end in a submission.
 */
const toSubmissionType = (type: Claims.SubmissionType | undefined) =>
  type === Claims.SubmissionType.KESTROVA_RX ? SubmissionType.Rx : asEnumOrUndefined(SubmissionType)(type);

/** Under which submission type the questions of the rest of the app are asked here. */
const ENTRIES: Record<string, SubmissionType> = {
  medical: SubmissionType.MedicalClaims,
  prescription: SubmissionType.Rx,
  supplemental: SubmissionType.SupplementalClaims,
};

/**
 * An option either ends the questions with a submission type or leads on to another one, so
 * hasNext, reference and subType must agree. An option with the id "injury" and no type gets
 * hasNext true and a reference to the question "injury".
 */
function toOption({
  description,
  id,
  label,
  submissionType,
}: Pick<QuestionOption, 'description' | 'id' | 'label' | 'submissionType'>): SubmissionOption {
  const subType = toSubmissionType(submissionType);
  return {
    hasNext: subType === undefined,
    label,
    reference: subType ? undefined : { identifier: [{ type: 'nextQuestionId', value: id }] },
    subText: description,
    subType,
    value: id,
  };
}

/** The same questions as in the rest of the app. What it asks below an option is a question of its own here. */
function toQuestions({ id, options, title }: Question): SubmissionQuestion[] {
  // The linkId of such a question is the id of the option above it, which is what toOption puts
  // into nextQuestionId. Changing one without the other would break the path between them.
  const below = options.flatMap(({ id: optionId, label, subOptions }) =>
    subOptions
      ? [{ answerOption: subOptions.map(toOption), linkId: optionId, text: label, type: ENTRIES[optionId] }]
      : [],
  );
  // The question itself must stay first, with those below its options after it: getCenter cuts off
  // the first entry to drop the opening question.
  return [{ answerOption: options.map(toOption), linkId: id, text: title, type: ENTRIES[id] }, ...below];
}

function getCenter(call: Call): SubmissionCenter {
  const { questions } = getQuestionnaire(call);
  const item = questions.slice(1).flatMap(toQuestions);
  // The first question is answered by the choice of a card; only what it asks below its options is left.
  const opening = questions.slice(0, 1).flatMap((question) => toQuestions(question).slice(1));
  // Looks for the question with the id "supplemental" in the flattened list, which includes those
  // made from options. The entries in opening are not searched.
  const hasSupplemental = item.some(({ linkId }) => linkId === 'supplemental');
  // Vision needs vision coverage and the spending account card needs at least one account. The
  // other types pass without a condition, and the same test serves both lists of cards.
  const isOffered = ([type]: CardText) =>
    type === SubmissionType.VisionClaims
      ? hasCoverage(call.account, [Benefits.CoverageTypeCode.VISION])
      : type !== SubmissionType.SpendingAccount || accountsOf(call.account).length > 0;
  return {
    claimSubmissionCard: [
      ...[...CARDS.filter(isOffered), ...(hasSupplemental ? [SUPPLEMENTAL] : [])].map(toCard(call, 'single')),
      ...ACTIONS.filter(isOffered).map(toCard(call, 'group')),
    ],
    questionnaire: { item: [...opening, ...item] },
  };
}

function submit(call: Call, { data: { encounter, patient } }: { data: SupplementalClaimRequest }) {
  const id = patient.identifier.find(({ type }) => type === PatientIdentifierType.EncryptedMemberId)?.value ?? '';
  // Just the health screening type is filed as a screening. Any other type sent here is filed as a
  // plain supplemental claim.
  const isScreening = patient.supportingInfo.submissionType === SubmissionType.HealthScreening;
  // The period may be absent. The claim is then listed without a date of service, and receive
  // checks it as if the care took place today.
  const { submissionId } = receive(call, {
    dateOfService: encounter.actualPeriod?.start,
    patient: call.personOnPlan(id),
    type: isScreening
      ? Claims.SubmittedClaimType.SUPPLEMENTAL_HEALTH_SCREENING
      : Claims.SubmittedClaimType.SUPPLEMENTAL,
  });
  if (!submissionId) throw new HttpError(500, 'The claim has no number.');
  return { submissionId };
}

export const submissionHandlers = {
  'submission.v1.center': getCenter,
  'submission.v1.getQuestionnaire': ({ say }, { formType }) => {
    // The language names themselves are passed as the two texts, so say returns the locale that
    // belongs to the member's language.
    const locale = say(Language.English, Language.Spanish);
    // A form type that is not found and a form without this locale both leave the value undefined,
    // and so end in the same 404.
    const form = findForm(formType)?.data.find((each) => each.locale === locale);
    if (!form) throw new HttpError(404, 'There is no such form.');
    return form.content;
  },
  'submission.v1.submitSupplementalClaim': submit,
  'submission.v1.supplementalPatients': ({ account }) => ({ patient: household(account).map(toPatient) }),
} satisfies ProcedureHandlers;
