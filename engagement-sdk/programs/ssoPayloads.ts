/*
 * Adds a program's values to the payload of a link before it is opened. The two completing
 * functions write into the payload they are given and return that same object, so a caller that
 * must keep its link intact passes it through toPayload first. Without a program the payload comes
 * back unchanged.
 */
import { Engagement } from '@core/models';

import type { ProgramUIModel, SsoNavigationPayload } from './data/types';

const valuesOf = ({ hasLark, hrsProgramCd, sso, staticUrl }: ProgramUIModel) => ({
  hasLark,
  hrsProgramCd,
  sso,
  staticUrl,
});

/** Completes the link of a program's card. */
export function getProgramDashboardSsoPayload(
  payload: SsoNavigationPayload,
  program?: ProgramUIModel,
): SsoNavigationPayload {
  if (!program) return payload;
  // The params already on the link stay, except that apiParams and displayProgId are replaced by
  // the program's.
  const additionalParams = { ...payload.additionalParams, apiParams: valuesOf(program), displayProgId: program.id };
  return Object.assign(payload, { additionalParams });
}

/** Completes a link on a program's page. */
export function getProgramSsoPayload(payload: SsoNavigationPayload, program?: ProgramUIModel): SsoNavigationPayload {
  if (!program) return payload;
  const { channelInquiryProgramCd, channelInquiryProgramDesc, content, id } = program;
  // For this one program the link's own params are dropped, and the vendor is taken from the first
  // of its links. Other programs keep theirs and get the inquiry code and topic inside apiParams.
  const additionalParams =
    id === Engagement.ProgramID.SMART_SHOPPER
      ? { displayProgId: content?.displayId, vendorName: content?.ssoLinks?.[0]?.ssoVendorName }
      : {
          ...payload.additionalParams,
          apiParams: {
            ...valuesOf(program),
            programCode: channelInquiryProgramCd,
            topic: channelInquiryProgramDesc,
          },
        };
  return Object.assign(payload, { additionalParams });
}

/** Only what opens the link, in a record of its own. */
export const toPayload = ({ additionalParams, ssoSubType, ssoType, url }: SsoNavigationPayload) => ({
  additionalParams,
  ssoSubType,
  ssoType,
  url,
});
