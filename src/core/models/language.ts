export type Language = 'EN' | 'ES';

export type Locale = 'en-US' | 'es-US';

export const localeOf = (language: string | undefined): Locale => (language === 'ES' ? 'es-US' : 'en-US');
