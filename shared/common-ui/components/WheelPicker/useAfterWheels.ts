import { useEffect, useEffectEvent, useState } from 'react';

const turning = new Set<object>();
const waiting = new Set<() => void>();

export function reportTurn(wheel: object, isTurning: boolean) {
  if (isTurning) turning.add(wheel);
  else turning.delete(wheel);
  if (turning.size > 0) return;
  waiting.forEach((resume) => resume());
  waiting.clear();
}

/** For the button that takes what a wheel shows: a press waits for the row on which a turn ends. */
export function useAfterWheels(onPress: () => void): () => void {
  const [latePresses, setLatePresses] = useState(0);
  const press = useEffectEvent(onPress);

  // Only the next drawing knows what the wheel has just reported.
  useEffect(() => {
    if (latePresses > 0) press();
  }, [latePresses]);

  return () => {
    if (turning.size > 0) waiting.add(() => setLatePresses(latePresses + 1));
    else onPress();
  };
}
