export { QuestionnaireResponseResource } from './questionnaireResponseResource';
export { loadEntrySummary, SymptomSummaryCard } from './summary/SymptomSummaryCard';
