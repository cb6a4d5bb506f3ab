/*
 * Draws the ID card pictures as SVG and hands them out by name. Two components cover the four
 * assets, varied by colours, badge and width. The elements are made once, when the module loads,
 * and the `Record` type makes the compiler ask for a drawing whenever an asset is added.
 */
import type { ReactElement } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { Illustration } from '@ui';

export enum IDCardIllustrationAsset {
  APPLE_WALLET = 'APPLE_WALLET',
  DOWNLOAD_ID_CARD = 'DOWNLOAD_ID_CARD',
  GOOGLE_WALLET = 'GOOGLE_WALLET',
  VIEW_OFFLINE_IDCARD = 'VIEW_OFFLINE_IDCARD',
}

/** A pocket with three cards in it. */
function Wallet({ cards, pocket }: { cards: string[]; pocket: string }) {
  // Each card is 12 high and starts 4 below the one before, so three of them start at 0, 4 and 8.
  // The pocket comes last because later shapes cover earlier ones, and hides the cards' lower
  // parts. The fill is also the key, so colours must not repeat within a wallet.
  return (
    <Svg aria-hidden height={24} viewBox="0 0 30 24" width={30}>
      {cards.map((fill, index) => (
        <Rect key={fill} fill={fill} height={12} rx={3} width={30} y={index * 4} />
      ))}
      <Path d="M0 12h9q6 6 12 0h9v9a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3z" fill={pocket} />
    </Svg>
  );
}

/** A card on a phone, with a mark drawn along `badge`. */
function CardOnPhone({ badge, width }: { badge: string; width: number }) {
  // The badge has to lie within the dark circle of radius 10 around (88, 58), since it is drawn in
  // the paper colour.
  return (
    <Illustration width={width}>
      {({ dark, light, paper, primary }) => (
        <>
          <Rect fill={paper} height={68} rx={7} stroke={dark} strokeWidth={2} width={38} x={44.5} y={8} />
          <Rect fill={primary} height={32} rx={4} width={52} x={37.5} y={24} />
          <Circle cx={49} cy={38} fill={paper} r={5} />
          <Path d="M59 35h22M59 41h14M44 49h38" stroke={light} strokeLinecap="round" strokeWidth={2.5} />
          <Circle cx={88} cy={58} fill={dark} r={10} />
          <Path d={badge} fill="none" stroke={paper} strokeLinecap="round" strokeLinejoin="round" strokeWidth={2} />
        </>
      )}
    </Illustration>
  );
}

const DRAWINGS: Record<IDCardIllustrationAsset, ReactElement> = {
  APPLE_WALLET: <Wallet cards={['#5AA9E6', '#F7C948', '#F26B5B']} pocket="#E4E1D8" />,
  DOWNLOAD_ID_CARD: <CardOnPhone badge="M88 53v10m-4-4 4 4 4-4" width={220} />,
  GOOGLE_WALLET: <Wallet cards={['#4CAF6E', '#F7C948', '#F26B5B']} pocket="#5B93F5" />,
  VIEW_OFFLINE_IDCARD: <CardOnPhone badge="m83.5 58 3 3 6-6" width={150} />,
};

export const getIdCardIllustration = (name: IDCardIllustrationAsset): ReactElement => DRAWINGS[name];
