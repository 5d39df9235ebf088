/**
 * Split navigators whose pages were opened beside the sidebar and are now stacked over it. Their back button returns to
 * the sidebar, since nobody thinks of those pages as lying on one another.
 */
const stackedOverSidebar = new Set<string>();

export function markStackedOverSidebar(stateKey: string, isStacked: boolean) {
    if (isStacked) {
        stackedOverSidebar.add(stateKey);
    } else {
        stackedOverSidebar.delete(stateKey);
    }
}

export function isStackedOverSidebar(stateKey: string | undefined): boolean {
    return !!stateKey && stackedOverSidebar.has(stateKey);
}
