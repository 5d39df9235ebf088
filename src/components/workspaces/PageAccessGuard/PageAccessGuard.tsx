import Lodex from '@lodex';
import {NavigationContext, NavigationRouteContext} from '@react-navigation/core';
import {use, useEffect, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import type {FullPageNotFoundViewProps} from '@src/components/feedback/FullPageNotFoundView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useLodex} from '@src/hooks/useLodex';
import {useAccountingConnectionData} from '@src/hooks/workspaces/useAccountingConnectionData';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {openWorkspace} from '@src/libs/actions/workspaces/reads';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    canSendInvoice,
    isPendingDeletePolicy,
    isPolicyAccessible,
    isPolicyFeatureEnabled,
    shouldShowPolicy,
} from '@src/libs/workspaces/PolicyUtils';
import type {Policy, PolicyFeatureName} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import {useRule} from '@src/hooks/useRule';
import {ACCESS_TESTS, isExpenseKind} from './accessVariants';
import type {AccessVariant} from './accessVariants';
import {PageNotFoundFallback} from './PageNotFoundFallback';

/** What must hold for a page to show. The IDs and the kind of expense are those of the address unless given. */
export interface PageAccess {
    /** What the page asks of the workspace and the user; all of it. */
    accessVariants?: readonly AccessVariant[];
    policyID?: string;
    reportID?: string;
    iouType?: string;
    /** The feature that the page belongs to. */
    featureName?: PolicyFeatureName;
    /** The page waits for what the accounting service offers to choose from. */
    needsConnectionData?: boolean;
    /** A reason of the page's own not to show. */
    shouldBeBlocked?: boolean;
    fullPageNotFoundViewProps?: FullPageNotFoundViewProps;
}

export interface GuardedRecords {
    report: Report | undefined;
    policy: Policy | undefined;
    isLoadingReportData: boolean;
}

interface PageAccessGuardProps extends PageAccess {
    children: ReactNode | ((records: GuardedRecords) => ReactNode);
}

/** Leaves the page of a feature that is off. Online, the page stays until the service has agreed. */
function useLeaveWithFeature(policy: Policy | undefined, featureName: PolicyFeatureName | undefined) {
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();
    const isOff = !!policy && !!featureName && !isPolicyFeatureEnabled(policy, featureName);
    const policyID = isOff && isFocused && (isOffline || !policy.pendingFields?.[featureName]) ? policy.id : undefined;
    useEffect(() => {
        if (policyID) {
            void Navigation.isNavigationReady().then(() => Navigation.goBack(ROUTES.WORKSPACE_MORE_FEATURES.getRoute(policyID)));
        }
    }, [policyID]);
    return isOff;
}

/** Whether the page was open before its workspace began to be deleted: it stays until the workspace is gone. */
function useWasOpenBeforeDeletion(policy: Policy | undefined) {
    const [seenID, setSeenID] = useState<string>();
    if (policy && policy.id !== seenID && !isPendingDeletePolicy(policy)) {
        setSeenID(policy.id);
    }
    return policy?.id === seenID;
}

/** Takes the sidebar away from a lost workspace, and brings it back with the workspace. */
function useSidebarRemoval(isDead: boolean) {
    const navigation = use(NavigationContext);
    const wasDead = useRef(false);
    useEffect(() => {
        if (isDead) {
            Navigation.removeScreenFromNavigationState(SCREENS.WORKSPACE.INITIAL);
        } else if (wasDead.current) {
            // With any step of its page the navigator makes itself whole again
            navigation?.setParams({});
        }
        wasDead.current = isDead;
    }, [isDead, navigation]);
}

/** Lets somebody see a page of a workspace, of a report or of a new expense, or says that there is none for them. */
export function PageAccessGuard({accessVariants = [], featureName, needsConnectionData, children, ...page}: PageAccessGuardProps) {
    const named = useWorkspace(page.policyID);
    const {reportID = named.params.reportID, iouType = named.params.iouType} = page;
    const [report] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` : undefined);
    const {policy, isLoadingPolicy} = useWorkspace(named.policyID || (report?.policyID ?? ''));
    const {email: login = ''} = useCurrentUserPersonalDetails();
    const [isLoadingReportData = true] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    const consult = useRule();
    const maySendInvoices =
        iouType === CONST.IOU.TYPE.INVOICE && consult(() => canSendInvoice(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY), login));
    const isReportArchived = useReportIsArchived(reportID);
    const {isRestrictedToPreferredPolicy} = useRestrictedPrimaryPolicy();
    const {isOffline} = useNetwork();
    const wasOpenBeforeDeletion = useWasOpenBeforeDeletion(policy);

    const isNewExpense = isExpenseKind(iouType);
    const isWorkspacePage = !isNewExpense && !reportID;
    const isLoading = !isNewExpense && !policy && (isLoadingPolicy || (isLoadingReportData && !isOffline));
    const isAccessible = isPolicyAccessible(policy, login) && (!isWorkspacePage || shouldShowPolicy(policy, wasOpenBeforeDeletion, login));
    const isLost = !isNewExpense && (!reportID || !!report?.reportID) && !isAccessible;
    const visit = {policy, login, report, iouType, isReportArchived, isRestrictedToPreferredPolicy, maySendInvoices};
    const failedVariant = consult(() => accessVariants.find((variant) => !ACCESS_TESTS[variant](visit)));

    const allowedPolicy = isAccessible && !failedVariant ? policy : undefined;
    const isFeatureOff = useLeaveWithFeature(allowedPolicy, featureName);
    const {isLoadingConnectionData} = useAccountingConnectionData(needsConnectionData ? allowedPolicy : undefined);

    // A workspace that goes while its page is open was deleted or left: there is nothing to fetch
    const [askedID, setAskedID] = useState<string>();
    const [missingID, setMissingID] = useState<string>();
    if (named.policyID !== askedID && !isLoadingPolicy) {
        setAskedID(named.policyID);
        setMissingID(policy ? undefined : named.policyID);
    }
    useEffect(() => {
        if (missingID) {
            openWorkspace(missingID);
        }
    }, [missingID]);

    const isSidebar = use(NavigationRouteContext)?.name === SCREENS.WORKSPACE.INITIAL;
    useSidebarRemoval(isWorkspacePage && isLost && !isSidebar && !isLoadingPolicy && !isLoadingReportData);

    if (isLoading || isLoadingConnectionData) {
        return <FullScreenLoadingIndicator shouldUseGoBackButton={isLoadingConnectionData} />;
    }
    if (isLost || failedVariant || page.shouldBeBlocked) {
        const lacksRole = !isLost && failedVariant === CONST.POLICY.ACCESS_VARIANTS.ADMIN;
        return (
            <PageNotFoundFallback
                policyID={isWorkspacePage ? named.policyID : undefined}
                isWorkspaceLost={isLost}
                shouldForceFullScreen={isLost || isFeatureOff}
                subtitleKey={lacksRole ? 'workspace.common.notAuthorized' : undefined}
                {...page.fullPageNotFoundViewProps}
            />
        );
    }
    return typeof children === 'function' ? children({report, policy, isLoadingReportData}) : children;
}
