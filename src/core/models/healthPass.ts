export enum CardType {
  COVID_19 = 'COVID_19',
}

export enum CardFace {
  BACK = 'BACK',
  FRONT = 'FRONT',
}

export enum ClaimDisplayStatus {
  CORRECT = 'CORRECT',
  INCORRECT = 'INCORRECT',
}
