/*
 * Checks that a message's date label follows both the clock and the device's time zone while the
 * page stays open. Message runs useCurrentDate beside the label, and the test moves a faked clock
 * and a mocked zone, reading the label after each step.
 */
import {act, screen} from '@testing-library/react';
import {afterEach, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {ReportActionItemDate} from '@src/pages/home/report/item/ReportActionItemDate';
import {useCurrentDate} from './useCurrentDate';

afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
});

function Message() {
    useCurrentDate();
    return <ReportActionItemDate created="2026-12-27 21:00:00.000" />;
}

it('shows when a message was written by the day and the zone that the device has now', async () => {
    const device = vi.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions');
    const travelTo = (timeZone: string) => device.mockReturnValue({timeZone} as Intl.ResolvedDateTimeFormatOptions);
    travelTo('Europe/Berlin');
    Lodex.init({keys: LODEXKEYS});
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 1},
        [LODEXKEYS.PERSONAL_DETAILS_LIST]: {1: {accountID: 1, timezone: {automatic: true, selected: 'Europe/Berlin'}}},
    });
    // In winter Berlin is an hour ahead of UTC, so it is 23:59:30 there and one minute leads past
    // midnight. The message, from 21:00 UTC, reads 10:00 PM. Timeouts aren't faked and run on in
    // real time.
    vi.useFakeTimers({now: new Date('2026-12-27T22:59:30Z'), toFake: ['Date', 'setInterval', 'clearInterval']});
    renderInTheme(
        <LocaleContextProvider>
            <Message />
        </LocaleContextProvider>,
    );
    expect(await screen.findByText('Today at 10:00 PM')).toBeTruthy();
    await act(() => vi.advanceTimersByTimeAsync(60_000));
    expect(await screen.findByText('Yesterday at 10:00 PM')).toBeTruthy();
    // New York is five hours behind UTC: the message is from 4:00 PM there and the clock shows
    // about 6 PM of the same day, so "Yesterday" turns back into "Today".
    travelTo('America/New_York');
    await act(() => vi.advanceTimersByTimeAsync(60_000));
    expect(await screen.findByText('Today at 4:00 PM')).toBeTruthy();
});
