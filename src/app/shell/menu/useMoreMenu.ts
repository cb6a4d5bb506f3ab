/*
 * Turns the configured menu into what the screen draws: sections of entries that can be pressed,
 * each with its action and badge, plus the family avatars and the sign-out handler. An item passes
 * through getAction first and is dropped if nothing can carry it out, then gets its badge and a
 * tracked onPress. Counts come from the notifications context, and the effects leave through
 * navigationHandler, the event bus or the actions of useFamilyMenu.
 */
import { use } from 'react';

import { type MenuItem, MenuItemId } from '@context/shared/menu';
import { AppEvent, AuthEvent, CommonModalEvent, eventBus } from '@core/events';
import { formatLabel } from '@core/format';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { useFamilyMenu } from '../../features/familyaccounts/useFamilyMenu';
import { AppInitContext, useTavrinContext } from '../../state';
import { countNotificationsForGroup, NotificationGroup } from '../notifications/notifications';
import { useNotificationsContext } from '../notifications/useNotifications';

/**
 * A configured item with its behaviour resolved; an entry exists only if it has something to do
 * when pressed.
 */
export interface MenuEntry extends MenuItem {
  badge?: { count: number; label: string };
  onPress: () => void;
}

/**
 * An item missing here has no group, which counts as 0 and so shows no badge.
 */
const badgeGroups: Partial<Record<MenuItemId, NotificationGroup>> = {
  [MenuItemId.CARE_COORDINATOR_CHAT]: NotificationGroup.CARE_COORDINATOR_MESSAGE,
  [MenuItemId.DOWNLOAD_APP]: NotificationGroup.APP_UPDATE,
  [MenuItemId.MANAGE_APPOINTMENTS]: NotificationGroup.FIND_CARE_APPOINTMENTS,
  [MenuItemId.MESSAGE_CENTER]: NotificationGroup.MESSAGE_CENTER,
};

/** For an entry that shares its screen with another. */
const entryParams: Partial<Record<MenuItemId, object>> = {
  [MenuItemId.CARE_COORDINATOR_CHAT]: { careCoordinator: true, livePerson: true },
};

export function useMoreMenu() {
  const { businessContext, content, navigationHandler } = useTavrinContext();
  const { appUpdateAvailable } = use(AppInitContext);
  const notifications = useNotificationsContext();
  const familyMenu = useFamilyMenu();
  const { logger, metrics } = businessContext;

  // The entries that the menu carries out itself. One without an action is not offered.
  const ownActions: Partial<Record<MenuItemId, () => void>> = {
    ...familyMenu.actions,
    [MenuItemId.DOWNLOAD_APP]: appUpdateAvailable ? () => eventBus.emit(AppEvent.UPDATE_APP) : undefined,
  };

  // An undefined result means that the item is not offered. That happens to a path that cannot be
  // linked to, and to an item without a path that has no entry in ownActions, such as DOWNLOAD_APP
  // while no update is available.
  function getAction({ id, path }: MenuItem) {
    if (!path) return ownActions[id];
    if (!navigationHandler.canLinkTo(path)) return undefined;
    return () => navigationHandler.linkTo({ action: path, params: entryParams[id] });
  }

  // The label is what a screen reader says in place of the bare number. It is composed even for 0,
  // but then the whole badge is left out.
  function getBadge({ id }: MenuItem) {
    const count = countNotificationsForGroup(notifications, badgeGroups[id]);
    const { badgeCountAccessibilityLabel, messageCenterBadgeAccessibilityLabel } = content.menuConfig;
    const label =
      id === MenuItemId.MESSAGE_CENTER
        ? `${count} ${messageCenterBadgeAccessibilityLabel}`
        : formatLabel(badgeCountAccessibilityLabel, { badgeCount: count });
    return count > 0 ? { count, label } : undefined;
  }

  // Returns a list of none or one, so that flatMap drops items without an action in the same pass.
  // The press is tracked before the action runs, as the action may leave the screen.
  function toEntries(item: MenuItem): MenuEntry[] {
    const action = getAction(item);
    if (!action) return [];
    const onPress = () => {
      metrics.trackAction(item.analyticsTag);
      action();
    };
    return [{ ...item, badge: getBadge(item), onPress }];
  }

  // Runs only from the confirm button of the popup below. The tracking and the log entry come
  // before the LOGOUT event, while the member's session still stands.
  function signOut() {
    metrics.trackAction(ONE_TAVRIN_ANALYTICS.ACTIONS.SIGN_OUT);
    logger.warn('logout by user (menu)', { session: true, remote: true });
    eventBus.emit(AuthEvent.LOGOUT, { userInteraction: true });
  }

  // Only asks for confirmation; the cancel button has no handler, so it changes nothing here.
  function onSignOutPress() {
    const { title, body, cancel, confirm } = content.confirmLogout;
    eventBus.emit(CommonModalEvent.SHOW, {
      title,
      message: body,
      buttons: [
        { text: cancel, style: 'cancel' },
        { text: confirm, onPress: signOut },
      ],
    });
  }

  // A section whose items were all dropped goes too, or its header would open onto an empty card.
  const sections = businessContext
    .getHotMenu()
    .map((section) => ({ ...section, entries: section.menuItems.flatMap(toEntries) }))
    .filter(({ entries }) => entries.length > 0);

  // The avatars are another way to press this entry.
  const switchEntry = sections
    .flatMap(({ entries }) => entries)
    .find(({ id }) => id === MenuItemId.SWITCH_FAMILY_ACCOUNTS);
  // Reusing the entry's own onPress gives both ways the same tracking and action. If the entry was
  // not offered, this is undefined and no avatars are drawn.
  const familyAvatars = switchEntry && { avatars: familyMenu.avatars, onPress: switchEntry.onPress };

  return { familyAvatars, familyDrawers: familyMenu.drawers, onSignOutPress, sections };
}
