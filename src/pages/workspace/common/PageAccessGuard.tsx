/*
 * Decides what stands in place of a workspace page: a loading indicator, a notice that the user is
 * not authorized, a not-found view or the page itself. The checks run in that order, on the policy
 * from `useWorkspace` and the user's email. A switched-off feature is handled apart from them, by
 * an effect that navigates back to the workspace's overview while the render goes on.
 */
import {useEffect} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import type {FullPageNotFoundViewProps} from '@src/components/feedback/FullPageNotFoundView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {isPaidGroupPolicy, isPolicyAccessible, isPolicyAdmin, isPolicyFeatureEnabled} from '@src/libs/workspaces/PolicyUtils';
import {variables} from '@src/styles';
import type {PolicyFeatureName} from '@src/types/lodex/Policy';
import {useWorkspace} from './useWorkspace';

const {ADMIN, PAID} = CONST.POLICY.ACCESS_VARIANTS;

export interface PageAccessGuardProps {
    /** What the page asks of the workspace and the user; all of it. */
    accessVariants?: ReadonlyArray<typeof ADMIN | typeof PAID>;
    /** The feature that the page belongs to. */
    featureName?: PolicyFeatureName;
    /** A reason of the page's own not to show. */
    shouldBeBlocked?: boolean;
    /**
     * Spread over the defaults of the not-found view, so these may replace its link and back
     * button, but not `shouldShow`, which is set after them.
     */
    fullPageNotFoundViewProps?: FullPageNotFoundViewProps;
    children: ReactNode;
}

/** The workspace is the user's, but this page of it is not. */
function NotAuthorized({onGoBack}: {onGoBack: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(['NotFound']);
    return (
        <>
            <HeaderWithBackButton onBackButtonPress={onGoBack} />
            <View style={styles.flex1}>
                <BlockingMessageView
                    icon={illustrations.NotFound}
                    iconWidth={variables.modalTopIconWidth}
                    iconHeight={variables.modalTopIconHeight}
                    title={translate('notFound.notHere')}
                    subtitle={translate('workspace.common.notAuthorized')}
                    linkTranslationKey="workspace.common.goToWorkspaces"
                    onLinkPress={() => Navigation.navigate(ROUTES.WORKSPACES_LIST)}
                />
            </View>
        </>
    );
}

/** Lets somebody see a page of a workspace, or says that there is none for them. */
export function PageAccessGuard({
    accessVariants = [],
    featureName,
    shouldBeBlocked = false,
    fullPageNotFoundViewProps,
    children,
}: PageAccessGuardProps) {
    const {policyID, policy, isLoadingPolicy} = useWorkspace();
    const {email = ''} = useCurrentUserPersonalDetails();
    // Counts as loading until a value is stored, so a fresh start shows the indicator rather than
    // a not-found view.
    const [isLoadingReportData = true] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();

    const isAccessible = isPolicyAccessible(policy, email);
    const isFeatureEnabled = !featureName || isPolicyFeatureEnabled(policy, featureName);
    // Online, the page stays until the service has agreed
    const isSwitchPending = !isOffline && !!featureName && !!policy?.pendingFields?.[featureName];
    // Only the focused page may go back; one lying beneath another would otherwise pop the screen
    // on top. Someone without access stays, since the not-found view answers them.
    const shouldLeave = isAccessible && isFocused && !isFeatureEnabled && !isSwitchPending;
    // Navigating is a side effect and so can't happen during render. The two dependencies keep
    // later renders with the same answer from going back again.
    useEffect(() => {
        if (shouldLeave) {
            void Navigation.isNavigationReady().then(() => Navigation.goBack(ROUTES.WORKSPACE_OVERVIEW.getRoute(policyID)));
        }
    }, [shouldLeave, policyID]);

    // With a policy at hand, the indicator is skipped even if data is still loading. Offline, the
    // report data flag is ignored, since the indicator could otherwise stay until the network
    // returns; the policy's own read still counts.
    if (!policy && (isLoadingPolicy || (isLoadingReportData && !isOffline))) {
        return <FullScreenLoadingIndicator />;
    }
    // One unmet variant is enough to refuse, and an empty list refuses nobody. For [ADMIN, PAID],
    // an admin of an unpaid workspace is refused by the second.
    const isRefused = accessVariants.some((variant) => !(variant === ADMIN ? isPolicyAdmin(policy, email) : isPaidGroupPolicy(policy)));
    // Somebody without access falls through to the not-found view, even if a variant is unmet too.
    if (isAccessible && isRefused) {
        return <NotAuthorized onGoBack={() => Navigation.goBack(ROUTES.WORKSPACE_OVERVIEW.getRoute(policyID))} />;
    }
    return (
        <FullPageNotFoundView
            shouldForceFullScreen={!isAccessible}
            onBackButtonPress={() => Navigation.goBack(ROUTES.WORKSPACES_LIST)}
            linkTranslationKey="workspace.common.goToWorkspaces"
            onLinkPress={() => Navigation.navigate(ROUTES.WORKSPACES_LIST)}
            {...fullPageNotFoundViewProps}
            shouldShow={!isAccessible || shouldBeBlocked}
        >
            {children}
        </FullPageNotFoundView>
    );
}
