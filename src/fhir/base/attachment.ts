/*
 * Holds an attachment's url, where an empty string becomes undefined so that JSON.stringify omits
 * it.
 */
import type { RawAttachment } from './raw';

export class Attachment {
  url?: string;

  constructor(url?: string) {
    this.url = url || undefined;
  }

  /**
   * Returns the instance itself, so changes to the result also change the attachment.
   */
  toObject(): RawAttachment {
    return this;
  }

  toString(): string {
    return JSON.stringify(this);
  }
}
