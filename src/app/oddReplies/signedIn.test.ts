import { testOddReplies } from '@/testing/testOddReplies';

// Only this edition's home screen shows when the organisations in the profile need a check-in.
testOddReplies('SOLVANE', { isSignedIn: true });
