// @vitest-environment node
import {beforeAll, beforeEach, expect, test} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reconnectApp} from '@src/libs/actions/platform/App';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {getPolicy, getTagLists} from '@src/libs/workspaces/PolicyUtils';
import {withPlacedTag} from '@src/libs/workspaces/TagOptionListUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {TestClient} from '../../../../service/TestClient';
import {getService, loginOf, startSignedInClient, untilAnswered, untilShown} from '../../../../tests/signedInClient';
import {createPolicyTag, renamePolicyTag, renamePolicyTagList, setPolicyTagsRequired, setWorkspaceTagRequired} from '../workspaces';
import {changeReportWorkspace} from '../reports/changeReportWorkspace';
import {createRequestedExpense} from './create';
import {initMoneyRequest, setDraftTag, setMoneyRequestAmount, setMoneyRequestMerchant} from './draft';
import {updateMoneyRequestCategory, updateMoneyRequestTag, updateMoneyRequestTaxRate} from './edit';
import {createFromDrafts} from './flow';
import {moveExpensesToReport} from './moveExpensesToReport';
import {
    initDraftSplitExpenseDataForEdit,
    initSplitExpense,
    setDraftSplitTransaction,
    updateSplitExpenseField,
    updateSplitTransactions,
} from './split';
import {trackExpense} from './tracked';

/**
 * The first workspace comes with the test data. The second is made in `beforeAll` as a copy of it.
 */
const [HARBOR, OTHER] = ['7A10C0FFEE0D1E01', '00000000000000C0'];
/**
 * The first line names the lists and each column below holds the tags of one. An expense stores
 * one tag per list, joined by colons in the order of the lists, such as `Studio:Oslo:Ink`.
 */
const FIRST = ['Project,City,Team', 'Studio,Oslo,Ink', 'Archive,Bergen,Paper'];
/** City has gone, the others have changed places, and a new list has come. */
const SECOND = ['Team,Project,Region', 'Ink,Studio,North', 'Paper,Archive,South'];

/**
 * Two more people who talk to the service directly. What they change reaches the client under test
 * only when it catches up.
 */
let tomas: TestClient;
let ilse: TestClient;

/**
 * Replaces the lists of a workspace from outside. The client keeps the old ones until `catchUp`,
 * which lets a test put its own changes in between.
 */
async function importLists(lines: string[], policyID = HARBOR) {
    const file = new File([lines.join('\n')], 'tags.csv', {type: 'text/csv'});
    const reply = await tomas.send('ImportMultiLevelTags', {
        policyID,
        file,
        isFirstLineHeader: 'true',
        isIndependent: 'true',
        isGLAdjacent: 'false',
    });
    expect(reply.jsonCode).toBe(200);
}

/**
 * Goes online first, so that changes queued offline can leave, then fetches what others have done
 * and waits for the answers. It does no harm if the client was online anyway.
 */
async function catchUp() {
    await setIsOffline(false);
    reconnectApp();
    await untilAnswered();
}

/**
 * A function rather than a constant, since the reports are in the store only after `beforeAll`.
 */
const getChat = () => getReport(getReport('4200000000000002')?.chatReportID);
const participant = () => ({reportID: getChat()?.reportID, policyID: HARBOR, isPolicyExpenseChat: true});
/**
 * All tests share one service and one store, so each uses merchant names of its own to find just
 * its own expenses.
 */
const findByMerchant = (name: string) =>
    Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.TRANSACTION) ?? {}).filter((expense) => expense?.merchant === name) as Transaction[];
/**
 * Gives a list, so an expense that was stored twice would show as a second entry.
 */
const readTags = (merchant: string) => findByMerchant(merchant).map(({tag}) => tag);

/**
 * Waits for the service before it returns, so the expense is known there when a test goes offline
 * or lets others change the lists.
 */
async function fileExpense(merchant: string, tag: string) {
    createRequestedExpense({
        participantParams: {participant: participant()},
        transactionParams: {amount: 500, currency: 'USD', created: '2026-12-01', merchant, tag},
    });
    await untilAnswered();
    return findByMerchant(merchant)[0] as Transaction;
}

beforeAll(async () => {
    const service = await startSignedInClient();
    tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    ilse = await TestClient.signIn(getService(), loginOf('ilse'));
    const ids = {policyID: OTHER, adminsChatReportID: '91', expenseChatReportID: '92'};
    // The copy takes the members along, and Tomas imports lists there in several tests.
    await ilse.send('DuplicatePolicy', {...ids, sourcePolicyID: HARBOR, policyName: 'Copy', parts: 'members,tags'});
    return () => service.stop();
});
// Puts back the lists of the first workspace and ends any offline state of the test before. The
// second workspace is not reset: tests that depend on its lists import them themselves.
beforeEach(async () => {
    await importLists(FIRST);
    await catchUp();
});

test('the tags of a saved expense follow their lists through an import, and come back with them', async () => {
    const {merchant} = await fileExpense('Saved', 'Studio:Oslo:Ink');
    await importLists(SECOND);
    await catchUp();
    // Team now comes first and Project second, so `Studio:Oslo:Ink` turns into `Ink:Studio`. Oslo
    // has no list any more, and the empty place for Region at the end is not written.
    expect(readTags(merchant)).toEqual(['Ink:Studio']);
    // Lists with other names but the same tags in them. Studio and Oslo must not settle there, and
    // must still be known when their own lists return.
    await importLists(['Place,Town', 'Studio,Oslo']);
    await importLists(FIRST);
    await catchUp();
    expect(readTags(merchant)).toEqual(['Studio:Oslo:Ink']);
});

test('the tags of an expense that is on no report follow their lists through an import, too', async () => {
    const {merchant, reportID, transactionID} = await fileExpense('Loose', 'Studio:Oslo:Ink');
    // Without a target report, the expense is taken off the one it was on.
    moveExpensesToReport([transactionID], undefined);
    // This one never had a report. Its workspace is known only through the policy passed here.
    trackExpense({
        report: undefined,
        participantParams: {participant: {}},
        policyParams: {policy: getPolicy(HARBOR)},
        transactionParams: {amount: 500, currency: 'USD', created: '2026-12-01', merchant: 'Tracked', tag: 'Studio:Oslo:Ink'},
    });
    await untilAnswered();
    await importLists(SECOND);
    await catchUp();
    expect([merchant, 'Tracked'].map(readTags)).toEqual([['Ink:Studio'], ['Ink:Studio']]);
    // Back on its report, the expense must still know Oslo, although the lists it went through in
    // between had no place for it.
    moveExpensesToReport([transactionID], getReport(reportID));
    await untilAnswered();
    await importLists(FIRST);
    await catchUp();
    expect(readTags(merchant)).toEqual(['Studio:Oslo:Ink']);
});

test('an expense that was tracked for nobody follows the category or the tax rate that it has got since', async () => {
    const policy = getPolicy(HARBOR);
    // Unlike the tracked expense in the test before, this one is given no policy, so only later
    // edits can tie it to a workspace.
    const track = async (merchant: string) => {
        trackExpense({
            report: undefined,
            participantParams: {participant: {}},
            transactionParams: {amount: 500, currency: 'USD', created: '2026-12-01', merchant, tag: 'Studio'},
        });
        await untilAnswered();
        return findByMerchant(merchant)[0]?.transactionID ?? '';
    };
    const [sorted, taxed] = [await track('Early'), await track('Taxed')];
    // A tag stays between workspaces with one list each
    await importLists(['Project', 'Studio']);
    await importLists(['Department', 'Sales'], OTHER);
    await catchUp();
    // The tag comes from the other workspace, the tax rate set below from the first. The tax has
    // to follow the later choice.
    updateMoneyRequestTag(taxed, undefined, 'Sales', getPolicy(OTHER));
    updateMoneyRequestCategory(sorted, undefined, 'Software', policy);
    updateMoneyRequestTaxRate({transactionID: taxed, optimisticReportActionID: undefined, taxCode: 'id_FOOD', taxAmount: 65, policy});
    await untilAnswered();
    // Both changes come from somebody else, after the expenses took up the category and the rate.
    await tomas.send('RenameWorkspaceCategory', {policyID: HARBOR, categories: JSON.stringify({Software: 'Licences'})});
    await tomas.send('UpdatePolicyTaxValue', {policyID: HARBOR, taxCode: 'id_FOOD', taxRate: '25%'});
    await catchUp();
    // At 25%, an amount of 500 that includes its tax holds 500 - 500 / 1.25 = 100.
    expect([getTransaction(sorted)?.category, getTransaction(taxed)?.taxAmount]).toEqual(['Licences', 100]);
});

test('an expense that comes back onto its report keeps its tags, also with a category that another workspace has given it', async () => {
    const {reportID, transactionID} = await fileExpense('Returned', 'Studio:Oslo:Ink');
    moveExpensesToReport([transactionID], undefined);
    // Given while the expense is on no report, with the policy of the other workspace. That must
    // not make its tags go by that workspace's lists once it is back. The three changes follow
    // each other without waiting for an answer.
    updateMoneyRequestCategory(transactionID, undefined, 'Software', getPolicy(OTHER));
    moveExpensesToReport([transactionID], getReport(reportID));
    await untilAnswered();
    expect(readTags('Returned')).toEqual(['Studio:Oslo:Ink']);
});

test('tags that are chosen offline follow their lists through an import', async () => {
    const {merchant, transactionID} = await fileExpense('Offline', 'Archive:Bergen:Paper');
    await setIsOffline(true);
    // Chosen by the old lists, while the service gets the new ones before it hears of this. The
    // first tags differ from these, so a lost choice would show as `Paper:Archive`.
    updateMoneyRequestTag(transactionID, undefined, 'Studio:Oslo:Ink');
    await importLists(SECOND);
    await catchUp();
    expect(readTags(merchant)).toEqual(['Ink:Studio']);
});

test('tags that are chosen offline for an expense on no report follow their lists through an import, and on', async () => {
    const {merchant, transactionID} = await fileExpense('Roaming', 'Archive:Bergen:Paper');
    moveExpensesToReport([transactionID], undefined);
    // The move has to be settled before going offline, so that only the choice of tags is still
    // waiting.
    await untilAnswered();
    await setIsOffline(true);
    // With no report to go by, the policy tells which lists the tags belong to.
    updateMoneyRequestTag(transactionID, undefined, 'Studio:Oslo:Ink', getPolicy(HARBOR));
    await importLists(SECOND);
    await catchUp();
    expect(readTags(merchant)).toEqual(['Ink:Studio']);
    // Oslo was chosen offline and had no list by the time the service heard of it. It must have
    // been kept all the same to come back here.
    await importLists(FIRST);
    await catchUp();
    expect(readTags(merchant)).toEqual(['Studio:Oslo:Ink']);
});

test('tags that are chosen offline keep up with their names, each in its own list', async () => {
    const {merchant, transactionID} = await fileExpense('Renamed', 'Studio');
    const send = (command: string, tagListIndex: number, fields: Record<string, string>) =>
        tomas.send(command, {policyID: HARBOR, tagListIndex, ...fields});
    // The same name in two lists, each renamed differently below. Only the place within
    // `Studio:Other:Other` tells which new name applies.
    await send('CreatePolicyTag', 1, {tags: '[{"name":"Other"}]'});
    await send('CreatePolicyTag', 2, {tags: '[{"name":"Other"}]'});
    await catchUp();
    await setIsOffline(true);
    // Queued with the old names. The renames reach the service first, so it has to translate each
    // tag when this arrives.
    updateMoneyRequestTag(transactionID, undefined, 'Studio:Other:Other');
    await send('RenamePolicyTag', 1, {oldName: 'Other', newName: 'Elsewhere'});
    await send('RenamePolicyTag', 2, {oldName: 'Other', newName: 'Others'});
    // Renaming the list itself as well shows that its tags are still found under the new name.
    await send('RenamePolicyTaglist', 1, {oldName: 'City', newName: 'Town'});
    await catchUp();
    expect(readTags(merchant)).toEqual(['Studio:Elsewhere:Others']);
});

test('the tags of a list that goes leave the others alone, although one of them once had its name', async () => {
    // From here on, Field is the list that used to be called Project. The import below adds a new
    // Project beside it.
    await tomas.send('RenamePolicyTaglist', {policyID: HARBOR, tagListIndex: 0, oldName: 'Project', newName: 'Field'});
    await importLists(['Project,Field', 'Studio,North']);
    await catchUp();
    const {merchant} = await fileExpense('Bare', 'Studio');
    // Now the new Project goes and Field stays. Studio belonged to the list that went, so it must
    // not move into Field on the strength of that list's former name.
    await importLists(['Field,Team', 'North,Ink']);
    await catchUp();
    expect(readTags(merchant)).toEqual(['']);
});

test('a new expense has the tags of its draft where their lists are by now', async () => {
    initMoneyRequest({reportID: getChat()?.reportID ?? '', newIouRequestType: 'manual', policy: getPolicy(HARBOR)});
    const id = CONST.IOU.OPTIMISTIC_TRANSACTION_ID;
    setMoneyRequestAmount(id, 500, 'USD');
    setMoneyRequestMerchant(id, 'Drafted');
    // The draft's tags are chosen by the first lists, before the import below moves them around.
    setDraftTag(id, 'Studio:Oslo:Ink', HARBOR);
    await untilShown();
    await importLists(SECOND);
    await catchUp();
    // Read only after catching up, so the expense is made from what the store holds by then. A
    // missing draft gives an empty list, and the expectation below fails.
    const draft = Lodex.getCached(`transactionsDraft_${id}`);
    const creation = {
        action: 'create',
        iouType: 'submit',
        participants: [participant()],
        policy: getPolicy(HARBOR),
        report: getChat(),
    } as const;
    await createFromDrafts({...creation, drafts: draft ? [draft] : []});
    await untilShown();
    // Checked before the answer, so the client itself must have placed the tags.
    expect(readTags('Drafted')).toEqual(['Ink:Studio']);
    await untilAnswered();
    // Exactly one expense may be left: the service's record has to take the place of the client's,
    // not join it.
    expect(findByMerchant('Drafted')).toEqual([expect.objectContaining({tag: 'Ink:Studio'})]);
});

test('the parts of a planned split have their tags where their lists are by now, whether they were changed or not', async () => {
    const whole = await fileExpense('Whole', 'Studio:Oslo:Ink');
    // One draft holds the plan with all its parts, the other a working copy of the single part
    // being edited.
    const key = `splitTransactionDraft_${whole.transactionID}` as const;
    const copyKey = `splitTransactionDraft_${CONST.IOU.OPTIMISTIC_TRANSACTION_ID}` as const;
    initSplitExpense(undefined, undefined, whole);
    await untilShown();
    const partIDs = Lodex.getCached(key)?.comment?.splitExpenses?.map(({transactionID}) => transactionID) ?? [];
    // Opens only the first part for editing. Both drafts exist before the import, so each holds
    // tags chosen by the old lists.
    initDraftSplitExpenseDataForEdit(Lodex.getCached(key), partIDs[0], whole.reportID ?? '');
    await untilShown();
    await importLists(SECOND);
    await catchUp();
    // Changes just the category, and only in the working copy. The next step writes the copy back
    // into its part of the plan; the second part stays untouched.
    setDraftSplitTransaction(CONST.IOU.OPTIMISTIC_TRANSACTION_ID, Lodex.getCached(copyKey), {category: 'Travel'}, getPolicy(HARBOR));
    await untilShown();
    updateSplitExpenseField(Lodex.getCached(copyKey), Lodex.getCached(key), partIDs[0]);
    await untilShown();
    // Read again after the write-back, as the plan read before lacks the change.
    const splitExpenses = Lodex.getCached(key)?.comment?.splitExpenses ?? [];
    updateSplitTransactions({transactionData: {reportID: whole.reportID ?? '', originalTransactionID: whole.transactionID, splitExpenses}});
    await untilShown();
    const read = () => partIDs.map((id) => getTransaction(id)?.tag);
    // Both the edited and the untouched part must come out right, first by the client alone and
    // then with the service's answer.
    expect(read()).toEqual(['Ink:Studio', 'Ink:Studio']);
    await untilAnswered();
    expect(read()).toEqual(['Ink:Studio', 'Ink:Studio']);
});

test('tags follow their lists into another workspace, also those that somebody chooses before they hear of it', async () => {
    // The two workspaces now have different lists: this one Team, Project and Region, the first
    // one still Project, City and Team.
    await importLists(SECOND, OTHER);
    await catchUp();
    const moved = await fileExpense('Moved', 'Archive:Bergen:Paper');
    const [report, policy] = [getReport(moved.reportID), getPolicy(OTHER)];
    await setIsOffline(true);
    // Chosen by the lists of the first workspace, while the report is moved to the second before
    // the service learns of the choice.
    updateMoneyRequestTag(moved.transactionID, undefined, 'Studio:Oslo:Ink');
    await ilse.send('ChangeReportPolicy', {reportID: moved.reportID ?? '', policyID: OTHER});
    await catchUp();
    expect([getReport(moved.reportID)?.policyID, ...readTags('Moved')]).toEqual([OTHER, 'Ink:Studio']);
    expect(report && policy).toBeTruthy();
    const harbor = getPolicy(HARBOR);
    const there = getReport(moved.reportID);
    if (harbor && there) {
        changeReportWorkspace(there, harbor);
    }
    await untilShown();
    // Coming back, the client can place Project and Team but leaves a gap for City. Oslo returns
    // only with the service's answer, so the two expectations differ on purpose.
    expect(readTags('Moved')).toEqual(['Studio::Ink']);
    await untilAnswered();
    expect(readTags('Moved')).toEqual(['Studio:Oslo:Ink']);
});

/**
 * Looks up the report anew on each call, so repeated moves start from where it is now. If the
 * report or the policy is missing, nothing happens, and the caller's check of the policy ID shows
 * it.
 */
function move({reportID}: Transaction, policyID: string) {
    const [report, policy] = [getReport(reportID), getPolicy(policyID)];
    if (report && policy) {
        changeReportWorkspace(report, policy);
    }
}

test('a tag stays with an expense that moves between workspaces with one list each, also when it is not there', async () => {
    await importLists(['Project', 'Studio']);
    await importLists(['Department', 'Sales'], OTHER);
    await catchUp();
    const moved = await fileExpense('Lone', 'Studio');
    move(moved, OTHER);
    await untilShown();
    // Studio is not among the tags of the other workspace's single list, and that list has another
    // name. With one list on either side, the tag stays nevertheless.
    expect(readTags('Lone')).toEqual(['Studio']);
    await untilAnswered();
    expect([getReport(moved.reportID)?.policyID, ...readTags('Lone')]).toEqual([OTHER, 'Studio']);
});

test('tags outlast a workspace that has none, and go by the lists that it gets', async () => {
    await importLists(['Tag', 'Lone'], OTHER);
    // Takes away the only tag of the only list, which leaves the workspace without tags.
    expect(await tomas.send('DeletePolicyTags', {policyID: OTHER, tags: '["Lone"]'})).toMatchObject({jsonCode: 200});
    await catchUp();
    const moved = await fileExpense('Passing', 'Studio:Oslo:Ink');
    // There, back and there again. Each time the tags must stay whole, both before and after the
    // service answers.
    for (const policyID of [OTHER, HARBOR, OTHER]) {
        move(moved, policyID);
        await untilShown();
        expect(readTags('Passing')).toEqual(['Studio:Oslo:Ink']);
        await untilAnswered();
        expect([getReport(moved.reportID)?.policyID, ...readTags('Passing')]).toEqual([policyID, 'Studio:Oslo:Ink']);
    }
    // The workspace gets lists while the expense is already in it, and the tags that were carried
    // along fit into them.
    await importLists(FIRST, OTHER);
    await catchUp();
    expect(readTags('Passing')).toEqual(['Studio:Oslo:Ink']);
});

test('a bill that somebody fills in keeps the tag of a list that has come back meanwhile', () => {
    const edited = {tag: 'Studio:Ink', tagLists: ['Project', 'Team']} as Transaction;
    // Project and Team come from the edit, which names its own lists. City is not among those, so
    // its tag is taken from the saved `Archive:Oslo:Paper`.
    expect(withPlacedTag(edited, HARBOR, 'Archive:Oslo:Paper').tag).toBe('Studio:Oslo:Ink');
});

test('what an admin changes offline in a list of tags reaches that list, wherever another one has put it meanwhile', async () => {
    await setIsOffline(true);
    createPolicyTag(HARBOR, 'Attic');
    // The index 0 means Project here, just as 2 means Team below. After the import these places
    // belong to Project's and Team's successors, so the changes must go by the list rather than by
    // its number.
    setPolicyTagsRequired(HARBOR, true, 0);
    setWorkspaceTagRequired(HARBOR, [2], true);
    renamePolicyTag(HARBOR, 'Ink', 'Pen', 2);
    // City is gone by the time this arrives, so the rename must leave no trace in the result.
    renamePolicyTagList(HARBOR, 'City', 'Town');
    renamePolicyTagList(HARBOR, 'Team', 'Crew');
    await untilShown();
    await importLists(SECOND);
    await catchUp();
    const lists = getTagLists(Lodex.getCached(`policyTags_${HARBOR}`));
    // Team has become Crew at the front and kept both its requirement and the renamed Pen. Project
    // is second, with Attic and its own requirement. Region, which now stands where Team was, has
    // got none of it.
    expect(lists.map(({name, required, tags}) => [name, required, Object.keys(tags).sort().join()])).toEqual([
        ['Crew', true, 'Paper,Pen'],
        ['Project', true, 'Archive,Attic,Studio'],
        ['Region', false, 'North,South'],
    ]);
});
