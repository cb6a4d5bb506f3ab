export enum ProgramId {
  ADULT_HEALTH_RISK_ASSESSMENT = 'HRAA',
  BREVANT_HEALTH_RISK_ASSESSMENT = 'BHRA',
  CHILD_HEALTH_RISK_ASSESSMENT = 'HRAC',
  HRA_FORM = 'HRAFORM',
  NURSE_HELP_LINE = '247NRSLN',
  TAVRIN_COMMUNITY = 'TVOM',
}

/** The programs whose page depends on what the member can earn. */
export enum ProgramDetailOverride {
  HOUSE_CALL_PROGRAM = 'HCP',
}

/** Which version of its page such a program has, where the editors have written one. */
export const programDetailOverrideVersion: Partial<Record<string, string>> = {
  [ProgramDetailOverride.HOUSE_CALL_PROGRAM]: 'V2',
};
