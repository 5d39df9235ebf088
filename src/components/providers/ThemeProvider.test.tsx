/*
 * Checks which theme the provider shows for a stored preference and a system theme, and when a
 * change of either takes effect. The store hook and matchMedia are both replaced by readers of one
 * shared object, which tests alter through a helper that also calls the listeners. Time is faked,
 * so the wait before a new theme settles can be stepped through exactly.
 */
import {act, cleanup, render, screen} from '@testing-library/react';
import {useSyncExternalStore} from 'react';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {useTheme} from '@src/hooks/theme/useTheme';
import {themes} from '@src/styles';
import {ThemeProvider} from './ThemeProvider';

/** The stored preference and the system's theme, as the provider reads them. */
const {listeners, source} = vi.hoisted(() => ({
    listeners: new Set<() => void>(),
    source: {} as {stored?: string; system?: string; status?: string},
}));

function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
}

// The mock is lifted above the imports, so it leans on hoisted values and on a function
// declaration. Only the stored value is the snapshot; the status is merely read during a render.
vi.mock('@lodex', () => ({useLodex: () => [useSyncExternalStore(subscribe, () => source.stored), {status: source.status}]}));

function ShownTheme() {
    return <output>{useTheme().colorScheme}</output>;
}

beforeEach(() => {
    // The match is worked out when matchMedia is called and then stays fixed, so a listener has to
    // ask again to see a new system theme. With no system set, a query that names light or dark
    // does not match.
    window.matchMedia = (media: string) =>
        ({
            matches: media.includes(source.system ?? 'none'),
            addEventListener: (_type: string, listener: () => void) => listeners.add(listener),
            removeEventListener: (_type: string, listener: () => void) => listeners.delete(listener),
        }) as unknown as MediaQueryList;
    vi.useFakeTimers();
});

afterEach(() => {
    // Unmounting comes first, while the fake clock that holds the component's timers is still in
    // place.
    cleanup();
    vi.useRealTimers();
});

/**
 * Fields that are not named keep their values, also from one test to the next. Wrapping in act
 * lets the resulting renders and effects finish before the caller goes on.
 */
function change(values: typeof source) {
    act(() => {
        Object.assign(source, values);
        listeners.forEach((listener) => listener());
    });
}

const wait = (ms: number) =>
    act(() => {
        vi.advanceTimersByTime(ms);
    });

// The last row stores a value that is no theme: it gives dark, even on a light system.
test.each([
    [undefined, undefined, 'dark'],
    [undefined, 'light', 'light'],
    [undefined, 'dark', 'dark'],
    ['system', 'light', 'light'],
    ['light', 'dark', 'light'],
    ['sepia', 'light', 'dark'],
])('stored %s on a system in %s shows %s at once', (stored, system, shown) => {
    change({stored, system});
    render(
        <ThemeProvider>
            <ShownTheme />
        </ThemeProvider>,
    );
    expect(screen.getByRole('status').textContent).toBe(shown);
});

test.each([
    ['dark', 'dark'],
    ['system', 'light'],
])('until the store is open, a page that had the theme "%s" the last time is %s on a light system', (lastTheme, shown) => {
    // While the status is loading, the remembered theme stands in for the stored one, and a
    // remembered "system" still follows the system. The stored light then takes over after the
    // wait.
    localStorage.setItem('lastTheme', lastTheme);
    change({stored: undefined, system: 'light', status: 'loading'});
    render(
        <ThemeProvider>
            <ShownTheme />
        </ThemeProvider>,
    );
    expect(screen.getByRole('status').textContent).toBe(shown);
    change({stored: 'light', status: 'loaded'});
    wait(350);
    expect(screen.getByRole('status').textContent).toBe('light');
});

test('a change takes effect once it has rested, and a change back within that time none', () => {
    change({stored: 'light'});
    render(
        <ThemeProvider>
            <ShownTheme />
        </ThemeProvider>,
    );
    const shown = () => screen.getByRole('status').textContent;

    // Dark is asked for and withdrawn after 150 ms, so it must not show even 600 ms later.
    change({stored: 'dark'});
    wait(150);
    change({stored: 'light'});
    wait(600);
    expect(shown()).toBe('light');

    // Still light after 200 ms and dark after 350 ms in all, so the wait ends somewhere between
    // the two.
    change({stored: 'system', system: 'dark'});
    wait(200);
    expect(shown()).toBe('light');
    wait(150);
    expect(shown()).toBe('dark');

    // Only the system changes here, and the stored "system" makes the provider follow it.
    change({system: 'light'});
    wait(350);
    expect(shown()).toBe('light');
    expect(document.getElementById('autofill-input')?.textContent).toContain(`caret-color: ${themes.light.text}`);
});

test('a fixed theme leaves the page and its filled-in fields alone', () => {
    change({stored: 'light'});
    render(
        <ThemeProvider>
            <ThemeProvider theme="dark">
                <ShownTheme />
            </ThemeProvider>
        </ThemeProvider>,
    );
    // The inner provider decides for its children, while the root element and the autofill style
    // keep the outer theme.
    expect(screen.getByRole('status').textContent).toBe('dark');
    expect(document.documentElement.dataset.theme).toBe('light');
    expect(document.getElementById('autofill-input')?.textContent).toContain(themes.light.text);
});

test('a control outside any theme says what is missing', () => {
    // React also logs an error thrown during rendering, which would clutter the test output.
    vi.spyOn(console, 'error').mockImplementation(() => {});
    expect(() => render(<ShownTheme />)).toThrow('Are you sure that you wrapped the component under a <ThemeProvider>?');
});
