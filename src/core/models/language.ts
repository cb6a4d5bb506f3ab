export type Language = 'EN' | 'ES';

export type Locale = 'en-US' | 'es-US';
