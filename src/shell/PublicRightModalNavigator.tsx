/*
 * Draws a modal pane around a stack that holds one page, the debug console, whose component comes
 * from getPublicPage. In a layout that is not narrow an overlay lies behind the pane, and a press
 * on it goes back.
 */
import {useNavigation} from '@react-navigation/core';
import {Overlay} from '@src/components/layers/Overlay';
import {View} from '@src/components/controls/View';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {createPlatformStackNavigator} from '@src/libs/Navigation/navigators/createPlatformStackNavigator';
import {useLeaveByEscape} from '@src/libs/Navigation/navigators/useLeaveByEscape';
import {useModalStackScreenOptions} from '@src/libs/Navigation/navigators/screenOptions/useModalStackScreenOptions';
import {getPublicPage} from './getPublicPage';

/**
 * Made once for the module: a navigator created during render would be a new component type each
 * time, and React would remount its screens.
 */
const Stack = createPlatformStackNavigator();

/** The right-hand pane of a visitor, in which the log can be read before anybody has signed in. */
export function PublicRightModalNavigator() {
    const styles = useThemeStyles();
    const navigation = useNavigation();
    // The two flags do separate jobs: shouldUseNarrowLayout decides whether there is an overlay to
    // press, and isSmallScreenWidth decides how wide the pane is.
    const {shouldUseNarrowLayout, isSmallScreenWidth} = useResponsiveLayout();
    const screenOptions = useModalStackScreenOptions();
    useLeaveByEscape();
    return (
        <>
            {!shouldUseNarrowLayout && <Overlay onPress={navigation.goBack} />}
            <View style={[styles.modalStackNavigatorContainer, styles.modalStackNavigatorContainerWidth(isSmallScreenWidth)]}>
                <Stack.Navigator id={NAVIGATORS.PUBLIC_RIGHT_MODAL_NAVIGATOR} screenOptions={screenOptions}>
                    <Stack.Screen name={SCREENS.PUBLIC_CONSOLE_DEBUG} getComponent={() => getPublicPage(SCREENS.PUBLIC_CONSOLE_DEBUG)} />
                </Stack.Navigator>
            </View>
        </>
    );
}
