import { use, useEffect, useImperativeHandle, useRef } from 'react';

import { FieldContext, type FieldInputHandle } from './FieldContext';

/** Has a press on the label of the enclosing field call `handleLabelPress`. */
export function useLabelPress(handleLabelPress: () => void, hasCursor = false) {
  const { setRef } = use(FieldContext);
  const handle = useRef<FieldInputHandle>(null);
  useImperativeHandle(handle, () => ({ handleLabelPress, hasCursor }));
  useEffect(() => setRef(handle), [setRef]);
}
