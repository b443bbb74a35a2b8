import { testEveryRoute } from './testEveryRoute';

// In French, whose longer words are the harder test of the width.
testEveryRoute('EV', 'fr');
