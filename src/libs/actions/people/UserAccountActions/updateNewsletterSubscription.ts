/*
 * Sends the choice and merges it into the account's record at once, so the other account fields
 * stay as they are.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {optimisticMerge, write} from '@src/libs/server/API';

/** Whether the user gets news by e-mail. */
export function updateNewsletterSubscription(isSubscribed: boolean) {
    void write(
        WRITE_COMMANDS.UPDATE_NEWSLETTER_SUBSCRIPTION,
        {isSubscribed},
        optimisticMerge(LODEXKEYS.ACCOUNT, {isSubscribedToNewsletter: isSubscribed}),
    );
}
