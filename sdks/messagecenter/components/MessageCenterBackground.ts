import { useUnreadCount } from '../hooks/useUnreadCount';
import { useMessageCenterContextOnly } from '../MessageCenterContext';

/** Keeps the app's badges up to date for as long as the member is signed in. */
export function MessageCenterBackground() {
  useUnreadCount(useMessageCenterContextOnly());
  return null;
}
