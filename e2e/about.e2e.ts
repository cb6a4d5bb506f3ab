/*
 * Walks the about pages once in each language: from the privacy policy down to the notice, back in
 * two steps, and on to the last page.
 */
import { test } from './support/test';

for (const [language, member] of [
  ['EN', 'maria.alvarez'],
  ['ES', 'tanya.brooks'],
] as const) {
  test(`About, privacy and a sub-section in ${language}`, async ({ app }) => {
    app.language = language;
    await app.signIn(member, '/about');
    await app.pressId('about.aboutLanding.PrivacyPolicy');
    await app.sees(app.say('Privacy Policy', 'Política de privacidad'));

    await app.press(app.say('HIPAA Notice of Privacy Practices', 'Aviso de prácticas de privacidad de HIPAA'));
    await app.sees(app.say('Notice of Privacy Practices in Spanish', 'Aviso de prácticas de privacidad en español'));
    await app.back();
    await app.sees(app.say('Contacting You', 'Maneras de contactarlo'));
    await app.back();

    await app.pressId('about.aboutLanding.AboutUs');
    // The text has to end in a dash and the current year, which is computed so that the test holds
    // in any year.
    await app.sees(new RegExp(`–${new Date().getFullYear()}$`));
  });
}
