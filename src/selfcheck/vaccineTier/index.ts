export { VaccineTierUpdater } from './VaccineTierUpdater';
