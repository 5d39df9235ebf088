import type {ComponentType} from 'react';
import {createPage} from './createPage';
import type {PageLoader} from './createPage';

/** The pages of one area by screen name. `src/pages/<area>/screens.ts` exports one or more of these. */
export type AreaPages = Record<string, PageLoader>;

const areas = import.meta.glob<Record<string, AreaPages | Record<string, string>>>('/src/pages/*/screens.ts', {eager: true});

/** An area may export names of its own beside its pages. */
const loaders = new Map(
    Object.values(areas)
        .flatMap((area) => Object.values(area))
        .flatMap((table) => Object.entries(table))
        .flatMap(([name, entry]) => (typeof entry === 'function' ? [[name, entry] as const] : [])),
);

const pages = new Map<string, ComponentType>();

const NotFoundPage = createPage(async () => ({default: (await import('@src/components/screen/NotFoundPage')).NotFoundPage}));

/** What an area registered under a name, made the first time it is asked for. */
export function getOptionalPage(name: string): ComponentType | undefined {
    const loader = loaders.get(name);
    if (loader && !pages.has(name)) {
        pages.set(name, createPage(loader));
    }
    return pages.get(name);
}

/** Fetches a page that will soon be asked for. */
export async function preloadPage(name: string): Promise<void> {
    await loaders.get(name)?.();
}

/** The page of a screen. Screens without one say so and offer a way back. */
export const getPage = (screen: string): ComponentType => getOptionalPage(screen) ?? NotFoundPage;
