import type { Brand } from '../appConstants';
export const feedItems = (brand: Brand) => [{ id: 1, title: brand }];
