/** What an hour of each activity counts for. */
const STEPS = [
  ['Aerobic Dance', 'Baile aeróbico', '7,680'],
  ['Aerobics', 'Aeróbicos', '11,760'],
  ['Badminton', 'Bádminton', '5,280'],
  ['Basketball', 'Baloncesto', '9,420'],
  ['Bicycling', 'Ciclismo', '11,760'],
  ['Dancing', 'Baile', '7,680'],
  ['Elliptical Trainer', 'Máquina elíptica', '10,620'],
  ['Full Body Workout', 'Ejercicio de cuerpo entero', '9,420'],
  ['Gardening', 'Jardinería', '4,680'],
  ['Golf', 'Golf', '5,280'],
  ['High Impact Training', 'Entrenamiento de alto impacto', '9,420'],
  ['Hiking', 'Senderismo', '10,800'],
  ['Kick Boxing', 'Kickboxing', '11,760'],
  ['Lawn Mowing', 'Cortar el césped', '6,480'],
  ['Martial Arts', 'Artes marciales', '11,760'],
  ['Pilates', 'Pilates', '4,680'],
  ['Running', 'Correr', '15,900'],
  ['Stationary Bicycling', 'Bicicleta fija', '11,760'],
  ['Swimming', 'Natación', '11,760'],
  ['Walking', 'Caminar', '4,680'],
  ['Weight Lifting', 'Levantamiento de pesas', '3,540'],
  ['Wheelchair', 'Silla de ruedas', '3,540'],
  ['Yard Work', 'Trabajo en el jardín', '5,340'],
  ['Yoga', 'Yoga', '2,940'],
] as const;

/**
 * The id is the position in STEPS counted from 1, so index 0 becomes "1". The steps stay text with
 * their comma, ready to show; Number('7,680') would give NaN.
 */
const toRow = (activity: string, steps: string, index: number) => ({
  activity,
  duration: '60',
  id: String(index + 1),
  steps,
});

/**
 * Keeps the order of the table. Both lists number their rows from the same positions, so Swimming
 * and Natación share id "19". A row inserted in the middle shifts the ids of those after it, in
 * both languages alike.
 */
export const stepConversionDataEN = STEPS.map(([english, , steps], index) => toRow(english, steps, index));

// Each row keeps its id, and stands where its Spanish name belongs.
export const stepConversionDataES = STEPS.map(([, spanish, steps], index) => toRow(spanish, steps, index)).sort(
  (a, b) => a.activity.localeCompare(b.activity, 'es'),
);
