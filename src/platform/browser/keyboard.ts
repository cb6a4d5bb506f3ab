import { createEmitter } from '../emitter';
import { element } from './dialog';
import { simulatedDevice } from './simulatedDevice';

/** A phone's keyboard covers so much of its screen. */
const SHARE = 0.4;
const FIELDS = 'textarea, input:not([type="checkbox"], [type="radio"], [type="range"], [type="file"])';
const FIRST_LINE = 48;

let height = 0;
const changed = createEmitter<void>();

function showStrip() {
  document.getElementById('keyboard')?.remove();
  if (!height) return;
  const strip = element('div', { ariaHidden: 'true', id: 'keyboard', popover: 'manual' });
  strip.style.cssText = `position: fixed; inset: auto 0 0; width: 100%; height: ${height}px; border: 0;
    background: #b9bec7e6; pointer-events: none;`;
  document.body.append(strip);
  // Above every dialog.
  strip.showPopover();
}

function followFocus() {
  height = document.activeElement?.matches(FIELDS) ? Math.round(innerHeight * SHARE) : 0;
  showStrip();
  changed.emit();
}

if (simulatedDevice().keyboard) {
  addEventListener('focusin', followFocus);
  addEventListener('focusout', () => setTimeout(followFocus));
}

/** The keyboard of a simulated phone. It comes up for the focused field, and takes no touches. */
export const keyboard = {
  getHeight: () => height,
  /** Where the line ends in which the member begins to type. */
  getLineEnd(field: Element | null): number {
    const { bottom = 0, top = 0 } = field?.getBoundingClientRect() ?? {};
    return Math.min(bottom, top + FIRST_LINE);
  },
  onChange: changed.subscribe,
};
