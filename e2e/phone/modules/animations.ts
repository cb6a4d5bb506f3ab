interface Animation {
  (): Animation;
  __isAnimationDefinition?: boolean;
  callback?: (finished: boolean) => void;
  onFrame?: unknown;
  toValue?: unknown;
}

const isAnimation = (value: unknown): value is Animation =>
  value !== null && value !== undefined && ('__isAnimationDefinition' in Object(value) || 'onFrame' in Object(value));

/** A shared value of the animations' library, on one thread and without motion: it jumps to where it should end. */
function sharedValue(initial: unknown) {
  let current = initial;
  const listeners = new Map<number, (value: unknown) => void>();

  function assign(next: unknown): void {
    const animation: unknown = isAnimation(next) && typeof next === 'function' ? (next as () => unknown)() : next;
    if (isAnimation(animation)) {
      if (animation.toValue !== undefined) current = animation.toValue;
      animation.callback?.(true);
    } else {
      current = animation;
    }
    for (const listener of listeners.values()) listener(current);
  }

  return {
    _isReanimatedSharedValue: true,
    addListener: (id: number, listener: (value: unknown) => void) => void listeners.set(id, listener),
    get: () => current,
    modify: (change?: (value: unknown) => unknown) => assign(change ? change(current) : current),
    removeListener: (id: number) => void listeners.delete(id),
    set: (next: unknown) => assign(typeof next === 'function' && !isAnimation(next) ? next(current) : next),
    setDirtyFlag: () => undefined,
    get value() {
      return current;
    },
    set value(next) {
      assign(next);
    },
  };
}

/** What the libraries for animations find on the global object. */
export function installAnimations(): void {
  const empty = new Proxy({}, { get: (_, name) => (typeof name === 'string' ? () => ({}) : undefined) });
  Object.assign(globalThis, {
    __RUNTIME_KIND: 1,
    __reanimatedModuleProxy: empty,
    __workletsModuleProxy: empty,
    UpdatePropsManager: { update: () => undefined },
  });
  // The libraries would put their own here, which need a second thread.
  const keep = (name: string, unpack: unknown) =>
    Object.defineProperty(globalThis, name, { get: () => unpack, set() {} });
  keep('__synchronizableUnpacker', () => ({ getDirty: () => false }));
  // The decorator knows the first value.
  keep(
    '__shareableGuestUnpacker',
    (_runtime: number, _reference: object, decorate?: (guest: object) => { value: unknown }) =>
      sharedValue(decorate?.({}).value ?? null),
  );
}
