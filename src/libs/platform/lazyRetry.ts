import CONST from '@src/constants/CONST';

const {RETRY_LAZY_REFRESHED} = CONST.SESSION_STORAGE_KEYS;

/**
 * Loads a part of the client that it cannot do without. When that fails, the page is loaded again once: a new version may have replaced
 * the file. Only the signed-in and the signed-out root load this way; with more, one of them would forgive the failures of another.
 */
export async function lazyRetry<Module>(importer: () => Promise<Module>): Promise<Module> {
    const hasRefreshed = sessionStorage.getItem(RETRY_LAZY_REFRESHED) === 'true';
    try {
        const loaded = await importer();
        sessionStorage.setItem(RETRY_LAZY_REFRESHED, 'false');
        return loaded;
    } catch (error) {
        if (hasRefreshed) {
            console.error('A part of the client did not load, even after the page was loaded again', error);
            throw error;
        }
        console.error('A part of the client did not load: loading the page again', error);
        sessionStorage.setItem(RETRY_LAZY_REFRESHED, 'true');
        window.location.reload();
        // The reload ends this page, and with it everybody who waits here.
        return new Promise<never>(() => {});
    }
}
