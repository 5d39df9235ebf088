/*
 * Turns the pair of state and status numbers of a report into a translated label and a badge
 * style. Both exported lookups go through one table, so word and colour cannot drift apart; a pair
 * that the table lacks gives an empty label and no style. The stored English status words are a
 * separate map that neither lookup reads.
 */
import CONST from '@src/constants/CONST';
import type {translateLocal} from '@src/libs/formats/Localize';

/** How far a report has come, in a word and a colour. */

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

/** As the service writes them into the names of reports. */
export const STATUS_WORDS: Record<number, string> = {
    [STATUS_NUM.OPEN]: 'Open',
    [STATUS_NUM.SUBMITTED]: 'Submitted',
    [STATUS_NUM.CLOSED]: 'Closed',
    [STATUS_NUM.APPROVED]: 'Approved',
    [STATUS_NUM.REIMBURSED]: 'Reimbursed',
};

/**
 * Shared by three rows, as a reimbursed report reads the same whichever of those states it has.
 */
const PAID = {badge: 'paid', label: 'iou.settledTallivo'} as const;

const STATUSES = [
    {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN, badge: 'draft', label: 'common.draft'},
    {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED, badge: 'outstanding', label: 'common.outstanding'},
    {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED, badge: 'closed', label: 'common.done'},
    {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED, badge: 'approved', label: 'iou.approved'},
    {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED, ...PAID},
    {stateNum: STATE_NUM.BILLING, statusNum: STATUS_NUM.REIMBURSED, ...PAID},
    {stateNum: STATE_NUM.AUTOREIMBURSED, statusNum: STATUS_NUM.REIMBURSED, ...PAID},
] as const;

/**
 * Taken from the table, so a row with a new badge makes the compiler ask for its style in the
 * theme.
 */
type Badge = (typeof STATUSES)[number]['badge'];

const findStatus = (stateNum: number | undefined, statusNum: number | undefined) =>
    STATUSES.find((status) => status.stateNum === stateNum && status.statusNum === statusNum);

export function getReportStatusTranslation({
    stateNum,
    statusNum,
    translate,
}: {
    stateNum?: number;
    statusNum?: number;
    translate: typeof translateLocal;
}): string {
    const label = findStatus(stateNum, statusNum)?.label;
    return label ? translate(label) : '';
}

export function getReportStatusColorStyle<Style>(
    theme: {reportStatusBadge: Record<Badge, Style>},
    stateNum?: number,
    statusNum?: number,
): Style | undefined {
    const badge = findStatus(stateNum, statusNum)?.badge;
    return badge && theme.reportStatusBadge[badge];
}
