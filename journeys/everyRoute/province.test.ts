import { testEveryRoute } from './testEveryRoute';

// In French, because its longer words are more likely to make a narrow page too wide.
testEveryRoute('EV', 'fr');
