import {rewriteUrlOntoApiRoot} from '@src/libs/server/Network/apiRoot';

/** Reads the picture that an address names: the number of one that comes with the client, or where it is found. */
export function getValidatedImageSource(source: unknown): string | number | undefined {
    if (Number(source)) {
        return Number(source);
    }
    if (typeof source !== 'string') {
        return undefined;
    }
    try {
        return String(rewriteUrlOntoApiRoot(decodeURIComponent(source)));
    } catch {
        // A name with a percent sign in it was not encoded
        return String(rewriteUrlOntoApiRoot(source));
    }
}
