/**
 * The pages of each split navigator that were opened beside its sidebar and are now stacked over it. Their back button returns
 * to the sidebar, since nobody thinks of those pages as lying on one another. Pages opened since then go back one by one.
 */
const stackedOverSidebar = new Map<string, readonly string[]>();

export function markStackedOverSidebar(stateKey: string, pageKeys: readonly string[]) {
    if (pageKeys.length > 1) {
        stackedOverSidebar.set(stateKey, pageKeys);
    } else {
        stackedOverSidebar.delete(stateKey);
    }
}

export function isStackedOverSidebar(stateKey: string, pageKey: string): boolean {
    return !!stackedOverSidebar.get(stateKey)?.includes(pageKey);
}
