/*
 * Loads the cards, raises the landing alerts for them and hands the data to the content through a
 * context.
 */
import { useSuspenseQuery } from '@tanstack/react-query';

import { IdCardDataContextProvider } from '../data/IdCardDataContext';
import { withIdCardLayout } from '../page/IdCardLayout';
import { idCardRpc } from '../rpc';
import { IdCardLandingContent } from './IdCardLandingContent';
import { useIdCardLandingAlerts } from './useIdCardLandingAlerts';

/**
 * The query suspends until its data is there, so nothing below has to handle a missing result;
 * waiting and failure are left to the boundaries above.
 */
export const IdCardLanding = withIdCardLayout(function Landing() {
  const { data } = useSuspenseQuery(idCardRpc.useProcedures().idcard.v1.idCards.queryOptions());
  useIdCardLandingAlerts(data);
  return (
    <IdCardDataContextProvider idCardData={data}>
      <IdCardLandingContent />
    </IdCardDataContextProvider>
  );
});
