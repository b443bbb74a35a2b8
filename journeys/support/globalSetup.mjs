import { buildApp } from '../../scripts/buildApp.mjs';
import { findChromium } from '../../scripts/findChromium.mjs';

export async function setup(project) {
  await findChromium();
  project.provide('appFolder', await buildApp());
}
