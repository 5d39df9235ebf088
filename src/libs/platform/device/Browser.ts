/**
 * Tells browsers and devices apart by the user agent alone, which is read anew at each call.
 */
const PHONES_AND_TABLETS = /Android|webOS|iPhone|iPad|iPod|BlackBerry|BB|PlayBook|IEMobile|Windows Phone|Silk|Opera Mini/i;

const says = (pattern: RegExp) => pattern.test(navigator.userAgent);

/** The name by which the browser calls itself, such as "chrome" or "safari". */
export function getBrowser(): string {
    // The leftmost name followed by a slash wins: "Chrome/120.0 Safari/537.36" gives "chrome", and
    // "Safari" counts only where no other listed name precedes it.
    const name = /(opera|chrome|safari|firefox|msie|trident)(?=\/)/i.exec(navigator.userAgent)?.[1]?.toLowerCase();
    if (name === 'trident') {
        return 'IE';
    }
    if (name === 'chrome') {
        return (says(/\bOPR/) && 'Opera') || (says(/\bEdg/) && 'Edge') || name;
    }
    return name ?? 'other';
}

export const isMobile = () => says(PHONES_AND_TABLETS);
const isMobileIOS = () => says(/iPad|iPod|iPhone/i);
export const isMobileWebKit = () => isMobileIOS() && says(/WebKit/i);
/**
 * Other browsers on iOS mention WebKit as well, so their own marks have to be ruled out.
 */
export const isMobileSafari = () => isMobileWebKit() && !says(/CriOS|FxiOS|OPiOS|mercury/i);
export const isMobileChrome = () => says(/Android/i) && says(/chrome|chromium|crios/i);
export const isChromeIOS = () => isMobileIOS() && says(/CriOS/i);
export const isSafari = () => getBrowser() === 'safari' || isMobileSafari();
/** @public */
export const isMobileSafariOnIos26 = () => isMobileSafari() && says(/\bVersion\/26\b/);
