import type {Errors} from '../OfflineFeedback';

/** A request to join a workspace. */
export interface PolicyJoinMember {
    policyID: string;
    /** Whose invitation link was used. */
    inviterEmail?: string;
    errors?: Errors | null;
}

/** A workspace of the user's own domain. */
export interface JoinablePolicy {
    policyID: string;
    policyOwner: string;
    policyName: string;
    employeeCount: number;
    /** Joining needs nobody's consent. */
    automaticJoiningEnabled: boolean;
}

/** A request whose outcome a screen waits for. */
export interface RequestState {
    loading?: boolean;
    errors?: Errors | null;
}
