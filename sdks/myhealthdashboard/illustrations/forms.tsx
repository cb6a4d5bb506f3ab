/*
 * Draws the pictures for questionnaires as vector components and gathers them under their names.
 * Each takes only a style and has a fixed canvas, so the coordinates inside count in units of that
 * canvas. Shapes are painted in the order written, which is why backgrounds come first.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Canvas } from '@ui';

import type { IllustrationProps, IllustrationSet } from './types';

/**
 * All 18 cells of a board of six columns and three rows. The const assertion keeps each pair a
 * tuple, so it can be destructured as two numbers.
 */
const SQUARES = [0, 1, 2, 3, 4, 5].flatMap((column) => [0, 1, 2].map((row) => [column, row] as const));

function CheckeredFlag({ style }: IllustrationProps) {
  // Cells with an even sum are dark. The last one, column 5 and row 2, would start at 66 and 23
  // and end at 75 and 32, exactly the corner of the white board.
  return (
    <Canvas height={50} style={style} width={90}>
      <Path d="M20 4v44" stroke="#56107a" strokeWidth={3} />
      <Rect fill="#fff" height={27} stroke="#1b2433" strokeWidth={1} width={54} x={21} y={5} />
      {SQUARES.filter(([column, row]) => (column + row) % 2 === 0).map(([column, row]) => (
        <Rect fill="#1b2433" height={9} key={`${column}${row}`} width={9} x={21 + column * 9} y={5 + row * 9} />
      ))}
    </Canvas>
  );
}

/** Only the lower right corner is drawn: the texts stand on the left and above. */
function AssessmentCardMedical({ style }: IllustrationProps) {
  // The circle begins at x 160 and y 160 and runs past the right and bottom edges. Ticks and lines
  // on the sheet both step by 28, so move them together.
  return (
    <Canvas height={366} style={style} width={343}>
      <Circle cx={300} cy={300} fill="#7a2ba3" r={140} />
      <G transform="translate(236 230)">
        <Rect fill="#fff" height={118} rx={10} width={86} />
        <Rect fill="#c9a6dd" height={14} rx={5} width={38} x={24} y={-6} />
        <Path d="M16 34l6 6 11-12M16 62l6 6 11-12M16 90l6 6 11-12" stroke="#56107a" strokeWidth={4} />
        <Path d="M44 35h26M44 63h26M44 91h18" stroke="#c9a6dd" strokeWidth={6} />
      </G>
    </Canvas>
  );
}

function AssessmentCardDental({ style }: IllustrationProps) {
  // This circle too runs over the right and bottom edges; it leaves free what lies left of x 180
  // or above y 100.
  return (
    <Canvas height={265} style={style} width={339}>
      <Circle cx={300} cy={220} fill="#24708f" r={120} />
      <Path
        d="M262 128c-22-12-44 2-42 30 2 26 10 26 13 48 2 16 5 28 12 28 9 0 6-32 17-32s8 32 17 32c7 0 10-12 12-28 3-22 11-22 13-48 2-28-20-42-42-30Z"
        fill="#fff"
      />
      <Path d="M238 146c5-6 12-7 17-4" stroke="#b9d9e6" strokeWidth={5} />
    </Canvas>
  );
}

function QuestionnaireComplete({ style }: IllustrationProps) {
  // The disc reaches down to y 102 and hides the upper edge of the ribbon.
  return (
    <Canvas height={131} style={style} width={122}>
      <Path d="M40 78 28 127l33-17 33 17-12-49Z" fill="#c9a6dd" />
      <Circle cx={61} cy={52} fill="#56107a" r={50} />
      <Circle cx={61} cy={52} r={40} stroke="#c9a6dd" strokeWidth={3} />
      <Path d="m42 54 13 13 26-28" stroke="#fff" strokeWidth={8} />
    </Canvas>
  );
}

export const formsIllustrations = {
  ASSESSMENT_CARD_DENTAL: AssessmentCardDental,
  ASSESSMENT_CARD_MEDICAL: AssessmentCardMedical,
  CHECKERED_FLAG: CheckeredFlag,
  QUESTIONNAIRE_COMPLETE: QuestionnaireComplete,
} satisfies IllustrationSet;
