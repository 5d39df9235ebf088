/*
 * Returns a function that prepares the stored state for assigning a card and then opens the assign
 * page. It first turns away delegates, missing feeds and offline use, then works out a likely
 * assignee and the step to begin with. A bank connection that has run out leads to the connection
 * step in place of the first open question.
 */
import {use} from 'react';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useDefaultBankCountry, useFeed} from '@src/hooks/cards/useFeed';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {clearAddNewCardFlow, setAddNewCompanyCardStepAndData} from '@src/libs/actions/cards/companyCardFeeds';
import {clearAssignCardStepAndData, setAssignCardStepAndData} from '@src/libs/actions/cards/companyCards';
import {importPlaidAccounts} from '@src/libs/actions/payments/PlaidActions';
import {getConnectionStep, getDataForAssignee, getOpenStep} from '@src/libs/cards/assignSteps';
import {getDomainNameForPolicy, getPlaidInstitutionId, isFileBasedFeed, needsBankReconnection} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {isDeletedPolicyEmployee} from '@src/libs/workspaces/PolicyUtils';

/** Gives what begins the assigning of a card of the selected feed, at the first question that is open. */
export function useAssignCard(policyID: string) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {tell} = useConfirmModal();
    const {isActingAsDelegate, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    const {policy} = useWorkspace(policyID);
    const {feed, entry, signIn, unassigned} = useFeed(policyID);
    const selectedCountry = useDefaultBankCountry(policyID);

    // With a holder, their login is taken as the assignee and `backTo` goes into the route.
    // Without one, the assignee may follow from the member list.
    return (holder?: {login: string; backTo: string}) => {
        if (isActingAsDelegate) {
            showDelegateNoAccessModal();
            return;
        }
        if (!entry) {
            return;
        }
        // File-based feeds go on offline, as do any feeds while there is a connection.
        if (isOffline && !isFileBasedFeed(feed)) {
            tell({title: translate('common.youAppearToBeOffline'), prompt: translate('common.thisFeatureRequiresInternet')});
            return;
        }
        const hasRunOut = needsBankReconnection(signIn);
        // Skipped when the connection has run out. The result isn't used, so the flow goes on
        // without it.
        if (!hasRunOut && entry.plaidAccessToken) {
            importPlaidAccounts(
                '',
                feed,
                '',
                entry.country ?? '',
                getDomainNameForPolicy(policyID),
                '',
                undefined,
                undefined,
                entry.plaidAccessToken,
            );
        }
        const members = Object.entries(policy?.employeeList ?? {}).filter(([, member]) => !isDeletedPolicyEmployee(member, isOffline));
        // A workspace with exactly one remaining member needs no question about whom the card is
        // for. Three entries of which two count as deleted give that one login, while two
        // remaining members give undefined.
        const email = holder?.login ?? (members.length === 1 ? members[0]?.[0] : undefined);
        // Without an e-mail address the spread adds nothing, and `data` has just the bank name for
        // `getOpenStep` to judge by.
        const data = {bankName: feed, ...(email && getDataForAssignee(email, unassigned))};

        // Both clearing calls come before the calls that fill the same flow. The other way round,
        // they would wipe what had just been stored.
        clearAddNewCardFlow();
        if (hasRunOut && getPlaidInstitutionId(feed)) {
            setAddNewCompanyCardStepAndData({data: {selectedCountry}});
        }
        clearAssignCardStepAndData();
        setAssignCardStepAndData({data, currentStep: hasRunOut ? getConnectionStep(feed) : getOpenStep(data)});
        // Handed over as a callback once the step and its data have been set, since the page it
        // opens belongs to that flow.
        Navigation.setNavigationActionToMicrotaskQueue(() =>
            Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD.getRoute(policyID, feed, holder?.backTo)),
        );
    };
}
