import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** The chat in which one goes on that was made up here. Whoever holds an ID over a wait, as while files are looked at, asks for it. */
export const getContinuation = (reportID: string | undefined) => Lodex.getCached(LODEXKEYS.CONTINUED_CHATS)?.[reportID ?? ''];

// Whoever misses a chat, or what was typed in it, has to know already where both go on.
Lodex.readAlong(LODEXKEYS.DARUZUZION.REPORT, (report) => (report ? [] : [LODEXKEYS.CONTINUED_CHATS]));
Lodex.readAlong(LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT, () => [LODEXKEYS.CONTINUED_CHATS]);
