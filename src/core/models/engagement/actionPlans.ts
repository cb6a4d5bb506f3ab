export enum ActionPlanCategory {
  EatHealthy = 'EAT_HEALTHY',
  GetActive = 'GET_ACTIVE',
  ImproveMySmile = 'DENTAL_HEALTH',
  IncreaseEnergy = 'INCREASE_ENERGY',
  LoseWeight = 'LOSE_WEIGHT',
  ReduceStress = 'REDUCE_STRESS',
  SleepWell = 'SLEEP_WELL',
}

export enum ActionPlanId {
  ACHIEVE_A_HEALTHY_WEIGHT = 'ap2loskvwvr1',
  EAT_HEALTHY = 'ap1eatkvwvr1',
  GET_ACTIVE = 'ap3getkvwvr1',
  IMPROVE_MY_SMILE = 'ap7denkvwvr1',
  INCREASE_ENERGY = 'ap4inckvwvr1',
  REDUCE_STRESS = 'ap5redkvwvr1',
  SLEEP_BETTER = 'ap6slekvwvr1',
}

export enum ActionPlanStatus {
  Active = 'Active',
  Completed = 'Completed',
  Inactive = 'Inactive',
}

export enum ActionPlanStepStatus {
  Active = 'Active',
  Completed = 'Completed',
  Inactive = 'Inactive',
}

export enum ActionPlanActivityStatus {
  Active = 'Active',
  Completed = 'Completed',
  Inactive = 'Inactive',
}

export enum ActivityType {
  Article = 'Article',
  Challenge = 'Challenge',
  MealPlan = 'Mealplan',
  Video = 'Video',
}

export enum InterestType {
  Economic = 'Economic',
  Emotional = 'Emotional',
  Physical = 'Physical',
}

export enum InterestCode {
  E1 = 'E1',
  EC1 = 'EC1',
  P1 = 'P1',
  P2 = 'P2',
  P3 = 'P3',
  P4 = 'P4',
  P5 = 'P5',
  P6 = 'P6',
  P7 = 'P7',
  P8 = 'P8',
}
