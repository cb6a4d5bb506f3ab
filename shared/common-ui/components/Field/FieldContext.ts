import { createContext, type RefObject } from 'react';
import type { AccessibilityRole, AccessibilityState } from 'react-native';

export interface FieldInputHandle {
  handleLabelPress: () => void;
  /** Whether the member types in it. */
  hasCursor?: boolean;
}

export interface FieldAccessibilityParams {
  accessibilityRole?: AccessibilityRole;
  accessibilityState?: AccessibilityState;
  /** The field's label is to stand for the input, with the role and state above. */
  hideChildren?: boolean;
}

export interface FieldContextValue {
  disabled?: boolean;
  hasError?: boolean;
  inverted?: boolean;
  /** The field's spoken label, for an input that has none of its own. */
  label?: string;
  /** The label stands for the input, which must keep out of the way of assistive technology. */
  presentsInput?: boolean;
  setAccessibilityParams: (params: FieldAccessibilityParams) => void;
  /** Hands the field its input. */
  setRef: (ref: RefObject<FieldInputHandle | null>) => void;
}

export const FieldContext = createContext<FieldContextValue>({ setAccessibilityParams: () => {}, setRef: () => {} });
