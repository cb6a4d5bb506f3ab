/*
 * Maps program ids to feature flags and uses that map to thin out a loaded list of programs. A
 * program stays if its id has no entry here or if its flag is among the enabled ones, so adding an
 * entry is what puts a program under a flag. The result is changed in place and handed back.
 */
import { Engagement } from '@core/models';

import { EngagementFeatures as Flag } from '../../contract';
import type { ProgramsResult } from '../data/types';

const { ProgramID } = Engagement;

const flagOf: Partial<Record<string, Flag>> = {
  [ProgramID.ADULT_HEALTH_RISK_ASSESSMENT]: Flag.PROGRAMS_ADULT_HEALTH_RISK_ASSESSMENT,
  [ProgramID.CHILD_HEALTH_RISK_ASSESSMENT]: Flag.PROGRAMS_CHILD_HEALTH_RISK_ASSESSMENT,
  [ProgramID.CHOOSE_HEALTHY]: Flag.PROGRAMS_CHOOSE_HEALTHY,
  [ProgramID.DENTAL_CARE_BENEFIT]: Flag.PROGRAMS_DENTAL_CARE_BENEFIT,
  [ProgramID.EMOTIONAL_WELLBEING_RESOURCES]: Flag.PROGRAMS_EMOTIONAL_WELLBEING_RESOURCES,
  [ProgramID.HEALTH_RISK_ASSESSMENT]: Flag.PROGRAMS_HEALTH_RISK_ASSESSMENT,
  [ProgramID.HEALTH_RISK_SCREENER]: Flag.PROGRAMS_HEALTH_RISK_SCREENER,
  [ProgramID.LIFELINE_CELLULAR_SERVICES]: Flag.PROGRAMS_LIFELINE_CELLULAR_SERVICES,
  [ProgramID.NURSE_HELP_LINE]: Flag.PROGRAMS_NURSE_HELP_LINE,
  [ProgramID.OHIO_RISE]: Flag.PROGRAMS_OHIO_RISE,
  [ProgramID.TAVRIN_COMMUNITY]: Flag.PROGRAMS_TAVRIN_COMMUNITY,
  [ProgramID.TRANSPORTATION_SERVICES_BENEFIT]: Flag.PROGRAMS_TRANSPORTATION_SERVICES_BENEFIT,
  [ProgramID.VISION_CARE_BENEFIT]: Flag.PROGRAMS_VISION_CARE_BENEFIT,
  [ProgramID.WEBMD_HEALTH_RISK_ASSESSMENT]: Flag.PROGRAMS_WEBMD_HEALTH_RISK,
  [ProgramID.YOUR_CARE_PLAN]: Flag.PROGRAMS_YOUR_CARE,
};

/** Takes the programs out of the result that the member's flags leave off. One without a flag stays. */
export function filterPrograms(result: ProgramsResult, enabledFlags: ReadonlySet<string>): ProgramsResult {
  // A missing list becomes an empty one. Fields of the result other than this one are left as they
  // came.
  result.displayPrograms = (result.displayPrograms ?? []).filter(({ id }) => {
    // The id is looked up in capitals, so "ohio_rise" and "OHIO_RISE" find the same entry.
    const flag = flagOf[id.toUpperCase()];
    return !flag || enabledFlags.has(flag);
  });
  return result;
}
