import type {Locator, Page} from 'playwright-core';

/** What the disk holds under a key, whatever the window has in memory. */
export function readDisk<Value>(page: Page, key: string): Promise<Value> {
    return page.evaluate(async (name) => {
        const until = <Result>(request: IDBRequest<Result>) =>
            new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
        const database = await until(indexedDB.open('LodexDB'));
        return until(database.transaction('keyvaluepairs').objectStore('keyvaluepairs').get(name)).finally(() => database.close());
    }, key);
}

/** Waits until a list has neither moved nor changed for a row of frames; unlike the clock, they slow down with the machine. */
export function untilAtRest(list: Locator): Promise<void> {
    return list.evaluate(async (element) => {
        let last = '';
        for (let quietFrames = 0; quietFrames < 20;) {
            await new Promise(requestAnimationFrame);
            const now = [element.scrollTop, element.scrollHeight, element.clientHeight, element.textContent].join();
            quietFrames = now === last ? quietFrames + 1 : 0;
            last = now;
        }
    });
}
