import { registerPlugin } from '@capacitor/core';

const registered = new Map<string, unknown>();

/** Returns a plugin of the native shell, registered once for each name as Capacitor requires. */
export function shellPlugin<Plugin>(name: string): Plugin {
  if (!registered.has(name)) registered.set(name, registerPlugin(name));
  return registered.get(name) as Plugin;
}
