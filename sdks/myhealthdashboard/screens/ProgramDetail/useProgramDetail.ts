/*
 * Gathers what the program page needs: the program, its detail, the chat hours and the handlers
 * for its buttons. The programs are read first, because the chat info found there decides whether
 * chat hours are wanted. A vendor's program is matched by title or vendor code, and the others by
 * id.
 */
import { AppUrl, Engagement } from '@core/models';
import { handleSSONavigation } from '@core/navigation';
import { readOr, useAsyncResource, useAsyncResourceWhen } from '@core/sdk';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { Program } from '../../services/programs/types';

type ProgramLink = NonNullable<Program['links']>[number];

export function useProgramDetail(programId: string) {
  const { content, navigationHandler, programsService, styles } = useMyHealthDashboardContext('programDetail');
  const [readPrograms] = useAsyncResource(programsService.getAllPrograms);
  const [readDetail] = useAsyncResource(programsService.getProgramDetail, programId);
  const { programs, vendorPrograms } = readPrograms();
  const program = programs.find(({ id }) => id === programId);

  const {
    channelInquiryProgramCd: programCode,
    channelInquiryProgramDesc: topic,
    isChatAvailable,
  } = program?.chatInfo ?? {};
  // The chat needs an available channel, a program code and an app that can link to the chatbot.
  // As a code is required here, the fallback in the next line is used only when hasChat is false.
  const hasChat = Boolean(isChatAvailable && programCode) && navigationHandler.canLinkTo(AppUrl.CHATBOT);
  const [readChatHours] = useAsyncResourceWhen(hasChat, programsService.getChatHours, programCode ?? '');
  // The chat is of use without them.
  const chatHours = (readOr(readChatHours, undefined) ?? []).map(({ closeTime, openTime, scheduleDay, timeZone }) => ({
    closes: closeTime,
    days: scheduleDay,
    opens: openTime,
    timezone: timeZone,
  }));

  return {
    chatHours,
    content,
    detail: readDetail(),
    hasChat,
    onChatPress: () =>
      handleSSONavigation(navigationHandler, {
        additionalParams: { apiParams: { programCode, topic } },
        ssoType: Engagement.SsoType.ChatLink,
      }),
    // The names shift by one step: the link's type becomes ssoType, and its own ssoType becomes
    // ssoSubType.
    onLinkPress: ({ ssoType: ssoSubType, type: ssoType, url }: ProgramLink) =>
      handleSSONavigation(navigationHandler, {
        additionalParams: { displayProgId: programId },
        ssoSubType,
        ssoType,
        url,
      }),
    program,
    styles,
    vendorProgram: vendorPrograms.find(({ title, vendorCode }) => [title, vendorCode].includes(programId)),
  };
}
