/*
 * Drives `onDemand` with a module promise that each test settles by hand, so that the state before
 * and after the code arrives can be checked. The tests cover drawing twice, drawing out of sight
 * or while frozen, and a failed fetch.
 */
import {act, render, screen} from '@testing-library/react';
import {Activity} from 'react';
import {expect, it, vi} from 'vitest';
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {Freeze} from '@src/libs/Navigation/navigators/Freeze';
import {onDemand} from './onDemand';

const Greeting = ({name}: {name: string}) => <p>{`Hello ${name}`}</p>;

/**
 * The promise's own `resolve` and `reject` are handed out. Both run inside `act`, so React has
 * applied the state they lead to before a test goes on.
 */
function setUp() {
    let arrive: (module: {default: typeof Greeting}) => void = () => {};
    let fail: (error: Error) => void = () => {};
    const fetching = new Promise<{default: typeof Greeting}>((resolve, reject) => {
        [arrive, fail] = [resolve, reject];
    });
    const load = vi.fn<() => typeof fetching>(() => fetching);
    return {
        load,
        Late: onDemand(load, ({name}) => <p>{`Wait, ${name}`}</p>),
        arrive: () => act(async () => arrive({default: Greeting})),
        fail: () => act(async () => fail(new Error('No connection'))),
    };
}

it('fetches once, shows what stands in until then, and draws at once what is there', async () => {
    const {Late, load, arrive} = setUp();
    const {unmount} = render([<Late key="1" name="Ann" />, <Late key="2" name="Bo" />]);
    expect(screen.getByText('Wait, Ann')).toBeTruthy();
    await arrive();
    expect([screen.getByText('Hello Ann'), screen.getByText('Hello Bo')]).toHaveLength(2);
    unmount();
    // A new mount takes the code from its initial state, so the greeting is there without any
    // waiting.
    render(<Late name="Cy" />);
    expect(screen.getByText('Hello Cy')).toBeTruthy();
    expect(load).toHaveBeenCalledOnce();
});

it('is drawn out of sight too, and after it was frozen meanwhile', async () => {
    const {Late, arrive} = setUp();
    const frame = (isFrozen: boolean) => (
        <>
            <Activity mode="hidden">
                <Late name="Ann" />
            </Activity>
            <Freeze isFrozen={isFrozen}>
                <Late name="Bo" />
            </Freeze>
        </>
    );
    const {rerender} = await act(async () => render(frame(false)));
    // Bo is frozen after the fetch began and before the code arrives, so the arrival falls into
    // the frozen time.
    await act(async () => rerender(frame(true)));
    await arrive();
    expect(screen.getByText('Hello Ann')).toBeTruthy();
    await act(async () => rerender(frame(false)));
    // `getByText` also finds elements that are hidden by a style, so only the empty `display`
    // tells that Bo is in sight again.
    expect(screen.getByText('Hello Bo').style.display).toBe('');
});

it('leaves a failure to the boundary around it', async () => {
    const {Late, fail} = setUp();
    vi.spyOn(console, 'error').mockImplementation(() => {});
    render(
        <FaultBoundary subject={undefined} fallback={<p>Failed</p>}>
            <Late name="Ann" />
        </FaultBoundary>,
    );
    // The rejection is rethrown inside a state updater, which makes it an error of rendering that
    // a boundary can catch.
    await fail();
    expect(screen.getByText('Failed')).toBeTruthy();
});
