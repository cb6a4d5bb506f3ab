import type { BackButton } from './types';

let listeners: (() => boolean)[] = [];

// The browser's back button plays the phone's: it only ever takes off an entry that was put there for the purpose.
const addSpareEntry = () => history.pushState({ spare: true }, '');

function handlePress() {
  if (listeners.some((listener) => listener())) addSpareEntry();
}

export const backButton: BackButton = {
  onPress(listener) {
    listeners = [listener, ...listeners];
    if (!history.state?.spare) addSpareEntry();
    window.addEventListener('popstate', handlePress);
    return () => {
      listeners = listeners.filter((other) => other !== listener);
    };
  },
};
