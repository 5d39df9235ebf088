// @vitest-environment node
import {afterAll, beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {readNewestAction} from '@src/libs/actions/reports/ReportChatActions';
import {getOneTransactionThread, getReport} from '@src/libs/reports/ReportUtils';
import {SidebarUtils} from '@src/libs/reports/SidebarUtils';
import {startDerivedValues} from '@src/libs/store/DerivedValues';
import type {RunningService} from '../../../../service';
import {TestClient} from '../../../../service/TestClient';
import {loginOf, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {InboxOrder} from './InboxOrder';

/**
 * One fixed English order for both the inbox and the row data, so results don't hang on the locale
 * of the machine.
 */
const localeCompare = new Intl.Collator('en').compare;
/**
 * Each thread ID is the report ID followed by 015. The two pairs differ in which row must turn
 * bold: the report for an only expense, the thread itself where there are two.
 */
const ONLY_EXPENSE = {reportID: '4200000000000100', threadID: '4200000000000100015'};
const TWO_EXPENSES = {reportID: '4200000000000101', threadID: '4200000000000101015'};
/** A thread below words of Lena's, and a task of Ilse's for her. */
const [THREAD, TASK] = ['902', '903'];

/**
 * All cases share this one service, so what one case says and reads is still there for the next.
 */
let service: RunningService;
// The client, its language and the derived values must be ready before any case reads the inbox.
// The thread and the task are then made by a second client signed in as Ilse, so they reach the
// tested client through the service. The thread hangs below entry 4100000000000002004 of the room.
beforeAll(async () => {
    service = await startSignedInClient();
    await IntlStore.load('en');
    startDerivedValues();
    const ilse = await TestClient.signIn(service, loginOf('ilse'));
    const room = '4100000000000002';
    await ilse.send('OpenReport', {reportID: THREAD, parentReportActionID: `${room}004`, emailList: loginOf('lena')});
    const task = {taskReportID: TASK, parentReportID: room, parentReportActionID: '904', htmlTitle: 'Book the night train'};
    await ilse.send('CreateTask', {...task, assignee: loginOf('lena')});
});
afterAll(() => service.stop());

/** The rows that are bold to somebody whose inbox lists only what is new. */
const readBold = (inbox: InboxOrder) =>
    inbox.update({currentReportID: '', priorityMode: 'gsd', betas: undefined, localeCompare, changes: 0}).filter((reportID) => {
        // The report is paired with the thread of its only expense, as the row does, so that words
        // written in that thread can make the row of the report bold.
        const report = getReport(reportID);
        const oneTransactionThreadReport = getOneTransactionThread(report);
        const records = {report, oneTransactionThreadReport, personalDetails: {}, lastMessageTextFromReport: '', localeCompare};
        return SidebarUtils.getOptionData(records)?.isBold;
    });

/**
 * Numbers the comments across all cases, giving the entry IDs 801, 802 and so on, so no two share
 * an ID.
 */
let said = 0;
/**
 * Writes as somebody else, through a client of their own, so the tested client has to learn of it
 * from the service. The check of the code makes a refused comment fail here and not later as a row
 * that is missing.
 */
async function say(login: string, reportID: string, reportComment: string) {
    const author = await TestClient.signIn(service, loginOf(login));
    said += 1;
    expect(await author.send('AddComment', {reportID, reportActionID: `80${said}`, reportComment})).toMatchObject({jsonCode: 200});
}

/**
 * One question: who writes it, in which report, and whose inbox must show it.
 */
interface Case {
    where: string;
    author: string;
    place: string;
    asked: string;
    /** Which row says so, if not that of the place itself. */
    row?: string;
    /**
     * The text of the comment, 'When?' if left out. One case gives its own, to ask by a mention.
     */
    words?: string;
}

// The cases with a row of their own are those of an only expense: the words go into its thread,
// but the inbox must show them at the report.
test.each<Case>([
    {where: 'a report', author: 'amelie', place: TWO_EXPENSES.reportID, asked: 'priya'},
    {where: 'one of its expenses', author: 'amelie', place: TWO_EXPENSES.threadID, asked: 'priya'},
    {where: 'an only expense', author: 'jonas', place: ONLY_EXPENSE.threadID, asked: 'tomas', row: ONLY_EXPENSE.reportID},
    {where: 'an only expense of theirs', author: 'tomas', place: ONLY_EXPENSE.threadID, asked: 'jonas', row: ONLY_EXPENSE.reportID},
    {
        where: 'an only expense by name',
        author: 'ilse',
        place: '4200000000000103015',
        asked: 'tomas',
        row: '4200000000000103',
        words: '<mention-user accountID="5103"/>, when?',
    },
    {where: 'the chat of a member with the workspace', author: 'jonas', place: '4100000000000102', asked: 'tomas'},
    {where: 'the room of their invoices', author: 'mira', place: '4100000000000007', asked: 'ilse'},
    {where: 'an invoice of theirs', author: 'mira', place: '4200000000000203', asked: 'ilse'},
    {where: 'a thread below their words', author: 'ilse', place: THREAD, asked: 'lena'},
    {where: 'a task', author: 'ilse', place: TASK, asked: 'lena'},
    {where: 'a task of theirs', author: 'lena', place: TASK, asked: 'ilse'},
])(
    'whoever is asked in $where finds that in the inbox until they have read it',
    async ({author, place, asked, row = place, words = 'When?'}) => {
        // The person is switched before the inbox is made, so it starts from the records of
        // whoever is asked.
        await switchPerson(asked);
        const inbox = new InboxOrder();
        const unfollow = inbox.follow(() => {});
        // Rows that are bold already are set aside, since earlier cases may have left some.
        const before = readBold(inbox);
        await say(author, place, words);
        // Asks for what came after the last update this client has applied, and the next line
        // waits for the answer.
        reconnectApp(Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)));
        await untilAnswered();
        // Exactly one row may be new. A missing row fails this, and so does a second one, such as
        // thread and report both turning bold for one question.
        expect(readBold(inbox).filter((reportID) => !before.includes(reportID))).toEqual([row]);
        // Reads the row and not the place: for an only expense, reading the report must also
        // settle what was said in its thread.
        readNewestAction(row);
        await untilAnswered();
        expect(readBold(inbox)).toEqual(before);
        unfollow();
    },
);
