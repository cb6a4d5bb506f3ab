/*
 * Checks a member's record. The id's brand exists in types alone, so a plain string has to be
 * parsed before it counts as a member's id.
 */
import { z } from 'zod';

export enum MemberRole {
  CAREGIVER = 'caregiver',
  MEMBER = 'member',
}

export const MemberIdSchema = z.string().brand<'MemberId'>();

export const MemberSchema = z.object({
  id: MemberIdSchema,
  cardId: z.string().optional(),
  firstName: z.string(),
  lastName: z.string(),
  dateOfBirth: z.string(),
  role: z.enum(MemberRole),
  brand: z.string().optional(),
  groupId: z.string().optional(),
  username: z.string(),
});
