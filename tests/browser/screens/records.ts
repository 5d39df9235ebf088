/** Records of the seed that the screens are opened with. */

export const ILSE_ID = 5101;
export const DOMAIN_ID = 5900;
export const LUMEN = '7A10C0FFEE0D1E02';

export const ROOM = '4100000000000002';
export const GROUP = '4100000000000003';
export const NGOZIS_CHAT = '4100000000000004';
export const EXPENSE_CHAT = '4100000000000005';
export const TRIP_ROOM = '4100000000000090';

export const SUBMITTED_REPORT = '4200000000000001';
export const FAIR = '4200000000000200';
/**
 * The transactions of a report are its ID with two more digits, here 420000000000020001 to
 * 420000000000020003. They stay strings because a number can't hold 18 digits exactly.
 */
export const [DINNER, SHUTTLE, SAME_SHUTTLE] = [`${FAIR}01`, `${FAIR}02`, `${FAIR}03`];
/**
 * The thread of SHUTTLE, for example, is 4200000000000200025.
 */
export const threadOf = (transactionID: string) => `${transactionID}5`;

export const [PHYSICAL_CARD, VIRTUAL_CARD, COMPANY_CARD] = [81000001, 81000002, 80005102];
