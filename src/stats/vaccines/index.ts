export { usePreloadVaccineResult } from './results/usePreloadVaccineResult';
