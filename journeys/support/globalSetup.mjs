import { buildApp } from '../../scripts/buildApp.mjs';
import { findChromium } from '../../scripts/findChromium.mjs';

export async function setup(project) {
  project.provide('chromium', await findChromium());
  project.provide('appFolder', await buildApp());
}
