import {NavigationRouteContext} from '@react-navigation/core';
import {use} from 'react';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import type {RouteValue} from '@src/constants/navigation/route';
import type {codePanes} from '@src/constants/navigation/workspaceLists';
import ROUTES from '@src/constants/ROUTES';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';

type CodePane = keyof typeof codePanes;

const LISTS = {
    WORKSPACE: {CATEGORIES: ROUTES.WORKSPACE_CATEGORIES, TAGS: ROUTES.WORKSPACE_TAGS},
    SETTINGS: {CATEGORIES: ROUTES.SETTINGS_CATEGORIES_ROOT, TAGS: ROUTES.SETTINGS_TAGS_ROOT},
};

/** Leads from pane to pane of the same variant: the workspace's own, or those over an expense, which hand on the way back to it. */
export function useCodeRoutes() {
    const screen = use(NavigationRouteContext)?.name ?? '';
    const {policyID, params} = useWorkspace();
    const variant = /^settings_/i.test(screen) ? 'SETTINGS' : 'WORKSPACE';
    const isOverExpense = variant === 'SETTINGS';
    const backTo = isOverExpense ? params.backTo : undefined;
    return {
        isOverExpense,
        backTo,
        pane: screen.slice(variant.length + 1) as CodePane,
        getListRoute: (list: 'CATEGORIES' | 'TAGS') => LISTS[variant][list].getRoute(policyID, backTo),
        /** Takes the parameters of the pane's address that follow the workspace. */
        routeTo: (pane: CodePane, ...values: RouteValue[]) => {
            const {getRoute} = ROUTES[`${variant}_${pane}`] as {getRoute: (...all: RouteValue[]) => string};
            return getUrlWithBackToParam(getRoute(policyID, ...values), backTo);
        },
    };
}
