/** What the app may ask to read. Nutrition stands for the calories eaten. */
export const healthDataTypes = ['nutrition', 'sleep', 'steps', 'weight'] as const;

export type HealthDataType = (typeof healthDataTypes)[number];

/** The phone's own collection of health data: Apple Health or Health Connect. */
export interface HealthStore {
  isAvailable(): Promise<boolean>;
  /** What may be read without a question. Nothing on a phone that has never asked. */
  getAccess(): Promise<readonly HealthDataType[]>;
  /** Shows the system's sheet where it is still needed. Gives what may be read now. */
  requestAccess(): Promise<readonly HealthDataType[]>;
  /** Where the member can change what they allow. */
  openSettings(): Promise<void>;
}
