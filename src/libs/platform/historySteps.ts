/**
 * The browser takes its time to go through its history. An entry that is written meanwhile would be left again at the
 * arrival, so whoever writes one waits until no step is under way.
 */
let isUnderway = false;
const waiting: Array<() => void> = [];

/** Only for browsers that don't say which entries they have: there nothing announces a step that leads nowhere. */
const MAX_WAIT = 10_000;

function hasEntry(distance: number): boolean {
    const {navigation} = window as {navigation?: Navigation};
    const here = navigation?.currentEntry?.index;
    return here === undefined || !!navigation?.entries().some(({index}) => index === here + distance);
}

/** Whether a `popstate` that comes now belongs to the client's own step, and not to one of the user's. */
export const isHistoryMoving = () => isUnderway;

export const untilHistoryRests = () => new Promise<void>((resolve) => (isUnderway ? waiting.push(resolve) : resolve()));

/** Goes some steps through the browser's history, and says whether there was an entry to arrive at. */
export async function stepThroughHistory(distance: number): Promise<boolean> {
    while (isUnderway) {
        await untilHistoryRests();
    }
    if (!hasEntry(distance)) {
        return false;
    }
    isUnderway = true;
    return new Promise((resolve) => {
        const finish = (hasArrived: boolean) => {
            clearTimeout(timer);
            window.removeEventListener('popstate', arrive);
            isUnderway = false;
            resolve(hasArrived);
            waiting.splice(0).forEach((goOn) => goOn());
        };
        const arrive = () => finish(true);
        const timer = setTimeout(() => finish(false), MAX_WAIT);
        window.addEventListener('popstate', arrive);
        window.history.go(distance);
    });
}
