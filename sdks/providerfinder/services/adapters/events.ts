/*
 * Reshapes tracked user actions on the way out and the status of a user action on the way back.
 */
import { UserActionStatus } from '../enums';
import type { ActionEvent, UserAction } from '../types';
import type { UserActionResponse } from '../wire';
import { FinderAdapter } from './FinderAdapter';

export class CommercialTrackActionAdapter extends FinderAdapter {
  transformRequest(event: ActionEvent) {
    const { actionReason, rankPercentile } = event;
    // The reason is sent under both names. A rankPercentile of 0 becomes '0', since just undefined
    // is left out.
    return {
      ...event,
      actionReasonTxt: actionReason,
      rankPercentile: rankPercentile === undefined ? undefined : String(rankPercentile),
    };
  }
}

export class CommercialUserActionAdapter extends FinderAdapter {
  transformResponse({ action }: UserActionResponse): UserAction {
    // Any action other than COMPLETE, a missing one included, counts as INCOMPLETE.
    const isComplete = action === UserActionStatus.COMPLETE;
    return { status: isComplete ? UserActionStatus.COMPLETE : UserActionStatus.INCOMPLETE };
  }
}
