/*
 * Stores uploaded files and serves them, or the sample pictures, by URL. An upload creates a
 * DocumentReference and a separate entry with the bytes, joined by one id. The URL in the document
 * carries a token issued for that id, and serveFile passes the same id to the token check before
 * it looks for anything. Viewing and downloading differ only in the disposition header.
 */
import { randomUUID } from 'node:crypto';
import { DocumentReferenceFormatCode } from '../appConstants';
import { requireAccount, requireFields, requireFound } from '../checks';
import { issueDownloadToken, requireDownloadToken } from '../downloadToken';
import { UploadedFile } from '../multipart';
import { pictures } from '../pictures';
import { bytes, redirect } from '../reply';
import { type Call, Refusal, type Route } from '../route';

type Rendition = { format?: { code?: string }; attachment?: { url?: string } };

const base = '/api/v2/DocumentReference';
/**
 * This is 10,485,760 bytes; a file of exactly this size is accepted.
 */
const maxFileBytes = 10 * 1024 * 1024;
/**
 * The anchors make the whole type count, so "text/plain;charset=utf-8" does not match, although
 * "text/plain" does.
 */
const supportedTypes =
  /^((image|video|audio)\/[\w.-]+|text\/(plain|csv)|application\/(pdf|msword|vnd\.openxmlformats-officedocument\.[\w.]+))$/;

const { file: fileFormat, thumbnail: thumbnailFormat } = DocumentReferenceFormatCode;

function upload({ body, origin, collections }: Call) {
  const { file, type, description, subject, taskId, custodian } = requireFields(
    body,
    'type',
    'file',
  );
  // A form field sent as plain text arrives as a string, and a JSON body can hold no UploadedFile.
  if (!(file instanceof UploadedFile)) throw new Refusal(400, 'The field "file" must be a file');
  if (file.size > maxFileBytes) throw new Refusal(400, 'File too large');
  // No type with "+xml" passes: an SVG could run scripts in the app's origin.
  if (!supportedTypes.test(file.type)) throw new Refusal(400, 'File type not supported');

  // The id is needed first, since the token, the URL and both stored entries depend on it.
  const id = randomUUID();
  const token = issueDownloadToken({ document: id });
  const attachment = {
    contentType: file.type,
    title: file.name,
    size: file.size,
    url: `${origin}${base}/${id}/view/${encodeURIComponent(file.name)}?token=${token}`,
  };
  // A picture serves as its own thumbnail.
  const formats = file.type.startsWith('image/') ? [fileFormat, thumbnailFormat] : [fileFormat];
  // The optional references stay empty if their field is missing, and the description falls back
  // to the file name.
  const document = {
    resourceType: 'DocumentReference',
    id,
    status: 'current',
    type: { text: type },
    indexed: new Date().toISOString(),
    description: description || file.name,
    subject: subject && { reference: subject },
    custodian: custodian && { reference: custodian },
    context: taskId && { related: [{ ref: { reference: `Task/${taskId}` } }] },
    content: formats.map((code) => ({ format: { code }, attachment })),
  };
  collections.documentReferences.push(document);
  // The bytes are kept out of the document because the document itself is returned as JSON.
  collections.documentFiles.push({ id, contentType: file.type, content: file.content });
  return document;
}

function serveFile(call: Call, disposition: 'inline' | 'attachment') {
  const { params, query, collections } = call;
  const { id = '', name = '' } = params;
  requireDownloadToken(call, id);
  const document = requireFound(collections.documentReferences.find((entry) => entry.id === id));
  const renditions = (document.content ?? []) as Rendition[];
  // The format matters only for sample documents. If none fits, the first rendition is used below;
  // an uploaded file has the same attachment in every format.
  const rendition = renditions.find(({ format }) => format?.code === query.get('format'));
  // matchPath has decoded the name, so it is encoded again for the header: "é.pdf" becomes
  // "%C3%A9.pdf". With `nosniff` the browser keeps to the declared type.
  const headers = {
    'content-disposition': `${disposition}; filename*=UTF-8''${encodeURIComponent(name)}`,
    'x-content-type-options': 'nosniff',
  };

  const file = collections.documentFiles.find((entry) => entry.id === id);
  if (file) return bytes(file.content, file.contentType, headers);
  // A sample document has no stored content, only the URL of its file.
  const url = requireFound((rendition ?? renditions[0])?.attachment?.url);
  // A URL such as "/pictures/x.svg" is answered directly if that picture exists; any other URL
  // becomes a redirect.
  const picture = pictures[url];
  return picture ? bytes(picture, 'image/svg+xml', headers) : redirect(url);
}

export default [
  {
    method: 'GET',
    path: '/api/v1/token/downloadToken',
    // This token names the account, while the one made by an upload names a single document.
    answer: (call) => ({ token: issueDownloadToken({ sub: requireAccount(call).userId }) }),
  },
  { method: 'POST', path: `${base}/public/upload`, answer: upload },
  {
    method: 'POST',
    path: `${base}/upload`,
    answer(call) {
      requireAccount(call);
      return upload(call);
    },
  },
  { method: 'GET', path: `${base}/:id/view/:name`, answer: (call) => serveFile(call, 'inline') },
  // The URL of a file without a name ends with the slash.
  { method: 'GET', path: `${base}/:id/view/`, answer: (call) => serveFile(call, 'inline') },
  {
    method: 'GET',
    path: `${base}/:id/download/:name`,
    answer: (call) => serveFile(call, 'attachment'),
  },
] satisfies Route[];
