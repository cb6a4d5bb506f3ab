export * as Login from './login';
export * as Registration from './registration';

/** What login or registration must do after the first factor. */
export enum MultifactorAction {
  AUTHENTICATE = 'AUTHENTICATE',
  CONTINUE = 'CONTINUE',
  STRICT_AUTHENTICATE = 'STRICT_AUTHENTICATE',
}

/** The statuses of a threat assessment that ask for a second factor. */
export enum ThreatAssessmentStatus {
  AUTHENTICATE = 'AUTHENTICATE',
  TWO_FACTOR = 'TWO_FACTOR',
}

export enum SuggestedAction {
  STOP = 'STOP',
  TWO_FACTOR = 'TWO_FACTOR',
}

export enum TermsOfUseType {
  TERMS_AND_CONDITIONS = 'TERMS_AND_CONDITIONS',
}

export function getThreatType(status: string | undefined): MultifactorAction {
  return status === ThreatAssessmentStatus.AUTHENTICATE || status === ThreatAssessmentStatus.TWO_FACTOR
    ? MultifactorAction.AUTHENTICATE
    : MultifactorAction.CONTINUE;
}
