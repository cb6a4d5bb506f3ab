export type Words = [english: string, spanish: string];

/** The kinds of help, each of which several providers offer. */
export const SERVICES: [category: string, name: Words, description: Words][] = [
  [
    'Food',
    ['food pantry', 'despensa de alimentos'],
    ['Free groceries once a week, with no appointment.', 'Alimentos gratis una vez por semana, sin cita.'],
  ],
  [
    'Food',
    ['hot meals', 'comidas calientes'],
    ['A hot lunch or dinner in a shared dining room.', 'Almuerzo o cena caliente en un comedor comunitario.'],
  ],
  [
    'Food',
    ['meal delivery', 'comidas a domicilio'],
    [
      'Meals brought to people who cannot shop or cook.',
      'Comidas a domicilio para quienes no pueden comprar o cocinar.',
    ],
  ],
  [
    'Food',
    ['help buying food', 'ayuda para comprar alimentos'],
    ['Help applying for monthly grocery benefits.', 'Ayuda para solicitar beneficios mensuales de alimentos.'],
  ],
  [
    'Food',
    ['community garden', 'huerto comunitario'],
    [
      'A plot, tools and seeds to grow your own vegetables.',
      'Una parcela, herramientas y semillas para cultivar verduras.',
    ],
  ],
  [
    'Housing',
    ['help with rent', 'ayuda con el alquiler'],
    ['One-time help when you fall behind on rent.', 'Ayuda única si se atrasa con el alquiler.'],
  ],
  [
    'Housing',
    ['overnight shelter', 'albergue nocturno'],
    ['A safe bed, a shower and breakfast.', 'Una cama segura, ducha y desayuno.'],
  ],
  [
    'Goods',
    ['clothing', 'ropa'],
    ['Coats, shoes and work clothes at no cost.', 'Abrigos, zapatos y ropa de trabajo sin costo.'],
  ],
  [
    'Transit',
    ['rides to appointments', 'viajes a citas médicas'],
    ['Volunteer drivers take you to the doctor and back.', 'Conductores voluntarios le llevan al médico y de regreso.'],
  ],
  [
    'Health',
    ['counseling', 'consejería'],
    ['Talk with a counselor, alone or in a group.', 'Reciba consejería, a solas o en grupo.'],
  ],
  [
    'Money',
    ['help with utility bills', 'ayuda con los servicios públicos'],
    ['Grants toward heating, power and water.', 'Ayudas para calefacción, luz y agua.'],
  ],
  [
    'Care',
    ['child care', 'cuidado infantil'],
    ['Daytime and after-school care, priced by income.', 'Cuidado de día y después de clases, según sus ingresos.'],
  ],
  [
    'Education',
    ['adult classes', 'clases para adultos'],
    ['Evening classes in reading, English and computers.', 'Clases nocturnas de lectura, inglés y computación.'],
  ],
  [
    'Work',
    ['job search help', 'ayuda para buscar empleo'],
    ['Coaching for applications and interviews.', 'Orientación para solicitudes y entrevistas.'],
  ],
  [
    'Legal',
    ['legal advice', 'asesoría legal'],
    ['Free advice on housing, benefits and family law.', 'Asesoría gratuita sobre vivienda, beneficios y familia.'],
  ],
  [
    'Emergency',
    ['disaster relief', 'ayuda en desastres'],
    ['Supplies and lodging after a fire or flood.', 'Suministros y alojamiento tras un incendio o inundación.'],
  ],
];

export const PROVIDERS = [
  { name: 'Full Basket Alliance', site: 'fullbasket', street: 'Alder Street', area: 'Midtown' },
  { name: 'Riverbend Neighbors', site: 'riverbend-neighbors', street: 'Foundry Avenue', area: 'Riverbend' },
  { name: 'Casa Alameda', site: 'casa-alameda', street: 'Mission Lane', area: 'Alameda' },
  { name: 'Northgate Family Center', site: 'northgate-family', street: 'Orchard Road', area: 'Northgate' },
  { name: 'Lantern House', site: 'lantern-house', street: 'Willow Court', area: 'Oak Park' },
];

export const ATTRIBUTE_GROUPS: [name: Words, attributes: Words[]][] = [
  [
    ['Age', 'Edad'],
    [
      ['Children', 'Niños'],
      ['Adults', 'Adultos'],
      ['Seniors', 'Personas mayores'],
    ],
  ],
  [
    ['Household', 'Hogar'],
    [
      ['Families', 'Familias'],
      ['Veterans', 'Veteranos'],
      ['Low income', 'Bajos ingresos'],
    ],
  ],
];
