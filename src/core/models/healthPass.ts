export enum CardType {
  COVID_19 = 'C19',
}

export enum CardFace {
  BACK = 'BACK',
  FRONT = 'FRONT',
}

export enum ClaimDisplayStatus {
  CORRECT = 'CORRECT',
  INCORRECT = 'INCORRECT',
}
