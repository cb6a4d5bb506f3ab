/*
 * Builds the kit's own icons as functions from color and size to SVG. `outline` fixes the stroke
 * and canvas for a set of paths, whose strings serve as keys and so must differ within a drawing.
 */
import type { ReactNode } from 'react';
import { Path, Svg } from 'react-native-svg';

interface DrawingProps {
  color: string;
  size: number;
}

/** In the icon font's manner: outlines two units wide on a canvas of 24. */
const outline =
  (...paths: string[]) =>
  ({ color, size }: DrawingProps): ReactNode => (
    <Svg
      fill="none"
      height={size}
      stroke={color}
      strokeLinecap="round"
      strokeWidth={2}
      viewBox="0 0 24 24"
      width={size}
    >
      {paths.map((path) => (
        <Path d={path} key={path} strokeLinejoin="round" />
      ))}
    </Svg>
  );

/**
 * Two half arcs, since an arc that ends where it starts draws nothing. `circle(12, 5.5, 2.5)`
 * starts at 9.5, goes 5 right and 5 back.
 */
const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;

export const drawCareTeam = outline(
  circle(12, 5.5, 2.5),
  circle(4.5, 8.5, 2),
  circle(19.5, 8.5, 2),
  'M12 20.5l-3.9-3.7a2.5 2.5 0 0 1 3.5-3.6l.4.4.4-.4a2.5 2.5 0 0 1 3.5 3.6z',
  'M2 17v-1.5a2.5 2.5 0 0 1 2.5-2.5M22 17v-1.5a2.5 2.5 0 0 0-2.5-2.5',
);

export const drawFileCopyOff = outline('M8.5 3H16l4 4v8.5M8 8v9h9', 'M4 8v13h11.5', 'M3 3l18 18');

export const drawVerifyMethod = outline('M21 10V5H3v14h9', 'M7 9h5M7 12h3M7 15h3', 'M14 16.5l2.5 2.5 5-5');
