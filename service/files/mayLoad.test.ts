// @vitest-environment node
import {expect, onTestFinished, test, vi} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {messageOf, sortedActions} from '../chats/chats';
import {valetorChatOf} from '../chats/newcomers';
import {startService} from '../index';
import {fieldsAt, textOf} from '../store/records';
import {TestClient} from '../TestClient';

const HARBOR = '7A10C0FFEE0D1E01';
const GROUP = '4100000000000003';
const CHAT_OF_ZOFIA = '4100000000000001';
const FILE = new File(['Confidential'], 'plan.txt', {type: 'text/plain'});

/**
 * All four sign in even where a test ignores some of them, because `readersOf` needs a token for
 * each.
 */
async function start() {
    const service = await startService({quiet: true});
    onTestFinished(() => service.stop());
    const idOf = (name: string) => service.service.accounts.find(`${name}@harborandpine.studio`) ?? 0;
    const signIn = (name: string) => TestClient.signIn(service, `${name}@harborandpine.studio`);
    const [ilse, zofia, jonas, ngozi] = [await signIn('ilse'), await signIn('zofia'), await signIn('jonas'), await signIn('ngozi')];
    const newestIn = (reportID: string) => textOf(messageOf(sortedActions(service.world, reportID)[0]).html);
    // The address is taken up to the next quote, as it stands in an attribute of the message's
    // HTML.
    const addressIn = (html: string) => /\/files\/[^"]+/.exec(html)?.[0] ?? '';
    /** Who of these people can load a file. */
    const readersOf = async (address: string) => {
        const people = ['ilse', 'zofia', 'jonas', 'ngozi'];
        const loaded = await Promise.all(
            people.map(async (name) => {
                // The token is the part of the vault key after `viewer_`, and the value says whose
                // it is.
                const [token] =
                    service.world.vault.entries('service', 'viewer_').find(([, value]) => fieldsAt(value).accountID === idOf(name)) ?? [];
                return (await fetch(`${service.url}${address}?encryptedAuthToken=${token?.slice('viewer_'.length)}`)).status === 200;
            }),
        );
        // Keeps the order of `people`, so results can be compared with plain lists such as
        // `['ilse', 'zofia']`.
        return people.filter((_name, position) => loaded[position]);
    };
    return {service, idOf, ilse, zofia, jonas, ngozi, newestIn, addressIn, readersOf};
}

test('an attachment is for those who see the message, or another into which one of them has put it', async () => {
    const {idOf, service, ilse, jonas, ngozi, newestIn, addressIn, readersOf} = await start();
    await ilse.send('AddAttachment', {reportID: GROUP, reportActionID: '901', file: FILE});
    const html = newestIn(GROUP);
    const address = addressIn(html);
    // Taken before the attempts below, and compared again after them.
    const inGroup = await readersOf(address);
    expect([inGroup.includes('jonas'), inGroup.includes('ngozi')]).toEqual([true, false]);
    const chatOf = (name: string) => valetorChatOf(service.world, idOf(name)) ?? '';
    // Nobody gets it by writing its address down
    await ngozi.send('AddComment', {reportID: chatOf('ngozi'), reportActionID: '902', reportComment: html});
    // The address splits into an empty part, `files`, the id and the name, so part 2 is the bare
    // id: the note tries it both with and without the rest.
    await ngozi.send('UpdateReportPrivateNote', {reportID: chatOf('ngozi'), privateNotes: `${html} ${address.split('/')[2]}`});
    // Here the address is the name of an empty file, and in the next command a key within stored
    // JSON.
    await ngozi.send('AddAttachment', {reportID: chatOf('ngozi'), reportActionID: '904', file: new File([''], address)});
    await ngozi.send('SetNameValuePair', {name: 'nvp_kept', value: JSON.stringify({[address]: 1})});
    // Nor in a way that the service itself reads as the address
    const vacationDelegateEmail = `${address.toUpperCase()}@harborandpine.studio`;
    // The code is checked because a refused command would store nothing, and the attempt would
    // then prove nothing. The same goes for the request and the payment below.
    expect((await ngozi.send('SetVacationDelegate', {vacationDelegateEmail, overridePolicyDiffWarning: 'true'})).jsonCode).toBe(200);
    const expense = {amount: 1000, currency: 'USD', merchant: 'Shop'};
    // The tags split the word `files`, so the address only appears once markup is taken out of the
    // comment.
    const hidden = {transactionID: '911', moneyRequestReportID: '912', comment: address.replace('files', 'fi<b></b>les')};
    expect((await ngozi.send('RequestMoney', {...expense, ...hidden, payerEmail: 'zofia@harborandpine.studio'})).jsonCode).toBe(200);
    const invoice = {...expense, transactionID: '921', moneyRequestReportID: '922', chatReportID: '923', policyID: HARBOR};
    // Gives ngozi an invoice to pay, since the payment is the next place where the address is put,
    // as `lastUsedPaymentMethod`.
    await ilse.send('SendInvoice', {...invoice, payerEmail: 'ngozi@harborandpine.studio'});
    const workspace = {policyID: 'A1', policyName: 'Own', customUnitID: 'A2', customUnitRateID: 'A3', lastUsedPaymentMethod: address};
    const payment = {reportID: '922', paymentMethodType: 'Elsewhere', payAsBusiness: 'true'};
    expect((await ngozi.send('PayInvoice', {...payment, ...workspace})).jsonCode).toBe(200);
    // None of the attempts has added ngozi, nor taken the file from anybody who could load it
    // before.
    expect(await readersOf(address)).toEqual(inGroup);
    // The same HTML that gained ngozi nothing does count here, because jonas could already load
    // the file when he posted it.
    await jonas.send('AddComment', {reportID: chatOf('jonas'), reportActionID: '903', reportComment: html});
    await ilse.send('DeleteComment', {reportActionID: '901'});
    // With the first message gone, only the copy in jonas's own chat still opens the file, so even
    // ilse, who uploaded it, has lost it.
    expect(await readersOf(address)).toEqual(['jonas']);
    await jonas.send('DeleteComment', {reportActionID: '903'});
    expect(await readersOf(address)).toEqual([]);
    // Everybody waits while a file is looked for
    const look = vi.spyOn(service.service.files, 'isPrivate');
    // The spy still calls the real method and is set up only now, so it counts this command alone.
    // One address repeated 500 times must not cost 500 lookups.
    await ngozi.send('AddComment', {reportID: chatOf('ngozi'), reportActionID: '905', reportComment: `${address} `.repeat(500)});
    expect(look.mock.calls.length).toBeLessThan(10);
});

test('a receipt is for those who see the expense, and an export or a drawn report for whoever asked for it', async () => {
    const {idOf, service, ilse, zofia, newestIn, addressIn, readersOf} = await start();
    const expense = {transactionID: '901', moneyRequestReportID: '902', amount: 1000, currency: 'USD', merchant: 'Shop'};
    await zofia.send('RequestMoney', {...expense, chatReportID: CHAT_OF_ZOFIA, receipt: FILE});
    const {source} = fieldsAt(service.world.shared('transactions_901').receipt);
    // Only the sender of the expense and ilse can load it; jonas and ngozi are signed in as well
    // and are turned away.
    expect(await readersOf(textOf(source))).toEqual(['ilse', 'zofia']);
    await zofia.send('DeleteMoneyRequest', {transactionID: '901'});
    // Deleting the expense closes its receipt to everybody, zofia included.
    expect(await readersOf(textOf(source))).toEqual([]);

    await ilse.send('QueueExportSearchToCSV', {jsonQuery: '{"type":"expense"}'});
    // The export's address is read from the newest message in ilse's own chat, so that message
    // must have arrived by the time the command is answered.
    expect(await readersOf(addressIn(newestIn(valetorChatOf(service.world, idOf('ilse')) ?? '')))).toEqual(['ilse']);

    const key = `${LODEXKEYS.DARUZUZION.NVP_TALLIVO_REPORT_PDF_FILENAME}4200000000000100`;
    await ilse.send('ExportReportToPDF', {reportID: '4200000000000100'});
    // The PDF is drawn only after the command has been answered, so its address turns up later.
    // The pattern also keeps an announced "error" from passing.
    await expect.poll(() => service.record('ilse@harborandpine.studio', key), {timeout: 20_000}).toMatch(/^\/files/);
    expect(await readersOf(textOf(service.record('ilse@harborandpine.studio', key)))).toEqual(['ilse']);
});
