import type { Plugin } from 'vite';
import type { Brand } from '@/vocabulary/brands';

type PageTexts = { title: string; description: string; address: string };

/** The texts in index.html, which is the page of the country. The other editions replace them. */
const country: PageTexts = {
  title: 'Velmora COVID-19',
  description:
    'Check your symptoms, know what to do next, and find trusted information about COVID-19 where you live.',
  address: 'https://companion.velmora.example',
};

const otherEditions = {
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
  return Object.entries(country).reduce(
    (page, [key, text]) => {
      if (!page.includes(text)) throw new Error(`index.html no longer holds the ${key} "${text}".`);
      return page.replaceAll(text, texts[key as keyof PageTexts]);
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
