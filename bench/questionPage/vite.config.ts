/*
 * Gives this page the import aliases kept in `scripts/alias.mjs`.
 */
import { defineConfig } from 'vite';
import { alias } from '../../scripts/alias.mjs';

export default defineConfig({ resolve: { alias } });
