import achieveHealthyWeight from './achieveHealthyWeight.png';
import actionPlanBg from './actionPlanBg.png';
import eatHealthy from './eatHealthy.png';
import getActive from './getActive.png';
import increaseEnergy from './increaseEnergy.png';
import interestsIntro from './interestsIntro.png';
import { Calories, Carbs, Dental, Fat, Protein, Sleep, Steps, Watch, WatchBlack } from './metrics';
import reduceStress from './reduceStress.png';
import sleepBetter from './sleepBetter.png';
import watchInCircle from './watchInCircle.png';
import { Weight } from './Weight';

/** The area's own pictures, drawn by `scripts/draw-engagement-images.ts`, and its drawings. */
export const images = {
  png: {
    achieveHealthyWeight,
    actionPlanBg,
    eatHealthy,
    getActive,
    increaseEnergy,
    interestsIntro,
    reduceStress,
    sleepBetter,
    watchInCircle,
  },
  svg: { Calories, Carbs, Dental, Fat, Protein, Sleep, Steps, Watch, WatchBlack, Weight },
};
