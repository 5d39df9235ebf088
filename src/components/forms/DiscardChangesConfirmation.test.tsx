/*
 * Runs DiscardChangesConfirmation in a real navigation container and checks when it asks, what
 * either answer does, and where the focus ends up. The tests act through navigationRef and read
 * the root routes back, so an action that is held up shows as an unchanged list of screens.
 * Whether the editor counts as changed is one variable, which has to be set before a test leaves
 * the screen.
 */
import {BaseNavigationContainer, StackActions} from '@react-navigation/core';
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {expect, it} from 'vitest';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {createPlatformStackNavigator} from '@src/libs/Navigation/navigators/createPlatformStackNavigator';
import {DiscardChangesConfirmation} from './DiscardChangesConfirmation';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';

const Stack = createPlatformStackNavigator();
let hasChanges = true;

const Page = () => null;

function Editor() {
    return (
        <>
            <input />
            <button>Back</button>
            <DiscardChangesConfirmation getHasUnsavedChanges={() => hasChanges} />
        </>
    );
}

const getScreens = () => navigationRef.getRootState()?.routes.map(({name}) => name);
/**
 * Replaces the front screen instead of going back, so that the routes tell whether the very action
 * that was blocked is carried out after the answer.
 */
const leave = () => act(() => navigationRef.dispatch(StackActions.replace('Other')));

it('leaves a screen with unsaved changes only where the user agrees, by the way that was asked for', async () => {
    renderWithLayers(
        <BaseNavigationContainer ref={navigationRef} initialState={{routes: [{name: 'List'}, {name: 'Editor'}]}}>
            <Stack.Navigator>
                <Stack.Screen name="List" getComponent={() => Page} />
                <Stack.Screen name="Editor" getComponent={() => Editor} />
                <Stack.Screen name="Other" getComponent={() => Page} />
            </Stack.Navigator>
        </BaseNavigationContainer>,
    );
    await waitFor(() => expect(navigationRef.isReady()).toBe(true));
    const field = await screen.findByRole('textbox');
    await userEvent.click(field);
    // The button has no handler and just takes the focus from the field. After the cancel below,
    // the focus has to be back in the field that lost it.
    await userEvent.click(screen.getByRole('button', {name: 'Back'}));
    leave();
    await userEvent.click(await screen.findByRole('button', {name: 'Cancel'}));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    await waitFor(() => expect(document.activeElement).toBe(field));
    expect(getScreens()).toEqual(['List', 'Editor']);

    leave();
    await userEvent.click(await screen.findByRole('button', {name: 'Discard changes'}));
    await waitFor(() => expect(getScreens()).toEqual(['List', 'Other']));

    // Nothing is unsaved now, so the editor on top is replaced within the same call, with no
    // dialog to wait for.
    hasChanges = false;
    act(() => navigationRef.dispatch(StackActions.push('Editor')));
    leave();
    expect(getScreens()).toEqual(['List', 'Other', 'Other']);

    hasChanges = true;
    act(() => navigationRef.dispatch(StackActions.push('Editor')));
    await screen.findByRole('textbox');
    // The listener ends with the layout effects of the covered editor. Once its textbox can't be
    // found any more, popToTop drops the editor without a question, though hasChanges is true.
    await act(async () => navigationRef.dispatch(StackActions.push('Other')));
    await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
    act(() => navigationRef.dispatch(StackActions.popToTop()));
    expect(getScreens()).toEqual(['List']);
});

it('closes a pane with all its steps, where that was asked for', async () => {
    hasChanges = true;
    const Steps = createPlatformStackNavigator();
    const Pane = () => (
        <Steps.Navigator>
            <Steps.Screen name="Details" getComponent={() => Page} />
            <Steps.Screen name="Editor" getComponent={() => Editor} />
        </Steps.Navigator>
    );
    renderWithLayers(
        <BaseNavigationContainer
            ref={navigationRef}
            initialState={{routes: [{name: 'List'}, {name: 'Pane', state: {routes: [{name: 'Details'}, {name: 'Editor'}]}}]}}
        >
            <Stack.Navigator>
                <Stack.Screen name="List" getComponent={() => Page} />
                <Stack.Screen name="Pane" getComponent={() => Pane} options={{cardOverlayEnabled: true}} />
            </Stack.Navigator>
        </BaseNavigationContainer>,
    );
    await screen.findByRole('textbox');
    // Asks to leave "Pane" as a whole, while the question comes from a step nested in it. A mere
    // step back to "Details" would leave "Pane" among the root routes.
    await userEvent.click(screen.getAllByRole('button', {name: 'Close'})[1]!);
    await userEvent.click(await screen.findByRole('button', {name: 'Discard changes'}));
    await waitFor(() => expect(getScreens()).toEqual(['List']));
});
