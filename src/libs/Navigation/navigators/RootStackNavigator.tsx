/*
 * Lists the children of the root stack in one table and draws a screen from each row. A row's kind
 * picks its options at render, while its getComponent says where the component comes from: a view
 * imported here, a modal made from a group of screens, or a single page looked up by name. The
 * table is built once, as the module loads, so the navigators made for it keep their identity
 * between renders. Scenes that close are reported back through handleClosed.
 */
import type {ComponentType} from 'react';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {notifyModalDismissed} from '../helpers/modalDismissal';
import {FILE_SCREENS, isFullScreenName} from '../helpers/routeNames';
import {createRouter} from '../routers/createRouter';
import {createDialogNavigator, createModalNavigator} from './createModalNavigator';
import {createPlatformStackNavigator} from './createPlatformStackNavigator';
import {getPage} from './pages';
import {RightModalNavigator} from './RightModalNavigator';
import {SearchFullscreenNavigator} from './SearchFullscreenNavigator';
import {WorkspacesListView} from './WorkspacesListView';
import {DomainSplitNavigator, ReportsSplitNavigator, SettingsSplitNavigator, WorkspaceSplitNavigator} from './TabNavigators';
import type {Scene} from './types';
import {useRootNavigatorScreenOptions} from './screenOptions/useRootNavigatorScreenOptions';

/** The stack that holds every signed-in view and the modals over them. */
const RootStack = createPlatformStackNavigator(createRouter);

/**
 * Taken from what the options hook returns, so a row whose kind has no options there does not
 * compile.
 */
type Kind = keyof ReturnType<typeof useRootNavigatorScreenOptions>;

/**
 * For a component that exists already: the getter hands back the same one at each call.
 */
const own = (component: ComponentType) => () => component;
/**
 * Asks getPage only when the getter is called, not while the table is being built.
 */
const pageOf = (screen: string) => () => getPage(screen);
/**
 * The modal is made while the table is built, outside the getter. Were it made inside, each call
 * would give a new component type, and React would unmount the old modal together with its state.
 * Object.values drops the keys, so only the names of the screens and their order in the group
 * count.
 */
const modalOf = (screens: Record<string, string>) => own(createModalNavigator(Object.values(screens), getPage));
/**
 * Made at the same moment as with modalOf, but without the sheet, the overlay and the Escape
 * handling.
 */
const dialogOf = (screens: Record<string, string>) => own(createDialogNavigator(Object.values(screens), getPage));

/** Each child of the root stack: its name, how it is drawn, and what gives its component. */
const CHILDREN: ReadonlyArray<readonly [name: string, kind: Kind, getComponent: () => ComponentType]> = [
    [NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, 'splitNavigator', own(ReportsSplitNavigator)],
    [NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, 'splitNavigator', own(SettingsSplitNavigator)],
    [NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, 'fullScreen', own(SearchFullscreenNavigator)],
    [SCREENS.WORKSPACES_LIST, 'workspacesListPage', own(WorkspacesListView)],
    [NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, 'splitNavigator', own(WorkspaceSplitNavigator)],
    [NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR, 'splitNavigator', own(DomainSplitNavigator)],
    [NAVIGATORS.RIGHT_MODAL_NAVIGATOR, 'rightModalNavigator', own(RightModalNavigator)],

    [NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR, 'basicModalNavigator', modalOf(SCREENS.ONBOARDING)],
    [NAVIGATORS.FEATURE_TRAINING_MODAL_NAVIGATOR, 'basicModalNavigator', dialogOf(SCREENS.FEATURE_TRAINING)],
    [NAVIGATORS.EXPLANATION_MODAL_NAVIGATOR, 'basicModalNavigator', dialogOf(SCREENS.EXPLANATION_MODAL)],
    [NAVIGATORS.MIGRATED_USER_MODAL_NAVIGATOR, 'basicModalNavigator', dialogOf(SCREENS.MIGRATED_USER_WELCOME_MODAL)],
    [NAVIGATORS.TEST_DRIVE_MODAL_NAVIGATOR, 'basicModalNavigator', dialogOf(SCREENS.TEST_DRIVE_MODAL)],
    [NAVIGATORS.TEST_DRIVE_DEMO_NAVIGATOR, 'basicModalNavigator', dialogOf(SCREENS.TEST_DRIVE_DEMO)],
    [NAVIGATORS.TEST_TOOLS_MODAL_NAVIGATOR, 'basicModalNavigator', modalOf(SCREENS.TEST_TOOLS_MODAL)],

    ...FILE_SCREENS.map((screen) => [screen, 'basicModalNavigator', pageOf(screen)] as const),
    ...[
        SCREENS.TRANSITION_BETWEEN_APPS,
        SCREENS.CONNECTION_COMPLETE,
        SCREENS.BANK_CONNECTION_COMPLETE,
        SCREENS.VALIDATE_LOGIN,
        SCREENS.UNLINK_LOGIN,
        SCREENS.DESKTOP_SIGN_IN_REDIRECT,
        SCREENS.REQUIRE_TWO_FACTOR_AUTH,
        SCREENS.VALETOR,
        SCREENS.SUBMIT_EXPENSE,
        SCREENS.TRACK_EXPENSE,
        SCREENS.NOT_FOUND,
    ].map((screen) => [screen, 'fullScreen', pageOf(screen)] as const),
];

/**
 * The name decides here, not the kind in the table: a new child drawn as a modal is reported as
 * dismissed only if isFullScreenName rejects its name.
 */
function handleClosed(scene: Scene) {
    if (!isFullScreenName(scene.name)) {
        notifyModalDismissed();
    }
}

/** Everything a signed-in user can open. */
export function RootStackNavigator() {
    const options = useRootNavigatorScreenOptions();
    return (
        <RootStack.Navigator isHistoryLight onClosed={handleClosed}>
            {CHILDREN.map(([name, kind, getComponent]) => (
                <RootStack.Screen key={name} name={name} getComponent={getComponent} options={options[kind]} />
            ))}
        </RootStack.Navigator>
    );
}
