/*
 * Reads, writes and removes the cookies of the page through document.cookie, and finds out whether
 * the browser takes them at all. That check writes a cookie, reads it back and removes it, so it
 * builds on the other three functions. Reading gives null without a document; writing needs one.
 */
import {BrowserDetect} from './BrowserDetect';

/**
 * The keys have to equal the names that BrowserDetect gives, or the lookup falls through to the
 * general search.
 */
const HELP_LINKS: Record<string, string> = {
    Explorer: 'https://support.microsoft.com/search?query=enable%20cookies%20internet%20explorer',
    Safari: 'https://support.apple.com/guide/safari/manage-cookies-sfri11471/mac',
    Mozilla: 'https://support.mozilla.org/kb/enhanced-tracking-protection-firefox-desktop',
    Opera: 'https://help.opera.com/en/latest/web-preferences/#cookies',
    Chrome: 'https://support.google.com/chrome/answer/95647',
    Edge: 'https://support.microsoft.com/search?query=enable%20cookies%20edge',
};

function get(name?: string): string | null {
    if (!name || typeof document === 'undefined') {
        return null;
    }
    // The equals sign belongs to the match: without it, a search for "app" would also find
    // "appversion".
    const pair = document.cookie.split(/;\s*/).find((text) => text.startsWith(`${name}=`));
    if (pair === undefined) {
        return null;
    }
    // Cut by length, not split, so a value may contain equals signs: "a=b=c" gives "b=c" for a.
    const value = pair.slice(name.length + 1);
    try {
        return decodeURIComponent(value);
    } catch {
        // A value with a stray percent sign, written by something other than set, cannot be
        // decoded and is returned raw.
        return value;
    }
}

/** Only null days make a cookie that ends with the session. */
function set(name: string, value: string, days: number | null): void {
    const expiry = new Date();
    // setDate carries over the ends of months: 30 January plus 3 days is 2 February. With 0 days
    // the cookie expires at once.
    expiry.setDate(expiry.getDate() + (days ?? 0));
    document.cookie = `${name}=${encodeURIComponent(value)}${days === null ? '' : `;expires=${expiry.toUTCString()}`}`;
}

function remove(name: string): void {
    // A cookie is deleted by letting it expire now. Like set, this names no path, so the browser
    // applies the path of the current page.
    document.cookie = `${name}=; expires=${new Date().toUTCString()}`;
}

function enabled(): boolean {
    // The random number makes it unlikely that the probe meets a cookie of the same name.
    const name = `cookieTest_${Math.floor(Math.random() * 1000)}`;
    set(name, 'enabled', 1);
    const isWritten = get(name) !== null;
    if (isWritten) {
        remove(name);
    }
    return isWritten;
}

/** The page's cookies. */
export const Cookie = {
    NAME_LAST_PAGE: 'lastPage',
    NAME_LAST_REPORTS_PAGE: 'lastReportsPage',
    NAME_STASHED_SUPPORT: '_stashedSupportLogin',
    NAME_WEB_COOKIE: 'tallivoWeb',
    NAME_EXPENSES_VIEW_MODE: 'expensesPageViewMode',
    MOBILE_APP_VERSION: 'appversion',
    TWO_FACTOR_DEVICE_TOKEN: 'stashedTwoFactorLogin',
    enabled,
    get,
    set,
    remove,
    // True for a cookie with an empty value as well, as only a missing one gives null.
    has: (name: string) => get(name) !== null,

    getJSON(name: string, defaultValue: unknown = null): unknown {
        const text = get(name);
        try {
            // The default stands in for a missing cookie and for text that is not JSON. The stored
            // text "null" is valid and gives null.
            return text === null ? defaultValue : JSON.parse(text);
        } catch {
            return defaultValue;
        }
    },

    /** Where to read how this browser is made to take cookies; null when it takes them. */
    getHelpLink(): string | null {
        // Asking writes and removes the probe cookie each time.
        return enabled() ? null : (HELP_LINKS[BrowserDetect.browser] ?? 'https://duckduckgo.com/?q=how+to+enable+cookies');
    },
};
