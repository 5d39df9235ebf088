/*
 * Grants requested card feeds after a delay and tells the admins of the fund. Each update of the
 * world runs `review`, which sets one timer as long as some feed is marked as pending. When it
 * fires, `deliver` clears the marks, stores the card numbers and sends the messages within a
 * single change. The stored marks are the only queue, so the timer itself carries no data.
 */
import {escapeText} from '@commonkit/escapeText';
import {policyOf} from '../../books';
import {tellFromValetor} from '../../chats/tellFromValetor';
import type {Service} from '../../Service';
import type {Change} from '../../store/Change';
import {hasRoomFor} from '../../store/Vault';
import {changeFeed, feedsOf, numbersAt, type Feed} from './feedRecords';
import {listKey, policyIDOfFund} from './records';

/** Whoever waits for a feed was told that they would hear of it. */
function tellAdmins(service: Service, change: Change, fundID: number) {
    const workspace = policyOf(service.world, policyIDOfFund(service.world, fundID))?.name;
    // The workspace name is free text and the message goes out as HTML, hence the escaping.
    const html = escapeText(`The card feed that was requested for ${workspace} is ready. You can now assign its cards to members.`);
    for (const accountID of service.world.adminsOfFund(fundID)) {
        tellFromValetor({service, change}, accountID, html);
    }
}

/** Plays the card programmes, which grant every requested feed after a while, also across a restart. Gives what stops it. */
export function startFeedReviews(service: Service, delay: number) {
    const {world} = service;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const findRequested = (): Feed[] =>
        [...world.index.funds.keys()].flatMap((fundID) =>
            Object.entries(feedsOf(world, fundID).companyCards ?? {}).flatMap(([bank, {pending}]) => (pending ? [{fundID, bank}] : [])),
        );
    const deliver = () => {
        // Cleared first, since `review` sets no new timer while this one is still recorded.
        timer = undefined;
        hasRoomFor(() =>
            world.change((change) => {
                for (const feed of findRequested()) {
                    // Removing the mark keeps the next search from granting the feed again.
                    changeFeed({change}, feed, {companyCards: {pending: null}});
                    change.merge(listKey(feed.fundID, feed.bank), {cardList: numbersAt(feed)});
                    tellAdmins(service, change, feed.fundID);
                }
            }),
        );
        // For want of room
        review();
    };
    // A feed requested while the timer runs is delivered with it, and so may wait less than the
    // full delay.
    const review = () => {
        if (!timer && findRequested().length > 0) {
            timer = setTimeout(deliver, delay);
        }
    };
    world.onUpdate(review);
    review();
    return () => clearTimeout(timer);
}
