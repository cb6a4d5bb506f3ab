/*
 * Maps a transaction status to a color, an icon and a label through two tables. The first lookup
 * gives a status its look and text key, the second turns the look into a theme color key and an
 * icon name, so several statuses can share one appearance and keep their own labels.
 */
import type { Theme } from '@microapps/ui';
import { TransactionStatus as Status } from '@models/lib/spending-accounts';

const looks = {
  denied: ['Schemes/Error', 'close-circle-outline'],
  done: ['Green-100%', 'check-circle-outline'],
  failed: ['Schemes/Error', 'close-circle'],
  partlyDone: ['Orange -100%', 'check-circle-outline'],
  reviewed: ['Orange -100%', 'magnify'],
  waiting: ['Orange -100%', 'dots-horizontal-circle-outline'],
} as const;

/**
 * First the key into looks, then the key into the texts. The const assertion keeps both as literal
 * types, which the lookups below and StatusTexts rely on.
 */
const statuses = {
  [Status.Approved]: ['done', 'approved'],
  [Status.Cancelled]: ['done', 'cancelled'],
  [Status.Completed]: ['done', 'completed'],
  [Status.Denied]: ['denied', 'denied'],
  [Status.Failed]: ['failed', 'failed'],
  [Status.InReview]: ['reviewed', 'inReview'],
  [Status.Ineligible]: ['denied', 'ineligible'],
  [Status.NeedReceipt]: ['waiting', 'needReceipt'],
  [Status.OnHold]: ['waiting', 'onHold'],
  [Status.Paid]: ['done', 'paid'],
  [Status.PartiallyApproved]: ['partlyDone', 'partiallyApproved'],
  [Status.PartiallyPaid]: ['done', 'partiallyPaid'],
  [Status.Pending]: ['waiting', 'pending'],
  [Status.Processing]: ['waiting', 'processing'],
  [Status.ReceiptRequired]: ['waiting', 'receiptRequired'],
  [Status.Reversed]: ['denied', 'reversed'],
  [Status.UnderReview]: ['reviewed', 'underReview'],
  [Status.Unknown]: ['waiting', 'unknown'],
} as const;

/**
 * Built from the second entries, so content that lacks a label used by some status does not
 * type-check.
 */
type StatusTexts = Record<(typeof statuses)[Status][1], string>;

/**
 * Denied, for example, leads to the look 'denied', whose first entry 'Schemes/Error' is the key
 * read from the theme's colors.
 */
export const getStatusColor = (status: Status, { colors }: Theme) => colors[looks[statuses[status][0]][0]];
export const getStatusIcon = (status: Status) => looks[statuses[status][0]][1];
export const getStatusLabelFromContent = (status: Status, texts: StatusTexts) => texts[statuses[status][1]];

export const asksForReceipt = (status: Status) => status === Status.NeedReceipt || status === Status.ReceiptRequired;
