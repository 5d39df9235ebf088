/*
 * Maps each kind of quick action to a title, an icon and, for expenses, the pair of types that
 * begins it. The create menu looks the last action up in the table, draws what it finds, and hands
 * the entry back with the chat on a press. That press either starts a task in the chat, or selects
 * the tab of the request type and then starts the expense there.
 */
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import type {TranslationPath} from '@src/languages/types';
import {startMoneyRequest} from '@src/libs/actions/expenses/draft';
import {setSelectedTab} from '@src/libs/actions/interface/Tab';
import {startTask} from '@src/libs/actions/reports/Task';
import {getIconForIOUType} from '@src/libs/expenses/getIconForIOUType';
import {isPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import type {IOUType} from '@src/types/ExpenseStep';
import type {Report} from '@src/types/lodex/reports/Report';
import type {IOURequestType} from '@src/types/lodex/expenses/Transaction';
import type {ValueOf} from '@src/types/utils/ValueOf';

type Kind = ValueOf<typeof CONST.QUICK_ACTIONS>;

interface QuickActionKind {
    title: TranslationPath;
    icon: ImageAsset;
    /** The expense that it begins; a task has none. */
    flow?: [iouType: IOUType, requestType: IOURequestType];
}

const {PAY, REQUEST, SPLIT, TRACK, SEND, SUBMIT} = CONST.IOU.TYPE;
const {MANUAL, SCAN, DISTANCE, PER_DIEM} = CONST.IOU.REQUEST_TYPE;

/** What can be offered again with one press. */
export const QUICK_ACTIONS: Record<Kind, QuickActionKind> = {
    requestManual: {title: 'quickAction.requestMoney', icon: getIconForIOUType(REQUEST), flow: [SUBMIT, MANUAL]},
    requestScan: {title: 'quickAction.scanReceipt', icon: icons['receipt-scan'], flow: [SUBMIT, SCAN]},
    requestDistance: {title: 'quickAction.recordDistance', icon: icons.distance, flow: [SUBMIT, DISTANCE]},
    perDiem: {title: 'quickAction.perDiem', icon: icons['per-diem'], flow: [SUBMIT, PER_DIEM]},
    splitManual: {title: 'quickAction.splitBill', icon: getIconForIOUType(SPLIT), flow: [SPLIT, MANUAL]},
    splitScan: {title: 'quickAction.splitScan', icon: getIconForIOUType(SPLIT), flow: [SPLIT, SCAN]},
    splitDistance: {title: 'quickAction.splitDistance', icon: getIconForIOUType(SPLIT), flow: [SPLIT, DISTANCE]},
    trackManual: {title: 'quickAction.requestMoney', icon: getIconForIOUType(TRACK), flow: [TRACK, MANUAL]},
    trackScan: {title: 'quickAction.scanReceipt', icon: icons['receipt-scan'], flow: [TRACK, SCAN]},
    trackDistance: {title: 'quickAction.recordDistance', icon: icons.distance, flow: [TRACK, DISTANCE]},
    assignTask: {title: 'quickAction.assignTask', icon: icons.task},
    sendMoney: {title: 'quickAction.paySomeone', icon: getIconForIOUType(SEND), flow: [PAY, MANUAL]},
};

/**
 * The cast lets any string through. A kind that the table lacks gives undefined here, and its icon
 * is then looked up as if it were an expense type.
 */
export const getQuickActionIcon = (kind: string): ImageAsset => QUICK_ACTIONS[kind as Kind]?.icon ?? getIconForIOUType(kind);

/** Does the same again, for the same chat. The confirmation is left out unless it has something to ask: a merchant, or the shares. */
export function runQuickAction({flow}: QuickActionKind, chat: Report) {
    // Entries without a flow, such as assignTask, have to end here, since there is no pair to take
    // apart below.
    if (!flow) {
        startTask(chat.reportID);
        return;
    }
    const [iouType, requestType] = flow;
    setSelectedTab(CONST.TAB.IOU_REQUEST_TYPE, requestType);
    // The last argument is true when the confirmation may be left out. A manual request gives
    // false in a workspace chat and true in another chat, a scan request gives true in both, and a
    // split gives false whatever its request type.
    startMoneyRequest(iouType, chat.reportID, requestType, iouType !== SPLIT && (requestType === SCAN || !isPolicyExpenseChat(chat)));
}
