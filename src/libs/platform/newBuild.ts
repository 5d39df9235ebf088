import CONST from '@src/constants/CONST';

const {LAST_BUILD_RELOAD} = CONST.SESSION_STORAGE_KEYS;

const LONGEST_WAIT = 5000;
/** While a new build spreads over several servers, they may answer by turns. */
const RELOAD_INTERVAL = 60_000;

const typedIn = new WeakSet<EventTarget>();

/** Notes where something is typed, or a file put, for as long as the window lives. */
export function followTyping() {
    document.addEventListener('input', ({target}) => target && typedIn.add(target), {capture: true});
}

/** Whether the browser would ask before it leaves this window, as long as a write is not on disk. */
export const isHeldOpen = () => !window.dispatchEvent(new Event('beforeunload', {cancelable: true}));

/** Forms keep what was typed in their steps before, and a chat keeps its draft. The text of another field may go with the window. */
function mayLoseTyping(): boolean {
    const fields = [...document.querySelectorAll<HTMLElement>('input, textarea, [contenteditable]')];
    const textOf = (field: HTMLElement) => ('value' in field ? field.value : field.textContent);
    return fields.some((field) => field.id !== CONST.COMPOSER.NATIVE_ID && typedIn.has(field) && !!textOf(field));
}

const findEntry = (page: Document) => page.querySelector('script[type="module"][src]')?.getAttribute('src');

/** What the server has of the client: pages that were built anew since this window loaded them, the same ones, or nothing, out of reach. */
export async function findBuild(): Promise<'new' | 'same' | undefined> {
    try {
        const reply = await fetch('/', {cache: 'no-store', signal: AbortSignal.timeout(LONGEST_WAIT)});
        const entry = reply.ok ? findEntry(new DOMParser().parseFromString(await reply.text(), 'text/html')) : undefined;
        return entry ? (entry === findEntry(document) ? 'same' : 'new') : undefined;
    } catch {
        return undefined;
    }
}

/**
 * Loads the window anew, unless something could be lost by that or it has just been done. Says whether it does. After a lost connection
 * it may follow the last time at once.
 */
export function reloadUnnoticed(wasOffline = false): boolean {
    const last = Number(sessionStorage.getItem(LAST_BUILD_RELOAD) ?? 0);
    if (mayLoseTyping() || isHeldOpen() || (!wasOffline && Date.now() - last < RELOAD_INTERVAL)) {
        return false;
    }
    sessionStorage.setItem(LAST_BUILD_RELOAD, JSON.stringify(Date.now()));
    window.location.reload();
    return true;
}
