import { links } from './links';
import { settings } from './settings';
import { system } from './system';

export const openAppStorePage = (): Promise<void> => links.open(system.select(settings.appStoreUrls));
