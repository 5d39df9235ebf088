/*
 * Holds hand-written reports with less common contents: a foreign currency, split parts, a receipt
 * still being scanned, invoices and a debt between two people. It is plain data; plantMoneyReports
 * turns each entry into records and finds its chat by chatID, so that chat must be planted first.
 * The optional last element of an expense is laid over the transaction that plantExpense builds,
 * which is how the rarer fields get in.
 */
import CONST from '@src/constants/CONST';
import type {SeedReport} from './format';

const {RECEIPT_STATE} = CONST.IOU;
/**
 * Both print shop expenses, 6000 and 4500, share this, so they count as parts of one original. Its
 * ID has the shape that plantExpense would give position 99 of report 4200000000000200. That
 * report has six expenses, so the ID meets none of theirs.
 */
const splitPart = {comment: {source: CONST.IOU.TYPE.SPLIT, originalTransactionID: '420000000000020099'}};

/** The rarer kinds of expense and report, one of each. */
export const otherMoney: SeedReport[] = [
    {
        reportID: '4200000000000200',
        name: 'Design fair in Kraków',
        chatID: '4100000000000005',
        owner: 'ilse',
        state: 'open',
        at: '6 17:20',
        expenses: [
            ['Bistro Wawel', 18600, '11', 'Client meals', 'Norrland', 'cash', {currency: 'PLN'}],
            ['Airport Shuttle', 2150, '12', 'Ground transport', 'Norrland', 'cash'],
            ['Airport Shuttle', 2150, '12', 'Ground transport', 'Studio', 'cash'],
            ['Fair Print Shop', 6000, '10', 'Advertising', 'Norrland', 'cash', splitPart],
            ['Fair Print Shop', 4500, '10', 'Office supplies', 'Studio', 'cash', splitPart],
            [CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT, 0, '7', '', '', 'cash', {receipt: {state: RECEIPT_STATE.SCANNING}}],
        ],
    },
    {
        reportID: '4200000000000201',
        name: 'Print samples',
        chatID: '4100000000000106',
        owner: 'mateus',
        state: 'approved',
        at: '6 10:10',
        expenses: [
            ['Fjord Print', 15240, '9', 'Advertising', 'Lumen Print', 'cash'],
            ['Paper & Pin', 3175, '8', 'Office supplies', 'Lumen Print', 'cash'],
        ],
    },
    {
        reportID: '4200000000000202',
        name: 'INV-0418',
        chatID: '4100000000000007',
        owner: 'ngozi',
        debt: {type: 'invoice', payer: 'mira'},
        state: 'paid',
        at: '30 11:01',
        expenses: [['Autumn posters', 185000, '30', '', '', 'cash', {receipt: undefined}]],
    },
    {
        reportID: '4200000000000203',
        name: 'INV-0431',
        chatID: '4100000000000007',
        owner: 'ilse',
        debt: {type: 'invoice', payer: 'mira'},
        state: 'submitted',
        at: '4 15:00',
        expenses: [['Shop window concept', 96000, '4', '', '', 'cash', {receipt: undefined}]],
    },
    {
        reportID: '4200000000000204',
        name: 'Concert tickets',
        chatID: '4100000000000004',
        owner: 'ilse',
        debt: {type: 'iou', payer: 'ngozi'},
        state: 'submitted',
        at: '2 19:30',
        expenses: [['Grieg Hall', 4200, '3', '', '', 'cash', {comment: {comment: 'Concert ticket'}}]],
    },
];
