/*
 * Mounts a drawer for each message the hook returns and opens only the current one, which lets an
 * answered drawer stay mounted while it closes.
 */
import { InAppNotificationDrawer } from './InAppNotificationDrawer';
import { useInAppNotificationContainer } from './useInAppNotificationContainer';

/** Shows the first waiting messages, one after the other. */
export function InAppNotificationContainer() {
  const { current, messages, onNext } = useInAppNotificationContainer();
  // With no current message, none of the drawers is open.
  return messages.map((message) => (
    <InAppNotificationDrawer
      key={message.id}
      isShowMessage={message === current}
      message={message}
      showNextMessage={() => onNext(message)}
    />
  ));
}
