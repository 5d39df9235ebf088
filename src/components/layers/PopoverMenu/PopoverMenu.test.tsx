/*
 * Plays a visitor at a small menu with a disabled item, a plain one and a sub-menu, and checks
 * focus and the order of effects. The handlers write to one shared list, so the tests compare
 * whole sequences, including what must not have happened yet.
 */
import {screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState} from 'react';
import {expect, it, onTestFinished} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {renderWithLayers} from '../Modal/renderWithLayers';
import {PopoverMenu} from './PopoverMenu';

/**
 * Shared by the tests: the first relies on it being empty, the later ones empty it themselves.
 */
const calls: string[] = [];
const log = (name: string) => () => void calls.push(name);

/** What an item does may change while it is in sight. */
function Menu({later = 'deleted'}) {
    // Focus on Delete swaps its handler while the sub-menu is open, so a menu that kept the old
    // item would log the old name.
    const [effect, setEffect] = useState('deleted');
    const [isVisible, setIsVisible] = useState(true);
    return (
        <PopoverMenu
            isVisible={isVisible}
            onClose={() => setIsVisible(false)}
            onModalHide={log('hidden')}
            onItemSelected={(item) => {
                calls.push(`chosen ${item.text}`);
                // For Delete there is nothing to call here, as the menu holds its action back. For
                // Copy this call does the work, and the menu's own call after it adds nothing.
                item.onSelected?.();
            }}
            anchorPosition={{horizontal: 0, vertical: 0}}
            menuItems={[
                {text: 'Off', disabled: true},
                {text: 'Copy', onSelected: log('copied')},
                {
                    text: 'More',
                    subMenuItems: [
                        {text: 'Delete', onSelected: log(effect), onFocus: () => setEffect(later), shouldCallAfterModalHide: true},
                    ],
                },
            ]}
        />
    );
}

it('is walked with the arrow keys into its sub-menu, and lets an item act once, after it has gone where that is asked for', async () => {
    renderWithLayers(<Menu />);
    await screen.findByText('Copy');
    // Off is disabled, so the first arrow key lands on Copy.
    await userEvent.keyboard('{ArrowDown}');
    expect(document.activeElement?.textContent).toBe('Copy');
    await userEvent.keyboard('{ArrowDown}{Enter}');
    await screen.findByText('Delete');
    await userEvent.click(screen.getByText('More'));
    await screen.findByText('Copy');
    expect(document.activeElement?.textContent).toBe('More');
    await userEvent.keyboard('{Enter}');
    await userEvent.click(await screen.findByText('Delete'));
    // The action has not run yet; it waits until the menu is hidden.
    expect(calls).toEqual(['chosen Delete']);
    await waitFor(() => expect(calls).toEqual(['chosen Delete', 'hidden', 'deleted']));
});

it('lets an item of an open sub-menu do what it stands for by now', async () => {
    calls.length = 0;
    renderWithLayers(<Menu later="deleted the rest" />);
    await userEvent.click(await screen.findByText('More'));
    await userEvent.click(await screen.findByText('Delete'));
    await waitFor(() => expect(calls).toEqual(['chosen Delete', 'hidden', 'deleted the rest']));
});

it('closes when a visitor is asked to sign in for an item', async () => {
    calls.length = 0;
    await Lodex.merge(LODEXKEYS.SESSION, {authTokenType: CONST.AUTH_TOKEN_TYPES.ANONYMOUS});
    onTestFinished(() => Lodex.merge(LODEXKEYS.SESSION, {authTokenType: null}));
    renderWithLayers(<Menu />);
    await userEvent.click(await screen.findByText('Copy'));
    // Neither the choice nor the action is logged, only the hiding.
    await waitFor(() => expect(calls).toEqual(['hidden']));
});

it('runs what a plain item does at once, and once', async () => {
    calls.length = 0;
    renderWithLayers(<Menu />);
    await userEvent.click(await screen.findByText('Copy'));
    expect(calls).toEqual(['chosen Copy', 'copied']);
});
