// Posts show as they were written, whatever the reader's language.
const posts = [
  ['My neighbour leaves soup at our door every Friday since my husband fell ill.', 34, 5],
  ['Une élève de ma classe appelle sa grand-mère chaque soir pour lui lire une histoire.', 27, 9],
  ['The bus driver waited for me when he saw me running with my groceries.', 12, 20],
  ['Des voisins ont déneigé toute la rue avant le lever du soleil. Merci !', 41, 31],
  ['A stranger paid for my parking at the hospital and just waved.', 19, 47],
  ['Our choir sings on the balcony for the care home across the street.', 56, 53],
  ['Mon pharmacien a livré mes médicaments après sa journée de travail.', 23, 70],
  ['My daughter made cards for every nurse on my floor.', 38, 76],
  ['Somebody left a bench and a blanket in the park for people who need a rest.', 15, 98],
  ['Le cuisinier de l’école prépare des repas pour les familles du quartier.', 30, 121],
  ['Two teenagers carried my shopping up four flights of stairs.', 22, 140],
  ['A friend calls me every morning at nine. We drink our coffee together, each at home.', 48, 166],
] as const;

export const kindnesses = () =>
  posts.map(([text, likeCount, hoursAgo], index) => ({
    id: posts.length - index,
    text: text as string,
    created_at: new Date(Date.now() - hoursAgo * 3_600_000).toISOString(),
    likeCount: likeCount as number,
  }));
