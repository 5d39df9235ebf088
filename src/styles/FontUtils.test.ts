/*
 * Checks that the emoji fallbacks follow the user agent seen while the font module loads.
 */
import {afterEach, expect, test, vi} from 'vitest';

afterEach(() => {
    vi.unstubAllGlobals();
    vi.resetModules();
});

async function loadFonts(userAgent: string) {
    // Has to come before the import, as the module reads `navigator` once, at load.
    vi.stubGlobal('navigator', {userAgent});
    return (await import('./FontUtils')).FontUtils.fontFamily;
}

test('Windows takes emoji from the file of the client', async () => {
    const onLinux = await loadFonts('Mozilla/5.0 (X11; Linux x86_64)');
    expect(onLinux.platform.TLV_NEUE.fontFamily).toBe('Tallivo Neue, Segoe UI Emoji, Noto Color Emoji, Custom Emoji Font, sans-serif');
    // Without this reset the second import would return the cached Linux module.
    vi.resetModules();
    const onWindows = await loadFonts('Mozilla/5.0 (Windows NT 10.0; Win64; x64)');
    expect(onWindows.platform.TLV_NEUE.fontFamily).toBe(
        'Tallivo Neue, Windows Segoe UI Emoji, Noto Color Emoji, Custom Emoji Font, sans-serif',
    );
    expect(onWindows.multi.MONOSPACE).toBe(onWindows.platform.MONOSPACE);
    expect(onWindows.single.TLV_NEUE.fontFamily).toBe('Tallivo Neue');
});
