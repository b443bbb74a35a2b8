import { testOddReplies } from '@/testing/testOddReplies';

// Only in this edition does the status depend on the organisations in the profile.
testOddReplies('SOLVANE', { isSignedIn: true });
