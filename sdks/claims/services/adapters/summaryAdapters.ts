import { hasStatus } from '@core/errors';
import { capitalize } from '@core/format';
import { Claims, isOfEnumType } from '@core/models';
import { AbstractAdapter } from '@core/service';

import { ClaimsFeatures } from '../../contract';
import type { ClaimsServiceContext } from '../ClaimsService';
import type { Claim, ClaimsByType } from '../types';
import type { ClaimsSummaryResponse } from '../wire/claims';
import { getTransformedClaim, replacePatientViewOnlyInClaimDetails } from './claimMapping';

abstract class ClaimsSummaryAdapter extends AbstractAdapter<ClaimsServiceContext> {
  /** The back end sends 404 for a member without claims. */
  handleClaimsSummaryError(error: unknown): ClaimsByType {
    if (hasStatus(error, 404)) return this.emptyClaimsData();
    throw error;
  }

  protected emptyClaimsData(): ClaimsByType {
    return { dental: [], medical: [], pharmacy: [], vision: [] };
  }
}

export class CommercialClaimsSummaryAdapter extends ClaimsSummaryAdapter {
  transformResponse({ claims }: ClaimsSummaryResponse): ClaimsByType {
    const byType = this.emptyClaimsData();
    for (const item of claims) {
      const code = item.clmClassCd?.code;
      // A class that the app does not know has no list, and must not cost the member the others.
      if (!isOfEnumType(Claims.ClaimTypeCode)(code)) continue;
      const listName = Claims.typeCodeMap[code];
      if (listName) byType[listName].push(getTransformedClaim(item, code));
    }
    return byType;
  }
}

export class TolvaClaimsSummaryAdapter extends ClaimsSummaryAdapter {
  transformResponse(body: ClaimsSummaryResponse): ClaimsByType {
    const hasPharmacy = this.context.features.isEnabled(ClaimsFeatures.PHARMACY_CLAIMS);
    return {
      ...this.emptyClaimsData(),
      medical: this.getClaims(body, Claims.ClaimTypeCode.MEDICAL),
      pharmacy: hasPharmacy ? this.getClaims(body, Claims.ClaimTypeCode.PHARMACY) : [],
    };
  }

  private getClaims({ claims }: ClaimsSummaryResponse, classCode: Claims.ClaimTypeCode): Claim[] {
    const prefix = capitalize(classCode.toLowerCase());
    const label = this.context.content.refineClaimsPage.patientViewOnly;
    return claims
      .filter(({ clmClassCd }) => clmClassCd?.name?.startsWith(prefix))
      .map((item) => getTransformedClaim(replacePatientViewOnlyInClaimDetails(item, label), classCode));
  }
}
