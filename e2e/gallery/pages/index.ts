import type { ComponentType } from 'react';

/** The gallery's pages, by the name that `npm run gallery -- NAME` takes. */
export const pages: Record<string, ComponentType> = {};
