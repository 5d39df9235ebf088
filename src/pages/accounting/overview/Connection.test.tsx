/*
 * Checks that the age of the last sync is worked out again as time passes, with no new data and no
 * interaction. It renders the connected service under a faked clock set ten seconds after its last
 * sync, moves that clock on and reads the text again.
 */
import {act, screen} from '@testing-library/react';
import {afterEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {Connection} from './Connection';

afterEach(() => void vi.useRealTimers());

test('the time since the last sync grows while the page stays open', async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    // Only these three are faked, so promises and setTimeout stay real. The clock changes after
    // IntlStore.load, which therefore loads in real time.
    vi.useFakeTimers({now: new Date('2026-05-04T09:00:10Z'), toFake: ['Date', 'setInterval', 'clearInterval']});
    const policy = {id: '1', connections: {xero: {lastSync: {successfulDate: '2026-05-04 09:00:00'}}}} as unknown as Policy;
    renderInTheme(
        <LocaleContextProvider>
            <Connection policy={policy} connectionName="xero" stage={undefined} onReconnect={() => {}} />
        </LocaleContextProvider>,
    );
    expect(screen.getByText('Last synced less than a minute ago')).toBeTruthy();
    // 09:00:10 plus five minutes is 09:05:10, so 5 minutes and 10 seconds after the sync, which
    // reads as 5 minutes.
    await act(() => vi.advanceTimersByTimeAsync(5 * 60_000));
    expect(screen.getByText('Last synced 5 minutes ago')).toBeTruthy();
});
