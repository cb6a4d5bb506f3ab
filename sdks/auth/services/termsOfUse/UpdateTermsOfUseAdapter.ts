/*
 * Builds the request body that records an acceptance of the terms, and turns an unsuccessful
 * answer into an error. The checks throw before a body is returned, so the caller gets a complete
 * one or none.
 */
import * as Auth from '@core/models/auth';
import { AbstractAdapter } from '@core/service';
import { isTrue } from '@core/utils';

import type { UpdateTermsOfUseResponse } from './endpoints';

export interface TermsOfUseRequest {
  username?: string;
  termsOfUseType: Auth.TermsOfUseType;
  isAccepted: boolean;
  version: string;
}

export class UpdateTermsOfUseAdapter extends AbstractAdapter {
  transformRequest(request: TermsOfUseRequest) {
    // An empty username is refused like an absent one.
    if (!request.username) throw new Error('username missing from update terms of use validation request');
    return { options: this.transformRequestOptions(request), usernm: request.username };
  }

  transformRequestOptions({ isAccepted, termsOfUseType, version }: TermsOfUseRequest) {
    // Comes before the acceptance check, so an unknown type is the error reported when both are
    // wrong.
    const description = this.getDescription(termsOfUseType);
    if (!isAccepted) throw new Error('Terms and conditions are not accepted.');
    return [
      { value: 'Accepted', name: termsOfUseType, description },
      { value: version, name: 'version', description: `Version of ${description}` },
    ];
  }

  getDescription(termsOfUseType: string): string {
    if (termsOfUseType !== Auth.TermsOfUseType.TERMS_AND_CONDITIONS) {
      throw new Error(`Unknown terms of use type ${termsOfUseType} `);
    }
    return 'Terms and Conditions';
  }

  transformResponse(response: UpdateTermsOfUseResponse | undefined): void {
    // A missing response reaches isTrue as undefined instead of raising a TypeError here.
    if (!isTrue(response?.status)) throw new Error('Updating terms of use failed');
  }
}
