/*
 * Keeps the choice of a service location as unsaved edits laid over the code passed in, until
 * saving hands the resulting code to `onSave`. Hiding the drawer drops the edits, so that the next
 * opening starts from the passed code again.
 */
import { useRef, useState } from 'react';

import type { ScrollViewHandle } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { onlineClaimsSubmissionOtherServiceLocationValidationSchema } from './medicalClaimSchema';

/** A code that is not in the list shows as another place. */
export function useOnlineClaimsSubmissionServiceLocationDrawer(code: string, onSave: (code: string) => void) {
  const { content } = useClaimsContext('onlineClaimsSubmissionMedicalClaimInfo');
  const { otherServiceLocation: other, serviceLocationItemsList: places } = content;
  const scrollRef = useRef<ScrollViewHandle>(null);
  const [edits, setEdits] = useState<{ otherServiceLocation?: string; serviceValue?: string }>({});

  const isOtherCode = code !== '' && !places.some(({ value }) => value === code);
  // An edit wins over the value derived from the code. If "11" is listed, it is the choice and the
  // text is empty; if "98" is not, the other entry is the choice and "98" the text.
  const { otherServiceLocation = isOtherCode ? code : '', serviceValue = isOtherCode ? other.value : code } = edits;
  const isOther = serviceValue === other.value;
  const canSave = isOther
    ? onlineClaimsSubmissionOtherServiceLocationValidationSchema().safeParse({ otherServiceLocation }).success
    : serviceValue !== '';

  return {
    content,
    disableSaveButton: !canSave,
    onHide: () => setEdits({}),
    onOtherServiceLocationChange: (text: string) => setEdits({ ...edits, otherServiceLocation: text }),
    // The input comes up below the last choice.
    onScrollViewContentSizeChange: () => isOther && scrollRef.current?.scrollToEnd(),
    // A typed "1" is saved as "01", while a code from the list is passed on unchanged.
    onServiceLocationSavePress: () => onSave(isOther ? otherServiceLocation.padStart(2, '0') : serviceValue),
    onServiceLocationValueChange: (value: string) => setEdits({ ...edits, serviceValue: value }),
    otherServiceLocation,
    scrollRef,
    serviceValue,
  };
}
