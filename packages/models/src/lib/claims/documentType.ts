/*
 * Lists the kinds of claim document and builds the schema from that list.
 */
import { z } from 'zod';

export enum ClaimDocumentType {
  Covid = 'Covid',
  DurableMedicalEquipment = 'DurableMedicalEquipment',
  Lab = 'Lab',
  Medical = 'Medical',
  SpecialtyRx = 'SpecialtyRx',
}

export const ClaimDocumentTypeSchema = z.enum(ClaimDocumentType);
