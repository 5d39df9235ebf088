/** The steps that find the card's holder. */
import {useEffect, useEffectEvent} from 'react';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {getMemberRows} from '@src/components/workspaces/getMemberRows';
import {WorkspaceInviteMessage} from '@src/components/workspaces/WorkspaceInviteMessage';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useFeed} from '@src/hooks/cards/useFeed';
import {usePeopleSearch} from '@src/hooks/people/usePeopleSearch';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setCardholderInviteDraft} from '@src/libs/actions/cards/tallivoCards';
import {getDataForAssignee} from '@src/libs/cards/assignSteps';
import {AssignProgress, CardsPane} from '../CardsPane';
import {moveTo, STEP} from './flow';
import type {StepProps} from './flow';

function useChooseHolder({policyID, feed, isEditing}: StepProps) {
    const {unassigned} = useFeed(policyID, feed);
    return (email: string) => {
        const known = getDataForAssignee(email, unassigned);
        const next = known.cardNumber ? STEP.TRANSACTION_START_DATE : STEP.CARD;
        moveTo(isEditing ? STEP.CONFIRMATION : next, {...known, invitingMemberEmail: ''});
    };
}

export function AssigneeStep(props: StepProps) {
    const {policyID, data, isEditing, onExit} = props;
    const {translate, localeCompare} = useLocalize();
    const {policy} = useWorkspace(policyID);
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const {searchTerm, setSearchTerm, people, newcomers} = usePeopleSearch(Object.keys(policy?.employeeList ?? {}));
    const choose = useChooseHolder(props);
    const members = getMemberRows({
        policy,
        people: personalDetails,
        searchText: searchTerm,
        selectedLogins: [data.email ?? ''],
        localeCompare,
    });
    const rows = [...members.map((row) => ({...row, isDisabledCheckbox: false})), ...(searchTerm.trim() ? [...people, ...newcomers] : [])];
    return (
        <CardsPane
            testID="AssigneeStep"
            stepIndex={0}
            heading={translate('workspace.companyCards.whoNeedsCardAssigned')}
            onBackButtonPress={isEditing ? () => moveTo(STEP.CONFIRMATION) : onExit}
        >
            <SelectionList
                data={rows}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={data.email}
                shouldShowTextInput
                searchInputOptions={{
                    label: translate('selectionList.nameEmailOrPhoneNumber'),
                    value: searchTerm,
                    onChangeText: setSearchTerm,
                    headerMessage: rows.length === 0 ? translate('common.noResultsFound') : '',
                }}
                shouldSingleExecuteRowSelect
                onSelectRow={({login, accountID}) => {
                    if (policy?.employeeList?.[login]) {
                        choose(login);
                        return;
                    }
                    setCardholderInviteDraft(login, accountID, policyID);
                    moveTo(STEP.INVITE_NEW_MEMBER, {invitingMemberEmail: login, invitingMemberAccountID: accountID}, isEditing);
                }}
                addBottomSafeAreaPadding
            />
        </CardsPane>
    );
}

export function InviteNewMemberStep(props: StepProps) {
    const {policyID, data, isEditing} = props;
    const {invitingMemberEmail: email = ''} = data;
    const {policy} = useWorkspace(policyID);
    const choose = useChooseHolder(props);
    const isMember = !!policy?.employeeList?.[email];
    const skip = useEffectEvent(() => choose(email));
    useEffect(() => {
        if (isMember) {
            skip();
        }
    }, [isMember]);
    return (
        <WorkspaceInviteMessage
            policyID={policyID}
            onBack={() => moveTo(STEP.ASSIGNEE, {invitingMemberEmail: undefined}, isEditing)}
            onInvited={() => choose(email)}
        >
            <AssignProgress stepIndex={0} />
        </WorkspaceInviteMessage>
    );
}
