/*
 * Presses each shortcut while two nested dialogs are open and checks that navigation waits until
 * both are gone. Page mounts useGlobalShortcuts beside the dialogs, and a spy on navigate notes
 * how many of them exist at the moment of the call.
 */
import {screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState} from 'react';
import {expect, test, vi} from 'vitest';
import {Button} from '@src/components/controls/Button';
import {Modal} from '@src/components/layers/Modal';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import Navigation from '@src/libs/Navigation/Navigation';
import {useGlobalShortcuts} from './useSignedInStart';

test.each(['{Control>}{Shift>}k', '{Control>}j'])('%s opens its pane once a dialog and what it has opened are gone', async (keys) => {
    // The hidden option also counts dialogs that are out of the accessibility tree, as one beneath
    // another may be.
    const countDialogs = () => screen.queryAllByRole('dialog', {hidden: true}).length;
    const countsOnOpening: number[] = [];
    const navigate = vi.spyOn(Navigation, 'navigate').mockImplementation(() => void countsOnOpening.push(countDialogs()));
    function Page() {
        // The number is the depth: 1 opens the outer dialog, 2 both, and each onClose goes back
        // one level.
        const [openCount, setOpenCount] = useState(1);
        useGlobalShortcuts();
        return (
            <Modal isVisible={openCount > 0} onClose={() => setOpenCount(0)}>
                <Button text="More" onPress={() => setOpenCount(2)} />
                <Modal isVisible={openCount > 1} onClose={() => setOpenCount(1)} />
            </Modal>
        );
    }
    renderWithLayers(<Page />);
    await userEvent.click(await screen.findByRole('button', {name: 'More'}));
    expect(countDialogs()).toBe(2);
    await userEvent.keyboard(keys);
    // The list [0] stands for one call with no dialog left; [1] would mean too early, [0, 0]
    // twice.
    await waitFor(() => expect(countsOnOpening).toEqual([0]));
    navigate.mockRestore();
});
