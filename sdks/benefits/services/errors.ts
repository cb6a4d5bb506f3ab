/*
 * Defines an error class for each kind of failed benefits request, so that callers can tell them
 * apart and still reach the original failure as the cause. failAs turns such a class into a
 * rejection handler.
 */
import { CustomError, WrappingError } from '@core/errors';

/**
 * Makes a new base class on each call, so errors with different labels share only WrappingError
 * and its ancestors.
 */
const labelled = (label: string) =>
  class extends WrappingError {
    constructor(cause: unknown) {
      super(label, cause);
    }
  };

export class AnnualNoticeOfChangeDocumentsError extends labelled('AnnualNoticeOfChangeDocumentsError') {}
export class BenefitDetailError extends labelled('BenefitDetailError') {}
export class DownloadPdfDocumentError extends labelled('DownloadPdfDocumentsError') {}
export class ExcludedServiceError extends labelled('ExcludedServiceError') {}
export class NssPlanProgressError extends labelled('NssPlanProgressError') {}
export class OnboardingWelcomeVideoUrlError extends labelled('OnboardingWelcomeVideoUrlError') {}
export class PharmacyPlanProgressError extends labelled('pharmacyPlanProgressError') {}
export class PlanDocumentError extends labelled('PlanDocumentError') {}
export class PlanSummaryError extends labelled('PlanSummaryError') {}
export class VisionBenefitError extends labelled('VisionBenefitError') {}
export class VisionServiceError extends labelled('visionServiceLimitError') {}

/**
 * Takes an options object, so a failure goes in as { cause } and not bare, as failAs would pass
 * it.
 */
export class PlanProgressError extends CustomError {
  constructor(options?: ErrorOptions) {
    super('PlanProgressError', options);
  }
}

/** For `.catch`: fails again, with the failure as the cause of a `Wrapper`. */
export const failAs =
  (Wrapper: new (cause: unknown) => Error) =>
  (cause: unknown): never => {
    throw new Wrapper(cause);
  };
