/*
 * Joins the workspace's members with their employee records at the ride service, and derives from
 * the status what the pages ask about each. The pages that work on the connection spread the
 * shared `access` object, which blocks them when there is no connection or when the address names
 * another integration.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {useMemberChoices} from '../common/useMemberChoices';

const {NAME, UBER_EMPLOYEE_STATUS: STATUS} = CONST.POLICY.RECEIPT_PARTNERS;

/** The ride service of the address's workspace, and the members with their standing there. */
export function useReceiptPartner() {
    const {params, policyID, policy} = useWorkspace();
    const partner = policy?.receiptPartners?.uber;
    const isConnected = !!partner?.enabled;
    const members = useMemberChoices(policy).map((member) => {
        // Records are keyed by login. A member without one gets NONE and so can be invited, while
        // a status such as LINKED leaves both flags false.
        const {status = STATUS.NONE, pendingAction, errors} = partner?.employees?.[member.login] ?? {};
        return {
            ...member,
            status,
            pendingAction,
            errors,
            canBeInvited: status === STATUS.NONE || status === STATUS.DELETED,
            isInvited: status === STATUS.CREATED || status === STATUS.INVITED,
        };
    });
    return {
        policyID,
        partner,
        isConnected,
        members,

        /** What the panes ask for. */
        access: {
            featureName: 'receiptPartners',
            shouldBeBlocked: !isConnected || params.integration !== NAME.UBER,
            backButtonRoute: ROUTES.WORKSPACE_RECEIPT_PARTNERS.getRoute(policyID),
        } as const,
    };
}
