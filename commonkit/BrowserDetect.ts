/**
 * Names the browser and the mobile platform from what the navigator reports, once, when the module
 * is loaded. Unknown browsers and platforms give an empty string, as does running without a page.
 */
const BROWSERS = {EDGE: 'Edge', CHROME: 'Chrome', SAFARI: 'Safari', OPERA: 'Opera', EXPLORER: 'Explorer', MOZILLA: 'Mozilla'} as const;
const MOBILE_PLATFORMS = {iOS: 'iOS', android: 'android'} as const;

function detectBrowser(userAgent: string, vendor: string, hasOperaObject: boolean): string {
    // The first rule that applies wins, so the order counts. Edge's text also contains Chrome, and
    // many browsers write "like Gecko", which is why Gecko comes last. Safari goes by the vendor,
    // as Chrome's text names Safari too.
    const rules: Array<[boolean, string]> = [
        [userAgent.includes('Edge'), BROWSERS.EDGE],
        [userAgent.includes('Chrome'), BROWSERS.CHROME],
        [vendor.includes('Apple'), BROWSERS.SAFARI],
        [hasOperaObject, BROWSERS.OPERA],
        [userAgent.includes('MSIE') || userAgent.includes('.NET'), BROWSERS.EXPLORER],
        [userAgent.includes('Gecko'), BROWSERS.MOZILLA],
    ];
    return rules.find(([applies]) => applies)?.[1] ?? '';
}

function detectMobilePlatform(userAgent: string): string {
    if (/iPhone|iPad|iPod/.test(userAgent)) {
        return MOBILE_PLATFORMS.iOS;
    }
    return userAgent.includes('Android') ? MOBILE_PLATFORMS.android : '';
}

/**
 * Checked before use, so that the module can also be loaded outside a browser.
 */
const hasPage = typeof window !== 'undefined' && typeof navigator !== 'undefined';

/** The browser and the mobile platform, worked out once. Empty where there is none. */
export const BrowserDetect = {
    BROWSERS,
    MOBILE_PLATFORMS,
    browser: hasPage ? detectBrowser(navigator.userAgent ?? '', navigator.vendor ?? '', 'opera' in window) : '',
    mobileDevice: typeof navigator === 'undefined' ? '' : detectMobilePlatform(navigator.userAgent ?? ''),
};
