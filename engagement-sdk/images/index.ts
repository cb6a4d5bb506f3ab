import achieveHealthyWeight from './achieveHealthyWeight.png';
import actionPlanBg from './actionPlanBg.png';
import backArrow from './backArrow.png';
import badges from './badges.png';
import benefitsRewards from './benefitsRewards.png';
import carePlanGoal from './carePlanGoal.png';
import challenges from './challenges.png';
import collectRewards from './collectRewards.png';
import consultation from './consultation.png';
import cpccCardView from './cpccCardView.png';
import cpccCardWithPill from './cpccCardWithPill.png';
import dashboardView from './dashboardView.png';
import earnRewards from './earnRewards.png';
import eatHealthy from './eatHealthy.png';
import { FaceFrown, FaceSmile, NutritionTrackerCard } from './faces';
import fullStar from './fullStar.png';
import getActive from './getActive.png';
import hollowStar from './hollowStar.png';
import hraQuestionView from './hraQuestionView.png';
import increaseEnergy from './increaseEnergy.png';
import interestsIntro from './interestsIntro.png';
import { Calories, Carbs, Dental, Fat, GatekeeperLockBlack, Protein, Sleep, Steps, Watch, WatchBlack } from './metrics';
import missingImagebackground from './missingImagebackground.png';
import myRewards from './myRewards.png';
import nutritionTrackerCardBackground from './nutritionTrackerCardBackground.png';
import redeemRewards from './redeemRewards.png';
import reduceStress from './reduceStress.png';
import rewardsBadge from './rewardsBadge.png';
import sleepBetter from './sleepBetter.png';
import watchInCircle from './watchInCircle.png';
import { Weight } from './Weight';

/** The area's own pictures, drawn by `scripts/drawWellnessImages.ts`, and its drawings. */
export const images = {
  png: {
    achieveHealthyWeight,
    actionPlanBg,
    backArrow,
    carePlanGoal,
    consultation,
    cpccCardView,
    cpccCardWithPill,
    dashboardView,
    badges,
    benefitsRewards,
    challenges,
    collectRewards,
    earnRewards,
    eatHealthy,
    fullStar,
    getActive,
    hollowStar,
    hraQuestionView,
    increaseEnergy,
    interestsIntro,
    missingImagebackground,
    myRewards,
    nutritionTrackerCardBackground,
    redeemRewards,
    reduceStress,
    rewardsBadge,
    sleepBetter,
    watchInCircle,
  },
  svg: {
    Calories,
    Carbs,
    Dental,
    FaceFrown,
    FaceSmile,
    Fat,
    GatekeeperLockBlack,
    NutritionTrackerCard,
    Protein,
    Sleep,
    Steps,
    Watch,
    WatchBlack,
    Weight,
  },
};
