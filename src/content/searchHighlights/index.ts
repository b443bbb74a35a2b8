export { HighlightedText } from './HighlightedText';
export { type MatchData, matchPositions, type Position, type SearchHit } from './matchPositions';
export { sentenceWindow } from './sentenceWindow';
