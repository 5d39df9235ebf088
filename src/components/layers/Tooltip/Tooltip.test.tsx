import {act, fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';
import {afterEach, beforeEach, expect, it, vi} from 'vitest';
import {renderWithLayers} from '../Modal/renderWithLayers';
import {Popover} from '../Popover';
import {Tooltip} from './Tooltip';

vi.mock('@src/libs/platform/device/DeviceCapabilities', async (load) => ({...(await load<object>()), hasHoverSupport: () => true}));

beforeEach(() => {
    vi.useFakeTimers({shouldAdvanceTime: true});
    vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(100, 200, 50, 20));
});
afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
});

const isShown = (label: string) => {
    const box = screen.queryByText(label)?.closest<HTMLElement>('.view');
    return box?.style.transform === 'scale(1)';
};
const wait = (time: number) => act(() => void vi.advanceTimersByTime(time));

it('comes after a delay, and at once where another was shown a moment ago', async () => {
    renderWithLayers(
        <>
            <Tooltip text="Label a">
                <button>a</button>
            </Tooltip>
            <Tooltip text="Label b">
                <button>b</button>
            </Tooltip>
        </>,
    );
    const a = await screen.findByText('a');
    fireEvent.mouseEnter(a);
    wait(400);
    expect(isShown('Label a')).toBe(false);
    wait(150);
    expect(isShown('Label a')).toBe(true);
    fireEvent.mouseLeave(a);
    expect(isShown('Label a')).toBe(false);

    wait(900);
    const b = screen.getByText('b');
    fireEvent.mouseEnter(b);
    expect(isShown('Label b')).toBe(true);
    fireEvent.mouseLeave(b);
    wait(1100);
    fireEvent.mouseEnter(a);
    expect(isShown('Label a')).toBe(false);
});

it('gives way to a menu that opens beside it', async () => {
    function ButtonWithMenu() {
        const [isOpen, setIsOpen] = useState(false);
        return (
            <>
                <Tooltip text="Label">
                    <button onClick={() => setIsOpen(true)}>open</button>
                </Tooltip>
                <Popover isVisible={isOpen} onClose={() => setIsOpen(false)} withoutOverlay>
                    <p>menu</p>
                </Popover>
            </>
        );
    }
    renderWithLayers(<ButtonWithMenu />);
    const button = await screen.findByText('open');
    fireEvent.mouseEnter(button);
    wait(600);
    expect(isShown('Label')).toBe(true);
    fireEvent.click(button);
    await screen.findByText('menu');
    expect(isShown('Label')).toBe(false);
});
