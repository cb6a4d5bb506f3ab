import type { Language } from '@core/models';

export { accountSettings, type AccountSettingsContent } from './accountSettings';

const EN = { landing: { title: 'Profile' } };

export type ProfileContent = typeof EN;

export const defaultContent: Record<Language, ProfileContent> = { EN, ES: { landing: { title: 'Perfil' } } };
