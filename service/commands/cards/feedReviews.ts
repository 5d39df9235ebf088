import type {Service} from '../../Service';
import {hasRoomFor} from '../../store/Vault';
import {changeFeed, feedsOf, numbersAt, type Feed} from './feedRecords';
import {listKey} from './records';

/** Plays the card programmes, which grant every requested feed after a while, also across a restart. Gives what stops it. */
export function startFeedReviews({world}: Service, delay: number) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const findRequested = (): Feed[] =>
        [...world.index.funds.keys()].flatMap((fundID) =>
            Object.entries(feedsOf(world, fundID).companyCards ?? {}).flatMap(([bank, {pending}]) => (pending ? [{fundID, bank}] : [])),
        );
    const deliver = () => {
        timer = undefined;
        hasRoomFor(() =>
            world.change((change) => {
                for (const feed of findRequested()) {
                    changeFeed({change}, feed, {companyCards: {pending: null}});
                    change.merge(listKey(feed.fundID, feed.bank), {cardList: numbersAt(feed)});
                }
            }),
        );
        // For want of room
        review();
    };
    const review = () => {
        if (!timer && findRequested().length > 0) {
            timer = setTimeout(deliver, delay);
        }
    };
    world.onUpdate(review);
    review();
    return () => clearTimeout(timer);
}
