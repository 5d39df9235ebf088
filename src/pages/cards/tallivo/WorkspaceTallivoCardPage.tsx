/*
 * Decides between two views of a workspace's card programme: the list of cards once a settlement
 * account is set, and an introduction until then. For admins it also requests the data, on
 * opening, whenever the workspace or fund changes, and again after a reconnect.
 */
import {useEffect} from 'react';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {openPolicyTallivoCardsPage} from '@src/libs/actions/workspaces/pageReads';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import {CARD_ACCESS, useCardProgramme} from './useCardProgramme';
import {WorkspaceTallivoCardListPage} from './WorkspaceTallivoCardListPage';
import {WorkspaceTallivoCardPageEmptyState} from './WorkspaceTallivoCardPageEmptyState';

/** The cards that a workspace has issued, or how it comes to issue some. */
export default function WorkspaceTallivoCardPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policy, policyID, fundID, settings} = useCardProgramme();
    const isAdmin = consult(() => isPolicyAdmin(policy));
    const refresh = () => isAdmin && openPolicyTallivoCardsPage(policyID, fundID);
    // Coming back online changes none of the effect's dependencies, so the reconnect needs this
    // request of its own.
    const {isOffline} = useNetwork({onReconnect: refresh});
    useEffect(() => {
        if (isAdmin) {
            openPolicyTallivoCardsPage(policyID, fundID);
        }
    }, [isAdmin, policyID, fundID]);

    const frame = {...CARD_ACCESS, testID: 'WorkspaceTallivoCardPage', title: translate('workspace.moreFeatures.tallivoCard.title')};
    if (settings?.paymentBankAccountID) {
        return <WorkspaceTallivoCardListPage {...frame} />;
    }
    // Offline the loading state is skipped, as settings that are absent would otherwise keep it up
    // until the connection returns.
    return (
        <WorkspacePage {...frame} isLoading={!isOffline && (!settings || !!settings.isLoading)} shouldUseScrollView>
            <WorkspaceTallivoCardPageEmptyState />
        </WorkspacePage>
    );
}
