/*
 * Checks how layers live together with the controls around them: menus, buttons, text fields and
 * keyboard shortcuts. Most tests draw a small owner through renderWithLayers and follow what the
 * user would see or press. They are concerned with moments of change, such as a layer that is
 * leaving, one that opens over another, or options that change under an open menu.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState} from 'react';
import {expect, it, vi} from 'vitest';
import {Button} from '@src/components/controls/Button';
import {ButtonWithDropdownMenu} from '@src/components/controls/ButtonWithDropdownMenu';
import {MenuButton} from '@src/components/controls/MenuButton';
import {TextInput} from '@src/components/controls/TextInput';
import CONST from '@src/constants/CONST';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';
import {close} from '@src/libs/actions/interface/ModalActions';
import {Modal} from './Modal';
import {renderWithLayers} from './renderWithLayers';

it('takes no second press while it leaves', async () => {
    const pay = vi.fn<() => void>();
    renderWithLayers(<MenuButton text="More" menuItems={[{text: 'Pay', onSelected: pay}]} />);
    await userEvent.click(await screen.findByRole('button', {name: 'More'}));
    const item = await screen.findByText('Pay');
    fireEvent.click(item);
    // Shows that the item is still in the page, so the second click really meets a menu that is
    // leaving.
    expect(item.isConnected).toBe(true);
    fireEvent.click(item);
    expect(pay).toHaveBeenCalledOnce();
});

// The modal is a child of the button: React passes events up to the parent component even from
// content drawn elsewhere in the page, so a click on the words could press the button.
it('takes the focus, and keeps Enter and clicks from what lies behind it', async () => {
    const behind = vi.fn<() => void>();
    renderWithLayers(
        <Button pressOnEnter onPress={behind}>
            <Modal isVisible onClose={() => {}}>
                Plain words
            </Modal>
        </Button>,
    );
    const dialog = await screen.findByRole('dialog');
    // The content has nothing that can take the focus, so the dialog itself must.
    await waitFor(() => expect(document.activeElement).toBe(dialog));
    await userEvent.keyboard('{Enter}');
    await userEvent.click(screen.getByText('Plain words'));
    expect(behind).not.toHaveBeenCalled();
});

// The page's listener is mounted after the menu's. If the latest listener simply won, it would
// take the arrow key from the open modal.
it('keeps its keys from what appears behind it later, except for those that work everywhere', async () => {
    const taken: string[] = [];
    function Listener({name}: {name: string}) {
        const {ARROW_DOWN, ESCAPE, SEARCH} = CONST.KEYBOARD_SHORTCUTS;
        useKeyboardShortcut(ARROW_DOWN, () => taken.push(`${name}: down`));
        // Escape and search are active for the page alone, so an entry for either comes from
        // behind the modal.
        useKeyboardShortcut(ESCAPE, () => taken.push(`${name}: left`), {isActive: name === 'page'});
        useKeyboardShortcut(SEARCH, () => taken.push(`${name}: search`), {isActive: name === 'page'});
        return null;
    }
    function Page() {
        const [isOpen, setIsOpen] = useState(true);
        const [hasLoaded, setHasLoaded] = useState(false);
        return (
            <>
                <Modal isVisible={isOpen} onClose={() => setIsOpen(false)}>
                    <Listener name="menu" />
                    <Button text="Load" onPress={() => setHasLoaded(true)} />
                </Modal>
                {hasLoaded && <Listener name="page" />}
            </>
        );
    }
    renderWithLayers(<Page />);
    await userEvent.click(await screen.findByRole('button', {name: 'Load'}));
    // While the modal is open, the arrow goes to the menu, search reaches the page, and Escape
    // closes the modal without the page hearing of it.
    await userEvent.keyboard('{ArrowDown}{Control>}k{/Control}{Escape}');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    // With the modal gone, the same two keys belong to the page.
    await userEvent.keyboard('{ArrowDown}{Escape}');
    expect(taken).toEqual(['menu: down', 'page: search', 'page: down', 'page: left']);
});

// At step 2 the menu either stays open beneath the new layer or leaves while that layer comes in.
// In the second case, its giving back of the focus must not take it from the field.
it.each([
    ['over', true],
    ['in place of', false],
])('leaves the focus and the caret to its first field when it opens %s another layer', async (_way, isMenuKept) => {
    function Opener() {
        const [step, setStep] = useState(0);
        return (
            <Modal isVisible onClose={() => {}}>
                <Button text="Menu" onPress={() => setStep(1)} />
                <Modal isVisible={step === 1 || (step === 2 && isMenuKept)} onClose={() => {}}>
                    <Button text="Open" onPress={() => setStep(2)} />
                </Modal>
                <Modal isVisible={step === 2} onClose={() => {}}>
                    <TextInput autoFocus accessibilityLabel="Hours" defaultValue="1" />
                </Modal>
            </Modal>
        );
    }
    renderWithLayers(<Opener />);
    await userEvent.click(await screen.findByRole('button', {name: 'Menu'}));
    await userEvent.click(await screen.findByRole('button', {name: 'Open'}));
    // The traps hand the focus over with a timer
    await new Promise((resolve) => setTimeout(resolve));
    // The field starts with "1": only a focused field with its caret at the end turns the key into
    // "12"; a caret at the start would give "21".
    await userEvent.keyboard('2');
    expect(screen.getByLabelText<HTMLInputElement>('Hours').value).toBe('12');
});

// Closing here removes the modal together with its owner, so isVisible never turns false and the
// usual way of leaving is not taken. The waiting callback must run all the same.
it('lets those who wait for its closing go on when it goes with its owner', async () => {
    function Owner() {
        const [isThere, setIsThere] = useState(true);
        return isThere && <Modal isVisible onClose={() => setIsThere(false)} />;
    }
    const next = vi.fn<() => void>();
    renderWithLayers(<Owner />);
    await screen.findByRole('dialog');
    close(next);
    await waitFor(() => expect(next).toHaveBeenCalledOnce());
});

// Focusing the sub-menu's item raises the amount from 960 to 1960, which drops "Submit" and moves
// "Pay" from index 1 to 0. An open sub-menu remembered by index would now belong to "Export".
it('an open sub-menu stays the one that was opened when options before it go, and says what it is for by now', async () => {
    const payNow = vi.fn<() => void>();
    function Menu() {
        const [amount, setAmount] = useState(960);
        const values = amount === 960 ? ['Submit', 'Pay', 'Export'] : ['Pay', 'Export'];
        const options = values.map((value) => ({
            value,
            text: `${value} $${amount}`,
            subMenuItems: [{text: `${value} now`, onFocus: () => setAmount(1960), onSelected: payNow}],
        }));
        return <ButtonWithDropdownMenu customText="More" options={options} />;
    }
    renderWithLayers(<Menu />);
    await userEvent.click(await screen.findByRole('button', {name: 'More'}));
    await userEvent.click(await screen.findByText('Pay $960'));
    // The focus goes to the menu item around the text, as that is the element whose onFocus
    // changes the amount.
    (await screen.findByText('Pay now')).closest<HTMLElement>('[role=menuitem]')?.focus();
    await screen.findByText('Pay $1960');
    // The press waits until nothing in the page is marked as settling, so it meets a menu at rest.
    await waitFor(() => expect(document.querySelector('[data-settling]')).toBeNull());
    await userEvent.click(screen.getByText('Pay now'));
    await waitFor(() => expect(payNow).toHaveBeenCalledOnce());
});

// Picking changes only what the main button will do.
it('a split button acts with the way that was picked from its menu, and picking alone does not act', async () => {
    const pay = vi.fn<(way: string) => void>();
    const options = ['bank', 'cash'].map((value) => ({value, text: `By ${value}`}));
    renderWithLayers(<ButtonWithDropdownMenu isSplitButton customText="Pay" options={options} onPress={pay} />);
    await userEvent.click(await screen.findByLabelText('More options'));
    await userEvent.click(await screen.findByText('By cash'));
    await userEvent.click(screen.getByRole('button', {name: 'Pay'}));
    // A single call with 'cash' proves both halves: acting on the pick would add a call, and
    // ignoring it would give 'bank'.
    expect(pay.mock.calls).toEqual([['cash']]);
});
