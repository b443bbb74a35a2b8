import type { Article } from '../articles';
import { assessmentTags } from './selfAssessmentModules';
import { statusTags } from './statusCheckIn';

/** What a person is told after the self-assessment. The most urgent thing to do comes first. */
export const recommendations: Article[] = [
  {
    name: 'recommendation-emergency',
    screen: 'recommendation',
    audience: assessmentTags.emergency,
    priority: 'critical',
    en: {
      title: 'Call 9-1-1 now',
      content: `**[Call 9-1-1](tel:911)** or have someone take you to the nearest emergency department. Don’t wait for the signs to pass.

**Until help arrives**

- Stay with someone, or keep your phone in your hand.
- Sit up or lie in the way that makes breathing easiest.
- Don’t drive yourself.
- Tell everyone who comes to help that you may have COVID-19.`,
    },
    fr: {
      title: 'Appelez le 9-1-1 maintenant',
      content: `**[Appelez le 9-1-1](tel:911)** ou faites-vous conduire au service d’urgence le plus proche. N’attendez pas que les signes disparaissent.

**En attendant les secours**

- Restez avec quelqu’un, ou gardez votre téléphone à la main.
- Assoyez-vous ou allongez-vous dans la position qui vous aide le plus à respirer.
- Ne conduisez pas vous-même.
- Dites à toute personne qui vient vous aider que vous avez peut-être la COVID-19.`,
    },
  },
  {
    name: 'recommendation-call-today',
    screen: 'recommendation',
    audience: assessmentTags.callToday,
    priority: 'urgent',
    en: {
      title: 'Talk to a health professional today',
      content: `**[Call 8-1-1](tel:811)** or your doctor today. Tell them how you feel, and ask whether you should be tested for COVID-19.

**Until then**

- Stay home, and away from the people you live with as far as you can.
- Rest, and drink often.

**[Call 9-1-1](tel:911) right away** if you struggle for breath, have severe chest pain, faint, feel confused or can hardly stay awake.`,
    },
    fr: {
      title: 'Parlez à un professionnel de la santé aujourd’hui',
      content: `**[Appelez le 8-1-1](tel:811)** ou votre médecin aujourd’hui. Expliquez comment vous vous sentez et demandez si vous devriez passer un test de COVID-19.

**D’ici là**

- Restez à la maison et, autant que possible, à l’écart des personnes qui vivent avec vous.
- Reposez-vous et buvez souvent.

**[Appelez le 9-1-1](tel:911) immédiatement** si vous avez beaucoup de mal à respirer ou une douleur intense à la poitrine, si vous vous évanouissez, si vous ressentez de la confusion ou si vous avez peine à rester en éveil.`,
    },
  },
  {
    name: 'recommendation-get-tested',
    screen: 'recommendation',
    audience: assessmentTags.getTested,
    priority: 'urgent',
    en: {
      title: 'Stay home and get tested',
      content: `Your symptoms can have many causes. A test tells whether COVID-19 is one of them.

- **Stay home** until you have the result and feel better, except to get tested.
- **Get a COVID-19 test.** [Call 8-1-1](tel:811) if you don’t know where.
- **Keep your distance** from the people you live with, and [rest well](/resources/stay-home).

Do this assessment again if you feel worse. **[Call 9-1-1](tel:911)** if you struggle for breath or have severe chest pain.`,
    },
    fr: {
      title: 'Restez à la maison et passez un test',
      content: `Vos symptômes peuvent avoir bien des causes. Un test vous dira si la COVID-19 en fait partie.

- **Restez à la maison** jusqu’à ce que vous ayez le résultat et que vous alliez mieux, sauf pour aller passer le test.
- **Passez un test de COVID-19.** [Appelez le 8-1-1](tel:811) si vous ne savez pas où.
- **Gardez vos distances** avec les personnes qui vivent avec vous, et [reposez-vous bien](/resources/stay-home).

Refaites cette autoévaluation si votre état s’aggrave. **[Appelez le 9-1-1](tel:911)** si vous avez beaucoup de mal à respirer ou une douleur intense à la poitrine.`,
    },
  },
  {
    name: 'recommendation-stay-home',
    screen: 'recommendation',
    audience: assessmentTags.stayHome,
    en: {
      title: 'Stay home for now, even if you feel well',
      content: `You may have been near the virus. Symptoms can take up to 14 days to appear, and you can pass the virus on before you notice any.

- **Stay home**, and follow what public health has told you about your contact or your trip.
- **Watch for symptoms** every day, such as a fever or a new cough.
- **If you notice any**, do this assessment again.

[Call 8-1-1](tel:811) if you have questions about your situation.`,
    },
    fr: {
      title: 'Restez à la maison pour l’instant, même si vous allez bien',
      content: `Vous avez peut-être été en contact avec le virus. Les symptômes peuvent mettre jusqu’à 14 jours à apparaître, et vous pouvez transmettre le virus avant d’en remarquer.

- **Restez à la maison** et suivez les consignes de la santé publique sur votre contact ou votre voyage.
- **Surveillez vos symptômes** chaque jour, comme de la fièvre ou une nouvelle toux.
- **Si vous en remarquez**, refaites cette autoévaluation.

[Appelez le 8-1-1](tel:811) si vous avez des questions sur votre situation.`,
    },
  },
  {
    name: 'recommendation-carry-on',
    screen: 'recommendation',
    audience: assessmentTags.carryOn,
    en: {
      title: 'You don’t need to stay home or get tested right now',
      content: `That is what your answers say today. Keep protecting yourself and the people around you:

- Wash your hands often.
- Wear a mask where it is crowded or required.
- Let fresh air in when you are with others.

Do this assessment again if you feel unwell or have been near someone who has COVID-19. If you are worried, [call 8-1-1](tel:811).`,
    },
    fr: {
      title: 'Vous n’avez pas à rester à la maison ni à passer un test pour l’instant',
      content: `C’est ce que disent vos réponses d’aujourd’hui. Continuez de vous protéger et de protéger votre entourage :

- Lavez-vous souvent les mains.
- Portez un masque dans les endroits bondés ou lorsque c’est exigé.
- Faites entrer de l’air frais lorsque vous êtes avec d’autres.

Refaites cette autoévaluation si vous ne vous sentez pas bien ou si vous avez été près d’une personne qui a la COVID-19. En cas d’inquiétude, [appelez le 8-1-1](tel:811).`,
    },
  },
];

/** Texts shown with a person's risk status after a status check-in. */
export const statuses: Article[] = [
  {
    name: 'status-red',
    screen: 'self-check:status',
    audience: statusTags.red,
    en: {
      title: 'Stay home today',
      content: 'Your answers say that you may have been near the virus, or that you are unwell.',
    },
    fr: {
      title: 'Restez à la maison aujourd’hui',
      content:
        'Selon vos réponses, vous avez peut-être été en contact avec le virus ou vous ne vous sentez pas bien.',
    },
  },
  {
    name: 'status-green',
    screen: 'self-check:status',
    audience: statusTags.green,
    en: {
      title: 'You can go out today',
      content: 'You reported no symptoms and no contact with the virus. Keep taking precautions.',
    },
    fr: {
      title: 'Vous pouvez sortir aujourd’hui',
      content:
        'Vous n’avez déclaré ni symptôme ni contact avec le virus. Continuez de prendre des précautions.',
    },
  },
];
