/*
 * Opens the ID card from the menu, saves all cards and photographs one, with menu and button texts
 * in the language that the app has at the time.
 */
import { expect } from '@playwright/test';

import type { App } from './App';

export async function openIdCard(app: App): Promise<void> {
  await app.menu(app.say('ID Card', 'Tarjeta de identificación'));
}

export async function saveAllIdCards(app: App): Promise<void> {
  await app.press(app.say('Save all cards', 'Guardar todas las tarjetas'));
  await app.sees(app.say('Saved to this phone', 'Se guardó en este teléfono'));
}

/**
 * Needs the camera to be open already, and stops at the review with the photo not yet added.
 */
export async function takePhoto(app: App): Promise<void> {
  await expect(app.byId('cameraView.camera')).toBeVisible();
  await app.pressId('cameraView.capture');
  await expect(app.byId('healthPass.review.add')).toBeVisible();
}
