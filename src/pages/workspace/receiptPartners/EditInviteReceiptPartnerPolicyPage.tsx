/*
 * Lists the workspace's members with their standing at the ride service, narrowed down by a tab.
 * The hook supplies the members, the page keeps the chosen tab as its own state, and Standing
 * fills the last cell with either a badge or a button that invites that one login. Errors are
 * dismissed by the member's login.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Badge} from '@src/components/controls/Badge';
import {Button} from '@src/components/controls/Button';
import {TabSelector} from '@src/components/controls/TabSelector';
import type {EmptyState} from '@src/components/feedback/EmptyStateComponent';
import {WorkspaceTable} from '@src/components/workspaces/WorkspaceTable';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearReceiptPartnerInvitationError, inviteWorkspaceEmployeesToUber} from '@src/libs/actions/workspaces';
import {hasErrors} from '@src/libs/basics/hasErrors';
import {useReceiptPartner} from './useReceiptPartner';

const {LINKED, LINKED_PENDING_APPROVAL, SUSPENDED} = CONST.POLICY.RECEIPT_PARTNERS.UBER_EMPLOYEE_STATUS;
const TABS = ['all', 'linked', 'outstanding'] as const;
const BUTTON_WIDTH = 88;

type Member = ReturnType<typeof useReceiptPartner>['members'][number];

/**
 * Three statuses are shown as a badge, and only LINKED gets the success look. Any other status
 * gives a button, which reads "invite" for a member who can be invited and "resend" for one who
 * can't, such as a member already invited. Both labels make the same call.
 */
function Standing({member: {status, login, canBeInvited, errors}, policyID}: {member: Member; policyID: string}) {
    const {translate} = useLocalize();
    // Holds for as long as this cell stays mounted. It has to stand above the early return, since
    // hooks must run in the same order on every render. The checkmark appears on the press itself,
    // without waiting for an answer, and goes away if the member then has errors.
    const [wasPressed, setWasPressed] = useState(false);
    if (status === LINKED || status === LINKED_PENDING_APPROVAL || status === SUSPENDED) {
        return <Badge success={status === LINKED} text={translate(`workspace.receiptPartners.uber.status.${status}`)} />;
    }
    return (
        <Button
            small
            success={canBeInvited}
            icon={wasPressed && !hasErrors({errors}) ? icons.checkmark : undefined}
            style={{minWidth: BUTTON_WIDTH}}
            text={translate(`workspace.receiptPartners.uber.status.${canBeInvited ? 'invite' : 'resend'}`)}
            onPress={() => {
                setWasPressed(true);
                inviteWorkspaceEmployeesToUber(policyID, [login]);
            }}
        />
    );
}

/** Where each member stands with the ride service. */
export default function EditInviteReceiptPartnerPolicyPage() {
    const {translate} = useLocalize();
    const {policyID, members, access} = useReceiptPartner();
    const [tab, setTab] = useState<(typeof TABS)[number]>('all');
    // Whoever can be invited or is already invited counts as outstanding, and the others count as
    // linked. On 'outstanding' the left side is true and keeps members whose right side is true;
    // on 'linked' it's false and keeps those whose right side is false. A suspended member has
    // neither flag, so they appear under 'linked'.
    const rows = members.filter(({canBeInvited, isInvited}) => tab === 'all' || (tab === 'outstanding') === (canBeInvited || isInvited));
    const emptyState: EmptyState =
        tab === 'outstanding'
            ? {
                  headerMedia: 'PinkCar',
                  title: translate('workspace.receiptPartners.uber.emptyContent.title'),
                  subtitle: translate('workspace.receiptPartners.uber.emptyContent.subtitle'),
              }
            : {headerMedia: 'Members', title: translate('workflowsPage.emptyContent.title')};

    return (
        <WorkspaceTable<Member>
            isPane
            testID="EditInviteReceiptPartnerPolicyPage"
            title={translate('workspace.receiptPartners.uber.manageInvites')}
            {...access}
            rows={rows}
            firstColumnTitle={translate('common.member')}
            columns={[
                {
                    title: translate('common.status'),
                    width: BUTTON_WIDTH,
                    isAtEnd: true,
                    render: (member) => <Standing member={member} policyID={policyID} />,
                },
            ]}
            findLabel={translate('workspace.people.findMember')}
            emptyState={emptyState}
            onDismissError={({login}) => clearReceiptPartnerInvitationError(policyID, login)}
        >
            <TabSelector
                tabs={TABS.map((name) => ({name, title: translate(`workspace.receiptPartners.uber.${name}`)}))}
                selectedTab={tab}
                onSelect={setTab}
            />
        </WorkspaceTable>
    );
}
