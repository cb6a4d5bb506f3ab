/*
 * Describes the demo spending accounts and turns them into the records that the app reads. The
 * traits of a member decide which set of accounts they have, and the period of an account decides
 * which of the member's transactions belong to it. Balances and yearly spending are then computed
 * from those transactions, so the figures agree with the history. Periods are offsets from today,
 * so the accounts don't age.
 */
import {
  AccountIdentifierType,
  AccountStatus,
  IntegrationType,
  type SpendingAccount,
  SpendingAccountType,
} from '@models/lib/spending-accounts';

import type { Call } from '../../backend/Call';
import { dayFromNow } from '../../clock';
import type { Account } from '../../members';
import { cents } from '../claims/costShares';
import type { Text } from '../claims/visits';
import { type DemoTransaction, hasSpendingAccount, spentOf, transactionsOf } from './transactions';

const VENDOR = 'Alegeus';

/** In days from now. */
interface Period {
  start: number;
  end: number;
}
/**
 * The three periods join without gap or overlap: last year ends on day -261 and this year starts
 * on -260, this year ends on 105 and next year starts on 106. Both ends count as inside, so a
 * shared day would put a transaction into two accounts.
 */
const THIS_YEAR: Period = { start: -260, end: 105 };
const LAST_YEAR: Period = { start: -625, end: -261 };
const NEXT_YEAR: Period = { start: 106, end: 470 };

interface DemoAccount {
  /**
   * Must be unique among the accounts of one member, since transactions are looked up by it.
   */
  id: string;
  /**
   * The code comes first, and toRecord passes the rest on to say as the name in both languages.
   */
  type: [code: string, ...Text];
  period: Period;
  /**
   * Counts as open when left out.
   */
  status?: AccountStatus;
  /**
   * Counts as integrated when left out, which also gives the account its deadlines unless it is a
   * health savings account.
   */
  integration?: IntegrationType;
  institution?: string;
  partner?: string;
  /** What the member puts in over the year. */
  election?: number;
  /** Figures that the vendor does not report. */
  unknown?: ('balance' | 'spent')[];
  /**
   * Reported beside the available balance and not part of it.
   */
  investment?: number;
  /**
   * Adds to the funds, and takes the place of a grace period.
   */
  rollover?: number;
  /** Its transactions are the member's purchases in its period. */
  hasTransactions?: boolean;
}

const HEALTH_FSA: DemoAccount['type'] = [
  SpendingAccountType.Fsa,
  'Health care flexible spending account',
  'Cuenta de gastos flexibles para atención médica',
];

const FAMILY_ACCOUNTS: DemoAccount[] = [
  { id: 'fsa', type: HEALTH_FSA, period: THIS_YEAR, election: 2750, hasTransactions: true },
  {
    id: 'hra',
    type: [SpendingAccountType.Hra, 'Health reimbursement arrangement', 'Cuenta de reembolso de gastos médicos'],
    period: THIS_YEAR,
    election: 420,
    rollover: 180,
    unknown: ['spent'],
  },
  {
    id: 'dcfsa',
    type: [
      SpendingAccountType.DependentCareFsa,
      'Dependent care flexible spending account',
      'Cuenta de gastos flexibles para el cuidado de dependientes',
    ],
    period: THIS_YEAR,
    integration: IntegrationType.Partner,
    partner: 'Harborline Benefits',
    unknown: ['balance', 'spent'],
  },
  {
    id: 'commuter',
    type: ['CMT', 'Commuter account', 'Cuenta de transporte'],
    period: THIS_YEAR,
    integration: IntegrationType.NonIntegrated,
    partner: 'Metro Pass Partners',
    unknown: ['balance', 'spent'],
  },
  { id: 'fsa-next', type: HEALTH_FSA, period: NEXT_YEAR, status: AccountStatus.FutureActive, election: 3000 },
  {
    id: 'fsa-last',
    type: HEALTH_FSA,
    period: LAST_YEAR,
    status: AccountStatus.Closed,
    hasTransactions: true,
    unknown: ['balance'],
  },
];

/**
 * Its period runs over two years, from day -625 to 105, so older purchases lower the balance as
 * well.
 */
const SINGLE_ACCOUNT: DemoAccount[] = [
  {
    id: 'hsa',
    type: [SpendingAccountType.Hsa, 'Health savings account', 'Cuenta de ahorros para la salud'],
    period: { start: LAST_YEAR.start, end: THIS_YEAR.end },
    // From an earlier plan: whoever has copays before the deductible can spend it, but adds nothing.
    election: 0,
    rollover: 6400,
    hasTransactions: true,
    institution: 'Foundry Trust Bank',
    investment: 4120.35,
  },
];

/**
 * Without a spending account the list is empty, which also leaves the lookups by id with nothing
 * to find.
 */
export function accountsOf(account: Account): DemoAccount[] {
  if (!hasSpendingAccount(account)) return [];
  return account.traits.includes('multiContract') ? SINGLE_ACCOUNT : FAMILY_ACCOUNTS;
}

/**
 * Compares the days as text, which needs a format that sorts by date.
 */
const isWithin = ({ date }: DemoTransaction, { end, start }: Period) =>
  date >= dayFromNow(start) && date <= dayFromNow(end);

/**
 * An unknown id and an account without transactions both give an empty list rather than an error.
 */
export const transactionsOfAccount = (account: Account, id: string): DemoTransaction[] => {
  const found = accountsOf(account).find((each) => each.id === id && each.hasTransactions);
  return found ? transactionsOf(account).filter((transaction) => isWithin(transaction, found.period)) : [];
};

export function toRecord(demo: DemoAccount, { account, say }: Pick<Call, 'account' | 'say'>): SpendingAccount {
  const { election, id, integration = IntegrationType.Integrated, investment, partner, period, unknown = [] } = demo;
  // Without an election there are no funds to report, but an election of 0 counts: the savings
  // account has 0 + 6400. The reimbursement arrangement has 420 + 180, so 600, and no transactions
  // to take from it.
  const funds = election === undefined ? undefined : election + (demo.rollover ?? 0);
  const [code, ...name] = demo.type;
  const status = demo.status ?? AccountStatus.Open;
  const isIntegrated = integration === IntegrationType.Integrated;
  const transactions = transactionsOfAccount(account, id);
  // Narrows a longer period to its last year. For the savings account that starts at 105 - 365, so
  // day -260, and what was spent earlier lowers the balance but stays out of the yearly total.
  const thisYear = transactions.filter((transaction) => isWithin(transaction, { ...period, start: period.end - 365 }));
  // An account that has yet to start reports neither figure, even though its election is known.
  const isKnown = (figure: 'balance' | 'spent') => !unknown.includes(figure) && status !== AccountStatus.FutureActive;
  return {
    identifier: [{ type: AccountIdentifierType.AccountId, value: id }],
    type: { code, display: say(...name) },
    status: { code: status },
    balance: {
      asOf: dayFromNow(0),
      availableBalance: isKnown('balance') && funds !== undefined ? cents(funds - spentOf(transactions)) : undefined,
      investmentBalance: investment,
      rolloverBalance: demo.rollover,
    },
    contributions: { annualElectionAmount: election },
    distributions: { totalYtdDistributions: isKnown('spent') ? spentOf(thisYear) : undefined },
    effectivePeriod: { start: dayFromNow(period.start), end: dayFromNow(period.end) },
    financialInstitution: demo.institution ? { code: 'BANK', display: demo.institution } : undefined,
    // Savings have no deadline.
    timelines:
      isIntegrated && code !== SpendingAccountType.Hsa
        ? {
            planStartDate: dayFromNow(period.start),
            spendingDeadlineDate: dayFromNow(period.end),
            submitClaimDeadlineDate: dayFromNow(period.end + 90),
            // An account either lets money over into the next year or gives more time to spend it.
            gracePeriodEndDate: demo.rollover ? undefined : dayFromNow(period.end + 75),
          }
        : undefined,
    supportingInfo: {
      carveoutContent: { vendorDisplay: partner },
      vendorIntegration: {
        integrationType: integration,
        singleSignOn: { enabled: true, vendor: VENDOR, attributes: { accountId: id, contractUid: account.groupId } },
      },
      isDeliveryPreferenceEnabled: isIntegrated && demo.hasTransactions,
    },
  };
}
