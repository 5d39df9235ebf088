/*
 * Drives the date picker as a user would, by keys, mouse, typing and paste, and checks what
 * onInputChange gets, what the field shows and where the focus is. Both bounds fall in the middle
 * of a month, so the first and the last month are only partly open to choice. The calendar takes
 * the focus with a delay: keys meant for it are sent after a wait, while the tests of fast typing
 * go without one.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {expect, test, vi} from 'vitest';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import {DatePicker} from '.';

/**
 * Months count from 0, so the bounds are February 10, 2024 and May 20, 2026.
 */
const minDate = new Date(2024, 1, 10);
const maxDate = new Date(2026, 4, 20);

async function openCalendar(props: {defaultValue?: string; onInputChange: (day: string) => void}) {
    renderWithLayers(<DatePicker label="Date" minDate={minDate} maxDate={maxDate} {...props} />);
    (await screen.findByRole('combobox', {name: 'Date'})).focus();
    await userEvent.keyboard('{Enter}');
    // Keys sent before a day has the focus would still go to the field.
    await waitFor(() => expect(document.activeElement?.role).toBe('gridcell'));
}

test('a day is found and chosen by keys, and stays within the bounds', async () => {
    const onInputChange = vi.fn<(day: string) => void>();
    await openCalendar({defaultValue: '2024-02-28', onInputChange});
    // 2024 is a leap year, so two steps from February 28 lead over February 29 to March 1, into
    // the next month.
    await userEvent.keyboard('{ArrowRight}{ArrowRight}{Enter}');
    expect(onInputChange).toHaveBeenLastCalledWith('2024-03-01');
    await waitFor(() => expect(screen.queryByRole('grid')).toBeNull());

    await userEvent.click(screen.getByRole('combobox', {name: 'Date'}));
    await waitFor(() => expect(document.activeElement?.getAttribute('aria-label')).toBe('Friday, March 1, 2024'));
    // A month back from March 1 is February 1, which is clamped to February 10. The second step
    // asks for January 10 and ends on the same day.
    await userEvent.keyboard('{PageUp}{PageUp}{Enter}');
    expect(onInputChange).toHaveBeenLastCalledWith('2024-02-10');
});

test('days and months out of bounds cannot be reached by mouse', async () => {
    const onInputChange = vi.fn<(day: string) => void>();
    await openCalendar({defaultValue: '2024-02-12', onInputChange});
    // February 2024 already holds the first day within the bounds, so there is no month to go back
    // to.
    expect(screen.getByRole('button', {name: 'Previous'}).getAttribute('aria-disabled')).toBe('true');
    // The day just before the first bound has a cell, but its press does nothing.
    await userEvent.click(screen.getByRole('gridcell', {name: 'Friday, February 9, 2024'}));
    expect(onInputChange).not.toHaveBeenCalled();
    await userEvent.click(screen.getByRole('button', {name: 'Next'}));
    await userEvent.click(screen.getByRole('gridcell', {name: 'Sunday, March 31, 2024'}));
    expect(onInputChange).toHaveBeenCalledWith('2024-03-31');
});

test('a typed day out of bounds is not taken, and the reason shows', async () => {
    const onInputChange = vi.fn<(day: string) => void>();
    // Strings compare from the left and a longer one is greater, so "2026-11-01" > "2026" holds,
    // as it does for each day of 2026.
    const getDayError = (day: string) => (day > '2026' ? 'Too late' : undefined);
    renderWithLayers(<DatePicker label="Date" {...{minDate, maxDate, getDayError, onInputChange}} />);
    const field = await screen.findByRole('combobox', {name: 'Date'});
    field.focus();
    await userEvent.keyboard('20261101');
    expect(screen.getByText('Too late')).toBeTruthy();
    await userEvent.clear(field);
    // This day lies before the first bound and getDayError has no answer for it, so the general
    // message shows.
    await userEvent.keyboard('20231101');
    expect(screen.getByText('Please select a valid date')).toBeTruthy();
    // A refused day is reported as empty, so no earlier or invalid day stays with the form.
    expect(onInputChange).toHaveBeenLastCalledWith('');
});

// Runs with an empty and a filled field, since the typed date must replace an existing one rather
// than mix with it.
test.each([undefined, '2024-02-28'])(
    'a date typed right after the press that opens the calendar is taken whole (before: %s)',
    async (defaultValue) => {
        const onInputChange = vi.fn<(day: string) => void>();
        renderWithLayers(<DatePicker label="Date" {...{minDate, maxDate, defaultValue, onInputChange}} />);
        const field = await screen.findByRole('combobox', {name: 'Date'});
        // Without a delay the keys follow the click at once, while the calendar is still opening.
        const user = userEvent.setup({delay: null});
        await user.click(field);
        await user.keyboard('11/25/2025');
        expect(onInputChange).toHaveBeenLastCalledWith('2025-11-25');
        // The field already holds a whole date, so these digits begin a new one.
        await user.keyboard('20251126');
        expect(onInputChange).toHaveBeenLastCalledWith('2025-11-26');
        act(() => field.blur());
        act(() => field.focus());
        expect(field).toHaveProperty('value', '2025-11-26');
        // Twenty undos are more than there are changes: the field must stop at its first value.
        await user.keyboard(`{Control>}${'z'.repeat(20)}{/Control}`);
        expect(field).toHaveProperty('value', defaultValue ?? '');
    },
);

test('after a choice Enter is left to the form, Space opens the calendar again, and the day before can be brought back', async () => {
    await openCalendar({defaultValue: '2024-02-28', onInputChange: () => {}});
    await userEvent.keyboard('{ArrowRight}{Enter}');
    const field = await screen.findByRole('combobox', {name: 'Date'});
    // The focus returns to the field some time after the choice, and the next Enter has to land
    // there.
    await waitFor(() => expect(document.activeElement).toBe(field));
    await userEvent.keyboard('{Enter}');
    expect(field.getAttribute('aria-expanded')).toBe('false');
    // A single undo takes back the whole choice of February 29, not a part of its text.
    await userEvent.keyboard('{Control>}z{/Control}');
    expect(field).toHaveProperty('value', '2024-02-28');
    await userEvent.clear(field);
    await userEvent.keyboard(' ');
    expect(field.getAttribute('aria-expanded')).toBe('true');
});

test('a paste over the open calendar goes into the field', async () => {
    await openCalendar({defaultValue: '2024-02-28', onInputChange: () => {}});
    await userEvent.keyboard('{Control>}v{/Control}');
    const field = screen.getByRole<HTMLInputElement>('combobox', {name: 'Date'});
    // All ten characters of "2024-02-28" are selected, so pasted text would take the place of the
    // whole date.
    expect([document.activeElement, field.selectionStart, field.selectionEnd]).toEqual([field, 0, 10]);
});

test('a date with a short year is taken, and shows whole once the field is left', async () => {
    const onInputChange = vi.fn<(day: string) => void>();
    renderWithLayers(<DatePicker label="Date" {...{minDate, maxDate, onInputChange}} />);
    const field = await screen.findByRole<HTMLInputElement>('combobox', {name: 'Date'});
    field.focus();
    // Day and month are there but the year isn't, so the date is still unfinished when the blur
    // event comes.
    await userEvent.keyboard('25. 11. ');
    // The window loses the focus, and the field keeps it
    fireEvent.blur(field);
    // The field is still the active element, so it is too early to complain.
    expect(screen.queryByText('Please select a valid date')).toBeNull();
    await userEvent.keyboard('25');
    expect(onInputChange).toHaveBeenLastCalledWith('2025-11-25');
    // The date is already reported in full, but the text stays as typed so that it doesn't change
    // under the caret.
    expect(field.value).toBe('25. 11. 25');
    await userEvent.tab();
    expect(field.value).toBe('2025-11-25');
    expect(screen.queryByText('Please select a valid date')).toBeNull();
});

test('digits typed into a whole date take the place of others, and behind it or pasted that of the whole date', async () => {
    const onInputChange = vi.fn<(day: string) => void>();
    renderWithLayers(<DatePicker label="Date" autoFocus defaultValue="2024-02-28" {...{minDate, maxDate, onInputChange}} />);
    const field = await screen.findByRole<HTMLInputElement>('combobox', {name: 'Date'});
    await waitFor(() => expect(document.activeElement).toBe(field));
    // The caret stands between the 0 and the 2 of the month.
    field.setSelectionRange(6, 6);
    await userEvent.keyboard('31');
    // The 3 replaces the 2 of the month, then the 1 skips the hyphen and replaces the 2 of the
    // day: 2024-02-28 becomes 2024-03-28, then 2024-03-18, with the caret behind the 1.
    expect([field.value, field.selectionStart]).toEqual(['2024-03-18', 9]);
    // Behind the last character there is no digit left to replace, so typing starts a new date.
    field.setSelectionRange(10, 10);
    await userEvent.keyboard('20251126');
    expect(onInputChange).toHaveBeenLastCalledWith('2025-11-26');
    // As after a right click
    field.setSelectionRange(2, 2);
    // Unlike typed digits, a paste replaces the whole date even with the caret inside it.
    await userEvent.paste('11/27/2025');
    expect(onInputChange).toHaveBeenLastCalledWith('2025-11-27');
});

test('a year typed while the list of years opens is no date', async () => {
    await openCalendar({defaultValue: '2024-02-28', onInputChange: () => {}});
    const user = userEvent.setup({delay: null});
    await user.click(screen.getByRole('button', {name: 'Year, 2024'}));
    await user.keyboard('2025');
    // Had the digits reached the date field as a date, the calendar would have closed.
    expect(screen.getByLabelText('Date', {selector: 'input'}).getAttribute('aria-expanded')).toBe('true');
});
