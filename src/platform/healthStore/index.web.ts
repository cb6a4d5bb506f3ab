/*
 * Plays the phone's health store in a browser: a dialog stands in for the permission sheet, and
 * its result is kept in module state until the page is reloaded. `requestAccess` replaces that
 * state and `getAccess` reads it.
 */
import { element, showDialog } from '../browser/dialog';
import { simulatedDevice } from '../browser/simulatedDevice';
import { system } from '../system';
import { openSystemScreen } from '../windows/systemScreen';
import { type HealthDataType, healthDataTypes, type HealthStore } from './types';

export { type HealthDataType, healthDataTypes } from './types';

const name = () => (system.isIOS ? 'Apple Health' : 'Health Connect');

/**
 * Replaced as a whole, never added to: a later refusal takes earlier grants away.
 */
let access: readonly HealthDataType[] = [];

/** Lists what the app wants to read, each with a box, as the phones do. */
async function ask(): Promise<HealthDataType[]> {
  const boxes = healthDataTypes.map((type) => ({ box: element('input', { type: 'checkbox', checked: true }), type }));
  const content = element('div');
  for (const { box, type } of boxes) {
    const label = element('label', { textContent: ` ${type}` });
    label.style.cssText = 'display: flex; gap: 12px; align-items: center; min-height: 44px; font-size: 17px';
    // Inside its label, the box is also toggled by a click on the text.
    label.prepend(box);
    content.append(label);
  }
  const message = 'A phone would ask here what the app may read.';
  const buttons = ["Don't allow", 'Allow'];
  // 1 is the index of "Allow"; any other result allows nothing, whatever is ticked.
  if ((await showDialog({ title: name(), message, content, buttons })) !== 1) return [];
  // The boxes are read only now, so "Allow" with sleep unticked gives nutrition, steps and weight.
  return boxes.filter(({ box }) => box.checked).map(({ type }) => type);
}

export const healthStore: HealthStore = {
  isAvailable: async () => simulatedDevice().hasHealthStore,
  getAccess: async () => access,
  async requestAccess() {
    access = await openSystemScreen(ask);
    return access;
  },
  async openSettings() {
    await showDialog({ title: name(), message: 'A phone would open its settings here.', buttons: ['OK'] });
  },
};
