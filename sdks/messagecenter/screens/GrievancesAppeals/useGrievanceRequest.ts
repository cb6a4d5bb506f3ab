/*
 * Gives the steps one view of the request in the shared state, together with a way to add to it.
 */
import { MessageCenter } from '@core/models';

import type { GrievancesAppealsRequest } from '../../contract';
import { useMessageCenterContext } from '../../MessageCenterContext';

/** The request that the steps fill in, one after another. */
export function useGrievanceRequest() {
  const { content, navigation, setState, state, styles } = useMessageCenterContext();
  const request = state.grievancesAppealsRequest;
  const { appealTitle, grievanceTitle } = content.grievancesAppeals.moreDetails;
  // Only the appeal type gets the appeal's title. The pharmacy type, and a request without a type
  // yet, read as a grievance.
  return {
    navigation,
    request,
    styles,
    texts: content.grievancesAppeals,
    /** As it is called inside a sentence. */
    typeName: request.requestType === MessageCenter.GrievancesAppealsType.APPEAL ? appealTitle : grievanceTitle,
    // Merges into the request the updater receives, not the copy of this render, so earlier
    // answers survive: adding details leaves the title as it was. A key given again replaces its
    // old value.
    update: (answers: GrievancesAppealsRequest) =>
      setState(({ grievancesAppealsRequest }) => ({
        grievancesAppealsRequest: { ...grievancesAppealsRequest, ...answers },
      })),
  };
}
