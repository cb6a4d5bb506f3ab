/*
 * Holds the texts of the plan progress display and of the cards that offer further ways to search.
 * The private cards helper builds a flat table whose keys combine a card's code with DETAILS or
 * LABEL, and options spreads that table into moreSearchOption beside the section's heading.
 * Progress labels are keyed by the values of MemberPlanProgressLabel instead, so a label is looked
 * up by the enum value itself. Amounts, limits and vendor names appear as placeholders, because
 * none of them is known when the texts are built.
 */
import type { Translate } from '@core/content';
import type { ProviderFinder } from '@core/models';

import { MemberPlanProgressLabel as Progress } from '../../services/enums';

/**
 * Pairs every search option code with both suffixes, so the code CT_UCC yields CT_UCC_DETAILS and
 * CT_UCC_LABEL. Used as the key of a Record, it makes the compiler require both texts for each
 * code and reject a misspelled key. A new code in MoreSearchOptionsCode thus needs two entries in
 * cards before the project compiles. The keys must match the back end's spelling exactly, so they
 * can't be renamed for style.
 */
type CardText = `${ProviderFinder.MoreSearchOptionsCode}_${'DETAILS' | 'LABEL'}`;

/** The back end names the texts of its cards by these keys. */
const cards = (t: Translate): Record<CardText, string> => ({
  BREVANT_VISION_IN_MYCARE_DETAILS: t(
    'Find an eye doctor in the Brevant network.',
    'Busque un oftalmólogo en la red de Brevant.',
  ),
  BREVANT_VISION_IN_MYCARE_LABEL: t('Vision Care', 'Atención de la vista'),
  CT_UCC_DETAILS: t(
    'Clinics that treat urgent needs for less than an emergency room.',
    'Clínicas de atención de urgencia que cuestan menos que una sala de emergencias.',
  ),
  CT_UCC_LABEL: t('Preferred Urgent Care', 'Atención de urgencia preferida'),
  DENTAL_DISCOUNT_DETAILS: t(
    'Save on dental care that your plan doesn’t cover.',
    'Ahorre en la atención dental que su plan no cubre.',
  ),
  DENTAL_DISCOUNT_LABEL: t('Dental Discounts', 'Descuentos dentales'),
  EYEMED_OH_MYCARE_DETAILS: t('Find an eye doctor for your MyCare plan.', 'Busque un oftalmólogo para su plan MyCare.'),
  EYEMED_OH_MYCARE_LABEL: t('Vision Care', 'Atención de la vista'),
  GET_CARE_NOW_DETAILS: t(
    'Compare your options when you need care today.',
    'Compare sus opciones cuando necesite atención hoy.',
  ),
  GET_CARE_NOW_LABEL: t('Get Care Now', 'Reciba atención ahora'),
  LIBERTYDENTAL_OH_MYCARE_DETAILS: t('Find a dentist for your MyCare plan.', 'Busque un dentista para su plan MyCare.'),
  LIBERTYDENTAL_OH_MYCARE_LABEL: t('Dental Care', 'Atención dental'),
  MSS_PROGRAM_DETAILS: t(
    'Surgeons and hospitals with proven results.',
    'Cirujanos y hospitales con resultados comprobados.',
  ),
  MSS_PROGRAM_LABEL: t('Surgery Support', 'Apoyo para cirugías'),
  URGENT_CARE_DETAILS: t(
    'For needs that can’t wait but aren’t an emergency.',
    'Para lo que no puede esperar, pero no es una emergencia.',
  ),
  URGENT_CARE_LABEL: t('Urgent Care', 'Atención de urgencia'),
  VIRTUAL_CARE_DETAILS: t('See a doctor or therapist from home.', 'Consulte a un médico o terapeuta desde su casa.'),
  VIRTUAL_CARE_LABEL: t('Virtual Care', 'Atención virtual'),
  VISION_PLUS_DETAILS: t(
    'Glasses, contacts and eye exams for less.',
    'Anteojos, lentes de contacto y exámenes de la vista por menos.',
  ),
  VISION_PLUS_LABEL: t('Vision Savings', 'Ahorros para la vista'),
});

/**
 * Unlike cards, the labels object has no Record type, so a new progress value without a label is
 * not reported here. The WageWorks variants of the FSA and HRA accounts repeat the wording of the
 * plain ones; change each pair together. Placeholders let the two languages order their words
 * differently: with $300 remaining, the text becomes "$300 left" in English and "Quedan $300" in
 * Spanish. In moreSearchOption, moreOptions follows the spread and shares the object with the card
 * keys, so it must not take a name that a card uses.
 */
export const options = (t: Translate) => ({
  macroCosts: {
    chat: t('Chat About Your Costs', 'Chatee sobre sus costos'),
    errorDescription: t(
      'Your search still works. Try again to see what you have spent.',
      'Su búsqueda sigue funcionando. Inténtelo de nuevo para ver lo que ha gastado.',
    ),
    errorHeader: t('We can’t show your progress right now', 'No podemos mostrar su progreso en este momento'),
    externalVendor: t('${vendor} keeps this account for you.', '${vendor} administra esta cuenta por usted.'),
    labels: {
      [Progress.FAM_DEDUCTIBLE_IN]: t('Family Deductible, In-Network', 'Deducible familiar, dentro de la red'),
      [Progress.FAM_DEDUCTIBLE_OUT]: t('Family Deductible, Out-of-Network', 'Deducible familiar, fuera de la red'),
      [Progress.FAM_OUTOFPOCKET_IN]: t(
        'Family Out-of-Pocket Maximum, In-Network',
        'Máximo familiar de gastos de bolsillo, dentro de la red',
      ),
      [Progress.FAM_OUTOFPOCKET_OUT]: t(
        'Family Out-of-Pocket Maximum, Out-of-Network',
        'Máximo familiar de gastos de bolsillo, fuera de la red',
      ),
      [Progress.IND_DEDUCTIBLE_IN]: t('Deductible, In-Network', 'Deducible, dentro de la red'),
      [Progress.IND_DEDUCTIBLE_OUT]: t('Deductible, Out-of-Network', 'Deducible, fuera de la red'),
      [Progress.IND_OUTOFPOCKET_IN]: t(
        'Out-of-Pocket Maximum, In-Network',
        'Máximo de gastos de bolsillo, dentro de la red',
      ),
      [Progress.IND_OUTOFPOCKET_OUT]: t(
        'Out-of-Pocket Maximum, Out-of-Network',
        'Máximo de gastos de bolsillo, fuera de la red',
      ),
      [Progress.SPENDING_ACCOUNT_FSA]: t('Flexible Spending Account', 'Cuenta de gastos flexibles'),
      [Progress.SPENDING_ACCOUNT_FSA_WAGEWORKS]: t('Flexible Spending Account', 'Cuenta de gastos flexibles'),
      [Progress.SPENDING_ACCOUNT_HRA]: t('Health Reimbursement Arrangement', 'Cuenta de reembolso de gastos médicos'),
      [Progress.SPENDING_ACCOUNT_HRA_WAGEWORKS]: t(
        'Health Reimbursement Arrangement',
        'Cuenta de reembolso de gastos médicos',
      ),
      [Progress.SPENDING_ACCOUNT_HSA]: t('Health Savings Account', 'Cuenta de ahorros para la salud'),
      [Progress.SPENDING_ACCOUNT_LPFSA]: t(
        'Limited Purpose Spending Account',
        'Cuenta de gastos flexibles de propósito limitado',
      ),
    },
    next: t('Next', 'Siguiente'),
    of: t('of ${limit}', 'de ${limit}'),
    planDescription: t(
      'What you have spent this year counts toward what care will cost you.',
      'Lo que ha gastado este año influye en lo que le costará la atención.',
    ),
    previous: t('Previous', 'Anterior'),
    remaining: t('${remaining} left', 'Quedan ${remaining}'),
    retry: t('Try Again', 'Intentar de nuevo'),
    spendingDescription: t('You can pay for care from this account.', 'Puede pagar su atención con esta cuenta.'),
    title: t('Your Plan’s Progress', 'El progreso de su plan'),
  },
  moreSearchOption: { ...cards(t), moreOptions: t('More Ways to Find Care', 'Más formas de buscar atención') },
});
