/*
 * Sets up the root stack for use without a session: the sign-in page, the pages reached by links,
 * the right-hand pane and the test tools. Pages are fetched through getPublicPage when the stack
 * asks for a component. Alongside the stack, an effect begins to preload the signed-in client as
 * soon as a login is stored.
 */
import {useEffect} from 'react';
import {NoDropZone} from '@src/components/media/DragAndDrop/NoDropZone';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {useLodex} from '@src/hooks/useLodex';
import {createModalNavigator} from '@src/libs/Navigation/navigators/createModalNavigator';
import {createPlatformStackNavigator} from '@src/libs/Navigation/navigators/createPlatformStackNavigator';
import {Animations} from '@src/libs/Navigation/navigators/types';
import {
    defaultScreenOptions,
    useRootNavigatorScreenOptions,
} from '@src/libs/Navigation/navigators/screenOptions/useRootNavigatorScreenOptions';
import {getPublicPage} from './getPublicPage';
import {preloadForUser} from './loadForUser';
import {PublicRightModalNavigator} from './PublicRightModalNavigator';
import {PUBLIC_PAGES} from '@src/pages/sign-in-screens/screens';

const Stack = createPlatformStackNavigator();
/**
 * The modal covers every screen listed under TEST_TOOLS_MODAL and gets getPublicPage as its way to
 * find their pages. Like the stack above, it must keep one identity across renders, or its state
 * would be lost.
 */
const TestToolsModalNavigator = createModalNavigator(Object.values(SCREENS.TEST_TOOLS_MODAL), getPublicPage);

/** Pages that a link may open without a session. */
const LINKED_SCREENS = {
    [SCREENS.TRANSITION_BETWEEN_APPS]: PUBLIC_PAGES.TRANSITION,
    [SCREENS.VALIDATE_LOGIN]: SCREENS.VALIDATE_LOGIN,
    [SCREENS.CONNECTION_COMPLETE]: SCREENS.CONNECTION_COMPLETE,
    [SCREENS.BANK_CONNECTION_COMPLETE]: SCREENS.BANK_CONNECTION_COMPLETE,
    [SCREENS.UNLINK_LOGIN]: SCREENS.UNLINK_LOGIN,
    [SCREENS.SIGN_IN_WITH_APPLE_DESKTOP]: SCREENS.SIGN_IN_WITH_APPLE_DESKTOP,
    [SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP]: SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP,
    [SCREENS.SAML_SIGN_IN]: SCREENS.SAML_SIGN_IN,
};

/** Everything that a visitor sees who has not signed in. */
export function PublicScreens() {
    const {rightModalNavigator, basicModalNavigator} = useRootNavigatorScreenOptions();
    // The selector reduces the credentials to a yes or no, so the effect below depends on whether
    // a login exists and not on its text. Until the value has been read it counts as false, and
    // nothing is preloaded.
    const [hasLogin = false] = useLodex(LODEXKEYS.CREDENTIALS, {selector: (credentials) => !!credentials?.login});
    // The client loads while they look for the code in their mail
    useEffect(() => {
        // This also holds on the first render: someone who returns with a stored login starts the
        // preload at once, without submitting the form again.
        if (hasLogin) {
            preloadForUser();
        }
    }, [hasLogin]);
    // The sign-in page is registered under the name of the reports navigator, so a route to that
    // name shows it here. In LINKED_SCREENS the key is the route name and the value is what
    // getPublicPage receives; the two differ only for TRANSITION_BETWEEN_APPS.
    return (
        <NoDropZone>
            <Stack.Navigator screenOptions={defaultScreenOptions}>
                <Stack.Screen
                    name={NAVIGATORS.REPORTS_SPLIT_NAVIGATOR}
                    options={{animation: Animations.NONE}}
                    getComponent={() => getPublicPage(PUBLIC_PAGES.SIGN_IN)}
                />
                {Object.entries(LINKED_SCREENS).map(([screen, page]) => (
                    <Stack.Screen key={screen} name={screen} getComponent={() => getPublicPage(page)} />
                ))}
                <Stack.Screen
                    name={NAVIGATORS.PUBLIC_RIGHT_MODAL_NAVIGATOR}
                    options={rightModalNavigator}
                    getComponent={() => PublicRightModalNavigator}
                />
                <Stack.Screen
                    name={NAVIGATORS.TEST_TOOLS_MODAL_NAVIGATOR}
                    options={{...basicModalNavigator, animation: Animations.FADE}}
                    getComponent={() => TestToolsModalNavigator}
                />
            </Stack.Navigator>
        </NoDropZone>
    );
}
