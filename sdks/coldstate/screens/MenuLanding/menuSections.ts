/*
 * Turns the context into the sections of the menu before login. Small helpers make an entry's
 * `open` handler from a link, a screen or a content page; `section` then adds label, icon and tag
 * and drops hidden rows, and sections left empty go last. The result is a snapshot: it has to be
 * built again when the context or either option changes.
 */
import { handleLinkNavigation } from '@core/device';
import { AppUrl, Icon } from '@core/models';

import type { useColdStateContext } from '../../ColdStateContext';
import { ColdStateFeatures, ColdStateURLConfig, Screen } from '../../contract';
import { COLD_STATE_TAGS } from '../../tags';

const { NAVIGATION, NAVIGATION_PARAMS } = COLD_STATE_TAGS.ACTIONS;

export interface MenuEntry {
  /**
   * Only selects the icon at the end of the row; `open` decides where the entry leads.
   */
  external?: boolean;
  icon: Icon;
  /**
   * Puts a dot in place of the end icon.
   */
  notification?: boolean;
  /**
   * Carries its own target, so the code that handles a press needs no knowledge of routes.
   */
  open: () => void;
  /** An entry is shown unless this is false. */
  shown?: boolean;
  /**
   * Undefined for entries without an action tag, such as `debug`.
   */
  tag?: string;
  title: string;
}

/** The menu before login, without the entries and sections that do not apply. */
export function getMenuSections(
  context: ReturnType<typeof useColdStateContext>,
  { hasOfflineIdCards, showChangeState }: { hasOfflineIdCards: boolean; showChangeState: boolean },
) {
  const { content, features, logger, navigation, navigationHandler, state } = context;
  const { about, account, manageHealthcare, support } = content.menuLanding.sections;
  const { reroRaroLink } = manageHealthcare.menuScreens;
  // Login cannot help while the app is unavailable.
  const canLogIn = !context.appUnavailableErrorContext;

  // Both the caller's condition and `canLinkTo` must hold. `debug` passes no condition, so it
  // appears wherever the app can link to that address.
  const link = (action: AppUrl, shown = true, params?: object) => ({
    open: () => navigationHandler.linkTo({ action, params }),
    shown: shown && navigationHandler.canLinkTo(action),
  });
  // Sets no `shown`, so the row stays unless the caller adds a condition, as `changeMember` does.
  const screen = (name: Screen) => ({ open: () => navigation.navigate(name) });
  // `key` is both the route parameter and the lookup in `content.aboutUs`. A page without content
  // is hidden, as its link would only lead back to the menu.
  const page = (key: string, shown = true) => ({
    open: () => navigation.navigate(Screen.CONTENT_RENDERER, { key }),
    shown: shown && key in content.aboutUs,
  });
  // The address is resolved at the press, not while the menu is built, so a failure costs one log
  // entry and the menu still appears.
  const openWebsite = () =>
    void context.webviewUrlProvider.resolveUrl(ColdStateURLConfig.VISIT_WEBSITE).then(
      ({ uri }) => handleLinkNavigation(uri),
      (error: unknown) => logger.warn('failed to open the website', { error }),
    );

  // `NoInfer` makes `menuScreens` the only source of `Key`, so a row whose label is not in the
  // content fails to compile instead of showing an empty title.
  const section = <Key extends string>(
    { menuScreens, title }: { menuScreens: Record<Key, string>; title: string },
    rows: [
      label: NoInfer<Key>,
      icon: Icon,
      tag: string | undefined,
      entry: Omit<MenuEntry, 'icon' | 'tag' | 'title'>,
    ][],
  ) => ({
    data: rows
      .map(([key, icon, tag, entry]): MenuEntry => ({ ...entry, icon, tag, title: menuScreens[key] }))
      .filter(({ shown }) => shown !== false),
    title,
  });

  // Sections and rows appear in the order written here. `changeMember` needs a real choice: one
  // stored account hides it, two show it. `findCare` opens `reroRaroLink` when the content has one
  // and the list of plans otherwise.
  const sections = [
    section(account, [
      [
        'updateApp',
        Icon.DOWNLOAD,
        NAVIGATION.UPDATE_APP,
        { notification: true, open: context.updateApp, shown: context.appUpdateAvailable },
      ],
      [
        'changeMember',
        Icon.USER_MALE_CIRCLE,
        NAVIGATION.CHANGE_MEMBER_MENU,
        { ...screen(Screen.CHANGE_MEMBER), shown: state.storedAccounts.length > 1 },
      ],
      [
        'changeAccountType',
        Icon.MEMBERSHIP_CARD,
        NAVIGATION.CHANGE_ACCOUNT_TYPE,
        link(AppUrl.LOGIN, canLogIn, { hideStoredAccounts: true }),
      ],
      [
        'changeState',
        Icon.MARKER,
        NAVIGATION.CHANGE_STATE_MENU,
        link(AppUrl.LOGIN_STATE_SELECTION, canLogIn && showChangeState),
      ],
      ['debug', Icon.COMMERCIAL_DEVELOPMENT_MANAGEMENT, undefined, link(AppUrl.DEBUG)],
    ]),
    section(manageHealthcare, [
      ['savedIdCards', Icon.ID_CARD, NAVIGATION.OFFLINE_ID_CARDS, link(AppUrl.IDCARD_OFFLINE, hasOfflineIdCards)],
      [
        'findCare',
        Icon.STETHOSCOPE,
        NAVIGATION_PARAMS.FIND_A_DOCTOR_MENU,
        reroRaroLink ? { external: true, open: () => handleLinkNavigation(reroRaroLink) } : screen(Screen.FIND_DOCTOR),
      ],
      [
        'serviceCenters',
        Icon.HOSPITAL_3,
        undefined,
        link(AppUrl.QUILLON_SERVICE_CENTERS, features.isEnabled(ColdStateFeatures.COMMUNITY_SERVICE_CENTERS)),
      ],
    ]),
    section(support, [
      ['appLanguage', Icon.LANGUAGE, NAVIGATION.APP_LANGUAGE, screen(Screen.APP_LANGUAGE)],
      ['frequentQuestions', Icon.HELP, NAVIGATION_PARAMS.FREQUENTLY_ASKED_QUESTIONS_MENU, page('frequentQuestions')],
      [
        'technicalSupport',
        Icon.COMPUTER_SUPPORT,
        NAVIGATION_PARAMS.TECHNICAL_SUPPORT,
        screen(Screen.CONTACT_TECHNICAL_SUPPORT),
      ],
      [
        'visitWebsite',
        Icon.OVERVIEW_PAGES_3,
        NAVIGATION_PARAMS.VISIT_OUR_FULL_WEBSITE_MENU,
        { external: true, open: openWebsite },
      ],
    ]),
    section(about, [
      [
        'aboutUs',
        Icon.ABOUT,
        NAVIGATION_PARAMS.ABOUT_US_MENU,
        page('aboutUs', features.isEnabled(ColdStateFeatures.ABOUT_US)),
      ],
      ['privacyPolicy', Icon.LOCK, NAVIGATION_PARAMS.PRIVACY_POLICY_MENU, screen(Screen.PRIVACY_POLICY)],
      ['termsOfUse', Icon.DOCUMENT, NAVIGATION_PARAMS.TERMS_OF_USE, screen(Screen.TERMS_OF_USE)],
      ['nonDiscrimination', Icon.GROUPS, NAVIGATION_PARAMS.NONDISCRIMINATION, screen(Screen.NONDISCRIMINATION)],
      ['accessibility', Icon.WHEELCHAIR, NAVIGATION_PARAMS.ACCESSIBILITY_MENU, page('accessibility')],
      ['wasteFraudAbuse', Icon.ATTENTION, NAVIGATION_PARAMS.WASTE_FRAUD_AND_ABUSE_MENU, page('wasteFraudAbuse')],
    ]),
  ];

  // Keeps a title from standing over nothing: with one stored account, `appUpdateAvailable` false,
  // login unavailable and no debug link, the account section has no rows and is dropped.
  return sections.filter(({ data }) => data.length > 0);
}
