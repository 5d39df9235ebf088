/*
 * Draws the side menu of a workspace from a fixed table of pages. The table says for each page
 * which feature it needs and whether ordinary members may see it; the component filters it by the
 * user's role, the enabled features and the registered screens, then turns what is left into menu
 * items. Role and features are read from the policy on each render, so the menu follows changes to
 * it. Adding a page to the menu takes an entry in the table as well as a screen in workspacePages.
 */
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItem} from '@src/components/lists/MenuItem';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import CONST from '@src/constants/CONST';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useScreenBesideSidebar} from '@src/hooks/navigation/useScreenBesideSidebar';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {PlainTranslationPath} from '@src/languages/types';
import Navigation from '@src/libs/Navigation/Navigation';
import {isPendingDeletePolicy, isPolicyAdmin, isPolicyFeatureEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {Policy, PolicyFeatureName} from '@src/types/lodex/Policy';
import {PageAccessGuard} from '@src/components/workspaces/PageAccessGuard';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {workspacePages} from './screens';

/**
 * Describes one menu item. With neither optional flag set, the page is for admins and does not
 * depend on a feature, as with reports.
 */
interface Entry {
    /**
     * Serves as the React key, as the lookup in workspacePages and as the value compared with the
     * open screen, so it must be unique in the table.
     */
    screen: string;
    /**
     * Only the policy ID is passed, so a route that needs more parameters does not fit here.
     */
    route: {getRoute: (policyID: string) => string};
    label: PlainTranslationPath;
    icon: ImageAsset;
    /** Without it the page is always there. */
    feature?: PolicyFeatureName;
    /** Members see it too. */
    isForEverybody?: boolean;
    /**
     * Gives the number at the right of the item and is called only once the policy is there. A
     * count of 0 is still shown, as "0".
     */
    countOf?: (policy: Policy) => number;
}

const {WORKSPACE} = SCREENS;
/**
 * These are the names of features that can be switched on. WORKSPACE.MORE_FEATURES, used in the
 * last entry, is a screen and a different thing.
 */
const {MORE_FEATURES} = CONST.POLICY;
/**
 * Items without a pending action count as staying, and so do those being added or updated; only a
 * pending deletion takes an item out.
 */
const isStaying = ({pendingAction}: {pendingAction?: string | null}) => pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;

/**
 * The order here is the order in the menu, since filter and map both keep it.
 */
const ENTRIES: readonly Entry[] = [
    {
        screen: WORKSPACE.PROFILE,
        route: ROUTES.WORKSPACE_OVERVIEW,
        label: 'workspace.common.profile',
        icon: icons.home,
        isForEverybody: true,
    },
    {
        screen: WORKSPACE.MEMBERS,
        route: ROUTES.WORKSPACE_MEMBERS,
        label: 'workspace.common.members',
        icon: icons.users,
        // With three employees of whom one is pending deletion, this gives 2. The number thus
        // drops as soon as a removal is marked, before the entry itself is gone. A missing list
        // counts as empty.
        countOf: ({employeeList = {}}) => Object.values(employeeList).filter(isStaying).length,
    },
    {screen: WORKSPACE.REPORTS, route: ROUTES.WORKSPACE_REPORTS, label: 'workspace.common.reports', icon: icons.report},
    {
        screen: WORKSPACE.CATEGORIES,
        route: ROUTES.WORKSPACE_CATEGORIES,
        label: 'workspace.common.categories',
        icon: icons.folder,
        feature: MORE_FEATURES.ARE_CATEGORIES_ENABLED,
    },
    {
        screen: WORKSPACE.TAGS,
        route: ROUTES.WORKSPACE_TAGS,
        label: 'workspace.common.tags',
        icon: icons.tag,
        feature: MORE_FEATURES.ARE_TAGS_ENABLED,
    },
    {
        screen: WORKSPACE.TAXES,
        route: ROUTES.WORKSPACE_TAXES,
        label: 'workspace.common.taxes',
        icon: icons.tax,
        feature: MORE_FEATURES.ARE_TAXES_ENABLED,
    },
    {
        screen: WORKSPACE.WORKFLOWS,
        route: ROUTES.WORKSPACE_WORKFLOWS,
        label: 'workspace.common.workflows',
        icon: icons.workflow,
        feature: MORE_FEATURES.ARE_WORKFLOWS_ENABLED,
    },
    {
        screen: WORKSPACE.RULES,
        route: ROUTES.WORKSPACE_RULES,
        label: 'workspace.common.rules',
        icon: icons.rules,
        feature: MORE_FEATURES.ARE_RULES_ENABLED,
    },
    {
        screen: WORKSPACE.COMPANY_CARDS,
        route: ROUTES.WORKSPACE_COMPANY_CARDS,
        label: 'workspace.common.companyCards',
        icon: icons['credit-card'],
        feature: MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED,
    },
    {
        screen: WORKSPACE.DISTANCE_RATES,
        route: ROUTES.WORKSPACE_DISTANCE_RATES,
        label: 'workspace.common.distanceRates',
        icon: icons.distance,
        feature: MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED,
    },
    {
        screen: WORKSPACE.ACCOUNTING.ROOT,
        route: ROUTES.POLICY_ACCOUNTING,
        label: 'workspace.common.accounting',
        icon: icons.sync,
        feature: MORE_FEATURES.ARE_CONNECTIONS_ENABLED,
    },
    {
        screen: WORKSPACE.MORE_FEATURES,
        route: ROUTES.WORKSPACE_MORE_FEATURES,
        label: 'workspace.common.moreFeatures',
        icon: icons.features,
    },
];

/** The sidebar of a workspace: those of its pages that there are for the user. */
export default function WorkspaceInitialPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {email = ''} = useCurrentUserPersonalDetails();
    const {policyID, policy} = useWorkspace();
    // Used only to highlight the open page, and only on wide screens, where the menu and the page
    // are side by side.
    const currentScreen = useScreenBesideSidebar(NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR);
    // While this is false, only entries marked isForEverybody pass the filter below, so the
    // profile is the single page that remains.
    const isAdmin = isPolicyAdmin(policy, email);
    // An entry must pass all three tests: its screen is registered, the user may see it, and its
    // feature, if it names one, is enabled. An admin of a workspace with tags switched off sees
    // members and categories but no tags, provided that categories are on. An ordinary member sees
    // no categories even when they are on, because the feature does not replace the role.
    const entries = ENTRIES.filter(
        ({screen, feature, isForEverybody = false}) =>
            screen in workspacePages && (isAdmin || isForEverybody) && (!feature || isPolicyFeatureEnabled(policy, feature)),
    );
    // The guard wraps the header as well as the list. Items stay visible but disabled while the
    // workspace is pending deletion, and the back button leads to the list of workspaces.
    return (
        <ScreenWrapper testID="WorkspaceInitialPage" style={styles.bgTransparent}>
            <PageAccessGuard>
                <HeaderWithBackButton
                    title={policy?.name}
                    shouldShowBorderBottom={false}
                    style={!isSmallScreenWidth && [styles.gap3, styles.pt2]}
                    onBackButtonPress={() => Navigation.goBack(ROUTES.WORKSPACES_LIST)}
                />
                <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                    {entries.map(({screen, route, label, icon, countOf}) => (
                        <MenuItem
                            key={screen}
                            icon={icon}
                            title={translate(label)}
                            rightLabel={policy && countOf ? String(countOf(policy)) : undefined}
                            focused={!isSmallScreenWidth && screen === currentScreen}
                            disabled={isPendingDeletePolicy(policy)}
                            wrapperStyle={!isSmallScreenWidth && styles.mnh40}
                            onPress={() => Navigation.navigate(route.getRoute(policyID))}
                        />
                    ))}
                </ScrollView>
            </PageAccessGuard>
        </ScreenWrapper>
    );
}
