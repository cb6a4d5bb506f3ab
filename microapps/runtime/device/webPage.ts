import { system } from '@platform/system';

/** Whether the app runs as a web page. A browser that plays a phone does not count. */
export const isWebPage = () => system.isWebPage;
