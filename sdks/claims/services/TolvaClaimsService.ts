import { summaryWindow } from './adapters/dates';
import { TolvaClaimDetailsAdapter } from './adapters/detailsAdapters';
import { documentOf } from './adapters/eobAdapters';
import { TolvaClaimsSummaryAdapter } from './adapters/summaryAdapters';
import { ClaimsService, type ClaimsServiceContext } from './ClaimsService';
import { GET_CLAIM_DETAILS, GET_CLAIMS_EOB, GET_CLAIMS_SUMMARY } from './endpoints';
import type { ClaimDetailsRecord, ClaimEobRequest, ClaimsByType } from './types';

type Adapters = ReturnType<typeof TolvaClaimsService.getDefaultAdapters>;

export class TolvaClaimsService extends ClaimsService {
  private readonly adapters: Adapters;

  constructor(context: ClaimsServiceContext, adapters?: Partial<Adapters>) {
    super(context);
    this.adapters = { ...TolvaClaimsService.getDefaultAdapters(context), ...adapters };
  }

  static getDefaultAdapters(context: ClaimsServiceContext) {
    return {
      claimDetailsAdapter: new TolvaClaimDetailsAdapter(context),
      claimsSummaryAdapter: new TolvaClaimsSummaryAdapter(context),
    };
  }

  async getClaimsSummary(): Promise<ClaimsByType> {
    const adapter = this.adapters.claimsSummaryAdapter;
    const { start, end } = summaryWindow();
    try {
      return adapter.transformResponse(
        await this.serviceProvider.callService(GET_CLAIMS_SUMMARY.setParams({ clmStartDt: start, clmEndDt: end })),
      );
    } catch (error) {
      return adapter.handleClaimsSummaryError(error);
    }
  }

  async getClaimDetails({ claimNumber }: { claimNumber: string }): Promise<ClaimDetailsRecord> {
    const [claimsSummary, claimDetailsServiceResponse] = await Promise.all([
      this.getClaimsSummary(),
      this.serviceProvider.callService(GET_CLAIM_DETAILS.setParams({ claimUid: claimNumber })),
    ]);
    return this.adapters.claimDetailsAdapter.transformResponse({
      claimDetailsServiceResponse,
      claimId: claimNumber,
      claimsSummary,
    });
  }

  async getClaimEob({ eobId }: ClaimEobRequest): Promise<string> {
    return documentOf(await this.serviceProvider.callService(GET_CLAIMS_EOB.setParams({ documentId: eobId })));
  }
}
