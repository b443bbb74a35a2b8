export { VaccineFaqItem } from './VaccineFaqItem';
export { logVaccineFaqExternalClick, VaccineMarkdownText } from './VaccineMarkdownText';
