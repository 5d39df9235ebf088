/*
 * Builds a stack navigator for each group of pages in the right-hand pane. `RIGHT_MODAL_STACKS`
 * names the groups and their screens, and each screen gets a function that fetches its page
 * instead of the page itself. When drawn, a stack finds its own route among those of the pane to
 * decide whether it is widened or veiled. All stacks are created once, when the module loads.
 */
import {useNavigationState, useRoute} from '@react-navigation/core';
import type {ComponentType} from 'react';
import {Overlay} from '@src/components/layers/Overlay';
import {View} from '@src/components/controls/View';
import SCREENS from '@src/constants/SCREENS';
import {RIGHT_MODAL_STACKS} from '@src/constants/navigation/stacks';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useWideRHPContext} from '@src/hooks/layout/WideRHPContext';
import {createPlatformStackNavigator} from './createPlatformStackNavigator';
import {getPage} from './pages';
import {Animations} from './types';
import type {StackOptions} from './types';
import {useModalStackScreenOptions} from './screenOptions/useModalStackScreenOptions';

/** Screens that come and go in their own way. */
const OPTIONS_BY_SCREEN: Record<string, StackOptions | undefined> = {
    [SCREENS.SETTINGS.MERGE_ACCOUNTS.MERGE_RESULT]: {animationTypeForReplace: 'push'},
    [SCREENS.SEARCH.REPORT_RHP]: {animation: Animations.NONE},
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS]: {animation: Animations.NONE},
    [SCREENS.SEARCH.TRANSACTION_HOLD_REASON_RHP]: {animation: Animations.NONE},
    [SCREENS.SEARCH.TRANSACTIONS_CHANGE_REPORT_SEARCH_RHP]: {animation: Animations.NONE},
    [SCREENS.TRAVEL.VERIFY_ACCOUNT]: {animationTypeForReplace: 'push'},
    [SCREENS.TRAVEL.WORKSPACE_ADDRESS]: {animationTypeForReplace: 'push'},
};

/** The screens of a stack in order, each with what gives its page. */
export type StackDefinition = Record<string, () => ComponentType>;

/** Makes one stack of the right-hand pane. It keeps its own history while the pane is open. */
function createModalStackNavigator(definition: StackDefinition): ComponentType {
    // Made outside the component on purpose. Created during drawing, it would be a new component
    // type each time, and React would throw away the stack with its history.
    const Stack = createPlatformStackNavigator();

    function ModalStack() {
        const styles = useThemeStyles();
        const getScreenOptions = useModalStackScreenOptions();
        const {isSmallScreenWidth} = useResponsiveLayout();
        const {shouldRenderSecondaryOverlay, secondOverlayProgress, wideRHPRouteKeys} = useWideRHPContext();
        // This is the pane's route for the whole stack, not the page shown inside it, so its key
        // can be looked up in the pane's state below. With report A, report B and a step C open,
        // the filter keeps A and B and `slice` drops B: only A counts as lying under a report. A
        // single report never does.
        const {key, name} = useRoute();
        // The uppermost report stays clear, also under a step and on its way out
        const isUnderReport = useNavigationState(({routes}) =>
            routes
                .filter((route) => route.name === SCREENS.RIGHT_MODAL.SEARCH_REPORT)
                .slice(0, -1)
                .some((route) => route.key === key),
        );
        // Three things must hold: the screen isn't small, at least one route is registered as
        // wide, and this stack is the report's. The list only has to be non-empty; this stack's
        // own key isn't looked for in it.
        const isWide = !isSmallScreenWidth && wideRHPRouteKeys.length > 0 && name === SCREENS.RIGHT_MODAL.SEARCH_REPORT;
        // The veil needs the shared context to ask for it as well, so a covered report alone
        // doesn't bring it up.
        const isVeiled = !isSmallScreenWidth && shouldRenderSecondaryOverlay && isUnderReport;
        // The options by screen are spread last and so override the common ones, field by field: a
        // report with `Animations.NONE` keeps all the other shared options. The veil comes after
        // the navigator, and so is drawn over its pages.
        return (
            <View
                style={[
                    styles.modalStackNavigatorContainer,
                    styles.modalStackNavigatorContainerWidth(isSmallScreenWidth),
                    isWide && {width: styles.wideRHPExtendedCardInterpolatorStyles.width},
                ]}
            >
                <Stack.Navigator screenOptions={({route}) => ({...getScreenOptions({route}), ...OPTIONS_BY_SCREEN[route.name]})}>
                    {Object.entries(definition).map(([screen, getComponent]) => (
                        <Stack.Screen key={screen} name={screen} getComponent={getComponent} />
                    ))}
                </Stack.Navigator>
                {isVeiled && <Overlay progress={secondOverlayProgress} hasMarginLeft />}
            </View>
        );
    }
    return ModalStack;
}

/** All stacks of the right-hand pane by the name under which the pane knows them. */
export const ModalStackNavigators: Record<string, ComponentType> = Object.fromEntries(
    Object.entries(RIGHT_MODAL_STACKS).map(([key, screens]) => [
        SCREENS.RIGHT_MODAL[key as keyof typeof RIGHT_MODAL_STACKS],
        createModalStackNavigator(Object.fromEntries(Object.keys(screens).map((screen) => [screen, () => getPage(screen)]))),
    ]),
);
