/*
 * Supplies what a member can write about: a tree of categories for commercial members, and a flat
 * list in two languages for Tolva members. The same lists offer the choices and check the one that
 * comes back with a message, so a root category or subject added here is both shown and accepted.
 */
import { titleCaseFormat } from '@core/format';
import { Business, MessageCenter } from '@core/models';
import { keysOf } from '@core/utils';
import type { CategoryDTO, SubjectsResponse } from '@sdks/messagecenter/services/wire';

import type { Call } from '../../backend/Call';
import type { Words } from './conversations';

const { getSubcategories, MessageSubjectID: Id } = MessageCenter;

const CATEGORIES = [
  Id.BILLING,
  Id.BENEFIT_INQUIRY,
  Id.PHARMACY,
  Id.DENTAL,
  Id.ID_CARD_REQUEST,
  Id.AUTHORIZATION_INQUIRY,
  Id.ENROLLMENT_STATUS,
  Id.PCP_CHANGE_REQUEST,
  Id.PROVIDER_SEARCH,
  Id.PROVIDER,
  Id.FORMS_AND_DOCUMENTS,
  Id.HEALTH_REIMBURSEMENT_ACCOUNT,
  Id.CANCEL_OR_REINSTATE_MY_POLICY,
  Id.GRIEVANCES_APPEALS,
  Id.TECHNICAL_SUPPORT,
  Id.VIRTUAL_CARE_INTERACTION_WITH_MY_DOCTOR,
  Id.VIRTUAL_CARE_PAYMENT_SUPPORT,
  Id.VIRTUAL_CARE_PHARMACY_SUPPORT,
  Id.VIRTUAL_CARE_TECHNICAL_SUPPORT,
];

export const tolvaSubjects = new Map<string, Words>([
  ['general', ['General question', 'Pregunta general']],
  ['benefits', ['Benefits and services', 'Beneficios y servicios']],
  ['bill', ['A bill I received', 'Una factura que recibí']],
  ['ride', ['A ride to a visit', 'Transporte a una cita']],
  ['details', ['Update my information', 'Actualizar mis datos']],
]);

/**
 * Builds the tree by calling itself on the subcategories. The filter is what ends it when a
 * category is listed among its own children; without it the call would repeat forever.
 */
function toCategory(id: MessageCenter.MessageSubjectID): CategoryDTO {
  // The name comes from the enum's key, so the key is looked up by its value: ID_CARD_REQUEST
  // becomes "ID CARD REQUEST" before its capitals are set.
  const key = keysOf(Id).find((each) => Id[each] === id) ?? '';
  return {
    categoryId: Number.parseInt(id, 10),
    categoryNm: titleCaseFormat(key.replaceAll('_', ' ')),
    children: getSubcategories(id)
      .filter((child) => child !== id)
      .map(toCategory),
  };
}

export function getSubjects({ business, say }: Call): SubjectsResponse {
  if (business === Business.COMMERCIAL) return { categories: CATEGORIES.map(toCategory) };
  // Spreading a map gives its pairs in insertion order, so members see the subjects in the order
  // written above.
  return { subjects: [...tolvaSubjects].map(([id, name]) => ({ id, name: say(...name) })) };
}

/** Whether a commercial member can write about this, as a category or a part of one. */
export const isCategory = (categoryId: number): boolean =>
  CATEGORIES.flatMap((id) => [id, ...getSubcategories(id)]).some((id) => Number.parseInt(id, 10) === categoryId);
