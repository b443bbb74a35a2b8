/*
 * Runs the shared odd-reply tests for this edition while signed out.
 */
import { testOddReplies } from '@/testing/testOddReplies';

testOddReplies('VELMORA', { isSignedIn: false });
