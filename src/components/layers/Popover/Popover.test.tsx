/*
 * Tests popovers together with the provider that lets one be open at a time, through real clicks,
 * keys and wheel turns. The shared `onClose` mock records which popover was asked to close, while
 * each owner keeps its own visibility in state. The cases cover a second popover, turning to the
 * page outside, and a dialog opened from within.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useRef, useState} from 'react';
import {beforeEach, expect, it, vi} from 'vitest';
import {renderWithLayers} from '../Modal/renderWithLayers';
import {Modal} from '../Modal';
import {Popover} from './Popover';

const onClose = vi.fn<(name: string) => void>();
// The mock is shared by the whole file: calls left from one test would break the counts of the
// next.
beforeEach(() => onClose.mockClear());

function Opener({name}: {name: string}) {
    const anchor = useRef<HTMLButtonElement>(null);
    const [isVisible, setIsVisible] = useState(false);
    return (
        <>
            <button ref={anchor} onClick={() => setIsVisible(true)}>
                Open {name}
            </button>
            <Popover
                withoutOverlay
                isVisible={isVisible}
                anchorRef={anchor}
                onClose={() => {
                    onClose(name);
                    setIsVisible(false);
                }}
            >
                <p>Content {name}</p>
            </Popover>
        </>
    );
}

it('closes when another one opens, and for good when its own anchor is pressed no more', async () => {
    renderWithLayers(
        <>
            <Opener name="a" />
            <Opener name="b" />
        </>,
    );
    await userEvent.click(await screen.findByText('Open a'));
    await userEvent.click(screen.getByText('Content a'));
    // The provider spares a popover's own anchor, and setting the state to true again changes
    // nothing.
    await userEvent.click(screen.getByText('Open a'));
    expect(onClose).not.toHaveBeenCalled();
    await userEvent.click(screen.getByText('Open b'));
    // The click on the second anchor closes the first popover before the second one opens, which
    // then finds none to close: one call, not two.
    expect(onClose.mock.calls).toEqual([['a']]);
    await waitFor(() => expect(screen.queryByText('Content a')).toBeNull());
    expect(screen.getByText('Content b')).toBeTruthy();
});

it.each<[string, (outside: HTMLElement) => unknown]>([
    ['a click', (outside) => userEvent.click(outside)],
    ['a right click', (outside) => fireEvent.contextMenu(outside)],
    ['the mouse wheel', (outside) => fireEvent.wheel(outside)],
    ['the Escape key', () => userEvent.keyboard('{Escape}')],
])('closes once by %s outside', async (_, turnAway) => {
    const onKeyUp = vi.fn<() => void>();
    renderWithLayers(
        <>
            <Opener name="a" />
            <p>Outside</p>
        </>,
    );
    await userEvent.click(await screen.findByText('Open a'));
    // A wheel turn over the content itself must not close the popover.
    fireEvent.wheel(await screen.findByText('Content a'));
    // An input method takes back what it composes
    fireEvent.keyDown(screen.getByText('Content a'), {key: 'Escape', isComposing: true});
    fireEvent.keyUp(screen.getByText('Content a'), {key: 'Escape'});
    expect(onClose).not.toHaveBeenCalled();
    // Listens only from here on, so that the release of the composing Escape above is not counted.
    document.body.addEventListener('keyup', onKeyUp);
    await turnAway(screen.getByText('Outside'));
    expect(onClose).toHaveBeenCalledOnce();
    // The release that closes a popover must not reach the page; in the cases without a key this
    // holds anyway.
    expect(onKeyUp).not.toHaveBeenCalled();
    document.body.removeEventListener('keyup', onKeyUp);
});

it('stays open while a dialog that it has opened is used', async () => {
    function Filter() {
        const [isPicking, setIsPicking] = useState(false);
        return (
            <Popover isVisible onClose={() => onClose('filter')}>
                <button onClick={() => setIsPicking(true)}>Year</button>
                <Modal isVisible={isPicking} onClose={() => setIsPicking(false)}>
                    <button onClick={() => setIsPicking(false)}>2024</button>
                </Modal>
            </Popover>
        );
    }
    renderWithLayers(<Filter />);
    await userEvent.click(await screen.findByText('Year'));
    const year = await screen.findByText('2024');
    // Wheel and click in the dialog lie outside the popover's content, yet must not count as
    // turning away from it.
    fireEvent.wheel(year);
    await userEvent.click(year);
    await waitFor(() => expect(screen.queryByText('2024')).toBeNull());
    // Stands after the wait, so that a call made while the dialog goes away counts too.
    expect(onClose).not.toHaveBeenCalled();
});
