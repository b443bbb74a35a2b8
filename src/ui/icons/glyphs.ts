export * from './barGlyphs';
export * from './editingGlyphs';
export * from './frameGlyphs';
export * from './helpGlyphs';
export * from './laboratoryGlyphs';
export * from './screenGlyphs';
