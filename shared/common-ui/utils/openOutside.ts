import { openLink } from '@core/device';
import { consoleLog } from '@core/utils';

/** For a press on a link from content: one that is refused or cannot be opened leaves the screen as it is. */
export function openOutside(url: string): void {
  openLink(url).catch((error: unknown) => consoleLog.warn('Failed to open link', error));
}
