import { configure } from '@testing-library/dom';

// The default of one second can be too short for a render on a busy machine.
configure({ asyncUtilTimeout: 20_000 });
