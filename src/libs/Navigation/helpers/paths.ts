/** Addresses that earlier versions handed out, and what stands in their place now. */
const LEGACY_PATHS: Record<string, string> = {
    '/settings/workspaces/*': '/workspaces/',
    '/settings/workspaces': '/workspaces',
};

export function normalizePath(path: string): string {
    return path.startsWith('/') ? path : `/${path}`;
}

/** The current form of a legacy path; nothing for every other path. */
export function getMatchingNewRoute(path: string): string | undefined {
    const longest = Object.keys(LEGACY_PATHS)
        .filter((key) => new RegExp(`^${key.replace('*', '.*')}`).test(path))
        .toSorted((a, b) => b.length - a.length)
        .at(0);
    return longest && path.replace(longest.replace('*', ''), LEGACY_PATHS[longest] ?? '');
}

/** A path as it may stand in a log line: without its query, and without the code of a magic link. */
export function maskPath(path: string): string {
    return (path.split(/[?#]/)[0] ?? '').replace(/^(\/?[vu]\/[^/]+\/)[^/]+/, '$1***');
}

/** Two paths lead to the same place when they differ in query or a closing slash only. */
export function cutPath(path: string): string {
    return (path.split('?')[0] ?? '').replace(/\/$/, '');
}
