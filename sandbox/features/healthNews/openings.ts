/**
 * Supplies the first words of the articles and videos in both languages, looked up by the English
 * title. A key must equal its title to the letter, curly apostrophes included, so a title has to
 * be changed here and in the topics together; the test beside it compares the two. Recipes have no
 * entry, and the Partial type makes a reader handle a title that is not found. The Spanish titles
 * are never keys. Each pair is in the order English, Spanish, the same order that titles have when
 * they are spread into say.
 */
type Words = readonly [english: string, spanish: string];

/** What each article and video says first, by its title: what that promises. */
export const openings: Partial<Record<string, Words>> = {
  'Ten quick breakfasts for busy mornings': [
    'Oatmeal, overnight oats, yogurt with fruit, a boiled egg, an omelet, toast with peanut butter, toast with avocado, beans on a tortilla, cottage cheese with tomatoes, or a banana with nuts.',
    'Avena caliente, avena de la noche, yogur con fruta, un huevo cocido, una tortilla de huevo, pan con crema de cacahuate, pan con aguacate, frijoles en una tortilla, requesón con tomate o un plátano con nueces.',
  ],
  'How much salt is too much?': [
    'Adults should stay below 2,300 mg of sodium a day. That is about one teaspoon of salt, with all that is already in your food.',
    'Los adultos no deberían pasar de 2,300 mg de sodio al día. Es más o menos una cucharadita de sal, contando la que ya traen los alimentos.',
  ],
  'Eating well during COVID-19': [
    'Oats, canned beans and frozen vegetables keep for a long time, so you can eat well and go out to shop less often.',
    'La avena, los frijoles enlatados y las verduras congeladas duran mucho, así que puede comer bien y salir menos a comprar.',
  ],
  'A week of lunches from one chicken': [
    'Roast it on Sunday, and turn the rest into a salad, a soup and tacos. Freeze what you will not eat within three days.',
    'Áselo el domingo y convierta el resto en ensalada, sopa y tacos. Congele lo que no vaya a comer en tres días.',
  ],
  'Quellan’s guide to supplements': [
    'Whoever eats well needs few supplements, and some do not mix with medicines. Show your pharmacist what you take.',
    'Quien come bien necesita pocos suplementos, y algunos no deben combinarse con medicamentos. Muestre en la farmacia lo que toma.',
  ],
  'Snacks that keep you full': [
    'Protein and fiber last the longest: nuts, yogurt, carrots with hummus, or an apple with cheese.',
    'La proteína y la fibra son lo que más dura: nueces, yogur, zanahorias con hummus o una manzana con queso.',
  ],
  'Read a food label in one minute': [
    'Look at the serving size first, and then at sodium, added sugars and fiber. 5% of the daily value is low, and 20% is high.',
    'Mire primero el tamaño de la porción, y después el sodio, los azúcares añadidos y la fibra. Un 5% del valor diario es poco, y un 20% es mucho.',
  ],
  'Sugar by its other names': [
    'Syrup, honey, dextrose, maltose and fruit juice concentrate are all sugar. The label counts them as added sugars.',
    'El jarabe, la miel, la dextrosa, la maltosa y el jugo de fruta concentrado son azúcar. La etiqueta los cuenta como azúcares añadidos.',
  ],
  'Fish twice a week, the easy way': [
    'Canned salmon and sardines count, too, and a frozen fillet is done after 20 minutes in the oven.',
    'El salmón y las sardinas en lata también cuentan, y un filete congelado está listo tras 20 minutos en el horno.',
  ],
  'Eat well on a budget': [
    'Plan the meals of the week, buy what is in season or frozen, and let beans, eggs and oats do much of the work.',
    'Planifique las comidas de la semana, compre productos de temporada o congelados, y aproveche los frijoles, los huevos y la avena.',
  ],
  'Quellan on fasting': [
    'It helps some people lose weight, but no more than eating a little less every day. If you are pregnant, have diabetes or take medicines, ask your doctor first.',
    'A algunas personas les ayuda a bajar de peso, pero no más que comer un poco menos cada día. En el embarazo, o si tiene diabetes o toma medicamentos, consulte antes a su médico.',
  ],
  'What fiber does for you': [
    'It is good for your digestion, lowers your cholesterol and keeps you full. Most adults need 25 to 30 grams a day.',
    'Ayuda a la digestión, baja el colesterol y quita el hambre. La mayoría de los adultos necesita de 25 a 30 gramos al día.',
  ],
  'Cook once, eat three times': [
    'Make a big pot of chili or soup. Eat it today, take it along tomorrow, and freeze the rest.',
    'Prepare una olla grande de chili o de sopa. Cómala hoy, llévela mañana y congele el resto.',
  ],
  'Is breakfast really needed?': [
    'Not by everybody: if you are not hungry in the morning, eat later. If you take medicines for diabetes, ask your doctor before you skip a meal.',
    'No para todos: si no tiene hambre por la mañana, coma más tarde. Si toma medicamentos para la diabetes, consulte a su médico antes de saltarse una comida.',
  ],
  'Healthy fats, and where to find them': [
    'They are in olive oil, nuts, avocados and fish. Have them in place of butter, not on top of it.',
    'Están en el aceite de oliva, las nueces, el aguacate y el pescado. Úselas en lugar de la mantequilla, no además de ella.',
  ],
  'Lighter holiday dinners': [
    'Fill your plate once, with the vegetables first, and leave room for the dessert that you like best.',
    'Sírvase una sola vez, primero las verduras, y deje lugar para el postre que más le guste.',
  ],
  'How to cook dried beans': [
    'Soak them overnight, rinse them, and boil them in fresh water until they are soft. Never eat them half cooked: they can make you sick.',
    'Remójelos toda la noche, enjuáguelos y hiérvalos en agua limpia hasta que estén blandos. No los coma a medio cocer: pueden hacerle daño.',
  ],
  'Eating out without regrets': [
    'Ask for the sauce on the side, and share your plate or take half of it home.',
    'Pida la salsa aparte, y comparta el plato o llévese la mitad a casa.',
  ],
  'Protein from plants': [
    'Beans, lentils, tofu and nuts are full of it. Eat different ones over the day, and you get all that you need.',
    'Los frijoles, las lentejas, el tofu y las nueces tienen mucha. Varíe a lo largo del día y tendrá toda la que necesita.',
  ],
  'Water, coffee and tea: how much?': [
    'Drink when you are thirsty, and mostly water. Up to four cups of coffee a day are fine for most adults. If you are pregnant or have a heart condition, ask your doctor.',
    'Beba cuando tenga sed, sobre todo agua. Hasta cuatro tazas de café al día están bien para la mayoría de los adultos. En el embarazo, o si tiene una enfermedad del corazón, consulte a su médico.',
  ],
  'Seven habits of people who sleep well': [
    'They get up at the same time every day, go outside in the morning, keep moving, have no coffee after noon, eat early, put the phone away, and sleep in a cool, dark room.',
    'Se levantan siempre a la misma hora, salen por la mañana, se mantienen en movimiento, no toman café después del mediodía, cenan temprano, dejan el teléfono y duermen en un cuarto fresco y oscuro.',
  ],
  'Why you wake up at three': [
    'Everybody wakes up at night. Stress, alcohol or a full bladder can keep you from falling asleep again. After 20 minutes, get up and do something quiet.',
    'Todos nos despertamos por la noche. El estrés, el alcohol o la vejiga llena pueden impedir que vuelva a dormirse. Después de 20 minutos, levántese y haga algo tranquilo.',
  ],
  'Naps: a help or a habit?': [
    'A help, if they last 20 minutes and end before three in the afternoon. Longer ones cost you sleep at night.',
    'Ayuda, si dura 20 minutos y termina antes de las tres de la tarde. Una más larga le quita sueño por la noche.',
  ],
  'Relax before bed': [
    'Tense your muscles for five seconds and let go, one after another, from your feet up to your face.',
    'Tense los músculos durante cinco segundos y suéltelos, uno tras otro, desde los pies hasta la cara.',
  ],
  'Snoring, and when to see a doctor': [
    'See a doctor if you gasp or stop breathing at night, or are tired all day. It may be sleep apnea, which can be treated.',
    'Vaya al médico si por la noche se ahoga o deja de respirar, o si siente cansancio todo el día. Puede ser apnea del sueño, que tiene tratamiento.',
  ],
  'Walk your way to a stronger heart': [
    'Half an hour of brisk walking on five days a week lowers your blood pressure and your risk of heart disease.',
    'Media hora a paso ligero, cinco días por semana, baja la presión arterial y el riesgo de enfermedades del corazón.',
  ],
  'Stretch at your desk': [
    'Once an hour, stand up, roll your shoulders and turn your head slowly to both sides.',
    'Una vez por hora, póngase de pie, gire los hombros y mueva la cabeza despacio hacia los dos lados.',
  ],
  'Strength training after fifty': [
    'Two sessions a week keep muscles and bones strong. Your own weight is enough to begin with: stand up from a chair ten times.',
    'Dos sesiones por semana mantienen fuertes los músculos y los huesos. Para empezar basta su propio peso: levántese diez veces de una silla.',
  ],
  'How to begin running': [
    'Run for one minute and walk for two, 20 minutes in all, three times a week. Run a little more each week.',
    'Corra un minuto y camine dos, 20 minutos en total, tres veces por semana. Cada semana corra un poco más.',
  ],
  'Exercise with a bad knee': [
    'Swimming, cycling and walking on level ground are easy on the knee, and strengthen the muscles that hold it.',
    'Nadar, andar en bicicleta y caminar en terreno plano cuidan la rodilla y fortalecen los músculos que la sostienen.',
  ],
  'Breathe stress away': [
    'A slow breath tells your body that there is no danger. Two minutes are enough to feel it.',
    'Respirar despacio le dice a su cuerpo que no hay peligro. Bastan dos minutos para notarlo.',
  ],
  'Worry less in five steps': [
    'Write your worry down, ask yourself what you can change, choose one thing, do it, and leave the rest for tomorrow.',
    'Anote lo que le preocupa, pregúntese qué puede cambiar, elija una cosa, hágala y deje el resto para mañana.',
  ],
  'When the news is too much': [
    'Choose two moments of the day for the news, and turn its alerts off for the rest.',
    'Elija dos momentos del día para las noticias y desactive las alertas el resto del tiempo.',
  ],
  'The good that friends do': [
    'People with good friends feel less stress, and live longer. Call one of yours today.',
    'Quienes tienen buenos amigos sienten menos estrés y viven más. Llame hoy a alguien.',
  ],
  'Get the whole family moving': [
    'Children need an hour of movement every day, and adults half an hour on most days. A walk after dinner counts for all.',
    'Los niños necesitan una hora de movimiento al día, y los adultos media hora casi todos los días. Una caminata después de cenar cuenta para todos.',
  ],
  'Checkups by age': [
    'Babies see their doctor every few months, and everybody else once a year. Age decides which tests and vaccines are due.',
    'Los bebés van al médico cada pocos meses, y los demás una vez al año. La edad decide qué pruebas y vacunas tocan.',
  ],
  'Screens and children': [
    'None before 18 months, except for video calls. From two to five years an hour a day is enough, best together with you.',
    'Nada antes de los 18 meses, salvo videollamadas. De los dos a los cinco años basta una hora al día, mejor en su compañía.',
  ],
  'How to floss without sore gums': [
    'Slide the floss down gently, curve it around the tooth, and move it up and down. If your gums still bleed after two weeks, see your dentist.',
    'Deslice el hilo con suavidad, rodee el diente y muévalo de arriba abajo. Si las encías aún le sangran después de dos semanas, vaya al dentista.',
  ],
  'Brush the right way': [
    'Hold the brush at an angle to your gums, and make small circles without pressing.',
    'Incline el cepillo hacia las encías y haga círculos pequeños sin presionar.',
  ],
  'Sensitive teeth': [
    'Cold and sweet things hurt where the enamel is worn or the gums have drawn back. A toothpaste for sensitive teeth helps within a few weeks.',
    'Lo frío y lo dulce duele donde el esmalte está gastado o la encía se ha retraído. Una pasta para dientes sensibles ayuda en unas semanas.',
  ],
  'What happens at a root canal': [
    'Your dentist numbs the tooth, takes out the infected inside, and fills and closes it. It should hurt no more than a filling.',
    'El dentista anestesia el diente, saca la parte infectada del interior, y lo rellena y lo cierra. No debería doler más que un empaste.',
  ],
  'A baby’s first teeth': [
    'They come at about six months. Clean them with a soft brush and as much fluoride toothpaste as a grain of rice, and see a dentist by the first birthday.',
    'Salen hacia los seis meses. Límpielos con un cepillo suave y pasta con flúor del tamaño de un grano de arroz, y vaya al dentista antes del primer cumpleaños.',
  ],
  'Diabetes and your gums': [
    'High blood sugar makes infections of the gums more likely, and these make it harder to keep your sugar down.',
    'El azúcar alta en la sangre favorece las infecciones de las encías, y estas hacen más difícil controlar el azúcar.',
  ],
  'What smoking does to your mouth': [
    'It stains your teeth, harms your gums and can cause cancer of the mouth. Your mouth begins to heal as soon as you quit.',
    'Mancha los dientes, daña las encías y puede causar cáncer de boca. Su boca empieza a recuperarse en cuanto lo deja.',
  ],
  'Living with high blood pressure': [
    'You can’t feel it, so measure it. Above 180 over 120, with chest pain, trouble breathing, weakness, or trouble seeing or speaking, call 911.',
    'No se siente, así que mídala. Si pasa de 180 sobre 120 y tiene dolor en el pecho, dificultad para respirar, debilidad o problemas para ver o hablar, llame al 911.',
  ],
  'After your hospital stay': [
    'Rest, and begin to move again as you were told. If you feel worse, call your doctor the same day. In an emergency, call 911.',
    'Descanse y vuelva a moverse como le indicaron. Si se siente peor, llame a su médico el mismo día. En una emergencia, llame al 911.',
  ],
  'Take your medicines on time': [
    'They work best at the same times every day. If you have missed a dose, ask your pharmacist what to do, and never take two at once.',
    'Funcionan mejor a las mismas horas cada día. Si olvidó una dosis, pregunte en la farmacia qué hacer, y nunca tome dos a la vez.',
  ],
};
