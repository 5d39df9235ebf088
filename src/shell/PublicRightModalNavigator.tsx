import {useNavigation} from '@react-navigation/core';
import {Overlay} from '@src/components/Overlay';
import {View} from '@src/components/View';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {NarrowPaneContextProvider} from '@src/hooks/NarrowPaneContext';
import {useResponsiveLayout} from '@src/hooks/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {createPlatformStackNavigator} from '@src/libs/Navigation/navigators/createPlatformStackNavigator';
import {getPage} from '@src/libs/Navigation/navigators/pages';
import {useLeaveByEscape} from '@src/libs/Navigation/navigators/useLeaveByEscape';
import {useModalStackScreenOptions} from '@src/libs/Navigation/navigators/useModalStackScreenOptions';

const Stack = createPlatformStackNavigator();

/** The right-hand pane of a visitor, in which the log can be read before anybody has signed in. */
export function PublicRightModalNavigator() {
    const styles = useThemeStyles();
    const navigation = useNavigation();
    const {shouldUseNarrowLayout, isSmallScreenWidth} = useResponsiveLayout();
    const screenOptions = useModalStackScreenOptions();
    useLeaveByEscape();
    return (
        <NarrowPaneContextProvider>
            {!shouldUseNarrowLayout && <Overlay onPress={navigation.goBack} />}
            <View style={[styles.modalStackNavigatorContainer, styles.modalStackNavigatorContainerWidth(isSmallScreenWidth)]}>
                <Stack.Navigator id={NAVIGATORS.PUBLIC_RIGHT_MODAL_NAVIGATOR} screenOptions={screenOptions}>
                    <Stack.Screen name={SCREENS.PUBLIC_CONSOLE_DEBUG} getComponent={() => getPage(SCREENS.PUBLIC_CONSOLE_DEBUG)} />
                </Stack.Navigator>
            </View>
        </NarrowPaneContextProvider>
    );
}
