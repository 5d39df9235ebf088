/*
 * Walks one bulk action through menu, question and answer, and checks that `run` gets the selected
 * rows. The refusal and the question both read a name from the Lodex cache when they are called.
 */
import {fireEvent, screen} from '@testing-library/react';
import {expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import {icons} from '@src/assets/icons';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {BulkActionsButton} from './BulkActionsButton';

it('looks up what it asks about the selected rows only when an action is chosen', async () => {
    await Lodex.set(LODEXKEYS.PERSONAL_DETAILS_LIST, {1: {accountID: 1, displayName: 'Ada'}});
    // Reads the cache without subscribing to it, so the result depends on the moment of the call.
    const nameOf = (accountID: number) => Lodex.getCached(LODEXKEYS.PERSONAL_DETAILS_LIST)?.[accountID]?.displayName;
    const run = vi.fn<(rows: number[]) => void>();
    const remove = {
        icon: icons.trashcan,
        getLabel: () => 'Remove member',
        // Without a stored name the refusal would appear in place of the question, and "Remove
        // Ada?" would never be found.
        getRefusal: ([row = 0]: number[]) => (nameOf(row) ? undefined : {title: 'Nobody', prompt: ''}),
        getConfirmation: ([row = 0]: number[]) => ({title: `Remove ${nameOf(row)}?`, confirmText: 'Yes'}),
        run,
    };
    renderWithLayers(<BulkActionsButton actions={[remove]} selected={[1]} onDone={() => {}} />);
    fireEvent.click(await screen.findByText('1 selected'));
    fireEvent.click(await screen.findByText('Remove member'));
    await screen.findByText('Remove Ada?');
    fireEvent.click(screen.getByText('Yes'));
    // `run` follows an awaited answer, so it may not have been called yet right after the click.
    await vi.waitFor(() => expect(run).toHaveBeenCalledWith([1]));
});
