/**
 * Holds the calendar's month and day names in English and Spanish. Each list is one string cut at
 * single spaces, so a word's place is its index: January and Sunday are 0, and a name cannot
 * itself contain a space.
 */
const split = (names: string) => names.split(' ');

/** The calendar's words. Weeks are written from Sunday on. */
export const languages = {
  en: {
    monthNames: split('JANUARY FEBRUARY MARCH APRIL MAY JUNE JULY AUGUST SEPTEMBER OCTOBER NOVEMBER DECEMBER'),
    monthNamesShort: split('JAN FEB MAR APR MAY JUN JUL AUG SEP OCT NOV DEC'),
    dayNames: split('SUNDAY MONDAY TUESDAY WEDNESDAY THURSDAY FRIDAY SATURDAY'),
    dayNamesShort: split('S M T W T F S'),
  },
  es: {
    monthNames: split('Enero Febrero Marzo Abril Mayo Junio Julio Agosto Septiembre Octubre Noviembre Diciembre'),
    monthNamesShort: split('Ene Feb Mar Abr May Jun Jul Ago Sep Oct Nov Dic'),
    dayNames: split('Domingo Lunes Martes Miércoles Jueves Viernes Sábado'),
    dayNamesShort: split('D L M M J V S'),
  },
};
