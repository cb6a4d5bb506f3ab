/*
 * Lists the accepted words for alternate ids and for contact methods.
 */
import { z } from 'zod';

export const AlternateIdentificationSchema = z.enum(['employeeId', 'memberId', 'studentId']);
export const ConfirmContactMethodSchema = z.enum(['alternatePhone', 'email', 'phone']);
