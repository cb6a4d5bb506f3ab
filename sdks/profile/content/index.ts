import { inBothLanguages } from '@core/content';

export { accountSettings, type AccountSettingsContent } from './accountSettings';

export const defaultContent = inBothLanguages((t) => ({ landing: { title: t('Profile', 'Perfil') } }));

export type ProfileContent = typeof defaultContent.EN;
