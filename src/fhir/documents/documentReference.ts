/*
 * Wraps a raw document record and answers questions about it: its title, file extension,
 * visibility and renditions. A rendition is an entry of `content`, told apart by its format code
 * or by the MIME type of its attachment. The getters and finders search again on each call and
 * cache nothing, so a change to the resource shows at once. Lookup by the first part of a MIME
 * type is handed to documentContent.ts, which works on the bare resource without this class.
 */
import { CodeableConcept, getCFC } from '../base/codeableConcept';
import { extensionProperty } from '../base/properties';
import type { RawCodeableConcept, RawCoding, RawReference, RawResource } from '../base/raw';
import { DomainResource } from '../base/resource';
import { MODEL_URL_BASE } from '../base/urls';
import { withProperties } from '../base/withProperties';
import {
  DOCUMENT_REFERENCE_DIRECTORY_EXT_URL,
  DocumentReferenceFormatCode,
  DocumentReferenceStatus,
} from './documentCodes';
import {
  contentTypeOf,
  findContentByType,
  getImageURL,
  type RawDocumentContent,
} from './documentContent';

export type RawDocumentReference = RawResource & {
  status?: string;
  type?: RawCodeableConcept;
  subject?: RawReference;
  indexed?: string;
  description?: string;
  securityLabel?: RawCodeableConcept[];
  content?: RawDocumentContent[];
  context?: { encounter?: RawReference };
};

const formats = {
  file: { code: DocumentReferenceFormatCode.file, display: 'File' },
  thumbnail: { code: DocumentReferenceFormatCode.thumbnail, display: 'Thumbnail' },
  originalFile: { code: DocumentReferenceFormatCode.originalFile, display: 'Original File' },
  externalLink: { code: DocumentReferenceFormatCode.externalLink, display: 'External Link' },
};

const securityLabel = (name: string, display: string): RawCodeableConcept => ({
  coding: [
    {
      code: `com.pellmar.codes.securityLabels.${name}`,
      display,
      system: `${MODEL_URL_BASE}/fhir/securityLabels`,
    },
  ],
  text: display,
});

/** An uploaded file, which the back end holds in several renditions. */
export class DocumentReference extends withProperties(
  DomainResource<RawDocumentReference>,
  ['status', 'type', 'indexed', 'description', 'content'],
  { directory: extensionProperty(DOCUMENT_REFERENCE_DIRECTORY_EXT_URL, 'valueString') },
) {
  static readonly resourceType = 'DocumentReference';
  static readonly formats = formats;
  static readonly types = {
    kiVoSaftyPlan: new CodeableConcept('kivo-safty-plan'),
    zip: new CodeableConcept('zip'),
  };
  static readonly SecurityLabels = {
    public: securityLabel('public', 'Public'),
    globalPublic: securityLabel('globalPublic', 'Global Public'),
  };
  /**
   * The entries are lower case, while `fileType` keeps the letter case of the title, so 'MOV' from
   * 'walk.MOV' matches 'mov' only after it is lower-cased.
   */
  static readonly supportedFileTypes: readonly string[] = [
    'avi',
    'docx',
    'flv',
    'gif',
    'jp2',
    'jpg',
    'jpm',
    'jpx',
    'm4a',
    'm4v',
    'mov',
    'mp3',
    'mp4',
    'odp',
    'ods',
    'odt',
    'pdf',
    'png',
    'pot',
    'ppsm',
    'ppsx',
    'pptx',
    'sldm',
    'sldx',
    'tif',
    'wav',
    'webm',
    'wmv',
    'xlsx',
    'csv',
  ];

  static build(
    type: string | RawCodeableConcept,
    description?: string,
    content?: RawDocumentContent[],
  ): DocumentReference {
    // A string type is turned into a plain object with toObject, so the resource holds raw data
    // and no wrapper. A type passed as an object is stored as it is, not copied. `indexed` is the
    // current time in UTC.
    return new DocumentReference({
      status: DocumentReferenceStatus.current,
      type: typeof type === 'string' ? new CodeableConcept(type).toObject() : type,
      indexed: new Date().toISOString(),
      description,
      content,
    });
  }

  get title(): string | null | undefined {
    const rendition = this.file ?? this.originalFile;
    // `||` lets an empty description fall through to the attachment's title. The result is null
    // when there is neither a file nor an original, but undefined when the rendition has no title.
    return this.description || (rendition ? rendition.attachment?.title : null);
  }

  /** File extension from the attachment's title, in its original letter case. */
  get fileType(): string | null | undefined {
    const rendition = this.file ?? this.originalFile;
    // The extension must be three or four word characters at the very end: 'a.b.webm' gives
    // 'webm', while 'notes.md' gives undefined.
    return rendition ? rendition.attachment?.title?.match(/\.(\w{3,4})$/)?.[1] : null;
  }

  get basedOn(): RawReference | undefined {
    return this.resource.context?.encounter;
  }

  set basedOn(encounter: RawReference | undefined) {
    // Spreading the old context keeps its other fields, and also works when there is no context
    // yet.
    this.resource.context = { ...this.resource.context, encounter };
  }

  getTypeCode(): string | undefined {
    return getCFC(this.type);
  }

  isPublic(): boolean {
    return Object.values(DocumentReference.SecurityLabels).some((label) =>
      this.checkSecurity(label),
    );
  }

  checkSecurity(label: RawCodeableConcept): boolean {
    return this.resource.securityLabel?.some((own) => getCFC(own) === getCFC(label)) ?? false;
  }

  get file(): RawDocumentContent | undefined {
    return this.findContentByFormat(formats.file);
  }

  get originalFile(): RawDocumentContent | undefined {
    return this.findContentByFormat(formats.originalFile);
  }

  get thumbnail(): RawDocumentContent | undefined {
    return this.findContentByFormat(formats.thumbnail);
  }

  findContentByFormat({ code }: RawCoding): RawDocumentContent | undefined {
    // Entries without an attachment are passed over, so a bare format does not hide a later entry
    // of the same format that has one. The first match wins, and only the code is compared, not
    // the display text.
    return this.content?.find(
      ({ format, attachment }) => attachment && format && format.code === code,
    );
  }

  /** Searches only the `renditions` that are passed in, not the `content` of the document. */
  findContentByMimeType(
    contentType: string,
    renditions: readonly RawDocumentContent[] = [],
  ): RawDocumentContent | undefined {
    return renditions.find(
      (entry) => entry.attachment && contentTypeOf(entry) === contentType.toLowerCase(),
    );
  }

  /** Finds a rendition by the first part of its MIME type, such as "image". */
  findContentByType(type: string): RawDocumentContent | undefined {
    return findContentByType(this.resource, type);
  }

  getImage(): RawDocumentContent | undefined {
    return this.findContentByType('image');
  }

  getImageURL(): string | undefined {
    return getImageURL(this.resource);
  }

  /** The processed video. The original upload does not count. */
  getVideo(): RawDocumentContent | null {
    // Entries without a format are dropped along with the original, so an MP4 upload does not pass
    // for the processed version. Without `content` this is undefined, and the search then falls
    // back to an empty list.
    const processed = this.content?.filter(
      ({ format }) => format && format.code !== formats.originalFile.code,
    );
    return this.findContentByMimeType('video/mp4', processed) ?? null;
  }

  isVideoProcessing(): boolean {
    // This is also true for an image or a document without content, so the answer means something
    // only for a document known to be a video.
    return !this.getVideo();
  }
}
