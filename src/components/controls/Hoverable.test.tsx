/*
 * Walks one element through a scroll and an opening dialog, each step starting from the state the
 * last one left, so the order of the steps matters.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {beforeAll, expect, it, vi} from 'vitest';
import {PubSub} from '@commonkit/PubSub';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {Hoverable} from './Hoverable';
import {renderInTheme} from '@src/components/providers/renderInTheme';

beforeAll(() => {
    Lodex.init({keys: LODEXKEYS});
    // Hoverable adds its handlers only with hover support, so every media query answers yes here.
    vi.stubGlobal('matchMedia', () => ({matches: true}));
});

it('is hovered only while the mouse rests on it: not while the list scrolls, nor under a dialog', async () => {
    const log: string[] = [];
    renderInTheme(
        <Hoverable shouldHandleScroll onHoverIn={() => log.push('in')} onHoverOut={() => log.push('out')}>
            {(isHovered) => <p>{isHovered ? 'hovered' : 'at rest'}</p>}
        </Hoverable>,
    );
    const row = screen.getByText('at rest');
    fireEvent.mouseEnter(row);
    expect(row.textContent).toBe('hovered');

    act(() => void PubSub.publish(CONST.EVENTS.SCROLLING, true));
    expect(row.textContent).toBe('at rest');
    fireEvent.mouseEnter(row);
    expect(row.textContent).toBe('at rest');
    // The end of a scroll asks the element whether it matches :hover, which fired events don't
    // bring about, so the answer is faked.
    vi.spyOn(row, 'matches').mockReturnValue(true);
    act(() => void PubSub.publish(CONST.EVENTS.SCROLLING, false));
    expect(row.textContent).toBe('hovered');
    expect(log).toEqual(['in', 'out', 'in']);

    await act(() => Lodex.merge(LODEXKEYS.MODAL, {isVisible: true}));
    expect(row.textContent).toBe('at rest');
    // Still three: an opening dialog clears the hover without calling onHoverOut.
    expect(log).toHaveLength(3);
    // what lies inside the open dialog can be hovered
    fireEvent.mouseEnter(row);
    // Gives the subscription made on hovering a turn to report the dialog that is already open;
    // that first report must not clear the hover.
    await act(() => Promise.resolve());
    expect(row.textContent).toBe('hovered');
});
