/*
 * Builds one bilingual table, where each `t` call gives the English text first and the Spanish
 * second. Pictures are held as keys rather than as images, so the table itself loads none. An
 * entry has a `path` only where it names an area of the rewards. Host texts can later replace
 * single strings, but only at keys that already exist here, so removing a key also ends the host's
 * way of setting it.
 */
import { inBothLanguages } from '@core/content';
import { IncentivesScreen } from '@sdks/incentives/contract';

import type { images } from '../images';

/**
 * Returns its argument unchanged; its worth is in the type. `picture('badges')` is just 'badges',
 * but a key that `images.png` lacks does not compile. The import above is type-only, so it brings
 * in no image at run time.
 */
const picture = (key: keyof typeof images.png) => key;

/** The reward tiles of the dashboard. A `path` is an area of the partner's rewards. */
export const yourHealth = inBothLanguages((t) => ({
  badges: {
    imageKey: picture('badges'),
    imageKeyForSRBadges: picture('badges'),
    labels: {
      content: t('See what you have achieved', 'Vea lo que ha logrado'),
      contentForSRBadges: t(
        'Earn badges for your healthy habits, along with your rewards',
        'Gane insignias por sus hábitos saludables, además de sus recompensas',
      ),
      title: t('Badges', 'Insignias'),
    },
  },
  challenges: {
    imageKey: picture('challenges'),
    labels: {
      content: t('Take on a challenge, alone or with others', 'Acepte un desafío, a solas o con otros'),
      title: t('Challenges', 'Desafíos'),
    },
    path: IncentivesScreen.CHALLENGES,
  },
  collectRewards: {
    imageKey: picture('collectRewards'),
    labels: {
      content: t('Collect points and reach your next milestone', 'Reúna puntos y alcance su próximo hito'),
      title: t('Collect Rewards Points', 'Reúna puntos de recompensa'),
    },
  },
  earnRewards: {
    imageKey: picture('earnRewards'),
    // The host writes these two.
    labels: { content: '', title: '' },
  },
  myRewards: {
    imageKey: picture('myRewards'),
    imageKeyForSRRewards: picture('myRewards'),
    labels: {
      content: t('See what you can earn, and what you have earned', 'Vea lo que puede ganar y lo que ha ganado'),
      contentForSRRewards: t(
        'Complete activities and earn rewards for them',
        'Complete actividades y gane recompensas por ellas',
      ),
      title: t('My Rewards', 'Mis recompensas'),
    },
    path: IncentivesScreen.MY_REWARDS,
  },
  redeemRewards: {
    imageKey: picture('redeemRewards'),
    labels: {
      content: t('Choose how to spend your rewards', 'Elija cómo gastar sus recompensas'),
      title: t('Redeem Rewards', 'Canjear recompensas'),
    },
    path: IncentivesScreen.REEDEM_REWARDS,
  },
  subTitle: t('Your rewards and achievements in one place', 'Sus recompensas y logros en un solo lugar'),
  title: t('Your Health', 'Su salud'),
  titleForSmartRewards: t('Your Rewards', 'Sus recompensas'),
}));
