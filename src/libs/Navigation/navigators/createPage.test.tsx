/*
 * Drives a page made by createPage through code that arrives late, with a promise resolved by hand
 * and a LeavingContext switched between renders. Coming back draws the page, and leaving again
 * keeps it.
 */
import {act, render, screen} from '@testing-library/react';
import {expect, it} from 'vitest';
import {LeavingContext} from '@src/hooks/layout/LeavingContext';
import {createPage} from './createPage';

it('leaves a page alone whose code comes only after it was left, until someone is back', async () => {
    let arrive: () => void = () => {};
    const fetching = new Promise<{default: () => string}>((resolve) => {
        arrive = () => resolve({default: () => 'Merged'});
    });
    const Page = createPage(() => fetching);
    const card = (isLeaving: boolean) => (
        <LeavingContext value={isLeaving}>
            <Page />
        </LeavingContext>
    );
    const {rerender} = render(card(false));
    rerender(card(true));
    // Waiting for the preload inside act lets the load finish, so the null below comes from the
    // gate and not from code still on its way.
    await act(async () => {
        arrive();
        await Page.preload();
    });
    expect(screen.queryByText('Merged')).toBeNull();
    rerender(card(false));
    expect(screen.getByText('Merged')).toBeTruthy();
    rerender(card(true));
    expect(screen.getByText('Merged'), 'what was seen slides out').toBeTruthy();
});
