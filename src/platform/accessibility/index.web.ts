import { element } from '../browser/dialog';
import { focusElement } from '../browser/focusElement';
import { simulatedDevice } from '../browser/simulatedDevice';
import { recordCall } from '../recorder';
import type { Accessibility } from './types';

const ANNOUNCEMENT_MS = 1000;
const FIELDS = 'input, textarea';

const reduceMotion = () => matchMedia('(prefers-reduced-motion: reduce)');

let liveRegion: HTMLElement | undefined;

function getLiveRegion(): HTMLElement {
  if (!liveRegion) {
    liveRegion = document.body.appendChild(element('div', { ariaLive: 'polite' }));
    liveRegion.style.cssText = 'position:fixed;top:0;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  }
  return liveRegion;
}

export const accessibility: Accessibility = {
  focus(view) {
    if (!(view instanceof HTMLElement)) return;
    const device = simulatedDevice();
    // In a browser this moves the keyboard too, which would interrupt someone who is typing.
    if (document.activeElement?.matches(FIELDS) && !device.screenReader) return;
    // On a phone a screen reader can reach a field without a cursor in it, which would bring up the keyboard.
    if (view.matches(FIELDS) && device.keyboard) return;
    focusElement(view);
  },
  announce(message) {
    recordCall('accessibility', 'announce', message);
    const line = getLiveRegion().appendChild(element('div', { textContent: message }));
    setTimeout(() => line.remove(), ANNOUNCEMENT_MS);
  },
  // A page cannot tell whether a screen reader is running.
  isScreenReaderEnabled: async () => simulatedDevice().screenReader,
  onScreenReaderChange: () => () => {},
  // A phone whose animations are turned off answers yes.
  isReduceMotionEnabled: async () => !simulatedDevice().animations || reduceMotion().matches,
  onReduceMotionChange(listener) {
    const query = reduceMotion();
    const onChange = () => listener(query.matches);
    query.addEventListener('change', onChange);
    return () => query.removeEventListener('change', onChange);
  },
};
