/*
 * Supplies the title and description of an information drawer for each kind of topic it can
 * explain, plus the labels around them. Three separate enums serve as keys of one lookup table, so
 * the caller needs only the enum value to find its explanation. The Medicare supplement
 * description is passed in as ready-made blocks, which keeps its wording in one place; the others
 * are written here.
 */
import { body, type Translate } from '@core/content';
import { type ContentBlock, ProviderFinder } from '@core/models';

/**
 * Destructuring yields the enums as values for the computed keys below. As types they must still
 * be written with the ProviderFinder prefix, as in the Record.
 */
const { NotEligibleSpecialty, SchoolBasedHealthCenters, SuppressedContractFeature } = ProviderFinder;

interface Explanation {
  /**
   * Blocks rather than a string, so that a description can hold headings and links, as the
   * Medicare supplement one does.
   */
  description: ContentBlock[];
  title: string;
}

/** What the information drawer tells the member, by its kind. */
export const informationDrawer = (t: Translate, medicareSupplement: ContentBlock[]) => {
  // The Record over all three enums makes the compiler demand an explanation for every member, so
  // adding an enum value without its text fails to compile. The enums share one key space, so
  // their values must differ from one another.
  const explanations: Record<
    | ProviderFinder.NotEligibleSpecialty
    | ProviderFinder.SchoolBasedHealthCenters
    | ProviderFinder.SuppressedContractFeature,
    Explanation
  > = {
    [NotEligibleSpecialty.HEALTH_CARE]: {
      description: [
        body(
          t(
            'Your plan arranges this kind of care for you, so it isn’t part of the provider search. Call us, and we’ll find someone for you.',
            'Su plan organiza este tipo de atención, por eso no forma parte de la búsqueda de proveedores. Llámenos y le buscaremos a alguien.',
          ),
        ),
      ],
      title: t('We Arrange This Care for You', 'Organizamos esta atención por usted'),
    },
    [NotEligibleSpecialty.TRANSPORTATION_SPECIALTY]: {
      description: [
        body(
          t(
            'Your plan books rides to your visits for you, so there is no provider to choose. Call us at least two days ahead.',
            'Su plan reserva los viajes a sus citas, por eso no hay un proveedor para elegir. Llámenos al menos dos días antes.',
          ),
        ),
      ],
      title: t('Rides to Your Visits', 'Viajes a sus citas'),
    },
    [SchoolBasedHealthCenters.SCHOOL_BASED_HEALTH_CENTER]: {
      description: [
        body(
          t(
            'A school-based health center is a clinic in or near a school. Children can get checkups, vaccinations, counseling and care for minor illnesses there, often without missing class.',
            'Un centro de salud escolar es una clínica en una escuela o cerca de ella. Allí los niños pueden recibir chequeos, vacunas, orientación y atención para enfermedades leves, a menudo sin perder clases.',
          ),
        ),
      ],
      title: t('School-Based Health Centers', 'Centros de salud escolares'),
    },
    [SuppressedContractFeature.MEDICARE_SUPPLEMENT]: {
      description: medicareSupplement,
      title: t('Medicare Supplement Plans', 'Planes suplementarios de Medicare'),
    },
  };
  // ${states} stays literal here and is to be replaced with the list of states.
  return {
    close: t('Close', 'Cerrar'),
    contactUs: t('Contact Us', 'Comuníquese con nosotros'),
    explanations,
    transportationStates: t('Offered in ${states}.', 'Se ofrece en ${states}.'),
  };
};
