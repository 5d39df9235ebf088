/*
 * Puts the modal stacks listed in ModalStackNavigators into one stack, and a single PaneDialog
 * around that. The dialog thus stays mounted while the screens within it change, and reads its
 * opener once, when the pane first appears. Names and order of the screens come from the entries
 * of that object.
 */
import NAVIGATORS from '@src/constants/NAVIGATORS';
import {createPlatformStackNavigator} from './createPlatformStackNavigator';
import {ModalStackNavigators} from './ModalStackNavigators';
import {PaneDialog} from './PaneDialog';
import {useLeaveByEscape} from './useLeaveByEscape';
import {useRHPScreenOptions} from './screenOptions/useRHPScreenOptions';

const Stack = createPlatformStackNavigator();

/** The pane at the right of the window, in which most things are looked at closely and changed. */
export function RightModalNavigator() {
    const screenOptions = useRHPScreenOptions();
    useLeaveByEscape();
    return (
        <PaneDialog>
            <Stack.Navigator id={NAVIGATORS.RIGHT_MODAL_NAVIGATOR} screenOptions={screenOptions}>
                {Object.entries(ModalStackNavigators).map(([name, ModalStack]) => (
                    <Stack.Screen key={name} name={name} getComponent={() => ModalStack} />
                ))}
            </Stack.Navigator>
        </PaneDialog>
    );
}
