/*
 * Holds the health library as trees of pages in English and French: one tree for the whole country
 * and one for each region that has its own. Leaf pages carry Markdown text, and branch pages carry
 * child pages. The country tree is put together from constants, some of them imported, while the
 * regional trees come from functions that fill a region's code and name into a shared text.
 * Everything is built once, on load, so a page must be declared above the page that lists it.
 */
import { regions } from '../appConstants';
import { afterIllness, breathing, longRecovery } from './recoveryPages';
import type { Text } from './text';
import { immunizationPlan, provincialVaccination, vaccinesForProfessionals } from './vaccinePages';

/**
 * A node of the tree. The type allows both `text` and `pages`, or neither, but the pages written
 * here have exactly one of the two.
 */
export type Page = {
  /**
   * Some ids are UUIDs and others are readable words, so don't rely on a format or on the name of
   * the constant.
   */
  id: string;
  title: Text;
  /**
   * The roots of the country and regional libraries go without one.
   */
  description?: Text;
  /** Markdown. */
  text?: Text;
  /**
   * A bare name without folder or file extension. Pages may share one: `health-line` serves
   * `symptoms`, `telehealth` and their parent.
   */
  picture?: string;
  /**
   * Child pages in reading order. They have the same type, so trees can nest to any depth.
   */
  pages?: Page[];
  /** Served only to those who preview drafts. */
  isDraft?: boolean;
};

/**
 * The Markdown sits at the left margin because a template literal keeps leading spaces. Indenting
 * it to match the code would change the output, since four spaces at the start of a line can turn
 * it into a code block.
 */
const goingOut: Page = {
  id: '8369ce23-fc4e-4061-9c9a-92d4c2da0ce0',
  title: { en: 'Going out safely', fr: 'Sortir en toute sécurité' },
  description: {
    en: 'Simple habits that protect you and the people you meet.',
    fr: 'Des gestes simples qui vous protègent, vous et les autres.',
  },
  picture: 'mask',
  text: {
    en: `You can do a lot to keep COVID-19 from spreading.

- Stay home when you feel sick, even a little.
- Keep your distance from people outside your home where you can.
- Wear a well-fitting mask in crowded or poorly ventilated indoor places.
- Meet outdoors, or open a window.
- Clean your hands when you arrive and when you leave.

The measures in force differ from place to place. Follow the advice of your local public health authority.`,
    fr: `Vous pouvez faire beaucoup pour freiner la propagation de la COVID-19.

- Restez à la maison si vous vous sentez malade, même légèrement.
- Gardez vos distances avec les personnes de l’extérieur de votre foyer lorsque c’est possible.
- Portez un masque bien ajusté dans les lieux intérieurs bondés ou mal aérés.
- Rencontrez vos proches à l’extérieur, ou ouvrez une fenêtre.
- Lavez-vous les mains en arrivant et en repartant.

Les mesures en vigueur varient d’un endroit à l’autre. Suivez les conseils de votre autorité locale de santé publique.`,
  },
};

/**
 * The twenty seconds are stated in the description and in step 2, in both languages, so a change
 * has to reach four strings. The alcohol content stands in the two texts.
 */
const cleanHands: Page = {
  id: 'clean-hands',
  title: { en: 'Clean your hands', fr: 'Se laver les mains' },
  description: {
    en: 'Twenty seconds with soap and water.',
    fr: 'Vingt secondes avec de l’eau et du savon.',
  },
  picture: 'clean-hands',
  text: {
    en: `Washing your hands often is one of the best ways to stay healthy.

1. Wet your hands with warm water.
2. Rub them with soap for at least 20 seconds: palms, backs, between the fingers, thumbs and nails.
3. Rinse well.
4. Dry them with a clean towel.

No soap and water nearby? Use a hand sanitizer with at least 60% alcohol, and keep it out of the reach of young children.`,
    fr: `Se laver souvent les mains est l’un des meilleurs moyens de rester en bonne santé.

1. Mouillez vos mains à l’eau tiède.
2. Frottez-les avec du savon pendant au moins 20 secondes : paumes, dos des mains, entre les doigts, pouces et ongles.
3. Rincez bien.
4. Séchez-les avec une serviette propre.

Pas d’eau ni de savon à proximité ? Utilisez un désinfectant pour les mains contenant au moins 60 % d’alcool et gardez-le hors de la portée des jeunes enfants.`,
  },
};

/**
 * The French strings use the curly apostrophe, as in “l’air”. A straight one would end a
 * single-quoted string early.
 */
const freshAir: Page = {
  id: 'fresh-air',
  title: { en: 'Let fresh air in', fr: 'Faire entrer l’air frais' },
  description: {
    en: 'How to air a room, in summer and in winter.',
    fr: 'Comment aérer une pièce, été comme hiver.',
  },
  picture: 'fresh-air',
  text: {
    en: `The virus that causes COVID-19 can stay in the air of closed rooms. Fresh air carries it away.

- Open windows or doors for a few minutes at a time, several times a day if you can.
- Run the kitchen or bathroom fan while people visit.
- In winter, a short and wide opening keeps the room warmer than a window left ajar.`,
    fr: `Le virus qui cause la COVID-19 peut rester dans l’air des pièces fermées. L’air frais le disperse.

- Ouvrez les fenêtres ou les portes quelques minutes à la fois, plusieurs fois par jour si vous le pouvez.
- Faites fonctionner le ventilateur de la cuisine ou de la salle de bain pendant les visites.
- En hiver, une ouverture grande mais brève garde la pièce plus chaude qu’une fenêtre entrouverte.`,
  },
};

/**
 * The blank line after the list matters: without it, Markdown would read the closing paragraph as
 * part of the last bullet. The advice names no phone number, so the same text holds in every
 * region.
 */
const calmMind: Page = {
  id: 'calm-mind',
  title: { en: 'Look after your mind', fr: 'Prendre soin de son moral' },
  description: {
    en: 'Small things that help when worries grow.',
    fr: 'De petits gestes qui aident quand l’inquiétude grandit.',
  },
  picture: 'calm-mind',
  text: {
    en: `It is normal to feel worried, tired or lonely. These things help many people:

- Talk with someone you trust, every day if you can.
- Keep regular hours for sleep and meals.
- Move a little, outdoors when possible.
- Take breaks from the news.

If the worry doesn’t pass or gets in the way of your day, talk to a health professional. If you or someone you know is in immediate danger, call your local emergency number.`,
    fr: `Il est normal de se sentir inquiet, fatigué ou seul. Voici ce qui aide bien des gens :

- Parlez à une personne de confiance, chaque jour si vous le pouvez.
- Gardez des heures régulières pour le sommeil et les repas.
- Bougez un peu, à l’extérieur si possible.
- Faites des pauses dans les nouvelles.

Si l’inquiétude persiste ou nuit à votre quotidien, parlez-en à un professionnel de la santé. Si vous ou un proche êtes en danger immédiat, appelez le numéro d’urgence de votre région.`,
  },
};

/**
 * A branch page: it has no text of its own and leads to five others, of which `breathing` comes
 * from `recoveryPages`. The constants listed here must be declared earlier, or loading the module
 * throws a ReferenceError.
 */
const forIndividuals: Page = {
  id: '9b1d8642-b69a-41d7-a7b6-1116a27d85ef',
  title: { en: 'For you and your family', fr: 'Pour vous et vos proches' },
  description: {
    en: 'Everyday habits that keep people healthy.',
    fr: 'Des gestes quotidiens qui gardent en santé.',
  },
  picture: 'stay-home',
  pages: [cleanHands, goingOut, freshAir, calmMind, breathing],
};

/**
 * The richest Markdown among the pages here. The table needs a renderer that supports tables,
 * which basic Markdown lacks, and a row has five cells: the symptom and four illnesses. The
 * sentence to say on the phone is indented by four spaces on purpose, which makes it a
 * preformatted block, so keep both the indent and the blank lines around it. The English and
 * French tables list the same symptoms in the same order; change them together.
 */
const symptoms: Page = {
  id: 'symptoms',
  title: { en: 'Know the symptoms', fr: 'Reconnaître les symptômes' },
  description: {
    en: 'What to look for, and when to get help.',
    fr: 'Quoi surveiller et quand demander de l’aide.',
  },
  picture: 'health-line',
  text: {
    en: `Common symptoms of COVID-19 are:

- a new or worsening cough
- fever or chills
- a sore throat, a runny or blocked nose
- tiredness, headache or aching muscles
- shortness of breath
- a loss of smell or taste

Other illnesses can look much the same:

Symptom | COVID-19 | Flu | Cold | Allergies
--- | --- | --- | --- | ---
Fever | often | often | rarely | never
Cough | often | often | often | sometimes
Sneezing | sometimes | sometimes | often | often
Tiredness | often | often | sometimes | sometimes
Loss of smell or taste | often | rarely | sometimes | sometimes

When you call for advice, you can begin like this:

    I have had a fever and a cough since Monday, and I get out of breath on the stairs.

Most people recover at home with rest and plenty to drink.

**Call your local emergency number right away** for severe trouble breathing, strong chest pain, new confusion, or when someone is hard to wake.`,
    fr: `Les symptômes courants de la COVID-19 sont :

- une toux nouvelle ou qui s’aggrave
- de la fièvre ou des frissons
- un mal de gorge, un nez qui coule ou bouché
- de la fatigue, un mal de tête ou des douleurs musculaires
- un essoufflement
- une perte de l’odorat ou du goût

D’autres maladies se ressemblent beaucoup :

Symptôme | COVID-19 | Grippe | Rhume | Allergies
--- | --- | --- | --- | ---
Fièvre | souvent | souvent | rarement | jamais
Toux | souvent | souvent | souvent | parfois
Éternuements | parfois | parfois | souvent | souvent
Fatigue | souvent | souvent | parfois | parfois
Perte de l’odorat ou du goût | souvent | rarement | parfois | parfois

Quand vous appelez pour demander conseil, vous pouvez commencer ainsi :

    J’ai de la fièvre et une toux depuis lundi, et je m’essouffle dans les escaliers.

La plupart des gens se rétablissent à la maison avec du repos et en buvant beaucoup.

**Appelez immédiatement le numéro d’urgence de votre région** en cas de grande difficulté à respirer, de forte douleur à la poitrine, de confusion soudaine, ou si une personne est difficile à réveiller.`,
  },
};

/**
 * States no number of days but points to the local health authority, so the text stays valid when
 * the length of isolation changes. It shares its picture with `forIndividuals`.
 */
const stayHome: Page = {
  id: 'stay-home',
  title: { en: 'Staying home when you are sick', fr: 'Rester à la maison quand on est malade' },
  description: {
    en: 'How to rest well and protect the others at home.',
    fr: 'Comment bien se reposer et protéger les autres à la maison.',
  },
  picture: 'stay-home',
  text: {
    en: `Staying home gives you rest and keeps others from getting sick.

- Rest, and drink water or other fluids often.
- Keep to your own room if you can, and air it.
- Wear a mask when somebody has to be near you.
- Don’t share cups, cutlery or towels.
- Ask a friend or neighbour to leave groceries at your door.

Your local public health authority tells you how long to stay home. Get medical advice if you feel worse, or if you are worried.`,
    fr: `Rester à la maison vous permet de vous reposer et évite de contaminer les autres.

- Reposez-vous et buvez souvent de l’eau ou d’autres liquides.
- Restez dans votre chambre si vous le pouvez, et aérez-la.
- Portez un masque quand quelqu’un doit s’approcher de vous.
- Ne partagez ni verres, ni ustensiles, ni serviettes.
- Demandez à un ami ou à un voisin de déposer l’épicerie à votre porte.

Votre autorité locale de santé publique vous indique combien de temps rester à la maison. Demandez un avis médical si votre état s’aggrave ou si vous êtes inquiet.`,
  },
};

/**
 * The id is a UUID, so a search for “telehealth” among the ids finds nothing. The closing warning
 * is bold: the asterisks must touch the words they enclose, because a space just inside them would
 * leave them visible as plain characters.
 */
const telehealth: Page = {
  id: 'ab96eb47-531b-4287-9543-c6f8592cf369',
  title: { en: 'Get health advice from home', fr: 'Obtenir des conseils de santé à la maison' },
  description: {
    en: 'Talk to a nurse before you go out.',
    fr: 'Parlez à du personnel infirmier avant de sortir.',
  },
  picture: 'health-line',
  text: {
    en: `A nurse on your region’s health line can tell you what to do next, day or night.

Have ready:

- how you feel, and since when
- your temperature, if you have a thermometer
- the medicines that you take

The health line isn’t for emergencies. **In an emergency, call your local emergency number.**`,
    fr: `Le personnel infirmier de la ligne santé de votre région peut vous dire quoi faire, jour et nuit.

Ayez sous la main :

- ce que vous ressentez, et depuis quand
- votre température, si vous avez un thermomètre
- les médicaments que vous prenez

La ligne santé n’est pas un service d’urgence. **En cas d’urgence, appelez le numéro d’urgence de votre région.**`,
  },
};

/**
 * The order follows an illness: recognize it, rest at home, get advice, then recover. The last two
 * pages are imported from `recoveryPages`.
 */
const ifYouFeelSick: Page = {
  id: 'if-you-feel-sick',
  title: { en: 'If you feel sick', fr: 'Si vous vous sentez malade' },
  description: {
    en: 'Symptoms, rest at home, and where to get advice.',
    fr: 'Symptômes, repos à la maison et où demander conseil.',
  },
  picture: 'health-line',
  pages: [symptoms, stayHome, telehealth, afterIllness, longRecovery],
};

/**
 * A leaf page that sits directly under the country root, next to branch pages such as
 * `forIndividuals`. Code that walks the top level therefore has to handle pages without children.
 */
const vaccines: Page = {
  id: 'vaccines',
  title: { en: 'Vaccines', fr: 'Les vaccins' },
  description: {
    en: 'How they protect you, and what to expect.',
    fr: 'Comment ils vous protègent et à quoi vous attendre.',
  },
  picture: 'vaccine',
  text: {
    en: `Vaccines teach your body to recognize the virus. They protect you well against becoming seriously ill.

**After a dose** your arm may be sore, and you may feel tired or have a mild fever for a day or two. That is common and passes by itself.

**Ask a health professional first** if you have had a severe allergic reaction before, or if you have questions about your own health.`,
    fr: `Les vaccins apprennent à votre corps à reconnaître le virus. Ils vous protègent bien contre les formes graves de la maladie.

**Après une dose**, votre bras peut être sensible, et vous pouvez ressentir de la fatigue ou une légère fièvre pendant un jour ou deux. C’est courant et cela passe tout seul.

**Consultez d’abord un professionnel de la santé** si vous avez déjà eu une réaction allergique grave ou si vous avez des questions sur votre propre santé.`,
  },
};

/**
 * Makes the testing page of one region. The code goes into the id, so VM-EV gives `testing-VM-EV`,
 * and the name goes into the title; description and text are the same for each region. The French
 * title puts the name after a colon, which avoids choosing a preposition to suit it. The parameter
 * type is taken from `regions`, so it follows changes to that list.
 */
const testingIn = ({ code, name }: (typeof regions)[number]): Page => ({
  id: `testing-${code}`,
  title: { en: `Getting tested in ${name.en}`, fr: `Se faire tester : ${name.fr}` },
  description: {
    en: 'When a test makes sense, and how to prepare.',
    fr: 'Quand un test est utile et comment s’y préparer.',
  },
  picture: 'testing',
  text: {
    en: `A test makes sense when you have symptoms, or when a health professional asks for one.

- Answer the self-assessment first: it tells you whether a test is recommended.
- Bring your health card, and wear a mask on the way.
- Stay home until you know the result, if you have symptoms.

A negative result can’t rule out an infection. If you still feel sick, stay home and test again later.`,
    fr: `Un test est utile si vous avez des symptômes ou si un professionnel de la santé vous le demande.

- Faites d’abord l’autoévaluation : elle vous dit si un test est recommandé.
- Apportez votre carte santé et portez un masque en chemin.
- Si vous avez des symptômes, restez à la maison jusqu’au résultat.

Un résultat négatif n’exclut pas une infection. Si vous vous sentez toujours malade, restez à la maison et refaites un test plus tard.`,
  },
});

/**
 * Works like `testingIn`, with `help-` before the code. In the bold labels the colon stands inside
 * the asterisks, and the space after them is needed: with a letter right behind the colon and
 * asterisks, Markdown wouldn't end the bold there.
 */
const helpIn = ({ code, name }: (typeof regions)[number]): Page => ({
  id: `help-${code}`,
  title: { en: `Everyday help in ${name.en}`, fr: `De l’aide au quotidien : ${name.fr}` },
  description: {
    en: 'Groceries, medicines and a friendly call.',
    fr: 'L’épicerie, les médicaments et un appel amical.',
  },
  picture: 'kind-words',
  text: {
    en: `Nobody has to manage alone. Your town office can put you in touch with volunteers nearby.

- **Groceries:** volunteers leave them at your door.
- **Medicines:** most pharmacies deliver. Order a few days before you run out.
- **Company:** ask for a friendly call once a week.

Volunteers never ask for your bank card or your passwords.`,
    fr: `Personne n’a à se débrouiller sans aide. Votre municipalité peut vous mettre en contact avec des bénévoles.

- **Épicerie :** des bénévoles la déposent à votre porte.
- **Médicaments :** la plupart des pharmacies livrent. Commandez quelques jours avant d’en manquer.
- **Compagnie :** demandez un appel amical par semaine.

Les bénévoles ne demandent jamais votre carte bancaire ni vos mots de passe.`,
  },
});

/**
 * Works like `testingIn`, with `schools-` before the code. The prefixes keep the three pages of a
 * region apart, since they share the same code. The picture is borrowed from `freshAir`.
 */
const schoolsIn = ({ code, name }: (typeof regions)[number]): Page => ({
  id: `schools-${code}`,
  title: { en: `Schools and child care in ${name.en}`, fr: `Écoles et garderies : ${name.fr}` },
  description: {
    en: 'What to check each morning.',
    fr: 'Ce qu’il faut vérifier chaque matin.',
  },
  picture: 'fresh-air',
  text: {
    en: `Ask your child each morning how they feel. A child with a fever or a new cough should not go to school or child care.

- Tell the school about the absence the same morning.
- Pack a clean mask and a water bottle.
- Keep your phone number up to date, so that the school can reach you.`,
    fr: `Demandez chaque matin à votre enfant comment il se sent. Un enfant qui fait de la fièvre ou qui commence à tousser ne devrait aller ni à l’école ni à la garderie.

- Signalez l’absence à l’école le matin même.
- Prévoyez un masque propre et une gourde.
- Tenez votre numéro de téléphone à jour pour que l’école puisse vous joindre.`,
  },
});

/**
 * The root of the country tree. Testing, everyday help and schools are absent because those pages
 * are made for each region in `regionLibraries`.
 */
export const countryLibrary: Page = {
  id: 'library-velmora',
  title: { en: 'COVID-19 in Velmora', fr: 'La COVID-19 en Velmora' },
  pages: [forIndividuals, ifYouFeelSick, vaccines, vaccinesForProfessionals],
};

/**
 * Codes of the regions that get a tree of their own. They must match the codes in `regions`
 * exactly: a code that matches none is dropped without an error.
 */
const withOwnLibrary = ['VM-EV', 'VM-GL'];

/**
 * One entry for each listed region, in the order of `regions` rather than of `withOwnLibrary`. The
 * three shared pages come first. VM-EV then gets two vaccination pages, five in all, while for
 * VM-GL the spread of an empty array adds nothing and leaves three. `satisfies` checks the object
 * against `Page` but keeps its narrower type, so callers can read `library.pages` without testing
 * for undefined.
 */
export const regionLibraries = regions
  .filter(({ code }) => withOwnLibrary.includes(code))
  .map((region) => ({
    region: region.code,
    library: {
      id: `library-${region.code}`,
      title: { en: `COVID-19 in ${region.name.en}`, fr: `COVID-19 : ${region.name.fr}` },
      pages: [
        testingIn(region),
        helpIn(region),
        schoolsIn(region),
        ...(region.code === 'VM-EV' ? [immunizationPlan, provincialVaccination] : []),
      ],
    } satisfies Page,
  }));
