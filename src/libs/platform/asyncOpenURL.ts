import Log from '@src/libs/diagnostics/Log';

/** Opens an address that is complete only when the promise is. */
export function asyncOpenURL<Result>(promise: Promise<Result>, url: string | ((result: Result) => string)) {
    if (!url) {
        return;
    }
    promise
        .then((result) => window.open(typeof url === 'function' ? url(result) : url, '_blank', 'noopener,noreferrer'))
        .catch(() => Log.warn('[asyncOpenURL] error occurred while opening URL', {url: typeof url === 'function' ? '' : url}));
}
