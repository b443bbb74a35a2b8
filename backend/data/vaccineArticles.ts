/*
 * Holds the vaccine articles in English and French, one list for each purpose, and joins them into
 * `vaccineArticles`. An article's `screen` says where it belongs, and `audience`, where present,
 * narrows it to people with a certain tag. Those tags come from three places: the screening tiers,
 * the check-in after a dose, and the reader's location. Most lists are written out by hand, while
 * the regional guidance is generated from `regions`. Nothing is filtered or sorted here, so the
 * lists carry only the data that such a choice needs.
 */
import { regions } from '../appConstants';
import type { Article } from './articles';
import { adverseEventTags } from './selfCheck/adverseEvents';

/**
 * The first three audiences must equal the tags that `vaccineScreeningModules` assigns, letter for
 * letter: they are plain strings here, so renaming a tier there would leave its article without
 * readers and raise no error. None of those modules assigns `vaccine:screening:unknown`, the tag
 * of the last article. Tiers 1 and 2 share one picture, so its description appears four times,
 * twice in each language, and a new picture needs all four changed. Text in the template literals
 * starts at the left margin because Markdown would turn lines indented by four spaces into a code
 * block.
 */
const priorityGroups: Article[] = [
  {
    name: 'vaccine-tier-1',
    screen: 'vaccine:priorityGroup',
    audience: 'vaccine:screening:tier1',
    link: 'https://health.velmora.example/vaccines/priority-groups',
    picture: 'vaccine-timeline',
    hoursAgo: 50,
    en: {
      title: 'Priority 1',
      content: `People who live or work in a care home, a hospital or a shelter are offered a vaccine first.

Ask at your home or workplace whether a clinic is planned there, or [find a clinic](/vaccines/appointments/locations) nearby.`,
      pictureText:
        'Three phases: first care homes, hospitals and shelters, then older people and those with a long-term illness, then everybody else.',
    },
    fr: {
      title: 'Priorité 1',
      content: `Les personnes qui vivent ou travaillent dans un foyer de soins, un hôpital ou un refuge se voient offrir le vaccin en premier.

Demandez sur place si une clinique y est prévue, ou [trouvez une clinique](/vaccines/appointments/locations) à proximité.`,
      pictureText:
        'Trois phases : d’abord les foyers de soins, les hôpitaux et les refuges, puis les personnes âgées ou atteintes d’une maladie chronique, puis toute la population.',
    },
  },
  {
    name: 'vaccine-tier-2',
    screen: 'vaccine:priorityGroup',
    audience: 'vaccine:screening:tier2',
    link: 'https://health.velmora.example/vaccines/priority-groups',
    picture: 'vaccine-timeline',
    hoursAgo: 51,
    en: {
      title: 'Priority 2',
      content: `People who are 65 or older, or who live with a long-term illness, are offered a vaccine in the second phase.

If you take medicine that weakens your immune system, ask a health professional about the best time for a dose. Then [find a clinic](/vaccines/appointments/locations) nearby.`,
      pictureText:
        'Three phases: first care homes, hospitals and shelters, then older people and those with a long-term illness, then everybody else.',
    },
    fr: {
      title: 'Priorité 2',
      content: `Les personnes de 65 ans ou plus et celles qui vivent avec une maladie chronique se voient offrir le vaccin à la deuxième phase.

Si vous prenez un médicament qui affaiblit le système immunitaire, demandez à un professionnel de la santé quel est le meilleur moment pour une dose. Ensuite, [trouvez une clinique](/vaccines/appointments/locations) à proximité.`,
      pictureText:
        'Trois phases : d’abord les foyers de soins, les hôpitaux et les refuges, puis les personnes âgées ou atteintes d’une maladie chronique, puis toute la population.',
    },
  },
  {
    name: 'vaccine-tier-n',
    screen: 'vaccine:priorityGroup',
    audience: 'vaccine:screening:tierN',
    hoursAgo: 52,
    en: {
      title: 'General Public',
      content: `A vaccine is offered to everybody once the people most at risk have had their turn.

The dates differ from place to place: your local health authority announces them.`,
    },
    fr: {
      title: 'Grand public',
      content: `Le vaccin est offert à toute la population une fois que les personnes les plus à risque ont eu leur tour.

Les dates varient d’un endroit à l’autre : votre autorité sanitaire locale les annonce.`,
    },
  },
  {
    name: 'vaccine-tier-unknown',
    screen: 'vaccine:priorityGroup',
    audience: 'vaccine:screening:unknown',
    hoursAgo: 53,
    en: {
      title: 'Not Yet Assessed',
      content: `Answer a few questions to learn when a vaccine will be offered to you.

It takes about a minute.`,
    },
    fr: {
      title: 'À déterminer',
      content: `Répondez à quelques questions pour savoir quand un vaccin vous sera offert.

Cela prend environ une minute.`,
    },
  },
];

/**
 * These audiences are imported from `adverseEvents` rather than typed again, so a changed tag
 * value reaches the articles by itself, unlike the tier tags above. There is one article for each
 * of the two outcomes used here, severe and mild. The mild one also names the signs that call for
 * emergency help, because a reaction can get worse after the check-in; keep that part when
 * shortening the text. The blank lines around its bullet list separate it from the paragraphs in
 * Markdown.
 */
const adviceAfterCheckIn: Article[] = [
  {
    name: 'vaccine-reaction-severe',
    screen: 'vaccine:adverseEffectsRecommendation',
    audience: adverseEventTags.severe,
    hoursAgo: 70,
    en: {
      title: 'Get medical advice now',
      content: `**Call [9-1-1](tel:911) at once** if you have trouble breathing, a swollen face or throat, hives all over your body, chest pain, or if you feel faint.

For any other severe reaction, talk to a health professional today. Tell them which vaccine you got, and when.`,
    },
    fr: {
      title: 'Consultez sans attendre',
      content: `**Appelez le [9-1-1](tel:911) immédiatement** si vous avez de la difficulté à respirer, le visage ou la gorge enflés, de l’urticaire sur tout le corps, une douleur à la poitrine ou si vous vous sentez défaillir.

Pour toute autre réaction grave, parlez à un professionnel de la santé aujourd’hui. Dites-lui quel vaccin vous avez reçu, et quand.`,
    },
  },
  {
    name: 'vaccine-reaction-mild',
    screen: 'vaccine:adverseEffectsRecommendation',
    audience: adverseEventTags.mild,
    hoursAgo: 71,
    en: {
      title: 'Rest, and check in again tomorrow',
      content: `A sore arm, tiredness, a headache or a mild fever are common after a vaccine, and usually pass within a few days.

- Rest and drink enough.
- A cool, damp cloth soothes a sore arm.

Talk to a health professional if you have a high fever, or if a reaction gets worse or lasts more than three days. If you have trouble breathing or chest pain, call [9-1-1](tel:911).`,
    },
    fr: {
      title: 'Reposez-vous et refaites le suivi demain',
      content: `Un bras sensible, de la fatigue, un mal de tête ou une légère fièvre sont courants après un vaccin et passent habituellement en quelques jours.

- Reposez-vous et buvez suffisamment.
- Un linge frais et humide soulage le bras.

Parlez à un professionnel de la santé si vous avez une forte fièvre, ou si une réaction s’aggrave ou dure plus de trois jours. En cas de difficulté à respirer ou de douleur à la poitrine, appelez le [9-1-1](tel:911).`,
    },
  },
];

/**
 * Notices have no `audience`, so they are not tied to a tier or a place. Both are urgent and
 * differ in age: 6 hours against 200, which is a little over eight days. The age limit of 65 in
 * the booking notice also appears in the text for priority 2 and in the guidance for each region,
 * in both languages, so a new limit has to be changed in all of these places.
 */
const notices: Article[] = [
  {
    name: 'vaccine-notice-booking',
    screen: 'vaccine',
    priority: 'urgent',
    link: 'https://health.velmora.example/vaccines/booking',
    hoursAgo: 6,
    en: {
      title: 'Booking is now open to everybody who is 65 or older',
      content: 'Clinics have added evening and weekend hours.',
    },
    fr: {
      title: 'Les personnes de 65 ans ou plus peuvent maintenant prendre rendez-vous',
      content: 'Les cliniques ont ajouté des heures le soir et la fin de semaine.',
    },
  },
  {
    name: 'vaccine-notice-care-homes',
    screen: 'vaccine',
    priority: 'urgent',
    link: 'https://health.velmora.example/vaccines/care-homes',
    hoursAgo: 200,
    en: {
      title: 'Vaccination has begun in care homes',
      content: 'Mobile teams visit each home.',
    },
    fr: {
      title: 'La vaccination a commencé dans les foyers de soins',
      content: 'Des équipes mobiles visitent chaque foyer.',
    },
  },
];

/**
 * A question can belong to more than one category: pregnancy is listed under safety and the visit,
 * side effects under the time after the dose and safety. The ten articles therefore fill twelve
 * places, five for safety, four for the visit and three for afterwards, and a count per category
 * does not add up to the number of articles. Ages rise by nine hours from 20 to 101, so sorting by
 * newest first keeps the order of this list. To place a new question between the second and the
 * third, give it an age between 29 and 38.
 */
const questions: Article[] = [
  {
    name: 'vaccine-faq-how-they-work',
    screen: 'vaccine:faq',
    categories: ['vaccineSafety'],
    hoursAgo: 20,
    en: {
      title: 'How do the vaccines work?',
      content: `A vaccine teaches your immune system to recognize the virus, so that it can respond quickly. It protects you well against becoming seriously ill.

Read more in [our library](/resources/vaccines).`,
    },
    fr: {
      title: 'Comment les vaccins agissent-ils?',
      content: `Un vaccin apprend à votre système immunitaire à reconnaître le virus pour qu’il réagisse vite. Il vous protège bien contre les formes graves de la maladie.

Pour en savoir plus, consultez [notre bibliothèque](/resources/vaccines).`,
    },
  },
  {
    name: 'vaccine-faq-safe',
    screen: 'vaccine:faq',
    categories: ['vaccineSafety'],
    hoursAgo: 29,
    en: {
      title: 'Are the vaccines safe?',
      content: `A vaccine is approved only after large studies of its safety and effect, and it is monitored for as long as it is in use. Serious side effects are rare.

Health Velmora publishes its [safety reports](https://health.velmora.example/vaccines/safety).`,
    },
    fr: {
      title: 'Les vaccins sont-ils sûrs?',
      content: `Un vaccin n’est autorisé qu’après de vastes études sur son innocuité et son efficacité, et il reste surveillé tant qu’il est utilisé. Les effets secondaires graves sont rares.

Santé Velmora publie ses [rapports de surveillance](https://health.velmora.example/vaccines/safety).`,
    },
  },
  {
    name: 'vaccine-faq-no-infection',
    screen: 'vaccine:faq',
    categories: ['vaccineSafety'],
    hoursAgo: 38,
    en: {
      title: 'Can a vaccine give me COVID-19?',
      content: 'No. None of the vaccines holds the live virus that causes COVID-19.',
    },
    fr: {
      title: 'Un vaccin peut-il me donner la COVID-19?',
      content: 'Non. Aucun des vaccins ne contient le virus vivant qui cause la COVID-19.',
    },
  },
  {
    name: 'vaccine-faq-pregnancy',
    screen: 'vaccine:faq',
    categories: ['vaccineSafety', 'vaccineVisit'],
    hoursAgo: 47,
    en: {
      title: 'Can I be vaccinated while pregnant or breastfeeding?',
      content:
        'Yes. Pregnancy raises the risk of serious illness, and vaccination is recommended. Your midwife, nurse or doctor can answer your questions.',
    },
    fr: {
      title: 'Puis-je me faire vacciner pendant la grossesse ou l’allaitement?',
      content:
        'Oui. La grossesse augmente le risque de maladie grave, et la vaccination est recommandée. Votre sage-femme, votre infirmière ou votre médecin peut répondre à vos questions.',
    },
  },
  {
    name: 'vaccine-faq-where',
    screen: 'vaccine:faq',
    categories: ['vaccineVisit'],
    hoursAgo: 56,
    en: {
      title: 'Where can I get vaccinated?',
      content:
        'At vaccination centres, health centres and many pharmacies. [Find a clinic](/vaccines/appointments/locations) by postal code, or call [1-800-555-0100](tel:18005550100) for help with booking.',
    },
    fr: {
      title: 'Où puis-je me faire vacciner?',
      content:
        'Dans les centres de vaccination, les centres de santé et de nombreuses pharmacies. [Trouvez une clinique](/vaccines/appointments/locations) par code postal, ou appelez le [1-800-555-0100](tel:18005550100) pour obtenir de l’aide.',
    },
  },
  {
    name: 'vaccine-faq-cost',
    screen: 'vaccine:faq',
    categories: ['vaccineVisit'],
    hoursAgo: 65,
    en: {
      title: 'What does it cost?',
      content:
        'Nothing. If somebody asks you to pay for a vaccine or an appointment, write to [fraud@health.velmora.example](mailto:fraud@health.velmora.example).',
    },
    fr: {
      title: 'Combien cela coûte-t-il?',
      content:
        'Rien. Si on vous demande de payer pour un vaccin ou un rendez-vous, écrivez à [fraud@health.velmora.example](mailto:fraud@health.velmora.example).',
    },
  },
  {
    name: 'vaccine-faq-what-to-bring',
    screen: 'vaccine:faq',
    categories: ['vaccineVisit'],
    hoursAgo: 74,
    en: {
      title: 'What should I bring?',
      content: `- Your health card, if you have one
- A list of your medicines and allergies
- A top with short or loose sleeves

If you feel sick on the day, stay home and book again.`,
    },
    fr: {
      title: 'Que dois-je apporter?',
      content: `- Votre carte santé, si vous en avez une
- La liste de vos médicaments et de vos allergies
- Un haut à manches courtes ou amples

Si vous êtes malade ce jour-là, restez à la maison et prenez un autre rendez-vous.`,
    },
  },
  {
    name: 'vaccine-faq-side-effects',
    screen: 'vaccine:faq',
    categories: ['vaccineAfter', 'vaccineSafety'],
    hoursAgo: 83,
    en: {
      title: 'Which side effects are common?',
      content: `A sore arm, tiredness, a headache, chills or a mild fever. They usually pass within a few days.

Call [9-1-1](tel:911) if you have trouble breathing, chest pain, or a swollen face or throat.`,
    },
    fr: {
      title: 'Quels effets secondaires sont courants?',
      content: `Un bras sensible, de la fatigue, un mal de tête, des frissons ou une légère fièvre. Ils passent habituellement en quelques jours.

Appelez le [9-1-1](tel:911) en cas de difficulté à respirer, de douleur à la poitrine, ou si votre visage ou votre gorge enfle.`,
    },
  },
  {
    name: 'vaccine-faq-waiting',
    screen: 'vaccine:faq',
    categories: ['vaccineAfter'],
    hoursAgo: 92,
    en: {
      title: 'Why do I have to wait after my dose?',
      content:
        'Severe allergic reactions are very rare and mostly begin within minutes. You stay for at least 15 minutes, so that the staff can treat one at once.',
    },
    fr: {
      title: 'Pourquoi dois-je attendre après ma dose?',
      content:
        'Les réactions allergiques graves sont très rares et surviennent surtout dans les premières minutes. Vous restez au moins 15 minutes pour que le personnel puisse intervenir aussitôt.',
    },
  },
  {
    name: 'vaccine-faq-protected',
    screen: 'vaccine:faq',
    categories: ['vaccineAfter'],
    hoursAgo: 101,
    en: {
      title: 'When am I protected?',
      content:
        'Protection builds up over about two weeks. No vaccine prevents every infection, so stay home when you feel sick, and follow the [current advice](https://health.velmora.example/covid-19).',
    },
    fr: {
      title: 'À partir de quand suis-je protégé?',
      content:
        'La protection s’installe en deux semaines environ. Aucun vaccin ne prévient toutes les infections : restez à la maison si vous êtes malade et suivez les [conseils en vigueur](https://health.velmora.example/covid-19).',
    },
  },
];

/**
 * Guidance for areas that are addressed by a `geo:hruid` tag with a number, instead of the
 * `geo:prov` tag used for whole regions below. These articles set no `region`, so the tag alone
 * ties them to a place, and the number must be the one that readers there carry. They share their
 * screen with the guidance for regions and are newer, at 12 and 14 hours against 40. The place
 * name opens each title and tells the two kinds apart when they appear together.
 */
const healthRegionGuidance: Article[] = [
  {
    name: 'vaccine-guidance-bellerive',
    screen: 'vaccine:regionalGuidance',
    audience: 'geo:hruid:702',
    hoursAgo: 12,
    en: {
      title: 'Bellerive: free rides to the clinic',
      content: 'Buses are free on the day of your appointment. Show the driver your confirmation.',
    },
    fr: {
      title: 'Bellerive : transport gratuit vers la clinique',
      content:
        'L’autobus est gratuit le jour de votre rendez-vous. Montrez votre confirmation en montant à bord.',
    },
  },
  {
    name: 'vaccine-guidance-central-estrevale',
    screen: 'vaccine:regionalGuidance',
    audience: 'geo:hruid:502',
    hoursAgo: 14,
    en: {
      title: 'Central Estrevale: a mobile clinic on market days',
      content: 'It stops at the town halls on Wednesdays and Saturdays. You need no appointment.',
    },
    fr: {
      title: 'Centre-d’Estrevale : une clinique mobile les jours de marché',
      content:
        'Elle s’arrête devant les hôtels de ville le mercredi et le samedi. Aucun rendez-vous n’est nécessaire.',
    },
  },
];

/**
 * Makes one article for each entry of `regions`, so a region added there gets its guidance without
 * a change here. Position matters as well as content, because the booking number is derived from
 * `index`: a region inserted in the middle shifts the number of each region after it, while one
 * added at the end leaves the others as they are. The `Article` return type has the compiler check
 * the literal right here rather than where the lists are joined.
 */
const regionGuidance = regions.map(({ code, name }, index): Article => {
  // The last group is a zero followed by 180 plus the index: the first region gets 0180 and the
  // sixth 0185. It keeps its four digits as long as the sum has three.
  const phone = `1-800-555-0${180 + index}`;
  // `region` takes the whole code, but the audience tag takes only what follows the first three
  // characters, in lower case: `VM-GL` gives `geo:prov:gl`. A code with a prefix of another length
  // would yield a wrong tag without an error. The French title sets the region's name after a
  // colon, since the French preposition before a place name depends on the name and one fixed word
  // would not suit them all. The phone number serves as both link text and target, so the two
  // cannot drift apart.
  return {
    name: `vaccine-guidance-${code}`,
    screen: 'vaccine:regionalGuidance',
    region: code,
    audience: `geo:prov:${code.slice(3).toLowerCase()}`,
    hoursAgo: 40,
    en: {
      title: `Getting vaccinated in ${name.en}`,
      content: `## Who can book

People who are 65 or older, who live with a long-term illness, or who live or work in a care home, a hospital or a shelter.

## How to book

[Find a clinic](/vaccines/appointments/locations), or call the region’s booking line at [${phone}](tel:${phone}).`,
    },
    fr: {
      title: `Se faire vacciner : ${name.fr}`,
      content: `## Qui peut prendre rendez-vous

Les personnes de 65 ans ou plus, celles qui ont une maladie chronique et celles qui vivent ou travaillent dans un foyer de soins, un hôpital ou un refuge.

## Comment prendre rendez-vous

[Trouvez une clinique](/vaccines/appointments/locations) ou appelez la ligne de la région au [${phone}](tel:${phone}).`,
    },
  };
});

/**
 * The lists above are private to this module, so a new one reaches the app only when it is spread
 * here. The order is by purpose and not by age: the booking notice, 6 hours old, comes after
 * advice that is 70 hours old. Names stay distinct across the lists through their prefixes. The
 * two guidance lists share `vaccine-guidance-`, where a place name in one and a region code in the
 * other keep them apart.
 */
export const vaccineArticles = [
  ...priorityGroups,
  ...adviceAfterCheckIn,
  ...notices,
  ...questions,
  ...healthRegionGuidance,
  ...regionGuidance,
];
