/*
 * Walks the ID card micro app, whose test ids share one prefix and whose actions mostly open
 * dialogs. The first walk goes from dialog to dialog, saves the cards, signs out and looks at them
 * again, so its stops build on each other. Some stops choose their button by the width of the
 * window, because the same walks also run in `wideLayouts`.
 */
import type { App } from '../support/App';
import { openIdCard } from '../support/idCard';
import { isWide } from '../support/phone';
import type { TourWalk } from './types';

/**
 * For example, `id('actionButtons-email-button')` gives `idcard-actionButtons-email-button`.
 */
const id = (name: string) => `idcard-${name}`;
/**
 * Builds a stop that first closes the dialog left by the stop before. It cannot serve where none
 * is open, which is why "Email" presses its button directly.
 */
const openDialog = (button: string) => async (app: App) => {
  // Dialogs word their way out differently. The anchors keep longer labels that merely contain one
  // of these words from matching.
  await app.press(app.say(/^(Cancel|Close|Not now)$/, /^(Cancelar|Cerrar|Ahora no)$/));
  await app.pressId(id(button));
};

export const idCardMicroApp: TourWalk[] = [
  {
    name: 'ID card micro app',
    member: 'carla.reyes',
    exceptions: [
      {
        finding: /chip-(all|c9901)\): does nothing/,
        reason: 'These chips are chosen already, and one always stays chosen.',
      },
    ],
    stops: [
      { screen: 'ID cards', go: openIdCard },
      { screen: 'Email', go: (app) => app.pressId(id('actionButtons-email-button')) },
      { screen: 'Fax', go: openDialog('actionButtons-fax-button') },
      { screen: 'Mail', go: openDialog('actionButtons-mail-to-me-button') },
      { screen: 'Save one', go: openDialog('actionButtons-download-cold-state-button') },
      { screen: 'Wallet', go: openDialog('idCardActionButtons-add-to-wallet-button') },
      {
        screen: 'Enlarged',
        // The width is known only once there is an app, so the step is built inside `go` and
        // called at once.
        go: (app) => openDialog(isWide(app) ? 'displayIdCard-zoom-button' : 'normalCardsContent-image-pressable')(app),
      },
      { screen: 'Go paperless', go: openDialog('idCardLanding-go-digital.button') },
      {
        screen: 'Save',
        go: (app) =>
          openDialog(
            isWide(app)
              ? 'actionButtons-download-cold-state-button'
              : 'idCardActionButtons-id-card-without-sign-in-button',
          )(app),
      },
      {
        screen: 'Saved',
        async go(app) {
          // Accepts either wording, since the wide and the narrow layout reach this dialog through
          // different buttons.
          await app.press(app.say(/^Save (all ID cards|now)$/, /^Guardar (todas las tarjetas|ahora)$/));
          await app.sees(app.say('without logging in.', 'sin iniciar sesión.'));
        },
      },
      {
        screen: 'Saved cards, signed out',
        async go(app) {
          // Signing out has to follow the saving, since the button pressed next belongs to the
          // signed-out app and shows the saved card.
          await app.signOut();
          await app.press(app.say('View saved ID card', 'Ver tarjeta guardada'));
        },
      },
      { screen: 'Remove', go: (app) => app.pressId(id('idCardActionButtons-remove-saved-id-card-link')) },
    ],
  },
  {
    name: 'ID card micro app, next year',
    member: 'devon.pike',
    stops: [
      { screen: 'Card alerts', go: openIdCard },
      { screen: 'Future', go: (app) => app.tab(app.say('Future', 'Futuras')) },
    ],
  },
  {
    name: 'ID card micro app, drawn card',
    member: 'grace.whitlock',
    flags: { LUMENO_IDCARD: true },
    stops: [{ screen: 'Drawn card', go: openIdCard }],
  },
];
