/*
 * Presses rows one after another, plainly or as a range, and compares the selected texts after
 * each press. Every press builds on the selection and the last toggled row that the one before
 * left behind.
 */
import {act, renderHook} from '@testing-library/react';
import {expect, it} from 'vitest';
import {useTableRows} from './useTableRows';

const ROWS = ['Advertising', 'Airfare', 'Lodging', 'Mileage', 'Postage'].map((text) => ({
    keyForList: text,
    text,
    isDisabledCheckbox: text === 'Lodging',
}));
const getTexts = ({text}: {text: string}) => [text];

it('selects and drops all rows between two presses, but those that cannot be selected', () => {
    const {result} = renderHook(() => useTableRows(ROWS, '', getTexts));
    const press = (place: number, isRange: boolean) => {
        const row = ROWS[place];
        if (row) {
            act(() => (isRange ? result.current.toggleRange(row) : result.current.toggle(row)));
        }
        // Read again after `act`, since each render returns a new object.
        return result.current.selected.map(({text}) => text);
    };
    press(3, false);
    expect(press(0, true)).toEqual(['Advertising', 'Airfare', 'Mileage']);
    expect(press(1, false)).toEqual(['Advertising', 'Mileage']);
    // Airfare was just dropped, so the range from it to Postage is dropped too. Mileage goes, and
    // Advertising lies outside.
    expect(press(4, true)).toEqual(['Advertising']);
});
