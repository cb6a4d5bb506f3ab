type Values = Record<string, unknown>;

/** A native module: what is not in `own` answers with a promise of null. */
export function answering(own: Values = {}): Values {
  return new Proxy(own, {
    get: (target, name) => {
      if (name in target) return Reflect.get(target, name);
      return typeof name === 'string' && name !== 'then' ? async () => null : undefined;
    },
    has: () => true,
  });
}

export const withConstants = (constants: Values, own: Values = {}): Values =>
  answering({ ...own, getConstants: () => constants });
