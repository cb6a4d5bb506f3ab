import { html } from 'hono/html';

import { fullName, type Account } from '../members';
import { page } from '../web/page';

const TEXTS = {
  en: {
    title: 'Log in',
    demoMembers: 'Choose a demo member',
    ownAccount: 'Or use a username and password',
    username: 'Username',
    password: 'Password',
    forgotUsername: 'Forgot your username?',
    forgotPassword: 'Forgot your password?',
    refused: 'That username and password don’t match an account.',
    locked: 'This account is locked. Reset your password to unlock it.',
  },
  es: {
    title: 'Iniciar sesión',
    demoMembers: 'Elija un miembro de demostración',
    ownAccount: 'O use un nombre de usuario y una contraseña',
    username: 'Nombre de usuario',
    password: 'Contraseña',
    forgotUsername: '¿Olvidó su nombre de usuario?',
    forgotPassword: '¿Olvidó su contraseña?',
    refused: 'Ese nombre de usuario y esa contraseña no corresponden a ninguna cuenta.',
    locked: 'Esta cuenta está bloqueada. Restablezca su contraseña para desbloquearla.',
  },
};

export interface LoginPageProps {
  language: keyof typeof TEXTS;
  demoAccounts: Account[];
  username?: string;
  problem?: 'refused' | 'locked';
}

export function loginPage({ language, demoAccounts, username = '', problem }: LoginPageProps) {
  const texts = TEXTS[language];
  return page(
    texts.title,
    html`${problem && html`<p role="alert">${texts[problem]}</p>`}
      <h2>${texts.demoMembers}</h2>
      <form method="post">
        ${demoAccounts.map(
          (account) =>
            html`<button class="card" name="demo" value="${account.username}">
              <strong>${fullName(account)}</strong> <span class="quiet">${account.story[language]}</span>
            </button>`,
        )}
      </form>
      <h2>${texts.ownAccount}</h2>
      <form method="post">
        <label>${texts.username}<input name="username" value="${username}" autocapitalize="none" required /></label>
        <label>${texts.password}<input name="password" type="password" required /></label>
        <button>${texts.title}</button>
      </form>
      <p><a href="/login/forgot-username">${texts.forgotUsername}</a></p>
      <p><a href="/login/forgot-password">${texts.forgotPassword}</a></p>`,
    language,
  );
}
