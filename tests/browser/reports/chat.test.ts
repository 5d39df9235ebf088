/*
 * Drives the chat view in browser pages and checks what it shows and sends: live delivery, writing
 * without a connection, paging through long chats, the line before new messages, and recovery of
 * the realtime channel. The other side of a talk is a second signed-in page or a TestClient that
 * sends commands straight to the same service. Tests steer and observe that service through
 * client.service: faults hold or fail commands, the journal tells what arrived, and the world
 * holds the records. Page and service run side by side, so steps poll for a state, and a count is
 * taken before an action to compare with afterwards.
 */
import type {Page} from 'playwright-core';
import {expect, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {timeNow} from '../../../service/store/clock';
import {TestClient} from '../../../service/TestClient';
import {getComposer, getList, openChat, PRIYAS_CHAT, say, ZOFIAS_CHAT} from './chatPage';
import {getTab, setUpClient} from '../harness';
import {readDisk, readSealed, untilAtRest} from '../pageState';

const client = setUpClient();

const ZOFIA = 'zofia@harborandpine.studio';
const PRIYA = 'priya@harborandpine.studio';

/**
 * A locator looks the element up anew at each use, so it may be made before the line exists and
 * still finds it later.
 */
const getMarker = (page: Page) => getList(page).getByRole('separator', {name: 'New message line indicator'});

/** Goes to a chat by the inbox. */
async function switchTo(page: Page, reportID: string) {
    const row = page.locator(`[data-report-id="${reportID}"]`);
    await row.click();
    // The click resolves before the chat has necessarily changed. Both conditions must hold for
    // the same row, so this waits until the clicked chat is the current one.
    await row.and(page.locator('[aria-current]')).waitFor();
}

/** Lets Priya write messages, one after the other. Resolves to a way to delete those behind the first ones. */
async function letPriyaSay(...texts: string[]) {
    const priya = await TestClient.signIn(client.service, PRIYA);
    // The ids are chosen before sending, so that the returned function can name the same messages
    // again. Values below 1e15 are exact integers and turn into plain digits without an exponent.
    const ids = texts.map(() => String(Math.floor(Math.random() * 1e15)));
    // Each command is awaited before the next goes out, which keeps the messages in the order of
    // the arguments.
    for (const [index, reportComment] of texts.entries()) {
        // Both arrays have the same length, so the empty fallback only satisfies the type of an
        // indexed access.
        const reportActionID = ids[index] ?? '';
        await priya.send('AddComment', {reportID: PRIYAS_CHAT, reportComment, reportActionID, clientCreatedTime: '', idempotencyKey: ''});
    }
    // Counts from the oldest: with 130 texts, a keptCount of 2 leaves the first two and deletes
    // the other 128, one by one.
    return async (keptCount: number) => {
        for (const reportActionID of ids.slice(keptCount)) {
            await priya.send('DeleteComment', {reportID: PRIYAS_CHAT, reportActionID});
        }
    };
}

const bringWindow = (page: Page, isInFront: boolean) =>
    page.evaluate((hasFocus) => {
        // The answer is replaced before the event is fired, so a listener that asks
        // document.hasFocus() already gets the new state. The replacement belongs to the loaded
        // document and is gone after a reload.
        document.hasFocus = () => hasFocus;
        window.dispatchEvent(new Event(hasFocus ? 'focus' : 'blur'));
    }, isInFront);

/**
 * Holds the comments of all senders in order of arrival, Priya's included. A comparison with the
 * full list therefore fits just those tests in which nobody else writes.
 */
const getSent = () => client.service.journal.of('AddComment').map(({parameters}) => parameters.reportComment);

/** How far a text is from the top of the window. */
const getTop = async (page: Page, text: string) => (await getList(page).getByText(text).first().boundingBox())?.y;

test('what one person writes stands there at once, and a moment later with the other', async () => {
    const ilse = await client.signIn();
    const zofia = await client.signInElsewhere(ZOFIA);
    await openChat(ilse);
    await openChat(zofia);

    // A window joins the chat's channel when it has a moment, and hears of nobody's typing before
    const isTypingSeen = async () => {
        // Two different texts in each round make sure that the field really changes, even if the
        // round before left "On my way" in it.
        await getComposer(zofia).fill('On my');
        await getComposer(zofia).fill('On my way');
        return ilse.getByText('is typing').isVisible();
    };
    await expect.poll(isTypingSeen).toBe(true);
    // While the command is held, the service cannot have delivered the message, so what Zofia's
    // list shows must come from her own client. The hold has to be in place before Enter is
    // pressed.
    const release = client.service.faults.hold('AddComment');
    await zofia.keyboard.press('Enter');
    await getList(zofia).getByText('On my way').waitFor();
    release();
    await ilse.getByTestId('announcements').getByText('Zofia Wójcik: On my way').waitFor();
    await getList(ilse).getByText('On my way').waitFor();
    // The announcement is for the reader. The writer's own window stays silent, and its composer
    // is empty again.
    expect(await zofia.getByTestId('announcements').textContent()).toBe('');
    expect(await getComposer(zofia).inputValue()).toBe('');
    await getList(zofia).getByText('🌲', {exact: true}).last().hover();
    await zofia.getByText('Back on Monday').waitFor();

    // The last own message opens for editing, and changes in both windows
    await zofia.keyboard.press('ArrowUp');
    // Selects the old text, so that typing replaces it rather than adding to it.
    await zofia.keyboard.press('ControlOrMeta+a');
    await zofia.keyboard.type('Running late');
    await getList(zofia).getByRole('button', {name: 'Emoji'}).click();
    await zofia.getByRole('option', {name: '😅'}).click();
    // Choosing an emoji has to give the focus back to the field being edited, or the Enter that
    // follows would not save the edit.
    await getList(zofia).locator('textarea:focus').waitFor();
    await zofia.keyboard.press('Enter');
    await getList(ilse).getByText('Running late😅').waitFor();
    // The edit must take the place of the old text in the other window, not appear beside it.
    await expect.poll(() => getList(ilse).getByText('On my way').count()).toBe(0);

    await getList(ilse).getByText('Running late').hover();
    await getList(ilse).getByRole('button', {name: '👍', exact: true}).click();
    await getList(zofia).getByRole('button', {name: '👍 1'}).hover();
    await zofia.getByText('reacted with :+1:').waitFor();
});

test('messages written without a connection survive a restart and arrive once, in order', async () => {
    const page = await client.signIn();
    await openChat(page);
    // The pages of the client are on the computer itself: only the service is out of reach
    await client.context.route('**/api/**', (route) => route.abort());
    const texts = ['First words', 'Second words', 'Third words'];
    for (const text of texts) {
        await say(page, text);
        await getList(page).getByText(text).waitFor();
    }
    await getComposer(page).fill('Not finished');
    // The draft has to be on disk before the reload, which discards whatever the page holds in
    // memory.
    await expect.poll(() => readDisk(page, `reportDraftComment_${ZOFIAS_CHAT}`)).toBe('Not finished');
    await page.reload();
    // The block on the API belongs to the browser context and outlasts the reload, so these
    // messages can only come from what the client stored.
    await getList(page).getByText('Third words').waitFor();
    await expect.poll(() => getComposer(page).inputValue()).toBe('Not finished');

    await client.context.unroute('**/api/**');
    // Comparing the whole list checks three things at once: a lost message, one sent twice and a
    // changed order would each make it differ.
    await expect.poll(() => getSent()).toEqual(texts);
    // The tops must already be in ascending order, which means the first words stand highest.
    const places = await Promise.all(texts.map((text) => getTop(page, text)));
    expect(places).toEqual(places.toSorted((one, other) => Number(one) - Number(other)));
    expect(await getMarker(page).count(), 'own messages are no news').toBe(0);
});

test('what others wrote without a connection to the user is new to them once, though they wrote after it', async () => {
    const page = await client.signIn();
    await openChat(page, PRIYAS_CHAT);
    await client.context.setOffline(true);
    // The notice can occur more than once in the page, also hidden, so the first visible one is
    // awaited.
    await page
        .getByText(/You appear to be offline/)
        .filter({visible: true})
        .first()
        .waitFor();
    // Priya's client is not part of the browser context, so her message reaches the service while
    // the page is offline. It is there before "Good night", although the user has not seen it.
    await letPriyaSay('The parcel is lost');
    await say(page, 'Good night');
    await client.context.setOffline(false);
    await expect.poll(getSent).toContain('Good night');
    await getMarker(page).waitFor();
    const isBold = () => page.getByRole('button', {name: /Priya Raman.*New messages/}).count();
    await expect.poll(isBold, {message: 'it is read under their eyes'}).toBe(0);
    // Leaving the window, coming back and writing again must not take the line away, which is
    // measured further down.
    await bringWindow(page, false);
    await bringWindow(page, true);
    await say(page, 'Good morning');
    await expect.poll(getSent).toContain('Good morning');
    await untilAtRest(getList(page));
    // The line has to be above the message, so the difference of their tops is positive. If either
    // is absent, no such number results and the test fails.
    const [news, line] = [await getTop(page, 'The parcel is lost'), await getMarker(page).boundingBox()];
    expect(Number(news) - Number(line?.y)).toBeGreaterThan(0);
    // Going to another chat and back ends the line's time: the message is still there, but no
    // longer marked as new.
    await switchTo(page, ZOFIAS_CHAT);
    await page.goBack();
    await getList(page).getByText('The parcel is lost').waitFor();
    expect(await getMarker(page).count()).toBe(0);
});

test('older messages come in above what is read, and nothing jumps', async () => {
    await letPriyaSay(...Array.from({length: 130}, (_, index) => `Line ${String(index + 1)}.`));
    const page = await client.signIn();
    // Set before the chat opens, so that no answer with older messages can slip through before the
    // position of the reader is measured.
    const release = client.service.faults.hold('GetOlderActions');
    await openChat(page, PRIYAS_CHAT);
    await getList(page).getByText('Line 130.').waitFor();
    await expect.poll(() => client.service.journal.of('OpenReport').length).toBeGreaterThan(0);
    await untilAtRest(getList(page));
    expect(client.service.journal.of('GetOlderActions').length, 'nobody has scrolled there yet').toBe(0);
    expect(await getList(page).getByText('Line 1.', {exact: true}).count()).toBe(0);

    // While older ones load, the message in the middle of the list must stay under the eyes of the reader
    const findMiddle = () =>
        getList(page).evaluate((list) => {
            const {left, top, height} = list.getBoundingClientRect();
            const text = document.elementFromPoint(left + 80, top + height / 2)?.closest('[data-row]')?.textContent;
            return /Line \d+\./.exec(text ?? '')?.[0] ?? '';
        });
    // Wheel events go to whatever is under the mouse, so the pointer must be over the list first.
    await getList(page).hover();
    await page.mouse.wheel(0, -1500);
    await expect.poll(() => client.service.journal.of('GetOlderActions').length).toBeGreaterThan(0);
    await page.mouse.wheel(0, -9000);
    // The very top is the hardest place: rows put in above push everything down unless the client
    // moves the scroll position by their height.
    await expect.poll(() => getList(page).evaluate((list) => list.scrollTop)).toBe(0);
    await untilAtRest(getList(page));
    const middle = await findMiddle();
    expect(middle).not.toBe('');
    // Must be measured before the release, while nothing has been added above yet.
    const before = await getTop(page, middle);
    release();
    // The position was 0, so a value above 1000 shows that rows came in above and that the list
    // was moved along with them.
    await expect.poll(() => getList(page).evaluate((list) => list.scrollTop)).toBeGreaterThan(1000);
    await untilAtRest(getList(page));
    // Less than two pixels of shift are allowed, which leaves room for rounding.
    expect(Math.abs(Number(await getTop(page, middle)) - Number(before))).toBeLessThan(2);

    await expect
        .poll(async () => {
            // Older messages may come in several portions, each of which moves the top further
            // away, so every round scrolls up again until the first line shows.
            await page.mouse.wheel(0, -3000);
            return getList(page).getByText('Line 1.', {exact: true}).count();
        })
        .toBe(1);
});

test('what comes before and after the messages at hand follows by itself after an outage', async () => {
    await letPriyaSay(...Array.from({length: 130}, (_, index) => `Line ${String(index + 1)}.`));
    const linkedID = String(client.service.journal.of('AddComment')[89]?.parameters.reportActionID);
    const page = await client.signIn();
    await openChat(page, `${PRIYAS_CHAT}/${linkedID}`);
    await getList(page).getByText('Line 90.').waitFor();
    // Scrolls again in every round, since content that loads can move the end. A positive distance
    // goes down, a negative one up. The bottom counts as reached within two pixels because scroll
    // positions can be fractions: 5000 high, 700 visible and scrolled by 4300 leaves 0.
    const isAtEnd = (distance: number) =>
        expect
            .poll(async () => {
                await getList(page).hover();
                await page.mouse.wheel(0, distance);
                return getList(page).evaluate(
                    (list, isDown) => (isDown ? list.scrollHeight - list.clientHeight - list.scrollTop < 2 : list.scrollTop === 0),
                    distance > 0,
                );
            })
            .toBe(true);
    const loseConnection = async () => {
        await client.context.setOffline(true);
        await page
            .getByText(/You appear to be offline/)
            .filter({visible: true})
            .first()
            .waitFor();
    };
    const getAsked = (command: string) => client.service.journal.of(command).map(({parameters}) => parameters.reportActionID);

    // The connection goes while newer ones are on their way
    await client.context.route('**/api/GetNewerActions*', (route) => route.abort());
    await isAtEnd(3000);
    await getList(page).getByText('An error occurred while loading more messages').waitFor();
    await loseConnection();
    // The block has to go before the connection returns, or the repeated request would be aborted
    // as well.
    await client.context.unroute('**/api/GetNewerActions*');
    await client.context.setOffline(false);
    await getList(page).getByText('Line 116.').waitFor();
    // Aborted requests never reached the service and left no entry, so this is the single one made
    // after the connection came back, without any scrolling.
    expect(getAsked('GetNewerActions')).toHaveLength(1);

    await loseConnection();
    await isAtEnd(-9000);
    // Counted while offline and already at the top, so that any further request must result from
    // the connection coming back.
    const before = getAsked('GetOlderActions');
    await client.context.setOffline(false);
    await expect.poll(() => getList(page).evaluate((list) => list.scrollTop)).toBeGreaterThan(200);
    await untilAtRest(getList(page));
    // Checked once the list is at rest, so that a surplus second request would show up too.
    expect(getAsked('GetOlderActions')).toHaveLength(before.length + 1);
});

test('a chat shows its older messages at once where all newer ones are deleted', async () => {
    const deleteBehind = await letPriyaSay(...Array.from({length: 130}, (_, index) => `Line ${String(index + 1)}.`));
    await deleteBehind(2);
    const page = await client.signIn();
    await openChat(page, PRIYAS_CHAT);
    // Nobody scrolls here. The two remaining messages lie behind 128 deleted ones, and the client
    // has to fetch as far as them by itself.
    await expect
        .poll(() =>
            getList(page)
                .getByText(/^Line \d+\.$/)
                .allTextContents(),
        )
        .toEqual(['Line 1.', 'Line 2.']);
});

test('a line stands before what is new, and a button leads to what comes in meanwhile', async () => {
    const page = await client.signIn();
    await letPriyaSay(...Array.from({length: 25}, (_, index) => `Earlier ${String(index + 1)}.`));
    await openChat(page, PRIYAS_CHAT);
    const marker = getMarker(page);
    await getList(page).getByText('Earlier 25.').waitFor();
    const countReadings = () =>
        client.service.journal.of('ReadNewestAction').filter(({parameters}) => parameters.reportID === PRIYAS_CHAT).length;
    // Waits until the service knows the chat as read, so that the messages that follow count as
    // new against a settled state.
    await expect.poll(countReadings).toBeGreaterThan(0);

    const expectMarkerBetween = async (older: string, newer: string) => {
        await getList(page).getByText(newer).waitFor();
        const isBetween = () =>
            getList(page).evaluate(
                (list, texts) => {
                    // Takes the first row that contains each text. A missing row or line becomes
                    // NaN below, which makes the comparison false, and the poll goes on.
                    const tops = texts.map((text) =>
                        [...list.querySelectorAll('[data-row]')].find((row) => row.textContent?.includes(text)),
                    );
                    const [above, line, below] = [tops[0], list.querySelector('[role=separator]'), tops[1]].map(
                        (element) => element?.getBoundingClientRect().top ?? Number.NaN,
                    );
                    // The line may lie up to 20 pixels below the top of the newer row: for a row
                    // at 500, a line at 510 still counts as before it, one at 525 does not.
                    return Number(above) < Number(line) && Number(line) <= Number(below) + 20;
                },
                [older, newer],
            );
        await expect.poll(isBetween).toBe(true);
    };
    await switchTo(page, ZOFIAS_CHAT);
    // Taken after leaving the chat, so a higher count later on stems from the return to it.
    const readCount = countReadings();
    await letPriyaSay('While away', 'And more');
    await switchTo(page, PRIYAS_CHAT);
    await expectMarkerBetween('Earlier 25.', 'While away');
    await expect.poll(countReadings).toBeGreaterThan(readCount);
    await untilAtRest(getList(page));

    // Nothing is marked that comes in under the eyes of the reader
    await switchTo(page, ZOFIAS_CHAT);
    // Leaving once more and returning clears the line of the previous visit, so a line found below
    // would be a new one.
    await switchTo(page, PRIYAS_CHAT);
    await letPriyaSay('Seen at once');
    await getList(page).getByText('Seen at once').waitFor();
    expect(await marker.count()).toBe(0);

    await getList(page).hover();
    // Away from the end, a new message comes in out of sight, and the button appears that leads to
    // it.
    await page.mouse.wheel(0, -900);
    await untilAtRest(getList(page));
    await letPriyaSay('Not seen yet');
    await page.getByRole('button', {name: 'New messages', exact: true}).click();
    await expectMarkerBetween('Seen at once', 'Not seen yet');

    const row = page.getByRole('button', {name: /^Priya Raman/}).first();
    // Gives undefined while the row has no label, which is neither true nor false, so both kinds
    // of poll keep waiting.
    const isUnread = async () => (await row.getAttribute('aria-label'))?.includes('New messages');
    await letPriyaSay('Seen below it');
    await getList(page).getByText('Seen below it').waitFor();
    await expect.poll(isUnread).toBe(false);
    // From here the messages are on the screen but the window lacks the focus, so they must stay
    // unread until it is in front again. The line then belongs before the first of the two.
    await bringWindow(page, false);
    await letPriyaSay('Behind other windows', 'And one more');
    await getList(page).getByText('And one more').waitFor();
    await expect.poll(isUnread).toBe(true);
    await bringWindow(page, true);
    await expect.poll(isUnread).toBe(false);
    await expectMarkerBetween('Seen below it', 'Behind other windows');
    await getTab(page, 'Reports').click();
    // Priya may write only when the list is out of view, or her message would count as read on
    // arrival.
    await getList(page).waitFor({state: 'hidden'});
    await letPriyaSay('Behind another page');
    await page.goBack();
    await expectMarkerBetween('And one more', 'Behind another page');

    // The line of a busy chat stands further up than what comes while its reader looks back
    await switchTo(page, ZOFIAS_CHAT);
    await letPriyaSay(...Array.from({length: 40}, (_, index) => `Busy ${index}.`));
    await switchTo(page, PRIYAS_CHAT);
    await untilAtRest(getList(page));
    await getList(page).hover();
    await page.mouse.wheel(0, -500);
    await untilAtRest(getList(page));
    await letPriyaSay('Asked meanwhile');
    const button = page.getByRole('button', {name: 'New messages', exact: true});
    // A trial click waits until the button could be clicked but does not click it, so the list
    // stays where it is.
    await button.click({trial: true});
    const readBefore = countReadings();
    // A little further up is still away from the new message, so this scrolling must not report
    // the chat as read. Clicking the button must.
    await page.mouse.wheel(0, -50);
    await untilAtRest(getList(page));
    expect(countReadings(), 'what nobody has seen').toBe(readBefore);
    await button.click();
    await expect.poll(countReadings).toBeGreaterThan(readBefore);
});

test('a client that was closed offline sends its message at the next start', async () => {
    const page = await client.signIn();
    await openChat(page);
    await client.context.route('**/api/**', (route) => route.abort());
    await say(page, 'From the train');
    await page.getByText('You appear to be offline').first().waitFor();
    const message = page.getByRole('article', {name: /From the train/}).and(page.locator('[aria-describedby]'));
    // Attached is enough here: the word only has to be in the document, not be visible.
    await message.getByText('Pending').waitFor({state: 'attached'});
    // The page may be closed only after the request is on disk, as nothing else carries it over to
    // the next start.
    await expect.poll(() => readSealed(page, LODEXKEYS.PERSISTED_REQUESTS)).toContain('From the train');
    await page.close();
    await client.context.unroute('**/api/**');
    // Nobody opens the chat or types here; starting the client must be enough to send the message,
    // and to send it once.
    await client.open();
    await expect.poll(getSent).toEqual(['From the train']);
});

test('messages go on arriving after the service has refused the realtime channel for a while', async () => {
    const page = await client.signIn();
    await openChat(page, PRIYAS_CHAT);
    await letPriyaSay('Hello');
    await getList(page).getByText('Hello', {exact: true}).waitFor();
    // The fault is set before the connections drop, so that the client meets it when it connects
    // again: the next four attempts to authenticate fail, and a later one succeeds.
    client.service.faults.fail({status: 500}, {command: 'AuthenticatePusher', times: 4});
    client.service.dropConnections();
    await letPriyaSay('Are you there?');
    await expect.poll(() => getList(page).getByText('Are you there?').count()).toBe(1);
});

test('many messages that come in at once all show', async () => {
    const page = await client.signIn();
    await openChat(page, PRIYAS_CHAT);
    await untilAtRest(getList(page));
    // All forty share one time, so the time alone does not tell them apart.
    const created = timeNow();
    const missed = Array.from({length: 40}, (_, index) => {
        const reportActionID = String(1001 + index);
        const text = `Missed ${reportActionID}`;
        const message = [{type: 'COMMENT', html: text, text}];
        return [reportActionID, {reportActionID, actionName: 'ADDCOMMENT', created, actorAccountID: 5107, message}] as const;
    });
    // One merge brings all forty in a single change, unlike letPriyaSay, which sends them one at a
    // time. The last is 1001 + 39, hence "Missed 1040".
    client.service.world.change((change) => change.merge(`reportActions_${PRIYAS_CHAT}`, Object.fromEntries(missed)));
    await expect.poll(() => getList(page).getByText('Missed 1040').count()).toBe(1);
});
