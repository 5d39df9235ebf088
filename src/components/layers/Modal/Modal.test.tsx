/*
 * Exercises modals as a user meets them: small components own the visible state, and each test
 * presses, waits and looks at the page, the history or Lodex. The mocks below are shared by the
 * tests, so a test that counts calls after others have run clears them first. Hiding takes a
 * moment after the owner has set its state, which is why many checks wait.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState} from 'react';
import {expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {close} from '@src/libs/actions/interface/ModalActions';
import {ConfirmModal, useConfirmModal} from '../ConfirmModal';
import {Popover} from '../Popover';
import {Modal} from './Modal';
import {renderWithLayers} from './renderWithLayers';
import {useModal} from './useModal';

/**
 * The title passed to onCancel tells which of several dialogs was asked to close.
 */
const onConfirm = vi.fn<() => void>();
const onCancel = vi.fn<(title: string) => void>();
const onHide = vi.fn<() => void>();

/**
 * Both answers set the state to hidden, which only starts the leaving; onHide reports the end of
 * it.
 */
function Question({title = 'Delete report', shouldHandleNavigationBack = false}) {
    const [isVisible, setIsVisible] = useState(false);
    return (
        <>
            <button onClick={() => setIsVisible(true)}>Open {title}</button>
            <ConfirmModal
                isVisible={isVisible}
                title={title}
                confirmText="Delete"
                cancelText="Keep"
                shouldHandleNavigationBack={shouldHandleNavigationBack}
                onConfirm={() => {
                    // Counted apart from the state: setting false twice would change nothing, but
                    // a second press that got through would still show in the count.
                    onConfirm();
                    setIsVisible(false);
                }}
                onCancel={() => {
                    onCancel(title);
                    setIsVisible(false);
                }}
                onModalHide={onHide}
            />
        </>
    );
}

/**
 * The dialog is found by its title as accessible name, so questions drawn together need different
 * titles.
 */
async function open(title = 'Delete report') {
    await userEvent.click(await screen.findByText(`Open ${title}`));
    await screen.findByRole('dialog', {name: title});
}

it('takes one answer: presses that come while the dialog leaves count for nothing', async () => {
    renderWithLayers(<Question />);
    await open();
    // Both elements are held from before the first press, so that the later presses land on the
    // dialog that is leaving.
    const confirm = screen.getByRole('button', {name: 'Delete'});
    const backdrop = screen.getByLabelText('Modal Backdrop');
    await userEvent.click(confirm);
    await userEvent.click(confirm);
    await userEvent.click(backdrop);
    await waitFor(() => expect(onHide).toHaveBeenCalled());
    expect(screen.queryByRole('dialog')).toBeNull();
    // One yes, no cancel from the backdrop, one report of hiding.
    expect([onConfirm.mock.calls.length, onCancel.mock.calls.length, onHide.mock.calls.length]).toEqual([1, 0, 1]);
});

/**
 * Reports to the same mock as Question, so that one test can serve both layers. Its own close
 * hides the imported one within this function.
 */
function Menu() {
    const [isVisible, setIsVisible] = useState(false);
    const close = () => {
        onCancel('menu');
        setIsVisible(false);
    };
    return (
        <>
            <button onClick={() => setIsVisible(true)}>Open menu</button>
            <Popover isVisible={isVisible} onClose={close}>
                Content
            </Popover>
        </>
    );
}

// The browser counts quick clicks in `detail`: the second click of a double click carries 2. When
// the first click opens a layer, that second one can land on the new backdrop, and must not close
// it.
it.each([
    ['dialog', Question],
    ['menu', Menu],
])('keeps a %s open, and the focus in it, that a double click has opened', async (_, Layer) => {
    renderWithLayers(<Layer />);
    // The pattern fits both "Open Delete report" and "Open menu".
    await userEvent.click(await screen.findByText(/^Open/));
    const dialog = await screen.findByRole('dialog');
    onCancel.mockClear();
    const press = (detail: number) => {
        const backdrop = screen.getByLabelText('Modal Backdrop');
        // fireEvent lets the test set `detail` itself, and mouse down comes before click as in a
        // browser.
        fireEvent.mouseDown(backdrop, {detail});
        fireEvent.click(backdrop, {detail});
    };
    press(2);
    // Tab would move the focus out of the dialog if the ignored press had loosened its hold.
    await userEvent.tab();
    expect([onCancel.mock.calls.length, dialog.contains(document.activeElement)]).toEqual([0, true]);
    // A single click still closes, so the backdrop was not simply dead.
    press(1);
    expect(onCancel).toHaveBeenCalledOnce();
});

it('tells the client which modal is shown, and gives the Escape key to the topmost', async () => {
    renderWithLayers(
        <>
            <Question title="First" />
            <Question title="Second" />
        </>,
    );
    // The order matters: the second dialog opened is the topmost, and Escape is expected to reach
    // that one alone.
    await open('First');
    await open('Second');
    expect(await Lodex.get(LODEXKEYS.MODAL)).toMatchObject({isVisible: true, type: 'confirm'});
    onCancel.mockClear();
    onHide.mockClear();
    await userEvent.keyboard('{Escape}');
    expect(onCancel.mock.calls).toEqual([['Second']]);
    // A dialog leaves the page a moment before it says so.
    await waitFor(() => expect(onHide).toHaveBeenCalled());
    expect(screen.getAllByRole('dialog')).toHaveLength(1);
    // One dialog is left, so the client must not yet be told that none is shown.
    expect(await Lodex.get(LODEXKEYS.MODAL)).toMatchObject({isVisible: true});

    const openNext = vi.fn<() => void>();
    // The callback has to wait until the modal has gone: not called right after the request, then
    // called once.
    act(() => close(openNext));
    expect(openNext).not.toHaveBeenCalled();
    await waitFor(() => expect(openNext).toHaveBeenCalledOnce());
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(await Lodex.get(LODEXKEYS.MODAL)).toMatchObject({isVisible: false});
});

// Two rounds: the first closes by a button, and the modal takes its own entry back; the second
// goes back in the history, and the modal must close.
it('adds one step to the history while it is shown, and takes it back without asking to be closed again', async () => {
    // Stands in for the browser's step, which would come later, so that its effects can be checked
    // at once. The state is cleared before the event because the modal's listener reads it to see
    // whether its own entry is still the current one.
    const goBack = vi.spyOn(window.history, 'go').mockImplementation(() => {
        window.history.replaceState(null, '');
        window.dispatchEvent(new PopStateEvent('popstate'));
    });
    renderWithLayers(<Question shouldHandleNavigationBack />);
    await open();
    // The entry is added when the modal has finished coming in, which is later than the moment the
    // dialog can be found.
    await waitFor(() => expect(window.history.state).toMatchObject({shouldGoBack: true}));
    onCancel.mockClear();
    await userEvent.click(screen.getByRole('button', {name: 'Delete'}));
    expect(goBack).toHaveBeenCalledOnce();
    // The listener is taken off before the step back, so the resulting event does not reach
    // onCancel.
    expect(onCancel).not.toHaveBeenCalled();

    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    await open();
    await waitFor(() => expect(window.history.state).toMatchObject({shouldGoBack: true}));
    // This step is the user's. The modal then finds that its entry is no longer current and takes
    // no further step, so the total is 1 + 1 = 2.
    act(() => window.history.go(-1));
    expect(onCancel).toHaveBeenCalledOnce();
    expect(goBack).toHaveBeenCalledTimes(2);
});

// Three requests make two entries: the second 'a' gets the promise of the first, and 'b' lies on
// top. Closing once answers 'b' and uncovers 'a'; closing again answers both who asked for 'a'.
it('answers code that opens a modal, once for all who ask under the same name', async () => {
    const answers: string[] = [];
    function Asker() {
        const {showModal, closeModal} = useModal();
        const ask = async (id?: string) => {
            const {action} = await showModal({component: () => <p>Question {id}</p>, props: {}, id});
            answers.push(`${id} ${action}`);
        };
        return (
            <button
                onClick={() => {
                    void ask('a');
                    void ask('a');
                    void ask('b');
                }}
                onDoubleClick={() => closeModal({action: 'CONFIRM'})}
            >
                Ask
            </button>
        );
    }
    renderWithLayers(<Asker />);
    const button = await screen.findByText('Ask');
    await userEvent.click(button);
    expect(screen.getByText(/Question/).textContent).toBe('Question b');
    // A bare dblclick event is sent because a full double click by userEvent would also click, and
    // so ask again.
    act(() => void button.dispatchEvent(new MouseEvent('dblclick', {bubbles: true})));
    expect((await screen.findByText(/Question/)).textContent).toBe('Question a');
    act(() => void button.dispatchEvent(new MouseEvent('dblclick', {bubbles: true})));
    await waitFor(() => expect(answers).toEqual(['b CONFIRM', 'a CONFIRM', 'a CONFIRM']));
    expect(screen.queryByText(/Question/)).toBeNull();
});

/**
 * Can be opened from a field by F2 or from the button. The autofocus inside moves the focus during
 * opening, so the opener has to be remembered before that.
 */
function TypedQuestion() {
    const [isVisible, setIsVisible] = useState(false);
    return (
        <>
            <button onClick={() => setIsVisible(true)}>Open</button>
            <input aria-label="Message" onKeyDown={({key}) => key === 'F2' && setIsVisible(true)} />
            <Modal isVisible={isVisible} onClose={() => setIsVisible(false)} accessibilityLabel="Name">
                <input autoFocus aria-label="New name" />
            </Modal>
        </>
    );
}

it.each([
    ['the field in which somebody was typing', () => screen.findByLabelText('Message'), '{F2}'],
    ['the button that opened it', () => screen.findByRole('button', {name: 'Open'}), '{Enter}'],
])('gives the focus back to %s, though a field of its own had it', async (_, find, key) => {
    renderWithLayers(<TypedQuestion />);
    const opener = await find();
    opener.focus();
    // Opening by key leaves the focus on the opener until the modal takes it.
    await userEvent.keyboard(key);
    expect(document.activeElement).toBe(await screen.findByLabelText('New name'));
    await userEvent.keyboard('{Escape}');
    await waitFor(() => expect(document.activeElement).toBe(opener));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    // Checked again once the dialog has left the page, since its removal must not move the focus
    // away.
    expect(document.activeElement).toBe(opener);
});

it('takes the way back for a no when code has asked', async () => {
    const onAnswer = vi.fn<(isAgreed: boolean) => void>();
    function Asker() {
        const {ask} = useConfirmModal();
        return <button onClick={() => void ask({title: 'Delete category', confirmText: 'Delete'}).then(onAnswer)}>Ask</button>;
    }
    renderWithLayers(<Asker />);
    await userEvent.click(await screen.findByText('Ask'));
    await screen.findByRole('dialog', {name: 'Delete category'});
    // Going back before the modal has added its entry would not be a step away from that entry.
    await waitFor(() => expect(window.history.state).toMatchObject({shouldGoBack: true}));
    act(() => window.history.back());
    await waitFor(() => expect(onAnswer).toHaveBeenCalledWith(false));
});

it('agrees to nothing that is asked while the dialog of the same question leaves', async () => {
    const onAnswer = vi.fn<(isAgreed: boolean) => void>();
    function Asker() {
        const {ask} = useConfirmModal();
        return <button onClick={() => void ask({title: 'Delete tag', confirmText: 'Delete'}).then(onAnswer)}>Ask</button>;
    }
    renderWithLayers(<Asker />);
    const button = await screen.findByText('Ask');
    await userEvent.click(button);
    await userEvent.click(await screen.findByRole('button', {name: 'Delete'}));
    // Clicked directly, without userEvent's waits, so that the second question falls while the
    // first dialog is still leaving.
    act(() => button.click());
    // The yes belongs to the first question alone; the second ends with a no.
    await waitFor(() => expect(onAnswer.mock.calls).toEqual([[true], [false]]));
});
