/*
 * Sends a member's acceptance of the terms to the back end, in the one service that overrides the
 * base method; the others inherit a rejection. There the adapter checks and shapes the request,
 * the service provider makes the call, and the adapter then judges the answer.
 */
import { AbstractService } from '@core/service';

import { TermsOfUseError } from '../../utils/errors/login';
import type { AuthServiceContext } from '../AuthServiceContext';
import { UPDATE_TERMS_OF_USE } from './endpoints';
import { UpdateTermsOfUseAdapter, type TermsOfUseRequest } from './UpdateTermsOfUseAdapter';

export abstract class TermsOfUseService extends AbstractService<AuthServiceContext> {
  updateTermsOfUse(_request: TermsOfUseRequest): Promise<void> {
    return Promise.reject(new Error('not implemented'));
  }
}

/** Tolva members accept the terms when they register, and are never asked at login. */
export class TolvaTermsOfUseService extends TermsOfUseService {}

interface Adapters {
  updateTermsOfUseAdapter: UpdateTermsOfUseAdapter;
}

export class CommercialTermsOfUseService extends TermsOfUseService {
  static getDefaultAdapters(): Adapters {
    return { updateTermsOfUseAdapter: new UpdateTermsOfUseAdapter() };
  }

  private readonly adapters: Adapters;

  constructor(context: AuthServiceContext, overrides?: Partial<Adapters>) {
    super(context);
    // Overrides are spread last, so a given adapter replaces the default one.
    this.adapters = { ...CommercialTermsOfUseService.getDefaultAdapters(), ...overrides };
  }

  override async updateTermsOfUse(request: TermsOfUseRequest): Promise<void> {
    const adapter = this.adapters.updateTermsOfUseAdapter;
    // Stays outside the try, so a missing username or an unaccepted request rejects with the
    // adapter's own error and not as a TermsOfUseError.
    const body = adapter.transformRequest(request);
    try {
      // An answer without success throws inside the try, so it is wrapped just like a failed call.
      adapter.transformResponse(await this.serviceProvider.callService(UPDATE_TERMS_OF_USE, body));
    } catch (error) {
      throw new TermsOfUseError(error);
    }
  }
}
