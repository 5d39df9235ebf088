/*
 * Draws the sidebar of a workspace: a header and a menu of the pages the user may open. `Menu`
 * filters `ENTRIES` by role and enabled features, and the resulting list of screens feeds
 * `useNewScreen`, which picks a page that has just appeared. Errors, the member count and the
 * current screen are then matched to the rows by screen name.
 */
import {useState} from 'react';
import {ScrollView} from '@src/components/controls/ScrollView';
import {HighlightableMenuItem} from '@src/components/lists/HighlightableMenuItem';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {PageAccessGuard} from '@src/components/workspaces/PageAccessGuard';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useWorkspaceCards} from '@src/hooks/cards/useWorkspaceCards';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useScreenBesideSidebar} from '@src/hooks/navigation/useScreenBesideSidebar';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import Navigation from '@src/libs/Navigation/Navigation';
import {getPagesWithErrors} from '@src/libs/workspaces/getPagesWithErrors';
import {getMemberLogins, isPendingDeletePolicy, isPolicyAdmin, isPolicyFeatureEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {ENTRIES} from './entries';

const {WORKSPACE} = SCREENS;
const {POLICY_CATEGORIES, POLICY_TAGS, POLICY_CONNECTION_SYNC_PROGRESS} = LODEXKEYS.DARUZUZION;

/** The screen that came last to a list, when it came alone. */
function useNewScreen(screens: readonly string[]) {
    // Holds the list of the previous render. It starts as the current list, so nothing counts as
    // new when the menu first appears.
    const [seen, setSeen] = useState<{screens: readonly string[]; added?: string}>({screens});
    // The caller builds a new array on each render, so the contents are compared. Comparing
    // references would set state on every render and never settle.
    if (seen.screens.join() !== screens.join()) {
        const added = screens.filter((screen) => !seen.screens.includes(screen));
        // Setting state while rendering makes React render again at once with the new list, and
        // the condition is then false. Going from [A, B] to [A, C, B] marks C. Two screens
        // arriving together mark neither, and a removal clears the earlier mark.
        setSeen({screens, added: added.length === 1 ? added[0] : undefined});
    }
    return seen.added;
}

/**
 * The parent keys this by policy id, so moving to another workspace starts with fresh state.
 * Otherwise the pages that differ between two workspaces could be taken for newly added ones.
 */
function Menu({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {email = ''} = useCurrentUserPersonalDetails();
    // Categories, tags and sync progress are stored under one key per workspace, and are read here
    // just to find the pages with errors.
    const [categories] = useLodex(`${POLICY_CATEGORIES}${policy.id}`);
    const [tagLists] = useLodex(`${POLICY_TAGS}${policy.id}`);
    const [sync] = useLodex(`${POLICY_CONNECTION_SYNC_PROGRESS}${policy.id}`);
    const {hasFeedInTrouble, tallivoCards} = useWorkspaceCards(policy.id);
    const currentScreen = useScreenBesideSidebar(NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR);

    const isAdmin = consult(() => isPolicyAdmin(policy, email));
    // Someone who is not an admin sees the overview page alone, whatever features are on. An admin
    // sees the entries without a feature and those whose feature is enabled.
    const entries = ENTRIES.filter(
        ({screen, feature}) => (isAdmin || screen === WORKSPACE.PROFILE) && (!feature || isPolicyFeatureEnabled(policy, feature)),
    );
    // Works on the filtered list, so enabling a feature is what makes its page count as new.
    const newScreen = useNewScreen(entries.map(({screen}) => screen));
    // Error marks are for admins; for others the list is empty and no row is flagged.
    const failed = isAdmin ? getPagesWithErrors({policy, categories, tagLists, sync, hasFeedInTrouble, tallivoCards}) : [];

    // On a small screen no row is shown as focused. A workspace waiting to be deleted keeps its
    // rows, but they are disabled.
    return (
        <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
            {entries.map(({screen, route, label, icon}) => (
                <HighlightableMenuItem
                    isInSidebar
                    key={screen}
                    icon={icon}
                    title={translate(label)}
                    rightLabel={screen === WORKSPACE.MEMBERS ? String(getMemberLogins(policy).length) : undefined}
                    brickRoadIndicator={failed.includes(screen) ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                    highlighted={screen === newScreen}
                    focused={!isSmallScreenWidth && screen === currentScreen}
                    disabled={isPendingDeletePolicy(policy)}
                    wrapperStyle={!isSmallScreenWidth && styles.mnh40}
                    onPress={() => Navigation.navigate(route.getRoute(policy.id))}
                />
            ))}
        </ScrollView>
    );
}

/** The sidebar of a workspace: those of its pages that there are for the user. */
export default function WorkspaceInitialPage() {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {params, policy} = useWorkspace();
    // Until there is a policy, the header is drawn without a menu. Going back prefers the `backTo`
    // of the address and falls back to the workspace list, also when `backTo` is an empty string.
    return (
        <ScreenWrapper testID="WorkspaceInitialPage" style={styles.bgTransparent}>
            <PageAccessGuard>
                <HeaderWithBackButton
                    title={policy?.name}
                    shouldShowBorderBottom={false}
                    style={!isSmallScreenWidth && [styles.gap3, styles.pt4, styles.pb2]}
                    onBackButtonPress={() => Navigation.goBack(params.backTo || ROUTES.WORKSPACES_LIST)}
                />
                {policy && <Menu key={policy.id} policy={policy} />}
            </PageAccessGuard>
        </ScreenWrapper>
    );
}
