export * from './frameGlyphs';
export * from './laboratoryGlyphs';
export * from './screenGlyphs';
