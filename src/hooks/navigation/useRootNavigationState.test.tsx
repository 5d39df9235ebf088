/*
 * Runs the hook in a real navigation container and records the picked route name at each drawing.
 * The watcher stands beside the navigator, so it is drawn before there is a root state and must
 * catch up through the state event.
 */
import {BaseNavigationContainer, createNavigatorFactory, StackRouter, useNavigationBuilder} from '@react-navigation/core';
import {act, render} from '@testing-library/react';
import {expect, it, vi} from 'vitest';
import Log from '@src/libs/diagnostics/Log';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {useRootNavigationState} from './useRootNavigationState';

/**
 * A minimal stack that draws every route it holds, without any styling.
 */
const Stack = createNavigatorFactory((props: {children: React.ReactNode}) => {
    const {state, descriptors, render: draw} = useNavigationBuilder(StackRouter, props);
    return draw(state.routes.map((route) => <div key={route.key}>{descriptors[route.key]?.render()}</div>));
})();

it('follows the root state', () => {
    const warn = vi.spyOn(Log, 'warn').mockReturnValue(undefined);
    const seen: Array<string | undefined> = [];

    function Watcher() {
        seen.push(useRootNavigationState((state) => state?.routes.at(-1)?.name));
        return null;
    }
    render(
        <BaseNavigationContainer ref={navigationRef}>
            <Watcher />
            <Stack.Navigator>
                <Stack.Screen name="First">{() => null}</Stack.Screen>
                <Stack.Screen name="Second">{() => null}</Stack.Screen>
            </Stack.Navigator>
        </BaseNavigationContainer>,
    );
    // One warning for the first drawing without a state, then exactly one more drawing with the
    // first screen's name.
    expect([warn.mock.calls.length, seen]).toEqual([1, [undefined, 'First']]);

    act(() => navigationRef.navigate('Second'));
    expect(seen.at(-1)).toBe('Second');
});
