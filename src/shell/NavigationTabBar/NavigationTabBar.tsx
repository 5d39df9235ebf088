/*
 * Builds the four tabs as elements and then places them, with the create and scan buttons, either
 * in a row for a narrow window or in a column for a wide one. Both layouts use the same elements,
 * so labels, dots and press handlers are the same in either. The selected tab comes in as a prop,
 * the dots come from two status hooks, and presses go to the functions of openTab. Nothing is
 * stored here: each render follows from the prop and the hooks.
 */
import {ScanButton} from '../createMenu/ScanButton';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {NAVIGATION_TABS} from '@src/libs/Navigation/helpers/tabs';
import type {NavigationTab} from '@src/libs/Navigation/helpers/tabs';
import {variables} from '@src/styles';
import {navigateToWorkspacesPage, openAccount, openInbox, openReports} from './openTab';
import {ProfileAvatarWithIndicator} from './ProfileAvatarWithIndicator';
import {Tab} from './Tab';
import {useChatTabStatus} from './useChatTabStatus';
import {useWorkspacesTabIndicatorStatus} from './useIndicatorStatus';

interface NavigationTabBarProps {
    /**
     * When this is left out, no tab is marked as selected, and the reports and account tabs both
     * react to a press.
     */
    selectedTab?: NavigationTab;
    /** The button that begins something new: first in the column, in the middle of the row. */
    createButton: ReactNode;
}

const {HOME, SEARCH, WORKSPACES, SETTINGS} = NAVIGATION_TABS;

/** Languages whose word for workspaces is long and can't be broken. */
const ONE_LINE_LOCALES: readonly string[] = [CONST.LOCALES.DE, CONST.LOCALES.NL];

/**
 * Inside a `Tab`, highlighted means selected or hovered, so an unselected icon also changes its
 * fill under the pointer.
 */
function TabIcon({src, isHighlighted}: {src: ImageAsset; isHighlighted: boolean}) {
    const theme = useTheme();
    const size = variables.iconBottomBar;
    return <Icon src={src} width={size} height={size} fill={isHighlighted ? theme.iconHovered : theme.icon} />;
}

/** The way between the areas of the client: a column at the left of a wide window, a row at the foot of a narrow one. */
export function NavigationTabBar({selectedTab, createButton}: NavigationTabBarProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const chatStatus = useChatTabStatus();
    const workspaces = useWorkspacesTabIndicatorStatus();
    const isInError = chatStatus === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR;

    // Without a chat status the same empty value goes into both status props, so no dot is drawn
    // and the accessible name gets no addition. An error gives `theme.danger` and the text about
    // errors; any other status gives the success colour and the text about a waiting report.
    const inbox = (
        <Tab
            label={translate('common.inbox')}
            isSelected={selectedTab === HOME}
            numberOfLines={2}
            statusColor={chatStatus && (isInError ? theme.danger : theme.iconSuccessFill)}
            statusText={
                chatStatus &&
                translate(isInError ? 'debug.indicatorStatus.theresAReportWithErrors' : 'debug.indicatorStatus.theresAReportAwaitingAction')
            }
            onPress={openInbox}
        >
            {({isHighlighted}) => <TabIcon src={icons.inbox} isHighlighted={isHighlighted} />}
        </Tab>
    );
    // A press on the selected tab does nothing. Without that check `openReports` would navigate to
    // the search once more.
    const reports = (
        <Tab
            label={translate('common.reports')}
            isSelected={selectedTab === SEARCH}
            numberOfLines={2}
            onPress={() => selectedTab !== SEARCH && openReports()}
        >
            {({isHighlighted}) => <TabIcon src={icons['money-search']} isHighlighted={isHighlighted} />}
        </Tab>
    );
    // The press handler runs even when this tab is selected, because from inside a workspace it
    // leads back to the list. In the locales of `ONE_LINE_LOCALES` the label gets one line; in the
    // others it may take two.
    const workspacesTab = (
        <Tab
            label={translate('common.workspacesTabTitle')}
            isSelected={selectedTab === WORKSPACES}
            numberOfLines={ONE_LINE_LOCALES.includes(preferredLocale) ? 1 : 2}
            statusColor={workspaces.status && workspaces.indicatorColor}
            statusText={workspaces.status && translate('debug.indicatorStatus.theresAProblemWithAWorkspace')}
            onPress={navigateToWorkspacesPage}
        >
            {({isHighlighted}) => <TabIcon src={icons.buildings} isHighlighted={isHighlighted} />}
        </Tab>
    );
    // No status goes to this tab, since `ProfileAvatarWithIndicator` draws the account's dot on
    // the picture itself. As with reports, a press while selected is ignored.
    const account = (
        <Tab
            label={translate('initialSettingsPage.account')}
            accessibilityLabel={translate('sidebarScreen.buttonMySettings')}
            isSelected={selectedTab === SETTINGS}
            onPress={() => selectedTab !== SETTINGS && openAccount()}
        >
            {({isHighlighted}) => <ProfileAvatarWithIndicator isSelected={isHighlighted} />}
        </Tab>
    );

    // The create button stands third among the five evenly spread items, with two tabs on either
    // side. The camera button is rendered only while the inbox is selected.
    if (isSmallScreenWidth) {
        return (
            <View
                role="navigation"
                style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.justifyContentAround, styles.ph1, styles.appBG]}
            >
                {inbox}
                {reports}
                {createButton}
                {workspacesTab}
                {account}
                {selectedTab === HOME && <ScanButton kind="camera" />}
            </View>
        );
    }
    // The empty `flex1` view takes up the height left over, which pushes the receipt button and
    // the account tab to the foot of the column.
    return (
        <View
            role="navigation"
            style={[
                styles.flex1,
                styles.alignItemsCenter,
                styles.gap1,
                {paddingTop: variables.headerGap, paddingBottom: variables.headerGap},
            ]}
        >
            {createButton}
            {inbox}
            {reports}
            {workspacesTab}
            <View style={styles.flex1} />
            <ScanButton kind="receipt" />
            {account}
        </View>
    );
}
