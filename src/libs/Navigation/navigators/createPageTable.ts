import {createPage} from './createPage';
import type {PageLoader} from './createPage';

/** The pages of one area by screen name. `src/pages/<area>/screens.ts` exports one or more of these. */
export type AreaPages = Record<string, PageLoader>;

/** Finds the pages of some areas by screen name. An area may export names of its own beside its pages. */
export function createPageTable(tables: ReadonlyArray<AreaPages | Record<string, string>>) {
    const loaders = new Map(
        tables
            .flatMap((table) => Object.entries(table))
            .flatMap(([name, entry]) => (typeof entry === 'function' ? [[name, entry] as const] : [])),
    );
    const pages = new Map<string, ReturnType<typeof createPage>>();

    /** What an area registered under a name, made the first time it is asked for. */
    function getPage(name: string) {
        const loader = loaders.get(name);
        if (!loader) {
            throw new Error(`No area has registered a page for ${name}`);
        }
        const page = pages.get(name) ?? createPage(loader);
        pages.set(name, page);
        return page;
    }

    /** Fetches a page that will soon be asked for. One that can't be had now is tried again then. */
    async function preloadPage(name: string): Promise<void> {
        await loaders.get(name)?.();
        await getPage(name).preload();
    }

    return {getPage, preloadPage};
}
