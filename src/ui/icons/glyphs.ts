export * from './frameGlyphs';
export * from './screenGlyphs';
