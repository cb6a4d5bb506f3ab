/*
 * Lists the ID card area's procedures in two tables, the full one built on the public one, so that
 * a procedure added to the public table is in both. The cards are listed first, and their
 * identifiers are then the input for download, email, fax, mail and the wallet pass.
 */
import { z } from 'zod';

import { AddressIdentifierType } from '../common/address';
import { CodeWithDisplaySchema } from '../common/codeSchema';
import { SupportedPlatformSchema } from '../common/environment';
import { DownloadedFileSchema } from '../common/files';
import { TelecomSystem } from '../common/memberDetail';
import { IdCardDataSchema, IdCardIdentifierSchema, IdCardType, MediumCode } from '../idcard/models';
import { identifierListOf } from '../identifier';
import { RemoteConfigurationSchema } from './configuration';
import { deliveryProcedures, MAX_EMAIL_ADDRESSES } from './delivery';
import { mutation, query, UnreadAnswerSchema } from './procedure';
import { utilityProcedures } from './utility';

/**
 * Wherever several cards can go at once, at least one is required; the download takes exactly one
 * instead.
 */
const cards = z.array(IdCardIdentifierSchema).min(1);
/**
 * Pins the code to one member, so a fax input with MAILWRIT fails, as does a mail input with
 * FAXWRIT.
 */
const mediumOf = <M extends MediumCode>(code: M) => z.object({ code: z.literal(code), display: z.string() });

/** Answered without a member, too. */
export const idcardPublicProcedures = {
  ...utilityProcedures,
  'idcard.v1.microappConfiguration': query(z.object({}), RemoteConfigurationSchema),
};

/**
 * The download's card type is strict: only NORMAL or TRANSIENT passes. A parsed card has one of
 * these two, so send its parsed type, not the raw one from the answer.
 */
export const idcardProcedures = {
  ...idcardPublicProcedures,
  ...deliveryProcedures,
  'idcard.v1.idCards': query(z.void(), IdCardDataSchema),
  /** The `accept` header names the format. */
  'idcard.v1.downloadIdCard': query(
    z.object({ identifier: IdCardIdentifierSchema, type: z.enum(IdCardType) }),
    DownloadedFileSchema,
  ),
  'idcard.v1.email': mutation(
    z.object({
      identifier: cards,
      emailAddress: z.array(z.email()).min(1).max(MAX_EMAIL_ADDRESSES),
    }),
    UnreadAnswerSchema,
  ),
  'idcard.v1.fax': mutation(
    z.object({
      identifier: cards,
      category: CodeWithDisplaySchema,
      medium: mediumOf(MediumCode.FaxWrit),
      recipient: z.array(
        z.object({
          name: z.string(),
          telecom: z.array(z.object({ system: z.literal(TelecomSystem.Fax), value: z.string() })),
        }),
      ),
    }),
    UnreadAnswerSchema,
  ),
  'idcard.v1.mailIdCard': mutation(
    z.object({
      message: z.object({
        identifier: cards,
        category: CodeWithDisplaySchema,
        medium: mediumOf(MediumCode.MailWrit),
        addressIdentifiers: identifierListOf(AddressIdentifierType),
      }),
    }),
    UnreadAnswerSchema,
  ),
  /** The address from which the phone's wallet takes all these cards at once. */
  'idcard.v1.walletPass': query(
    z.object({ identifier: cards, platform: SupportedPlatformSchema }),
    z.object({ pass: z.url() }),
  ),
};
