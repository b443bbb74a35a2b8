export { controlQuestion, options, page } from '../../backend/data/questionnaires/items';
