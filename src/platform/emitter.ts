export type Unsubscribe = () => void;

export function createEmitter<T>() {
  const listeners = new Set<(value: T) => void>();
  return {
    subscribe(listener: (value: T) => void): Unsubscribe {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    emit(value: T) {
      Array.from(listeners).forEach((listener) => listener(value));
    },
  };
}
