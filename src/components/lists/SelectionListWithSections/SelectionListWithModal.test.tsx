/*
 * Renders the lists with two shared rows in a narrow window. One test follows a long press through
 * the offer to the callback, the other checks that a single-choice list with two selected keys
 * logs an alert.
 */
import {fireEvent, screen} from '@testing-library/react';
import {beforeAll, expect, test, vi} from 'vitest';
import Log from '@src/libs/diagnostics/Log';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import type {ListItem} from '../SelectionList';
import {SelectionListWithModal, SelectionListWithSections, SingleSelectListItem, TableListItem} from '.';

// Assigning a width fires no event by itself, so one is dispatched for code that listens for a new
// size.
beforeAll(() => {
    Object.assign(window, {innerWidth: 420});
    window.dispatchEvent(new Event('resize'));
});

const data: ListItem[] = [
    {keyForList: 'a', text: 'Airfare'},
    {keyForList: 'b', text: 'Lodging', isDisabledCheckbox: true},
];

/**
 * The pointer goes down and is not lifted. The wait runs in real time and must outlast the delay
 * after which a press counts as long.
 */
async function pressLong(text: string) {
    fireEvent.pointerDown(await screen.findByText(text), {button: 0});
    await new Promise((resolve) => setTimeout(resolve, 600));
}

test('a long press on a narrow window offers to pick rows, and picks them from then on', async () => {
    const onTurnOnSelectionMode = vi.fn<(item?: ListItem) => void>();
    const onCheckboxPress = vi.fn<(item: ListItem) => void>();
    renderWithLayers(
        <SelectionListWithModal
            sections={[{data}]}
            ListItem={TableListItem}
            turnOnSelectionModeOnLongPress
            onTurnOnSelectionMode={onTurnOnSelectionMode}
            onCheckboxPress={onCheckboxPress}
            onSelectRow={() => {}}
        />,
    );
    // The row with the disabled checkbox goes first: once the other row has opened the offer, the
    // missing word would prove nothing.
    await pressLong('Lodging');
    expect(screen.queryByText('Select')).toBeNull();
    await pressLong('Airfare');
    fireEvent.click(await screen.findByText('Select'));
    expect(onTurnOnSelectionMode).toHaveBeenCalledWith(data[0]);
    // Accepting the offer only reports the pressed row; it does not tick its checkbox.
    expect(onCheckboxPress).not.toHaveBeenCalled();
});

test('several selected rows of a list for one choice are reported', async () => {
    const alert = vi.spyOn(Log, 'alert').mockImplementation(() => {});
    renderWithLayers(
        <SelectionListWithSections sections={[{data}]} selectedItems={['a', 'b']} ListItem={SingleSelectListItem} onSelectRow={() => {}} />,
    );
    await screen.findByText('Airfare');
    expect(alert).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('multiple items are selected'));
});
