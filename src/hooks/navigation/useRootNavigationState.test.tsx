import {BaseNavigationContainer, createNavigatorFactory, StackRouter, useNavigationBuilder} from '@react-navigation/core';
import {act, render} from '@testing-library/react';
import {expect, it, vi} from 'vitest';
import Log from '@src/libs/diagnostics/Log';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {useRootNavigationState} from './useRootNavigationState';
import {useWaitForNavigation} from './useWaitForNavigation';

const Stack = createNavigatorFactory((props: {children: React.ReactNode}) => {
    const {state, descriptors, render: draw} = useNavigationBuilder(StackRouter, props);
    return draw(state.routes.map((route) => <div key={route.key}>{descriptors[route.key]?.render()}</div>));
})();

it('follows the root state, and waits for a screen to be left', async () => {
    const warn = vi.spyOn(Log, 'warn').mockReturnValue(undefined);
    const seen: Array<string | undefined> = [];
    const left = vi.fn<() => void>();
    let leave: () => Promise<void> = async () => {};

    function Watcher() {
        seen.push(useRootNavigationState((state) => state?.routes.at(-1)?.name));
        return null;
    }
    function First() {
        const waitFor = useWaitForNavigation();
        leave = waitFor(() => navigationRef.navigate('Second'));
        return null;
    }
    render(
        <BaseNavigationContainer ref={navigationRef}>
            <Watcher />
            <Stack.Navigator>
                <Stack.Screen name="First" component={First} />
                <Stack.Screen name="Second">{() => null}</Stack.Screen>
            </Stack.Navigator>
        </BaseNavigationContainer>,
    );
    expect([warn.mock.calls.length, seen]).toEqual([1, [undefined, 'First']]);

    await act(async () => {
        void leave().then(left);
        await Promise.resolve();
        expect(left).not.toHaveBeenCalled();
    });
    expect([left.mock.calls.length, seen.at(-1)]).toEqual([1, 'Second']);
});
