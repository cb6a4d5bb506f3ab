/*
 * Lets states with `apiLoading` and `apiError` use the inherited `read`, which spreads whatever
 * `describeLoad` returns into the state.
 */
import { AbstractViewModel, type ApiState } from './AbstractViewModel';
import type { ApiFailure } from './ApiFailure';

export abstract class ApiViewModel<State extends ApiState> extends AbstractViewModel<State> {
  protected override describeLoad(apiLoading: boolean, apiError?: ApiFailure): ApiState {
    return { apiError, apiLoading };
  }
}
