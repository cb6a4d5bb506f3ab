import type { ColorFilter } from './types';

interface AnimationNode {
  nm?: string;
  ty?: string | number;
  c?: unknown;
  layers?: AnimationNode[];
  shapes?: AnimationNode[];
  it?: AnimationNode[];
}

const childrenOf = (node: AnimationNode) => node.layers ?? node.shapes ?? node.it ?? [];

/** A copy of the animation in which the fills and strokes under each key path have the filter's color. */
export function recolor(source: object, filters: ColorFilter[], toRgb: (color: string) => number[]): object {
  const animation: AnimationNode = structuredClone(source);

  function paint(node: AnimationNode, [name, ...rest]: string[], rgb: number[]) {
    if (name === undefined && (node.ty === 'fl' || node.ty === 'st')) node.c = { a: 0, k: rgb };
    for (const child of childrenOf(node)) {
      if (name === undefined || child.nm === name) paint(child, rest, rgb);
    }
  }

  for (const { keypath, color } of filters) paint(animation, keypath.split('.'), toRgb(color));
  return animation;
}
