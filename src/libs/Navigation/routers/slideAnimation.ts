/** Keys of views that were opened with an entering animation, and so leave with one. */
const slidingRouteKeys = new Set<string>();

export function markForSlideAnimation(routeKey: string | undefined) {
    if (routeKey) {
        slidingRouteKeys.add(routeKey);
    }
}

export const isMarkedForSlideAnimation = (routeKey: string) => slidingRouteKeys.has(routeKey);
