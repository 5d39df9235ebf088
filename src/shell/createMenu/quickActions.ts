import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import type {TranslationPath} from '@src/languages/types';
import {getIconForIOUType} from '@src/libs/expenses/getIconForIOUType';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {startTask} from '@src/libs/actions/reports/Task';
import {startExpense} from './startExpense';

type Kind = ValueOf<typeof CONST.QUICK_ACTIONS>;

interface QuickActionKind {
    title: TranslationPath;
    icon: ImageAsset;
    /** Does the same again, for the same chat. */
    run: (reportID: string) => void;
}

const {REQUEST, SPLIT, TRACK, SEND, SUBMIT} = CONST.IOU.TYPE;
const {MANUAL, SCAN, DISTANCE, PER_DIEM} = CONST.IOU.REQUEST_TYPE;
const again =
    (...[requestType, type]: [Parameters<typeof startExpense>[0], ValueOf<typeof CONST.IOU.TYPE>]) =>
    (reportID: string) =>
        startExpense(requestType, {type, reportID});

/** What can be offered again with one press. */
export const QUICK_ACTIONS: Record<Kind, QuickActionKind> = {
    requestManual: {title: 'quickAction.requestMoney', icon: getIconForIOUType(REQUEST), run: again(MANUAL, SUBMIT)},
    requestScan: {title: 'quickAction.scanReceipt', icon: icons['receipt-scan'], run: again(SCAN, SUBMIT)},
    requestDistance: {title: 'quickAction.recordDistance', icon: icons.distance, run: again(DISTANCE, SUBMIT)},
    perDiem: {title: 'quickAction.perDiem', icon: icons['per-diem'], run: again(PER_DIEM, SUBMIT)},
    splitManual: {title: 'quickAction.splitBill', icon: getIconForIOUType(SPLIT), run: again(MANUAL, SPLIT)},
    splitScan: {title: 'quickAction.splitScan', icon: getIconForIOUType(SPLIT), run: again(SCAN, SPLIT)},
    splitDistance: {title: 'quickAction.splitDistance', icon: getIconForIOUType(SPLIT), run: again(DISTANCE, SPLIT)},
    trackManual: {title: 'quickAction.requestMoney', icon: getIconForIOUType(TRACK), run: again(MANUAL, TRACK)},
    trackScan: {title: 'quickAction.scanReceipt', icon: icons['receipt-scan'], run: again(SCAN, TRACK)},
    trackDistance: {title: 'quickAction.recordDistance', icon: icons.distance, run: again(DISTANCE, TRACK)},
    assignTask: {title: 'quickAction.assignTask', icon: icons.task, run: startTask},
    sendMoney: {title: 'quickAction.paySomeone', icon: getIconForIOUType(SEND), run: again(MANUAL, CONST.IOU.TYPE.PAY)},
};

export const getQuickActionIcon = (kind: string): ImageAsset => QUICK_ACTIONS[kind as Kind]?.icon ?? getIconForIOUType(kind);
