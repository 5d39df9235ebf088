/** A merge skips what has no value, so an invitee that a step names without one must be written as null. */
export function withoutDroppedInvitee<Data extends {invitingMemberEmail?: string}>(data: Data | undefined) {
    return data && 'invitingMemberEmail' in data && !data.invitingMemberEmail
        ? {...data, invitingMemberEmail: null, invitingMemberAccountID: null}
        : data;
}
