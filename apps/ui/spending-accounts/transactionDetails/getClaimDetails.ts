import type { TransactionDetails } from '@models/lib/spending-accounts';

/** The claim behind a transaction. Not every service of a transaction comes with one. */
export const getClaimDetails = ({ transactionServiceDetails }: TransactionDetails) =>
  transactionServiceDetails.find(({ claimServiceDetails }) => claimServiceDetails)?.claimServiceDetails;
