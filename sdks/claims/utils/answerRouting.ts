/*
 * Turns the submission type behind an answer into what the next steps need: the kind of document
 * to upload, the equipment location and the type to route by. The table is partial on purpose of
 * the lookup: a type without an entry has no bill to read.
 */
import { Claims } from '@core/models';

import type { QuestionOption } from '../services/types';

const { OnlineClaimType: Document, SubmissionType: Type } = Claims;

/** The answers that end in a claim read from a bill, with what that bill is uploaded as. */
const DOCUMENT_TYPES: Partial<Record<Claims.SubmissionType, Claims.OnlineClaimType>> = {
  [Type.COVID19_CLAIMS]: Document.COVID,
  [Type.DENTAL_CLAIMS]: Document.MEDICAL,
  [Type.DURABLE_MEDICAL_EQUIPMENT]: Document.DURABLE_MEDICAL_EQUIPMENT,
  [Type.LAB]: Document.LAB,
  [Type.MEDICAL_CLAIMS]: Document.MEDICAL,
  [Type.SPECIALTY_RX]: Document.SPECIALTY_RX,
  [Type.VISION_CLAIMS]: Document.MEDICAL,
};

export const SUPPLEMENTAL_TYPES = [
  Type.SUPPLEMENTAL_CLAIMS_ACCIDENT,
  Type.SUPPLEMENTAL_CLAIMS_CRITICAL_ILLNESS,
  Type.SUPPLEMENTAL_CLAIMS_HOSPITAL_CARE,
  Type.SUPPLEMENTAL_CLAIMS_HOSPITAL_INDEMNITY,
];

export function routeAnswer(type: Claims.SubmissionType, option?: QuestionOption) {
  const documentType = DOCUMENT_TYPES[type];
  // Types with a bill share the medical route, so LAB uploads as Document.LAB but routes as
  // MEDICAL_CLAIMS. COVID19_CLAIMS and types without an entry keep their own type.
  return {
    documentType,
    durableMedicalEquipmentType:
      type === Type.DURABLE_MEDICAL_EQUIPMENT ? option?.durableMedicalEquipmentLocation : undefined,
    routeType: documentType && documentType !== Document.COVID ? Type.MEDICAL_CLAIMS : type,
  };
}
