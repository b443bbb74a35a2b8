// Draws the icons of all editions into public/. Run it after a change of mark.svg.
import { readFileSync, writeFileSync } from 'node:fs';
import { command } from './command.mjs';
import { launchBrowser } from './launchBrowser.mjs';

const mark = readFileSync('scripts/mark.svg', 'utf8');
// The mark with square corners, because phones round the corners of an icon themselves.
const squareMark = mark.replace(' rx="14"', '');

const editions = [
  { suffix: '-VM', tile: 'mstile-150x150-VM', ground: '#26374a', companion: '#fcba19' },
  { suffix: '', tile: 'favicon-150x150', ground: '#003366', companion: '#6aa9e4' },
  { suffix: '-SV', tile: 'mstile-150x150-SV', ground: '#0e44ad', companion: '#39e5b4' },
];

const integration = { ground: '#a21b20', companion: '#fcba19' };

/** An .ico file is a table with the size and offset of each image, followed by the images. */
function toIco(pictures) {
  const header = Buffer.alloc(6 + 16 * pictures.length);
  header.writeUInt16LE(1, 2);
  header.writeUInt16LE(pictures.length, 4);
  let offset = header.length;
  pictures.forEach(({ size, png }, index) => {
    const row = 6 + 16 * index;
    header.writeUInt8(size, row);
    header.writeUInt8(size, row + 1);
    header.writeUInt16LE(1, row + 4);
    header.writeUInt16LE(32, row + 6);
    header.writeUInt32LE(png.length, row + 8);
    header.writeUInt32LE(offset, row + 12);
    offset += png.length;
  });
  return Buffer.concat([header, ...pictures.map(({ png }) => png)]);
}

command(async () => {
  const browser = await launchBrowser();
  const page = await browser.newPage();

  /**
   * Renders the mark at full height. If the image is wider, the rest has the background colour of
   * the mark.
   */
  async function draw(drawing, { ground, companion }, width, height = width) {
    await page.setViewportSize({ width, height });
    await page.setContent(
      `<style>
        :root { --ground: ${ground}; --you: #fff; --companion: ${companion} }
        body { margin: 0; ${width > height ? `background: ${ground}` : ''} }
        svg { display: block; margin: auto; height: ${height}px }
      </style>${drawing}`,
    );
    return page.screenshot({ omitBackground: true });
  }

  async function drawIco(colours) {
    const pictures = [];
    for (const size of [16, 32, 48]) {
      pictures.push({ size, png: await draw(mark, colours, size) });
    }
    return toIco(pictures);
  }

  const write = (name, content) => writeFileSync(`public/${name}`, content);
  for (const edition of editions) {
    const { suffix, tile } = edition;
    for (const size of [16, 32, 192, 256]) {
      write(`assets/favicon-${size}x${size}${suffix}.png`, await draw(mark, edition, size));
    }
    write(`assets/${tile}.png`, await draw(squareMark, edition, 150));
    write(`apple-touch-icon${suffix}.png`, await draw(squareMark, edition, 180));
    write(`favicon${suffix}.ico`, await drawIco(edition));
    write(`assets/socialAppPreview${suffix}.png`, await draw(squareMark, edition, 1080, 600));
    write(`assets/socialSquarePreview${suffix}.png`, await draw(squareMark, edition, 600));
  }
  write('assets/favicon-integration.ico', await drawIco(integration));
  await browser.close();
});
