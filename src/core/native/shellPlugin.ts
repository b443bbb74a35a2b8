import { registerPlugin } from '@capacitor/core';

const registered = new Map<string, unknown>();

/** A plugin of the native shell by its own name; the shell takes each registration once. */
export function shellPlugin<Plugin>(name: string): Plugin {
  if (!registered.has(name)) registered.set(name, registerPlugin(name));
  return registered.get(name) as Plugin;
}
