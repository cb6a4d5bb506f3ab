export enum MetricCategory {
  Calories = 'calories',
  Dental = 'dental',
  Sleep = 'sleep',
  Steps = 'steps',
  Weight = 'weight',
}

export enum MetricType {
  Brush = 'brush',
  Calories = 'calories',
  Floss = 'floss',
  Sleep = 'sleep',
  Steps = 'steps',
  Weight = 'weight',
}

export enum ActivityTrackingIntervalType {
  Daily = 'D',
  Monthly = 'M',
}

export enum BadgeID {
  ACHIEVE = 'ACHIEVE',
  IMPROVE_MY_SMILE = 'IMPROVE_MY_SMILE',
  LEARN = 'LEARN',
  PARTICIPATE = 'PARTICIPATE',
  STEP_UP = 'STEP_UP',
  TAKE_ACTION = 'TAKE_ACTION',
}

export enum BadgeLevel {
  BASIC = 'BASIC',
  BRONZE = 'BRONZE',
  ELITE = 'ELITE',
  GOLD = 'GOLD',
  INACTIVE = 'INACTIVE',
  NOVICE = 'NOVICE',
  SILVER = 'SILVER',
}

export enum BadgeStatus {
  COMPLETED = 'COMPLETED',
  INPROGRESS = 'INPROGRESS',
  NOTSTARTED = 'NOTSTARTED',
}
