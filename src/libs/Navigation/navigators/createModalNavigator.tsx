/*
 * Builds components for modals that hold a stack of screens, in two forms: a sheet with an overlay
 * and Escape handling, and a bare transparent stack. Each factory makes its Stack once and returns
 * a component that closes over it, so it has to be called outside rendering. A call at each render
 * would give a new component type, and React would mount the modal afresh and lose the step it was
 * at.
 */
import {useNavigation} from '@react-navigation/core';
import type {ComponentType} from 'react';
import {Overlay} from '@src/components/layers/Overlay';
import {View} from '@src/components/controls/View';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {isOnboardingFlowName} from '../helpers/routeNames';
import {createPlatformStackNavigator} from './createPlatformStackNavigator';
import {forHorizontalSlide} from './screenOptions/interpolators';
import {useLeaveByEscape} from './useLeaveByEscape';

type GetPage = (screen: string) => ComponentType;

/** Makes a modal with steps: a sheet in the middle of a wide window, the whole of a narrow one. */
export function createModalNavigator(screens: readonly string[], getPage: GetPage): ComponentType {
    const Stack = createPlatformStackNavigator();
    // One onboarding screen in the list is enough to give the whole modal the onboarding height
    // and to keep Escape and the overlay from closing it.
    const isOnboarding = screens.some(isOnboardingFlowName);
    const isDismissible = !isOnboarding;

    return function ModalNavigator() {
        const styles = useThemeStyles();
        const theme = useTheme();
        // Read above the modal's own stack, so it belongs to the screen that holds the modal, not
        // to a step within it.
        const navigation = useNavigation();
        const {isSmallScreenWidth} = useResponsiveLayout();
        // Hooks must run at each render, so the choice is passed in as a flag instead of skipping
        // the call.
        useLeaveByEscape(isDismissible);
        // The height is fixed but capped: in a space 600 high, maxHeight holds the sheet to 540.
        // edgeAround is spread last, so its values win over those of the same name above.
        const sheet = isSmallScreenWidth
            ? styles.flex1
            : {
                  width: variables.modalWidthCenteredSmall,
                  height: isOnboarding ? variables.onboardingModalHeight : variables.modalWidthCentered,
                  maxHeight: '90%',
                  borderRadius: variables.componentBorderRadiusXLarge,
                  boxShadow: theme.elevation.floating,
                  ...styles.edgeAround,
              };
        return (
            <View style={[styles.flex1, !isSmallScreenWidth && [styles.alignItemsCenter, styles.justifyContentCenter]]}>
                {!isSmallScreenWidth && <Overlay onPress={isDismissible ? navigation.goBack : undefined} />}
                <View style={[styles.overflowHidden, {backgroundColor: theme.appBG}, sheet]}>
                    <Stack.Navigator
                        screenOptions={{cardStyle: styles.navigationScreenCardStyle, cardStyleInterpolator: forHorizontalSlide}}
                    >
                        {screens.map((screen) => (
                            <Stack.Screen key={screen} name={screen} getComponent={() => getPage(screen)} />
                        ))}
                    </Stack.Navigator>
                </View>
            </View>
        );
    };
}

/** For screens that draw a dialog of their own, behind which a sheet would stand empty. */
export function createDialogNavigator(screens: readonly string[], getPage: GetPage): ComponentType {
    const Stack = createPlatformStackNavigator();
    // The transparent card lets the view beneath show around the dialog that a screen draws.
    return function DialogNavigator() {
        return (
            <Stack.Navigator screenOptions={{cardStyle: {backgroundColor: 'transparent'}}}>
                {screens.map((screen) => (
                    <Stack.Screen key={screen} name={screen} getComponent={() => getPage(screen)} />
                ))}
            </Stack.Navigator>
        );
    };
}
