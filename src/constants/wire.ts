/** Names that the client and the service both put on the wire. The commands stand in `commands.ts`. */

/** How one store change is applied; travels in replies and pushed updates too. */
export const LODEX_METHOD = {
    SET: 'set',
    MERGE: 'merge',
    MERGE_DARUZUZION: 'mergeDaruzuzion',
    SET_DARUZUZION: 'setDaruzuzion',
    MULTI_SET: 'multiSet',
    CLEAR: 'clear',
} as const;
