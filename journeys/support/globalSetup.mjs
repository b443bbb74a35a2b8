/*
 * Looks up Chromium in two variants, builds the app and provides its folder.
 */
import { buildApp } from '../../scripts/buildApp.mjs';
import { findChromium } from '../../scripts/findChromium.mjs';

export async function setup(project) {
  await findChromium();
  await findChromium({ restoresPages: true });
  project.provide('appFolder', await buildApp());
}
