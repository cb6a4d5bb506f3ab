/**
 * Turns a number into a name and gender, and cuts names into first and last. The 24 women's names
 * come before the 24 men's and personAt tells gender by the half, so the two lists must stay
 * equally long.
 */
const women =
  'Amara Beatriz Chloe Daniela Esther Farah Grace Helena Imani Joanna Keiko Leila Mei Naomi Olivia Paloma Renata Sabine Thandi Ursula Vera Wen Ximena Yasmin';
const men =
  'Andre Bashir Carlos Dmitri Elias Felipe Gordon Hassan Ivan Jerome Kofi Liam Mateus Nikhil Oscar Pavel Quentin Rafael Stefan Tomas Usman Viktor Walter Yusuf';
const surnames =
  'Abbott Bianchi Castellano Dang Eriksen Fontaine Gutierrez Hwang Iyer Jablonski Kimura Lindgren Mbeki Navarro Oyelaran Petrov Quinones Rosenthal Santana Tremblay Underwood Vasquez Weiss Xiong Yilmaz Zhang Abara Boateng Conti Delacroix Eze Farouk Grimaldi Haugen Ibarra Jansen Kowalczyk Lombardi Moreau Nakagawa Okonkwo Pereira Rahman Sandoval Thorne Ueda Varga Whitcombe';

const firstNames = [women.split(' '), men.split(' ')].flat();
const lastNames = surnames.split(' ');

/** A name for each number, none of them twice among the first 2,300. */
export function personAt(index: number): { gender: 'Female' | 'Male'; name: string } {
  const first = index % firstNames.length;
  // Index 50 takes first name 2 and surname (22 + 1) % 48 = 23. After 48 × 48 = 2,304 numbers the
  // pairs begin again.
  const last = (first * 11 + Math.floor(index / firstNames.length)) % lastNames.length;
  return { gender: first < firstNames.length / 2 ? 'Female' : 'Male', name: `${firstNames[first]} ${lastNames[last]}` };
}

export function splitName(name: string): { firstName: string; lastName: string } {
  // Everything after the first space is the last name, empty for a single word.
  const [firstName = '', ...rest] = name.split(' ');
  return { firstName, lastName: rest.join(' ') };
}
