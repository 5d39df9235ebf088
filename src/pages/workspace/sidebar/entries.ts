/*
 * Declares the sidebar of a workspace as data, one entry for each page, which the menu filters and
 * draws in the given order. Overview, members, reports and more features name no feature, so no
 * switch can hide them from an admin. The others appear once their feature is enabled. To add a
 * page, place its entry where its row should stand.
 */
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import type {PlainTranslationPath} from '@src/languages/types';
import type {PolicyFeatureName} from '@src/types/lodex/workspaces/Policy';

/**
 * One row of the sidebar. Leaving out `feature` removes the feature check only: the menu still
 * limits those who are not admins to the overview page.
 */
interface Entry {
    /**
     * Used as the React key and compared with the current, the new and the failing screens, so it
     * must be unique in the list and equal to the name the navigator uses.
     */
    screen: string;
    /**
     * Any route that can be built from a policy id alone fits. It must open the same page that
     * `screen` names, because the row is focused by screen but navigates by route. The two names
     * may differ: `WORKSPACE.PROFILE` goes with `ROUTES.WORKSPACE_OVERVIEW`.
     */
    route: {getRoute: (policyID: string) => string};
    /**
     * A translation path rather than finished text, so the menu translates it when it renders and
     * follows the user's language.
     */
    label: PlainTranslationPath;
    icon: ImageAsset;

    /** Without it the page is always there. */
    feature?: PolicyFeatureName;
}

/**
 * Screen names are mostly flat, but accounting is a group of its own, so its entry points at
 * `ACCOUNTING.ROOT`.
 */
const {WORKSPACE} = SCREENS;

/** The pages of a workspace, in the order of its sidebar. */
export const ENTRIES: readonly Entry[] = [
    {screen: WORKSPACE.PROFILE, route: ROUTES.WORKSPACE_OVERVIEW, label: 'workspace.common.profile', icon: icons.home},
    {screen: WORKSPACE.MEMBERS, route: ROUTES.WORKSPACE_MEMBERS, label: 'workspace.common.members', icon: icons.users},
    {screen: WORKSPACE.REPORTS, route: ROUTES.WORKSPACE_REPORTS, label: 'workspace.common.reports', icon: icons.report},
    {
        screen: WORKSPACE.CATEGORIES,
        route: ROUTES.WORKSPACE_CATEGORIES,
        label: 'workspace.common.categories',
        icon: icons.folder,
        feature: 'areCategoriesEnabled',
    },
    {screen: WORKSPACE.TAGS, route: ROUTES.WORKSPACE_TAGS, label: 'workspace.common.tags', icon: icons.tag, feature: 'areTagsEnabled'},
    {screen: WORKSPACE.TAXES, route: ROUTES.WORKSPACE_TAXES, label: 'workspace.common.taxes', icon: icons.tax, feature: 'tax'},
    {
        screen: WORKSPACE.WORKFLOWS,
        route: ROUTES.WORKSPACE_WORKFLOWS,
        label: 'workspace.common.workflows',
        icon: icons.workflow,
        feature: 'areWorkflowsEnabled',
    },
    {
        screen: WORKSPACE.RULES,
        route: ROUTES.WORKSPACE_RULES,
        label: 'workspace.common.rules',
        icon: icons.rules,
        feature: 'areRulesEnabled',
    },
    {
        screen: WORKSPACE.TALLIVO_CARD,
        route: ROUTES.WORKSPACE_TALLIVO_CARD,
        label: 'workspace.moreFeatures.tallivoCard.title',
        icon: icons['tallivo-card-icon'],
        feature: 'areTallivoCardsEnabled',
    },
    {
        screen: WORKSPACE.COMPANY_CARDS,
        route: ROUTES.WORKSPACE_COMPANY_CARDS,
        label: 'workspace.common.companyCards',
        icon: icons['credit-card'],
        feature: 'areCompanyCardsEnabled',
    },
    {
        screen: WORKSPACE.DISTANCE_RATES,
        route: ROUTES.WORKSPACE_DISTANCE_RATES,
        label: 'workspace.common.distanceRates',
        icon: icons.distance,
        feature: 'areDistanceRatesEnabled',
    },
    {
        screen: WORKSPACE.PER_DIEM,
        route: ROUTES.WORKSPACE_PER_DIEM,
        label: 'workspace.moreFeatures.perDiem.title',
        icon: icons['per-diem'],
        feature: 'arePerDiemRatesEnabled',
    },
    {
        screen: WORKSPACE.INVOICES,
        route: ROUTES.WORKSPACE_INVOICES,
        label: 'workspace.common.invoices',
        icon: icons.invoice,
        feature: 'areInvoicesEnabled',
    },
    {
        screen: WORKSPACE.ACCOUNTING.ROOT,
        route: ROUTES.POLICY_ACCOUNTING,
        label: 'workspace.common.accounting',
        icon: icons.sync,
        feature: 'areConnectionsEnabled',
    },
    {
        screen: WORKSPACE.RECEIPT_PARTNERS,
        route: ROUTES.WORKSPACE_RECEIPT_PARTNERS,
        label: 'workspace.moreFeatures.receiptPartners.title',
        icon: icons.receipt,
        feature: 'receiptPartners',
    },
    {screen: WORKSPACE.MORE_FEATURES, route: ROUTES.WORKSPACE_MORE_FEATURES, label: 'workspace.common.moreFeatures', icon: icons.features},
];
