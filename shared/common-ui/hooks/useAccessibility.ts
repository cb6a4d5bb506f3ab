import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

import { accessibility } from '@platform/accessibility';

export type ElementRef = RefObject<HostInstance | null | undefined>;

// A screen reader ignores a move to an element that is still being laid out.
const FOCUS_DELAY_MS = 250;

// The errors of a form appear together, and each asks for the focus. It belongs to the first, which stands above the rest.
let isTaken = false;

const helpers = {
  setAccessibilityFocus(ref: ElementRef) {
    if (isTaken) return { cancel() {} };
    isTaken = true;
    queueMicrotask(() => {
      isTaken = false;
    });
    const timer = setTimeout(() => accessibility.focus(ref.current), FOCUS_DELAY_MS);
    return { cancel: () => clearTimeout(timer) };
  },

  getAccessibilityLabel: async (ref: ElementRef) => ref.current?.textContent || undefined,
};

export const useAccessibility = () => helpers;
