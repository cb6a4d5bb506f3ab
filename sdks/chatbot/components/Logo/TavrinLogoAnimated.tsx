import { type ComponentProps, useState } from 'react';

import { Lottie } from '@platform/lottie';

import { logoAnimations, type LogoExpression } from './logoAnimations';

interface TavrinLogoAnimatedProps extends Omit<ComponentProps<typeof Lottie>, 'source'> {
  expression: LogoExpression;
}

function Player({ expression, ...props }: TavrinLogoAnimatedProps) {
  // Chosen once, because another source would start the player over.
  const [source] = useState(() => {
    const [first, ...others] = logoAnimations[expression];
    return [first, ...others][Math.floor(Math.random() * (others.length + 1))] ?? first;
  });
  return <Lottie autoPlay loop={false} {...props} source={source} />;
}

/** The assistant's face. An expression has several animations, of which each player shows one. */
export function TavrinLogoAnimated(props: TavrinLogoAnimatedProps) {
  return <Player key={props.expression} {...props} />;
}
