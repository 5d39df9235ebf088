/**
 * English text for a mention of someone outside the room, with the actions on offer.
 */
export const actionableMentionWhisperOptions = {
    inviteToChat: 'Invite to chat only',
    inviteToSubmitExpense: 'Invite to submit expenses',
    // names is already joined text, so people is passed separately to choose the verb: 2 gives
    // "aren't members", 1 gives "isn't a member".
    notInRoom: ({names, people}: {names: string; people: number}) =>
        `Heads up, ${names} ${people > 1 ? "aren't members" : "isn't a member"} of this room.`,
    nothing: 'Do nothing',
};
