import { isPlainObject, overlay } from '@core/utils';

interface Layers {
  /** The layers that are on, by name. */
  active: Readonly<Record<string, boolean | undefined>>;
  sizes?: readonly string[];
  states?: readonly string[];
  variants?: readonly string[];
}

const layerOf = (tokens: unknown, name: string) => {
  const layer = isPlainObject(tokens) ? tokens[name] : undefined;
  return isPlainObject(layer) ? layer : undefined;
};

/** The tokens with the active layers laid over them: sizes, states, and then variants, each with its own states. */
export function applyTokenLayers<T extends object>(
  tokens: T,
  { active, sizes = [], states = [], variants = [] }: Layers,
): T {
  const isActive = (name: string) => active[name] === true;
  const activeStates = states.filter(isActive);
  const layers = [
    ...[...sizes.filter(isActive), ...activeStates].map((name) => layerOf(tokens, name)),
    ...variants.filter(isActive).flatMap((name) => {
      const variant = layerOf(tokens, name);
      return [variant, ...activeStates.map((state) => layerOf(variant, state))];
    }),
  ];
  return layers.reduce<T>((result, layer) => (layer ? overlay(result, layer) : result), tokens);
}
