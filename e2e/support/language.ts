import type { App } from './App';

/** Chooses the other language, away from what is open. */
export async function speak(app: App, language: 'English' | 'Español'): Promise<void> {
  await app.link('/applanguage');
  await app.press(language);
  app.language = language === 'English' ? 'EN' : 'ES';
}
