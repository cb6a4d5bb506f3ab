/*
 * Builds the callbacks with which a program's detail page reports its presses and its display.
 * Programs of the well-being coach have fixed tags, looked up by id; other programs get a tag put
 * together from the common prefix, the title and the link text. Every report goes to the
 * engagement tracker under the program detail route.
 */
import { EngagementRoutes } from '../../contract';
import { getEngagement } from '../../core/Engagement';
import { TAVRIN_ANALYTICS } from '../../tags';
import type { ProgramUIModel } from '../data/types';

const PROGRAM_ID_LYRA = 'LYRA_EAP';
const PROGRAM_ID_LANTERN = 'LANT';
const PROGRAM_ID_CARRUM = 'CARRUM';

/** The well-being coach: an app, a person, or both. */
export enum WBCProgramID {
  LARK = 'LARK',
  WBC = 'WBC',
  WBCLARK = 'WBCLARK',
}

export const WellBeingCoachAnalytics = {
  PROGRAMS_WBC: 'Programs - Well-being Coach',
  WBC_CLASSIC: 'tavrin | programs | well-being coach | classic',
  WBC_CLASSIC_CHAT_BUTTON: 'Programs - Well-Being Coach Classic - Chat Button',
  WBC_CLASSIC_PHONE_BUTTON: 'Programs - Well-Being Coach Classic - Phone Button',
  WBC_DIGITAL: 'tavrin | programs | well-being coach | digital',
  WBC_DIGITAL_OPEN_LARK_BUTTON: 'Programs - Well-Being Coach Digital - Open Lark Button',
  WBC_TOTAL: 'tavrin | programs | well-being coach | total',
  WBC_TOTAL_CHAT_BUTTON: 'Programs - Well-Being Coach Total - Chat Button',
  WBC_TOTAL_OPEN_LARK_BUTTON: 'Programs - Well-Being Coach Total - Open Lark Button',
  WBC_TOTAL_PHONE_BUTTON: 'Programs - Well-Being Coach Total - Phone Button',
  WBC_TOTAL_SEND_BUTTON: 'Programs - Well-Being Coach Total - Send Button',
} as const;

const Tags = WellBeingCoachAnalytics;

type CoachTag = 'chat' | 'open' | 'phone' | 'send' | 'state';

/**
 * A coach lacks tags for the buttons it does not offer, and its callbacks then stay silent: LARK
 * has none for chat, phone or send, WBC none for open or send.
 */
const coachTags: Partial<Record<string, Partial<Record<CoachTag, string>>>> = {
  [WBCProgramID.LARK]: { open: Tags.WBC_DIGITAL_OPEN_LARK_BUTTON, state: Tags.WBC_DIGITAL },
  [WBCProgramID.WBC]: {
    chat: Tags.WBC_CLASSIC_CHAT_BUTTON,
    phone: Tags.WBC_CLASSIC_PHONE_BUTTON,
    state: Tags.WBC_CLASSIC,
  },
  [WBCProgramID.WBCLARK]: {
    chat: Tags.WBC_TOTAL_CHAT_BUTTON,
    open: Tags.WBC_TOTAL_OPEN_LARK_BUTTON,
    phone: Tags.WBC_TOTAL_PHONE_BUTTON,
    send: Tags.WBC_TOTAL_SEND_BUTTON,
    state: Tags.WBC_TOTAL,
  },
};

/**
 * Tests the enum's keys, not its values, so each key must stay equal to its id. Own keys only, so
 * an id such as "toString" is false.
 */
export const isWellBeingCoach = (programId: string | undefined): boolean =>
  programId !== undefined && Object.hasOwn(WBCProgramID, programId);

const partners: Partial<Record<string, string>> = {
  [PROGRAM_ID_CARRUM]: 'Carrum - ',
  [PROGRAM_ID_LANTERN]: 'Lantern - ',
  [PROGRAM_ID_LYRA]: 'Lyra - ',
};

const PREFIX = TAVRIN_ANALYTICS.ACTION.programDetail;

/** What the page of a program reports. */
export function programAnalytics({ id, title }: Pick<ProgramUIModel, 'id' | 'title'>) {
  const track = (tag: string | undefined) => {
    if (tag) getEngagement().track(EngagementRoutes.PROGRAM_DETAIL, tag);
  };
  const own = coachTags[id];
  return {
    infoItemPDFLinkAnalytics: (programTitle = '', itemTitle = '') =>
      track(`${PREFIX} - ${programTitle} - ${itemTitle} PDF`),
    // WBC has no open tag, so its button gets the composed one, like that of an ordinary program.
    programButtonAnalytics: (linkText = '') => track(own?.open ?? `${PREFIX} - ${title} - ${linkText}`),
    // For CARRUM and "Visit" the tag ends in " - Carrum - Visit Link"; an id without a partner
    // leaves that part out.
    programLinkAnalytics: (linkText = '') => track(`${PREFIX} - ${partners[id] ?? ''}${linkText} Link`),
    tavrinCommunityButtonAnalytics: (programTitle = '', linkText = '') =>
      track(`${PREFIX} - ${programTitle} - ${linkText} Button`),
    wbcChatAnalytics: () => track(own?.chat),
    wbcPhoneAnalytics: () => track(own?.phone),
    wbcSendAnalytics: () => track(own?.send),
    // Bypasses track because a state needs the fourth argument; the third is left undefined to
    // reach it.
    wbcState: () => {
      if (own?.state) getEngagement().track(EngagementRoutes.PROGRAM_DETAIL, own.state, undefined, 'trackState');
    },
  };
}
