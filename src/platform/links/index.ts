import { createEmitter, type Unsubscribe } from '../emitter';
import { appLinks } from './appLinks';
import { systemLinks } from './systemLinks';

/** How the links begin that the system hands to this app. */
export const appLinkPrefixes = [`${appLinks.scheme}://`, ...appLinks.hosts.map((host) => `https://${host}`)];

const announced = createEmitter<string>();

export const links = {
  ...systemLinks,
  /** Links opened while the app runs. */
  onUrl(listener: (url: string) => void): Unsubscribe {
    const subscriptions = [systemLinks.onUrl(listener), announced.subscribe(listener)];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  },
  /** Tells every `onUrl` listener of a link as if the system had delivered it. */
  announce: announced.emit,
};
