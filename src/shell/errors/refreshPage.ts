import CONST from '@src/constants/CONST';

const {LAST_REFRESH_TIMESTAMP} = CONST.SESSION_STORAGE_KEYS;

export const isChunkLoadError = ({name, message}: Error) =>
    name === CONST.CHUNK_LOAD_ERROR || /Loading chunk [\d]+ failed|dynamically imported module/.test(message);

/**
 * The way on after a crash: the first time the tree is drawn again in place; when that has not helped within a minute, or a part of the
 * client is missing, the page is loaded anew.
 */
export function refreshPage(drawAgain: () => void, isMissingPart = false) {
    const last = Number(sessionStorage.getItem(LAST_REFRESH_TIMESTAMP) ?? 0);
    if (!isMissingPart && Date.now() - last > CONST.ERROR_WINDOW_RELOAD_TIMEOUT) {
        sessionStorage.setItem(LAST_REFRESH_TIMESTAMP, JSON.stringify(Date.now()));
        drawAgain();
        return;
    }
    sessionStorage.removeItem(LAST_REFRESH_TIMESTAMP);
    window.location.reload();
}
