import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

import { focusSoon } from '@platform/accessibility/focusSoon';

export type ElementRef = RefObject<HostInstance | null | undefined>;

// The errors of a form appear together, and each asks for the focus. It belongs to the first, which stands above the rest.
let isTaken = false;

const helpers = {
  setAccessibilityFocus(ref: ElementRef) {
    if (isTaken) return { cancel() {} };
    isTaken = true;
    queueMicrotask(() => {
      isTaken = false;
    });
    return { cancel: focusSoon(ref) };
  },

  getAccessibilityLabel: async (ref: ElementRef) => ref.current?.textContent || undefined,
};

export const useAccessibility = () => helpers;
