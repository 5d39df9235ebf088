import {createPageTable} from './createPageTable';
import type {AreaPages} from './createPageTable';

const areas = import.meta.glob<Record<string, AreaPages | Record<string, string>>>('/src/pages/*/screens.ts', {eager: true});

/** The pages of all areas. A visitor has a short table of their own, so nothing of the first page may import this. */
export const {getPage, preloadPage} = createPageTable(Object.values(areas).flatMap((area) => Object.values(area)));
