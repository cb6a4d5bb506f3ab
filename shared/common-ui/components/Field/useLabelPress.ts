import { useContext, useEffect, useImperativeHandle, useRef } from 'react';

import { FieldContext, type FieldInputHandle } from './FieldContext';

/** Has a press on the label of the enclosing field call `handleLabelPress`. */
export function useLabelPress(handleLabelPress: () => void) {
  const { setRef } = useContext(FieldContext);
  const handle = useRef<FieldInputHandle>(null);
  useImperativeHandle(handle, () => ({ handleLabelPress }));
  useEffect(() => setRef(handle), [setRef]);
}
