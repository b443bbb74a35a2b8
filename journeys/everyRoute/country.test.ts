/*
 * Runs the route tests for the edition VELMORA in English.
 */
import { testEveryRoute } from './testEveryRoute';

testEveryRoute('VELMORA', 'en');
