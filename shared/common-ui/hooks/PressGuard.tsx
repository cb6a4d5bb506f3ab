import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** So long a press still means the button that was there before. */
const SECOND_PRESS_MS = 400;

/** Lies over what has just taken the place of something else, to catch a second press. */
export function PressGuard() {
  const [isNew, setIsNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), SECOND_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);
  return isNew ? <View aria-hidden collapsable={false} style={StyleSheet.absoluteFill} /> : null;
}
