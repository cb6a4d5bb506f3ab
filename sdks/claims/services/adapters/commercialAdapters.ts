/*
 * Puts together the default set of adapters for the claims service, one for each kind of request
 * or answer. The two adapters for claim details and the claims summary receive the service
 * context, and the details adapter takes the label for hidden texts from it. The rest are built
 * without arguments. The draft adapters belong together: what claimDraftAdapter reads is what
 * submitClaimDraftAdapter later compares the member's corrections with.
 */
import type { ClaimsServiceContext } from '../ClaimsService';
import {
  CommercialElectronicFundTransferDetailsAdapter,
  CommercialEmailClaimRequirementsAdapter,
  CommercialFinancialSummaryAdapter,
  CommercialMemberDemographicsAdapter,
  CommercialTruePatientResponsibilityAdapter,
} from './accountAdapters';
import { CommercialClaimDraftAdapter } from './CommercialClaimDraftAdapter';
import { CommercialSubmitClaimDraftAdapter } from './CommercialSubmitClaimDraftAdapter';
import { CommercialClaimDetailsAdapter } from './detailsAdapters';
import { CommercialEobSummaryAdapter } from './eobAdapters';
import {
  CommercialGrendalLookUpAdapter,
  CommercialOnlineSubmittedClaimsAdapter,
  CommercialSupplementalPatientDetailsAdapter,
  CommercialValidateDiagnosisCodeAdapter,
  CommercialValidateProcedureCodeAdapter,
} from './submissionAdapters';
import { CommercialClaimsSummaryAdapter } from './summaryAdapters';
import {
  CommercialSubmitClaimAdapter,
  CommercialSubmitClaimFileAdapter,
  CommercialSubmitSupplementalClaimAdapter,
  CommercialSubmitSupplementalHealthScreeningAdapter,
} from './uploadAdapters';

/**
 * Every call builds new instances, so a context given here reaches only the set returned by that
 * call. The keys are the names by which callers pick an adapter, so renaming one breaks them.
 */
export const getDefaultAdapters = (context: ClaimsServiceContext) => ({
  claimDetailsAdapter: new CommercialClaimDetailsAdapter(context),
  claimDraftAdapter: new CommercialClaimDraftAdapter(),
  claimsSummaryAdapter: new CommercialClaimsSummaryAdapter(context),
  electronicFundTransferDetailsAdapter: new CommercialElectronicFundTransferDetailsAdapter(),
  emailClaimRequirementsAdapter: new CommercialEmailClaimRequirementsAdapter(),
  eobSummaryAdapter: new CommercialEobSummaryAdapter(),
  financialSummaryAdapter: new CommercialFinancialSummaryAdapter(),
  grendalLookUpAdapter: new CommercialGrendalLookUpAdapter(),
  memberDemographicsAdapter: new CommercialMemberDemographicsAdapter(),
  onlineSubmittedClaimsAdapter: new CommercialOnlineSubmittedClaimsAdapter(),
  submitClaimAdapter: new CommercialSubmitClaimAdapter(),
  submitClaimDraftAdapter: new CommercialSubmitClaimDraftAdapter(),
  submitClaimFileAdapter: new CommercialSubmitClaimFileAdapter(),
  submitSupplementalClaimAdapter: new CommercialSubmitSupplementalClaimAdapter(),
  submitSupplementalHealthScreeningAdapter: new CommercialSubmitSupplementalHealthScreeningAdapter(),
  supplementalPatientDetailsAdapter: new CommercialSupplementalPatientDetailsAdapter(),
  truePatientResponsibilityAdapter: new CommercialTruePatientResponsibilityAdapter(),
  validateDiagnosisCodeAdapter: new CommercialValidateDiagnosisCodeAdapter(),
  validateProcedureCodeAdapter: new CommercialValidateProcedureCodeAdapter(),
});

/**
 * Derived from the function, so an adapter added above appears here by itself. A set meant to
 * stand in for this one has to offer the same keys with compatible types.
 */
export type CommercialAdapters = ReturnType<typeof getDefaultAdapters>;
