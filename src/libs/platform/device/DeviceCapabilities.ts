const TOUCH_DEVICES = /\b(BlackBerry|webOS|iPhone|IEMobile|Android|Windows Phone|iPad|iPod)\b/i;
const COARSE_POINTER = '(pointer:coarse)';

/** Whether fingers may touch the screen. */
export function canUseTouchScreen(): boolean {
    if ('maxTouchPoints' in navigator) {
        return navigator.maxTouchPoints > 0;
    }
    const query = window.matchMedia?.(COARSE_POINTER);
    if (query?.media === COARSE_POINTER) {
        return query.matches;
    }
    return 'orientation' in window || TOUCH_DEVICES.test((navigator as Navigator).userAgent);
}

/** Whether a fine pointer, such as a mouse, can rest over things. */
export function hasHoverSupport(): boolean {
    return !!window.matchMedia?.('(hover: hover) and (pointer: fine)').matches;
}
