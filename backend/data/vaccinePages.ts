/*
 * Holds the wording of three vaccination pages as constant data: who is offered a dose in which
 * phase, how to get one, and what professionals do around it. Each page carries its title,
 * description and text in English and French side by side, so a change of fact in one language
 * needs the same change in the other. The texts are Markdown in template literals: line breaks
 * belong to the string, blank lines separate paragraphs, and lines start at the margin because
 * indentation would become part of the text. The import is of a type alone, so it loads nothing at
 * run time.
 */
import type { Page } from './library';

// The vaccines hub links to these pages by id.

export const immunizationPlan: Page = {
  id: 'a8537595-d57f-49f3-b417-2615a279849a',
  title: { en: 'Estrevale’s immunization plan', fr: 'Le plan de vaccination d’Estrevale' },
  description: {
    en: 'Who is offered a vaccine, and in which order.',
    fr: 'À qui le vaccin est offert, et dans quel ordre.',
  },
  picture: 'vaccine-timeline',
  text: {
    en: `Vaccines go first to the people whom the virus harms most.

1. **First phase:** people who live or work in a care home, a hospital or a shelter.
2. **Second phase:** people who are 65 or older, or who live with a long-term illness.
3. **Third phase:** everybody else.

Nobody misses their turn: once your phase has begun, you can book at any time.`,
    fr: `Les vaccins vont d’abord aux personnes que le virus touche le plus durement.

1. **Première phase :** les personnes qui vivent ou travaillent dans un foyer de soins, un hôpital ou un refuge.
2. **Deuxième phase :** les personnes de 65 ans ou plus et celles qui ont une maladie chronique.
3. **Troisième phase :** le reste de la population.

Personne ne perd son tour : dès que votre phase a commencé, vous pouvez prendre rendez-vous en tout temps.`,
  },
};

/**
 * The links in the text are paths from the root of the site, without a host, so they stay on
 * whatever origin serves the app. Both languages use the same two paths: if the route of the
 * clinic finder or of the questions changes, four links here must change with it.
 */
export const provincialVaccination: Page = {
  id: 'eecf8ab9-2ecd-433d-8f48-d7eb980ebe9e',
  title: { en: 'Getting vaccinated in Estrevale', fr: 'Se faire vacciner en Estrevale' },
  description: {
    en: 'Booking, clinics and help with getting there.',
    fr: 'Rendez-vous, cliniques et aide pour s’y rendre.',
  },
  picture: 'mobile-clinic',
  text: {
    en: `Vaccination is free for everybody who lives in Estrevale, with or without a health card.

- [Find a clinic](/vaccines/appointments/locations) near you.
- Mobile clinics visit the islands and small towns.
- If you can’t leave your home, ask your health centre for a visit.

See also the [questions that people ask most](/vaccines/faq).`,
    fr: `La vaccination est gratuite pour toutes les personnes qui vivent en Estrevale, avec ou sans carte santé.

- [Trouvez une clinique](/vaccines/appointments/locations) près de chez vous.
- Des cliniques mobiles visitent les îles et les petites villes.
- Si vous ne pouvez pas sortir de chez vous, demandez une visite à votre centre de santé.

Voyez aussi les [questions les plus fréquentes](/vaccines/faq).`,
  },
};

/**
 * Each paragraph opens with a bold phrase instead of a list marker, so the blank lines are what
 * keeps the four steps apart: without them, Markdown would run them together into one paragraph.
 * The 15 minutes are written out in both languages.
 */
export const vaccinesForProfessionals: Page = {
  id: '6eb1595e-707d-44b0-8618-54174fab3923',
  title: {
    en: 'Vaccines: for health professionals',
    fr: 'Vaccins : pour les professionnels de la santé',
  },
  description: { en: 'Before, during and after a dose.', fr: 'Avant, pendant et après une dose.' },
  picture: 'vaccine',
  text: {
    en: `**Before a dose,** ask about earlier allergic reactions and current illness, and obtain informed consent.

**Store and prepare** each vaccine as its current product monograph says, and record the product, lot number, site and date.

**After a dose,** observe the person for at least 15 minutes, with the means to treat anaphylaxis at hand.

**Report** every serious or unexpected adverse event to your local public health authority.`,
    fr: `**Avant une dose,** renseignez-vous sur les réactions allergiques antérieures et les maladies en cours, et obtenez un consentement éclairé.

**Conservez et préparez** chaque vaccin selon sa monographie à jour, et consignez le produit, le numéro de lot, le site d’injection et la date.

**Après une dose,** gardez la personne en observation au moins 15 minutes, avec de quoi traiter une anaphylaxie à portée de main.

**Déclarez** tout effet indésirable grave ou inattendu à votre autorité locale de santé publique.`,
  },
};
