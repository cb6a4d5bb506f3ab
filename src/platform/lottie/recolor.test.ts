import { recolor } from './recolor';

const animation = (fill: unknown, stroke: unknown, other: unknown) => ({
  layers: [
    {
      nm: 'Ring',
      shapes: [
        {
          nm: 'Ellipse',
          it: [
            { ty: 'fl', c: fill },
            { nm: 'Stroke', ty: 'st', c: stroke },
          ],
        },
      ],
    },
    { nm: 'Dot', shapes: [{ ty: 'fl', c: other }] },
  ],
});

test('paints what lies under each key path, later filters last, in a copy', () => {
  const source = animation('old', 'old', 'old');
  const filters = [
    { keypath: 'Ring', color: '1' },
    { keypath: 'Ring.Ellipse.Stroke', color: '2' },
  ];

  expect(recolor(source, filters, (color) => [Number(color)])).toEqual(
    animation({ a: 0, k: [1] }, { a: 0, k: [2] }, 'old'),
  );
  expect(source).toEqual(animation('old', 'old', 'old'));
});
