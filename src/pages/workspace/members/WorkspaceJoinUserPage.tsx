/*
 * Shows a loading indicator while it works out whether the visitor already belongs to the
 * workspace, then leaves by itself. The effect waits for enough data and for navigation to be
 * ready, and then calls the event handler, which sends a join request if needed and redirects. A
 * ref makes that happen once per mounted page.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {inviteMemberToWorkspace} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {isPendingDeletePolicy} from '@src/libs/workspaces/PolicyUtils';

/** Where an invitation link leads: members go to the workspace, everybody else joins it or asks to. */
export default function WorkspaceJoinUserPage() {
    const {params, policyID, policy, isLoadingPolicy} = useWorkspace();
    const {isOffline} = useNetwork();
    const [isLoadingReportData = true] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    // An absent policy proves nothing while report data may still arrive, so the page waits for
    // it. Offline it stops waiting: with no policy, loading true and no network, this is true and
    // the visitor is treated as a non-member.
    const isKnown = !isLoadingPolicy && (!!policy || !isLoadingReportData || isOffline);

    // What is known may be asked for anew before the page has closed
    const hasGoneOn = useRef(false);
    // An effect event reads the policy of the latest render, so the effect needn't list it as a
    // dependency and run again at each policy change.
    const goOn = useEffectEvent(() => {
        if (hasGoneOn.current) {
            return;
        }
        hasGoneOn.current = true;
        // A policy alone isn't membership: it may be there while the join request is pending or
        // while the workspace is being deleted.
        const isMember = !!policy && !policy.isJoinRequestPending && !isPendingDeletePolicy(policy);
        if (!isMember) {
            inviteMemberToWorkspace(policyID, params.email ?? '');
        }
        Navigation.dismissModal();
        Navigation.setNavigationActionToMicrotaskQueue(() =>
            Navigation.navigate(isMember ? ROUTES.WORKSPACE_INITIAL.getRoute(policyID) : ROUTES.WORKSPACES_LIST),
        );
    });

    useEffect(() => {
        // Each run has its own flag, which the cleanup lowers, so a promise that settles after
        // unmounting or after a change of isKnown does nothing.
        let isWanted = isKnown;
        void Navigation.isNavigationReady().then(() => isWanted && goOn());
        return () => {
            isWanted = false;
        };
    }, [isKnown]);

    return (
        <ScreenWrapper testID="WorkspaceJoinUserPage">
            <FullScreenLoadingIndicator />
        </ScreenWrapper>
    );
}
