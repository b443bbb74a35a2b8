/*
 * Runs the route tests for the edition SOLVANE in English.
 */
import { testEveryRoute } from './testEveryRoute';

testEveryRoute('SOLVANE', 'en');
