/*
 * Types four digits into a picker that starts at three in the afternoon and checks the time it
 * submits. The cases cover midnight, an hour that keeps the afternoon, and an hour from the
 * 24-hour clock.
 */
import {screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {TimePicker} from '.';

beforeAll(async () => {
    // Both the store and the English texts must be ready before rendering, as the Save button is
    // found by its name.
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test.each([
    ['0030', '12:30 AM'],
    ['0930', '09:30 PM'],
    ['1530', '03:30 PM'],
])('%s, typed over a time of the afternoon, is %s', async (keys, time) => {
    const onSubmit = vi.fn<(time: string) => void>();
    renderInTheme(
        <LocaleContextProvider>
            <TimePicker defaultValue="2026-10-14 15:00:00" shouldValidate={false} onSubmit={onSubmit} />
        </LocaleContextProvider>,
    );
    const [hours] = screen.getAllByRole<HTMLInputElement>('textbox');
    await userEvent.click(hours!);
    // Typing overwrites from the caret, so it has to stand before the first digit.
    hours!.setSelectionRange(0, 0);
    // All keys are typed without another click: after two digits the focus must have moved to the
    // minutes by itself.
    await userEvent.keyboard(keys);
    await userEvent.click(screen.getByRole('button', {name: 'Save'}));
    expect(onSubmit).toHaveBeenCalledWith(time);
});
