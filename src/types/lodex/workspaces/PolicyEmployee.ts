import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {OfflineFeedback} from '../OfflineFeedback';

export type PolicyRole = ValueOf<typeof CONST.POLICY.ROLE>;

/** A member of a workspace. */
export interface PolicyEmployee extends OfflineFeedback {
    email?: string;
    role?: PolicyRole;
    /** Login of the member's approver. */
    submitsTo?: string;
    /** Who gets the reports that this member has approved. */
    forwardsTo?: string;
    /** Above this amount, reports that this member has approved go to somebody else. */
    approvalLimit?: number | null;
    overLimitForwardsTo?: string;
    /** The two custom fields. */
    customField1?: string;
    customField2?: string;
}

/** By login. */
export type PolicyEmployeeList = Record<string, PolicyEmployee>;
