import jbig2 from 'pdfjs-dist/wasm/jbig2.wasm?url';
import jpeg2000 from 'pdfjs-dist/wasm/openjpeg.wasm?url';

const published = new Map([
  ['jbig2.wasm', jbig2],
  ['openjpeg.wasm', jpeg2000],
]);

/**
 * Loads the decoders for JPEG 2000 pictures and for scans. PDF.js asks for them by the names of its
 * own files, while the names of the published files contain a hash.
 */
export class PictureDecoders {
  async fetch({ filename }: { filename: string }): Promise<Uint8Array> {
    const url = published.get(filename);
    const reply = url ? await fetch(url) : undefined;
    if (!reply?.ok) throw new Error(`The PDF viewer lacks ${filename}`);
    return new Uint8Array(await reply.arrayBuffer());
  }
}
