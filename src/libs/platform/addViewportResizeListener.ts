/** Calls back when the visible part of the page changes its size, as it does when zoomed. Gives the function that ends this. */
export function addViewportResizeListener(callback: () => void): () => void {
    const {visualViewport} = window;
    visualViewport?.addEventListener('resize', callback);
    return () => visualViewport?.removeEventListener('resize', callback);
}
