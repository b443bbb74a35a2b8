/** A file of a multipart body. In the log of requests it has only its name, size and type. */
export class UploadedFile {
  readonly name: string;
  readonly size: number;
  readonly type: string;
  readonly #content: Uint8Array;

  constructor(name: string, type: string, content: Uint8Array) {
    this.name = name;
    this.size = content.length;
    this.type = type;
    this.#content = content;
  }

  get content(): Uint8Array {
    return this.#content;
  }
}

/** The form's fields in the order sent, or null when the body is malformed. */
export async function readMultipart(body: Uint8Array<ArrayBuffer>, contentType: string) {
  const form = await new Response(body, { headers: { 'content-type': contentType } })
    .formData()
    .catch(() => null);
  if (!form) return null;

  const fields = new Map<string, string | UploadedFile>();
  for (const [name, value] of form) {
    fields.set(
      name,
      typeof value === 'string'
        ? value
        : new UploadedFile(value.name, value.type, new Uint8Array(await value.arrayBuffer())),
    );
  }
  return Object.fromEntries(fields);
}
