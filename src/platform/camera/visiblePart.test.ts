import { visiblePart } from './visiblePart';

test.each([
  ['too wide', { height: 4000, width: 3000 }, { height: 800, width: 400 }, { height: 4000, width: 2000, x: 500, y: 0 }],
  [
    'too high',
    { height: 4000, width: 2000 },
    { height: 400, width: 400 },
    { height: 2000, width: 2000, x: 0, y: 1000 },
  ],
])('a preview cuts off what is %s', (_case, picture, view, part) => expect(visiblePart(picture, view)).toEqual(part));
