import { type RefObject, useCallback, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { focusSoon } from '@platform/accessibility/focusSoon';

interface QuestionnaireScrollOptions {
  onFieldScroll: (y: number) => void;
  onStepChange?: (y: number) => void;
  /** The view from whose top the heights are counted. */
  scrollAnchorRef: RefObject<HostInstance | null>;
}

/** Finds the heights of steps and fields, for the screen that scrolls to them, and leads the screen reader to a field. */
export function useQuestionnaireScroll({ onFieldScroll, onStepChange, scrollAnchorRef }: QuestionnaireScrollOptions) {
  const views = useRef(new Map<string, HostInstance | null>());
  const stepsTop = useRef(0);

  const registerFieldRef = useCallback(
    (fieldId: string, view: HostInstance | null) => void views.current.set(fieldId, view),
    [],
  );
  const onStepsContainerLayout = useCallback((y: number) => {
    stepsTop.current = y;
  }, []);
  const handleStepScroll = useCallback((offset: number) => onStepChange?.(stepsTop.current + offset), [onStepChange]);

  const scrollFieldIntoView = useCallback(
    (fieldId: string) => {
      const anchor = scrollAnchorRef.current;
      const field = views.current.get(fieldId);
      if (!anchor || !field) return;
      field.measureLayout(
        anchor,
        (_left, top) => onFieldScroll(top),
        () => {},
      );
      focusSoon({ current: field });
    },
    [onFieldScroll, scrollAnchorRef],
  );
  return { handleStepScroll, onStepsContainerLayout, registerFieldRef, scrollFieldIntoView };
}
