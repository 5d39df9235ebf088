import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

/** The chat in which one goes on that was made up here. Whoever holds an ID over a wait, as while files are looked at, asks for it. */
export const getContinuation = (reportID: string | undefined) => Lodex.getCached(LODEXKEYS.CONTINUED_CHATS)?.[reportID ?? ''];
