/*
 * Shows the user's workspaces as a sorted list and offers the actions on each. The page reads the
 * stored policies, filters and sorts them while rendering, and works out for each one the flags
 * and the menu that WorkspaceRow merely draws. Leaving and deleting go through `ask` from
 * useWorkspaceExit, whose `dialog` is rendered at the end of the page. The ID of a fresh copy
 * comes from the store: it lights up the matching row until an effect here clears it. Refused
 * joins, company workspaces and domains surround the list as components of their own.
 */
import {useEffect} from 'react';
import {LottieAnimations} from '@src/assets/animations';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ErrorMessageRow} from '@src/components/feedback/ErrorMessageRow';
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {TableListItemSkeleton} from '@src/components/feedback/Skeletons';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {AnimationView} from '@src/components/media/AnimationView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {saveNameValuePair} from '@src/libs/actions/people/saveNameValuePair';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import {clearJoinErrors, setDuplicateWorkspaceData} from '@src/libs/actions/workspaces';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {hasPolicyError, isPolicyAdmin, isPolicyOwner, shouldShowPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {useWorkspaceExit} from '../common/useWorkspaceExit';
import {canTakeOver, startOwnerChange} from '../ownerChange/ownerChange';
import {CompanyWorkspaces} from './CompanyWorkspaces';
import {DomainList} from './DomainList';
import {ColumnHeads, WorkspaceRow} from './WorkspaceRow';

/**
 * In milliseconds, so a new copy stays marked for five seconds.
 */
const HIGHLIGHT_TIME = 5000;

/**
 * Wrapped once for the whole module, because the header's button and the one in the empty list
 * share it. The two don't appear together: the first needs at least one workspace, the second
 * needs none.
 */
const createWorkspace = runIfActionAllowed(() => Navigation.navigate(ROUTES.WORKSPACE_NEW));

/** What a list without workspaces says, and the way to the first one. */
function NoWorkspaces({canCreate}: {canCreate: boolean}) {
    // The texts show in any case; canCreate decides only about the button, so somebody who may not
    // create workspaces gets the explanation without a way to start one.
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={styles.blockingViewContainer}>
            <AnimationView source={LottieAnimations.WorkspacePlanet} autoPlay />
            <Text role="heading" aria-level={2} style={styles.notFoundTextHeader}>
                {translate('workspace.emptyWorkspace.title')}
            </Text>
            <Text style={[styles.textSupporting, styles.textAlignCenter, {maxWidth: 320}]}>
                {translate('workspace.emptyWorkspace.subtitle')}
            </Text>
            {canCreate && <Button success style={styles.mt4} text={translate('workspace.new.newWorkspace')} onPress={createWorkspace} />}
        </View>
    );
}

/** Says that the user could not join a workspace, which has no row of its own here. */
function RefusedJoins() {
    const styles = useThemeStyles();
    const [joins] = useLodex(LODEXKEYS.DARUZUZION.POLICY_JOIN_MEMBER);
    // Keeps the policy IDs of the joins that carry errors. Of two joins, one with errors for P1
    // and one without for P2, only ['P1'] remains. However many there are, they share one message,
    // and closing it clears the errors of all the collected IDs in one go.
    const refused = Object.values(joins ?? {}).flatMap((join) => (join?.errors ? [join.policyID] : []));
    return (
        refused.length > 0 && (
            <ErrorMessageRow
                errors={errorWithTranslationKey('workspace.people.error.genericAdd')}
                errorRowStyles={[styles.ph5, styles.mb2]}
                onClose={() => clearJoinErrors(refused)}
            />
        )
    );
}

/** All workspaces that the user belongs to or wants to join. */
export default function WorkspacesListPage() {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {accountID, email = ''} = useCurrentUserPersonalDetails();
    const [allPolicies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const [defaultPolicyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    // Counts as loading until the store has a value, so that the first render doesn't claim that
    // there are no workspaces.
    const [isLoadingReportData = true] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    const {preferredPolicyID, isRestrictedToPreferredPolicy, isRestrictedPolicyCreation} = useRestrictedPrimaryPolicy();
    const [syncs] = useLodex(LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS);
    // Only the ID is selected, since that is all the effect and the comparison with each row need.
    const [copyID] = useLodex(LODEXKEYS.DUPLICATE_WORKSPACE, {selector: (copy) => copy?.policyID});
    const {ask, dialog} = useWorkspaceExit();

    // A new copy lights up once
    useEffect(() => {
        // Clearing the stored data makes copyID undefined, which ends the highlight. The effect
        // then runs again, sets no timer, and nothing further happens.
        const timer = copyID ? setTimeout(() => setDuplicateWorkspaceData(null), HIGHLIGHT_TIME) : undefined;
        // Runs before the next copyID is handled and when the page unmounts. Without it, the timer
        // of a first copy would cut short the highlight of a second one made three seconds later,
        // leaving it two seconds instead of five. Clearing an undefined timer does nothing.
        return () => clearTimeout(timer);
    }, [copyID]);

    // Empty entries and policies that shouldShowPolicy turns down are dropped by returning an
    // empty array to flatMap. toSorted returns a new array, and localeCompare from useLocalize
    // puts the names in order.
    const policies = Object.values(allPolicies ?? {})
        .flatMap((policy) => (policy && shouldShowPolicy(policy, true, email) ? [policy] : []))
        .toSorted((one, other) => localeCompare(one.name, other.name));
    // The skeleton needs all three conditions. Workspaces already stored are shown at once even
    // while data is loading, and an offline user gets the empty list instead of a skeleton that
    // might never end.
    const isLoading = policies.length === 0 && isLoadingReportData && !isOffline;
    const canCreate = !isRestrictedPolicyCreation;
    // True once the user is in a workspace that somebody else owns. Owned workspaces and pending
    // requests don't count: with two owned and one requested this is false, so CompanyWorkspaces
    // is still offered below, unless the user is restricted to a preferred policy.
    const hasJoined = policies.some((policy) => !isPolicyOwner(policy, accountID) && !policy.isJoinRequestPending);
    // The narrow layout starts at the workspace's initial screen, the wide one goes straight to
    // the overview. A press on the row and the first menu item share this function, so both lead
    // to the same place.
    const open = (policy: Policy) =>
        Navigation.navigate((shouldUseNarrowLayout ? ROUTES.WORKSPACE_INITIAL : ROUTES.WORKSPACE_OVERVIEW).getRoute(policy.id));

    // Builds the menu anew for each row. Each condition spreads either one item or nothing into
    // the array, so the order written here is the order shown. An owner of the default workspace,
    // for instance, finds no item for leaving or for setting the default, but does find the one
    // for deleting.
    const getMenuItems = (policy: Policy): PopoverMenuItem[] => {
        const isOwner = isPolicyOwner(policy, accountID);
        // The workspace to which the user is restricted can't be left from this menu. Any other
        // one still can, unless the user owns it.
        const isPrescribed = isRestrictedToPreferredPolicy && policy.id === preferredPolicyID;
        const isDefault = policy.id === defaultPolicyID;
        return [
            {text: translate('workspace.common.goToWorkspace'), icon: icons.building, onSelected: () => open(policy)},
            ...(isOwner || isPrescribed
                ? []
                : [
                      {
                          text: translate('common.leave'),
                          icon: icons.exit,
                          shouldCallAfterModalHide: true,
                          onSelected: runIfActionAllowed(() => ask('leave', policy)),
                      },
                  ]),
            ...(consult(() => isPolicyAdmin(policy, email)) && canCreate
                ? [
                      {
                          text: translate('workspace.common.duplicateWorkspace'),
                          icon: icons.copy,
                          // Offered only to admins who may also create workspaces, since a copy is
                          // a new workspace.
                          onSelected: () => Navigation.navigate(ROUTES.WORKSPACE_DUPLICATE.getRoute(policy.id)),
                      },
                  ]
                : []),
            ...(isDefault || policy.isJoinRequestPending || isRestrictedToPreferredPolicy
                ? []
                : [
                      {
                          text: translate('workspace.common.setAsDefault'),
                          icon: icons.star,
                          // The ID of the default so far goes along as the third argument, with an
                          // empty string when there is none.
                          onSelected: () => saveNameValuePair(LODEXKEYS.NVP_ACTIVE_POLICY_ID, policy.id, defaultPolicyID ?? ''),
                      },
                  ]),
            ...(isOwner
                ? [
                      {
                          text: translate('workspace.common.delete'),
                          icon: icons.trashcan,
                          shouldCallAfterModalHide: true,
                          // Like the item for leaving, this one sets shouldCallAfterModalHide, so
                          // that the question comes up after the menu has closed and the two
                          // layers don't overlap.
                          onSelected: () => ask('delete', policy),
                      },
                  ]
                : []),
            ...(canTakeOver(policy, email)
                ? [
                      {
                          text: translate('workspace.people.transferOwner'),
                          icon: icons.transfer,
                          // The list's own route is passed along with the policy. Whether the item
                          // appears is left to canTakeOver, independent of the ownership check
                          // above.
                          onSelected: () => startOwnerChange(policy, ROUTES.WORKSPACES_LIST),
                      },
                  ]
                : []),
        ];
    };
    // Either the skeleton or the scrolling list is shown, while the header and the exit dialog
    // stand outside that choice and stay mounted through it. Rows are keyed by policy ID, so each
    // keeps its state when the sorting changes. The headings appear only in the wide layout and
    // only above at least one row.
    return (
        // The tab bar stays within reach of the keys, also where it lies below
        <ScreenWrapper testID="WorkspacesListPage" focusTrapSettings={{active: false}} shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={translate('common.workspaces')} shouldShowBackButton={false}>
                {canCreate && policies.length > 0 && (
                    <Button success icon={icons.plus} text={translate('workspace.new.newWorkspace')} onPress={createWorkspace} />
                )}
            </HeaderWithBackButton>
            {isLoading && <TableListItemSkeleton gradientOpacityEnabled />}
            {!isLoading && (
                <ScrollView style={styles.flex1} contentContainerStyle={[styles.flexGrow1, styles.pv2]} addBottomSafeAreaPadding>
                    <RefusedJoins />
                    {policies.length === 0 ? <NoWorkspaces canCreate={canCreate} /> : !shouldUseNarrowLayout && <ColumnHeads />}
                    <View role="list" accessibilityLabel={translate('common.workspaces')}>
                        {policies.map((policy) => (
                            <FaultBoundary key={policy.id} subject={policy}>
                                <WorkspaceRow
                                    policy={policy}
                                    isDefault={policy.id === defaultPolicyID}
                                    hasError={
                                        consult(() => isPolicyAdmin(policy, email)) &&
                                        hasPolicyError(
                                            policy,
                                            syncs?.[`${LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS}${policy.id}`],
                                        )
                                    }
                                    isNew={policy.id === copyID}
                                    menuItems={getMenuItems(policy)}
                                    onPress={() => open(policy)}
                                />
                            </FaultBoundary>
                        ))}
                    </View>
                    {!isRestrictedToPreferredPolicy && !hasJoined && <CompanyWorkspaces listedIDs={policies.map(({id}) => id)} />}
                    <DomainList />
                </ScrollView>
            )}
            {dialog}
        </ScreenWrapper>
    );
}
