// Posts show as they were written, whatever the reader's language.
const posts = [
  ['My neighbour leaves soup at our door every Friday since my husband fell ill.', 34, 5],
  ['Une élève de ma classe appelle sa grand-mère chaque soir pour lui lire une histoire.', 27, 9],
  ['The bus driver waited for me when he saw me running with my groceries.', 12, 20],
  ['Des voisins ont déneigé toute la rue avant le lever du soleil. Merci!', 41, 31],
  ['A stranger paid for my parking at the hospital and just waved.', 19, 47],
  ['Our choir sings on the balcony for the care home across the street.', 56, 53],
  ['Mon pharmacien a livré mes médicaments après sa journée de travail.', 23, 70],
  ['My daughter made cards for every nurse on my floor.', 38, 76],
  ['Somebody left a bench and a blanket in the park for people who need a rest.', 15, 98],
  ['Le cuisinier de l’école prépare des repas pour les familles du quartier.', 30, 121],
  ['Two teenagers carried my shopping up four flights of stairs.', 22, 140],
  ['A friend calls me every morning at nine. We drink our coffee together, each at home.', 48, 166],
  ['Our building keeps a shelf in the lobby where anybody can take a can or leave one.', 29, 190],
  ['Ma voisine de huit ans a dessiné un arc-en-ciel à la craie devant chaque porte.', 44, 215],
  ['The librarian chose five books for my father and left them on his porch.', 17, 260],
  ['Un inconnu a réparé mon vélo pour que je puisse me rendre au travail.', 21, 300],
  ['My landlord told us not to worry about the rent this month.', 63, 345],
  ['La boulangerie du coin offre le pain de la veille au refuge.', 26, 390],
  ['A retired teacher helps my son with fractions over the phone.', 31, 440],
  ['Mes collègues ont cuisiné pour moi pendant toute ma quarantaine.', 35, 500],
  ['Somebody walked our dog every day while we were isolating.', 24, 570],
  ['Le facteur frappe toujours à la fenêtre de ma mère pour la saluer.', 39, 650],
  ['The whole street came out on their steps to sing for my 80th birthday.', 72, 760],
  ['Une infirmière a tenu le téléphone pour que je puisse parler à mon frère.', 58, 900],
  ['A taxi driver would not take my money when I told him where I work.', 1, 1100],
] as const;

/**
 * Times are worked out on each call, so the posts keep their age however long the server runs:
 * with 5 hours, `created_at` is 18,000,000 ms before now. Ids count down from the length of the
 * list, so the first of the 25 posts gets 25 and the last gets 1. Since `posts` runs from newest
 * to oldest, a higher id means a newer post. Add a new post at the top: one put further down
 * shifts the ids of those above it. The casts widen the literal types that `as const` gives to
 * plain `string` and `number`.
 */
export const kindnesses = () =>
  posts.map(([text, likeCount, hoursAgo], index) => ({
    id: posts.length - index,
    text: text as string,
    created_at: new Date(Date.now() - hoursAgo * 3_600_000).toISOString(),
    likeCount: likeCount as number,
  }));
