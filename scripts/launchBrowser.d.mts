import type { Browser } from 'playwright-core';

export function launchBrowser(args?: string[], omittedArgs?: string[]): Promise<Browser>;
