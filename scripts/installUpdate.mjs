/** Puts a downloaded version in the place of this one, while nothing of it runs. Needs nothing but Node. */
import {existsSync, mkdirSync, readdirSync, renameSync, rmSync} from 'node:fs';
import path from 'node:path';

/** Swaps what the new version brings along, its packages among it; data and settings of this computer stay. */
export function installUpdate(application, updates) {
    const next = path.join(updates, 'next');
    const previous = path.join(updates, 'previous');
    if (!existsSync(next)) {
        return;
    }
    rmSync(previous, {recursive: true, force: true});
    mkdirSync(previous);
    const swapped = [];
    try {
        for (const name of readdirSync(next)) {
            const place = path.join(application, name);
            const isReplaced = existsSync(place);
            if (isReplaced) {
                renameSync(place, path.join(previous, name));
            }
            swapped.push({name, isReplaced});
            renameSync(path.join(next, name), place);
        }
    } catch (error) {
        for (const {name, isReplaced} of swapped.reverse()) {
            rmSync(path.join(application, name), {recursive: true, force: true});
            if (isReplaced) {
                renameSync(path.join(previous, name), path.join(application, name));
            }
        }
        console.error('The update could not be installed; New Tallivo starts as it was.', error);
    }
    for (const folder of [next, previous]) {
        rmSync(folder, {recursive: true, force: true});
    }
}
