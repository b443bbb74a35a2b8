import { configure } from '@testing-library/dom';

// `findBy` and `waitFor` give up after a second otherwise, which a busy machine needs for a render.
configure({ asyncUtilTimeout: 15_000 });
