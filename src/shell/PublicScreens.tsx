import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {createPlatformStackNavigator} from '@src/libs/Navigation/navigators/createPlatformStackNavigator';
import {getOptionalPage} from '@src/libs/Navigation/navigators/pages';
import {defaultScreenOptions} from '@src/libs/Navigation/navigators/useRootNavigatorScreenOptions';
import {SignInForm} from './SignInForm';

const Stack = createPlatformStackNavigator();

/** Pages that a link may open without a session. */
const LINKED_PAGES = [
    SCREENS.TRANSITION_BETWEEN_APPS,
    SCREENS.VALIDATE_LOGIN,
    SCREENS.CONNECTION_COMPLETE,
    SCREENS.BANK_CONNECTION_COMPLETE,
    SCREENS.UNLINK_LOGIN,
    SCREENS.SIGN_IN_WITH_APPLE_DESKTOP,
    SCREENS.SIGN_IN_WITH_GOOGLE_DESKTOP,
    SCREENS.SAML_SIGN_IN,
];

/** Everything that a visitor sees who has not signed in. */
export function PublicScreens() {
    return (
        <Stack.Navigator screenOptions={defaultScreenOptions}>
            <Stack.Screen name={NAVIGATORS.REPORTS_SPLIT_NAVIGATOR} getComponent={() => getOptionalPage('SignInPage') ?? SignInForm} />
            {LINKED_PAGES.map((screen) => (
                <Stack.Screen key={screen} name={screen} getComponent={() => getOptionalPage(screen) ?? SignInForm} />
            ))}
        </Stack.Navigator>
    );
}
