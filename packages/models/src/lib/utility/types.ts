type Primitive = bigint | boolean | null | number | string | symbol | undefined;

export type DeepPartial<T> = T extends Primitive ? T : { [K in keyof T]?: DeepPartial<T[K]> };
export type DeepReadonly<T> = T extends Primitive ? T : { readonly [K in keyof T]: DeepReadonly<T[K]> };
export type DeepRequired<T> = T extends Primitive ? T : { [K in keyof T]-?: DeepRequired<NonNullable<T[K]>> };

/** Omits from each member of a union. */
export type DistributiveOmit<T, K extends PropertyKey> = T extends unknown ? Omit<T, K> : never;

export type KeysMatching<T, V> = { [K in keyof T]-?: T[K] extends V ? K : never }[keyof T];
export type ExcludeKeysOfType<T, V> = Omit<T, KeysMatching<T, V>>;

/** Allows no fields beside those of `T`. */
export type NeverOtherFields<T, Given> = T & { [K in Exclude<keyof Given, keyof T>]?: never };
