/*
 * Holds the texts of the care-gap screens in English and Spanish. Each text is written once as a
 * pair, and inBothLanguages turns the pairs into content per language, so both languages share the
 * same keys.
 */
import { inBothLanguages } from '@core/content';

/**
 * In each pair English comes first and Spanish second. The three texts that precede a date end
 * with a colon and a space, so the saved text and 01/05/2026 read as "Saved: 01/05/2026"; without
 * that space the two would run together.
 */
export const defaultContent = inBothLanguages((t) => ({
  careGap: { title: t('Optimize Your Care', 'Optimice su atención') },
  careGapCard: {
    archive: t('Archive', 'Archivar'),
    bookmark: t('Save for later', 'Guardar para después'),
    learnMore: t('Learn more', 'Más información'),
  },
  careGapLanding: {
    manageAll: t('Manage All', 'Administrar todo'),
    title: t('Suggested for you', 'Sugerencias para usted'),
  },
  noCareGap: {
    description: t(
      'When we have a new suggestion for your health, you’ll find it here.',
      'Cuando tengamos una nueva sugerencia para su salud, la encontrará aquí.',
    ),
    title: t('You’re all caught up', 'Está al día'),
  },
  noCareGapTabResults: {
    description: t('Suggestions you have acted on will show here.', 'Aquí verá las sugerencias que ya siguió.'),
    title: t('Nothing here yet', 'Aún no hay nada aquí'),
  },
  tabData: {
    archived: t('Archived', 'Archivadas'),
    available: t('Available', 'Disponibles'),
    completed: t('Completed', 'Completadas'),
    // A date follows each of these three directly.
    archivedText: t('Archived: ', 'Archivada: '),
    bookmarkText: t('Saved: ', 'Guardada: '),
    completedText: t('Completed: ', 'Completada: '),
    noArchiveItems: t('Suggestions you archive will show here.', 'Aquí verá las sugerencias que archive.'),
    noAvailableItems: t(
      'New and saved suggestions will show here.',
      'Aquí verá las sugerencias nuevas y las guardadas.',
    ),
    noLongerItem: t('This no longer applies to you', 'Esto ya no le corresponde'),
  },
}));

/**
 * Derived from the English content, so adding or removing a key above changes the type with it.
 */
export type CareGapContent = typeof defaultContent.EN;
