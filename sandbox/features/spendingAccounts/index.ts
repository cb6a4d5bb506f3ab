/*
 * Answers the spending account screens: their configuration, the list of accounts, the history
 * with its download, and the details and statement behind a transaction. History, download and
 * details all take their transactions from the same lookup by account, so an entry in the list can
 * be opened by its id under that account. Transactions that stem from a claim borrow provider,
 * patient, dates and services from the claim records, while card purchases carry only their own
 * data.
 */
import { MicroAppName } from '@models/lib/common';
import {
  AccountIdentifierType,
  type AccountTransaction,
  Feature,
  ServiceType,
  type TransactionDetails,
} from '@models/lib/spending-accounts';

import { CoreFeatures } from '@core/features';
import { Business, Claims } from '@core/models';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { processDate, receiveDate, serviceDate } from '../claims/claimRecords';
import { cents } from '../claims/costShares';
import { getStatement, statementIdOf } from '../claims/procedures/eobs';
import { financialSummaryOf, toClaimType, toServiceLines } from '../claims/procedures/records';
import { remoteConfigurationOf } from '../microApps/configuration';
import { tableFile, toPatient } from '../microApps/records';
import { accountsOf, toRecord, transactionsOfAccount } from './accounts';
import { type DemoTransaction, needsReceipt } from './transactions';

const SERVICE_TYPES = {
  [Claims.ClaimTypeCode.DENTAL]: ServiceType.Dental,
  [Claims.ClaimTypeCode.MEDICAL]: ServiceType.Medical,
  [Claims.ClaimTypeCode.PHARMACY]: ServiceType.Pharmacy,
  [Claims.ClaimTypeCode.VISION]: ServiceType.Vision,
};

/**
 * The days come in the same text format as the dates of the transactions, because the two are
 * compared as strings.
 */
interface Window {
  accountId: string;
  endDate: string;
  startDate: string;
}

/**
 * Both the first and the last day of the window count. The date compared is that of the
 * transaction, not the service date of its claim.
 */
const transactionsIn = ({ account }: Call, { accountId, endDate, startDate }: Window) =>
  transactionsOfAccount(account, accountId).filter(({ date }) => date >= startDate && date <= endDate);

/**
 * A purchase has no claim, so its claim number, provider, service date and patient stay undefined,
 * and hasDetails is false.
 */
function toTransaction(demo: DemoTransaction, accountId: string, { say }: Call): AccountTransaction {
  const { amount, category, claim, date, id, method, status, text, type } = demo;
  const patient = claim?.patient;
  return {
    identifier: [
      { type: AccountIdentifierType.AccountId, value: accountId },
      { type: AccountIdentifierType.TransactionId, value: id },
    ],
    amount,
    category,
    claimNumber: claim?.id,
    currency: 'USD',
    description: say(...text),
    method,
    postedDate: date,
    provider: claim && { name: claim.provider[0] },
    serviceDate: claim && serviceDate(claim),
    status,
    subject: patient && { name: toPatient(patient).name },
    supportingInfo: { hasDetails: claim !== undefined },
    transactionDate: date,
    type,
  };
}

/**
 * Looks only among the transactions of the given account, so the id of a transaction from another
 * account ends in a 404 as well.
 */
function getDetails(call: Call, accountId: string, transactionId: string): TransactionDetails {
  const transaction = transactionsOfAccount(call.account, accountId).find(({ id }) => id === transactionId);
  if (!transaction) throw new HttpError(404, 'There is no such transaction.');
  const { amount, claim, status } = transaction;
  // Without a claim the member bears the amount itself, and there are no services to list.
  if (!claim) return { patientResponsibility: amount, status, transactionServiceDetails: [] };
  // The responsibility comes from the claim and not from the amount of the transaction, since the
  // account may have taken over just half of the member's share.
  return {
    claimNumber: claim.id,
    patientResponsibility: cents(financialSummaryOf(claim, call).patientResponsibility ?? 0),
    status,
    transactionServiceDetails: [
      {
        claimServiceDetails: {
          claimNumber: claim.id,
          documentId: statementIdOf(claim),
          servicesRendered: toServiceLines(claim, call),
          serviceType: SERVICE_TYPES[claim.kind],
          timelines: {
            approvedDate: processDate(claim),
            receivedDate: receiveDate(claim),
            serviceDate: serviceDate(claim),
          },
          type: { code: toClaimType(claim) },
        },
      },
    ],
  };
}

/**
 * These go into the configuration of the micro app, apart from the flag that the feature itself
 * sets below.
 */
const flags = [Feature.SPENDING_ACCOUNTS_NON_INTEGRATED_CONTACT_US, Feature.SPENDING_ACCOUNTS_SUMMARY_HEADER_TITLE];

export const spendingAccounts: SandboxFeature = {
  // The older screens go with the portal's page.
  flags: ({ business, traits }) =>
    business === Business.COMMERCIAL && !traits.includes('olderScreens') ? [CoreFeatures.LUMENO_SPENDING_ACCOUNTS] : [],
  procedures: {
    'spendingAccounts.v1.microappConfiguration': ({ account }) =>
      remoteConfigurationOf(MicroAppName.SPENDING_ACCOUNTS, flags, account),
    'spendingAccounts.v1.accountsSummary': (call) => ({
      accounts: accountsOf(call.account).map((account) => toRecord(account, call)),
    }),
    'spendingAccounts.v1.transactionHistory': (call, window) => {
      // Receipts are counted over the whole account, while the items keep to the window. The alert
      // can therefore name more transactions than the list shows.
      const all = transactionsOfAccount(call.account, window.accountId);
      return {
        alertSummary: { itemsNeedingAttention: all.filter(needsReceipt).length },
        items: transactionsIn(call, window).map((each) => toTransaction(each, window.accountId, call)),
      };
    },
    'spendingAccounts.v1.transactionDownload': (call, { mediaType, ...window }) => {
      // Taking the media type out leaves just the account and the two days, which is the window
      // that transactionsIn expects.
      const { account, say } = call;
      const header = [say('Date', 'Fecha'), say('Description', 'Descripción'), say('Amount', 'Cantidad')];
      // The cells follow the order of the header, so a new column has to go into both.
      const rows = transactionsIn(call, window).map(({ amount, date, text }) => [date, say(...text), amount]);
      const title = say('Spending account transactions', 'Transacciones de la cuenta de gastos');
      return tableFile({ name: 'transactions', owner: account, rows: [header, ...rows], title }, mediaType);
    },
    'spendingAccounts.v1.transactionDetails': (call, { accountId, transactionId }) =>
      getDetails(call, accountId, transactionId),
    'spendingAccounts.v1.transactionDocument': (call, { documentId }) => getStatement(call, documentId),
  },
};
