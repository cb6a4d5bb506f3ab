import type { Language } from '@core/models';

const EN = { landing: { title: 'Profile' } };

export type ProfileContent = typeof EN;

export const defaultContent: Record<Language, ProfileContent> = { EN, ES: { landing: { title: 'Perfil' } } };
