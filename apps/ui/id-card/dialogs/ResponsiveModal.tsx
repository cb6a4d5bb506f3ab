import { BottomSheet, type BottomSheetHandle, type BottomSheetProps } from '@microapps/ui';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';

const SNAP_POINTS = ['70%', '95%'];

/** A sheet that is open for as long as it is mounted. */
export function ResponsiveModal({ ref, ...props }: BottomSheetProps & { ref?: Ref<BottomSheetHandle> }) {
  const sheet = useRef<BottomSheetHandle>(null);
  useEffect(() => sheet.current?.open(), []);
  useImperativeHandle(ref, () => ({
    close: () => sheet.current?.close(),
    open: () => sheet.current?.open(),
  }));
  return <BottomSheet snapPoints={SNAP_POINTS} {...props} ref={sheet} />;
}
