import type { Plugin } from 'vite';
import type { Brand } from '@/vocabulary/brands';

type PageTexts = { title: string; description: string; address: string };

/** Where index.html, the page of the country, holds the texts that each other edition replaces. */
const places: Record<keyof PageTexts, RegExp> = {
  title: /(?<=<title>|:title" content=")[^<"]+/g,
  description: /(?<=description" content=")[^"]+/g,
  address: /(?<="og:(?:url|image)" content=")https:\/\/[^/"]+/g,
};

/** The texts are HTML: write `&quot;` for a quotation mark. */
export const otherEditions = {
  EV: {
    file: 'index-EV.html',
    assetSuffix: '',
    title: 'EV COVID-19 Support',
    description:
      'Check your symptoms, know what to do next, and find trusted information about COVID-19 in Estrevale.',
    address: 'https://companion.estrevale.example',
  },
  SOLVANE: {
    file: 'index-SV.html',
    assetSuffix: '-SV',
    title: 'Solvane Health',
    description: 'Check in, know your COVID-19 status, and share it with the people you work with.',
    address: 'https://companion.solvane.example',
  },
} satisfies Partial<Record<Brand, PageTexts & { file: string; assetSuffix: string }>>;

type OtherEdition = (typeof otherEditions)[keyof typeof otherEditions];

function pageFor({ assetSuffix, ...texts }: OtherEdition, countryPage: string): string {
  return Object.entries(places).reduce(
    (page, [key, place]) => {
      if (page.search(place) < 0) throw new Error(`index.html has no ${key} to replace.`);
      return page.replace(place, () => texts[key as keyof PageTexts]);
    },
    countryPage.replaceAll(/-VM(?=\.(png|ico|json|xml)\b)/g, assetSuffix),
  );
}

/**
 * Adds an HTML page for each edition other than the country's to the build. The development server
 * serves only the page of the edition in `BRAND`.
 */
export function hostPages(): Plugin {
  return {
    name: 'host-pages',
    enforce: 'post',
    transformIndexHtml(page, { server, path }) {
      const edition = otherEditions[process.env.BRAND as keyof typeof otherEditions];
      return server && edition && path === '/index.html' ? pageFor(edition, page) : page;
    },
    generateBundle(_options, bundle) {
      const page = bundle['index.html'];
      if (page?.type !== 'asset') return;
      for (const edition of Object.values(otherEditions)) {
        this.emitFile({
          type: 'asset',
          fileName: edition.file,
          source: pageFor(edition, String(page.source)),
        });
      }
    },
  };
}
