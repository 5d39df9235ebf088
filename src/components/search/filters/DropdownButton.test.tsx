/*
 * Checks the keyboard path through a DropdownButton whose popup changes the page: Enter opens it,
 * and Enter on Apply moves on. The page number is the key, so page 2 mounts a new button, and
 * autoFocus has to bring the focus to that one.
 */
import {screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState} from 'react';
import {expect, it} from 'vitest';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import {DropdownButton} from './DropdownButton';

it('has the focus again on the page that its change opens', async () => {
    function Pages() {
        const [page, setPage] = useState(1);
        return (
            <DropdownButton
                key={page}
                autoFocus={page > 1}
                label={`Status ${page}`}
                renderPopup={(closeOverlay) => (
                    <button
                        onClick={() => {
                            setPage(page + 1);
                            closeOverlay();
                        }}
                    >
                        Apply
                    </button>
                )}
            />
        );
    }
    renderWithLayers(<Pages />);
    (await screen.findByRole('button', {name: 'Status 1'})).focus();
    await userEvent.keyboard('{Enter}');
    (await screen.findByText('Apply')).focus();
    await userEvent.keyboard('{Enter}');
    // The popup has to be gone first, as the new button takes the focus only once
    // ModalFocusManager reports that it is ready.
    await waitFor(() => expect(screen.queryByText('Apply')).toBeNull());
    await waitFor(() => expect(document.activeElement).toBe(screen.getByRole('button', {name: 'Status 2'})));
});
