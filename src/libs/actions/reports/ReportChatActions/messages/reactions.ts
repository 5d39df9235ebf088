/*
 * Adds or removes the current user's reaction, depending on the reactions handed in by the caller.
 * Either way the reaction changes locally at once, and errors of an earlier refusal are cleared
 * with it. Failure data for both directions is built up front from the state before the change,
 * and adding puts its own reset ahead of it.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {hasAccountIDEmojiReacted} from '@src/libs/text/EmojiUtils/reactions';
import type {Emoji} from '@src/libs/text/EmojiUtils/reactions';
import {getCurrentUserAccountID, getOriginalReportID, getReportActionByID} from '@src/libs/reports/ReportUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportActionReactions} from '@src/types/lodex/reports/ReportActionReactions';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {forgetRefusals, REFUSED} from './refusals';

const getPreferredSkinTone = () => Number(Lodex.getCached(LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE) ?? CONST.EMOJI_DEFAULT_SKIN_TONE);

/** Reacts to a message with an emoji, or takes the reaction back. With `shouldIgnoreSkinTone` one in another skin tone counts too. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function toggleEmojiReaction(
    reportID: string | undefined,
    reportAction: ReportAction,
    {name, types}: Emoji,
    reactions: ReportActionReactions | undefined,
    chosenSkinTone = getPreferredSkinTone(),
    shouldIgnoreSkinTone = false,
) {
    const originalReportID = getOriginalReportID(reportID, reportAction);
    const {reportActionID} = reportAction;
    const accountID = getCurrentUserAccountID();
    const current = getReportActionByID(originalReportID, reportActionID);
    // Without a user or a stored message there is nothing to key the reaction by, so the call ends
    // silently.
    if (!accountID || !current) {
        return;
    }
    // An emoji without variants gets the default tone, whatever tone was chosen.
    const skinTone = types ? chosenSkinTone : CONST.EMOJI_DEFAULT_SKIN_TONE;
    const key = `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS_REACTIONS}${reportActionID}` as const;
    const parameters = {reportID: originalReportID, reportActionID, emojiCode: name};
    const before = reactions?.[name];
    const actionsKey = `${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${originalReportID}` as const;
    const retried = mergeUpdate(actionsKey, {[reportActionID]: forgetRefusals(current)});
    // If the emoji had no reactions before, its whole entry is removed. Otherwise only this user's
    // part is taken away and then written back from `before`, leaving other users alone.
    const failureData = [
        // Taken away first, since the old skin tones would be merged with the refused one
        mergeUpdate(key, {[name]: before ? {users: {[accountID]: null}} : null}),
        ...(before?.users[accountID] ? [mergeUpdate(key, {[name]: {users: {[accountID]: before.users[accountID]}}})] : []),
        mergeUpdate(actionsKey, {[reportActionID]: {errors: errorWithTranslationKey(REFUSED)}}),
    ];
    // If the user reacted in tone 3 and now picks tone 1, a second tone is added; with
    // `shouldIgnoreSkinTone` the reaction is removed instead. Removal drops the user's whole
    // entry, with all its tones.
    if (hasAccountIDEmojiReacted(accountID, reactions?.[name]?.users, shouldIgnoreSkinTone ? undefined : skinTone)) {
        const optimisticData = [mergeUpdate(key, {[name]: {users: {[accountID]: null}}}), retried];
        void write(WRITE_COMMANDS.REMOVE_EMOJI_REACTION, parameters, {optimisticData, failureData});
        return;
    }
    // One time for the request and the optimistic entry, so that both carry the same value.
    const createdAt = DateUtils.getDBTime();
    // The reset of `createdAt` comes before the shared failure data. Placed after it, the reset
    // would write fields into an emoji entry that had just been removed.
    void write(
        WRITE_COMMANDS.ADD_EMOJI_REACTION,
        {...parameters, skinTone, createdAt},
        {
            optimisticData: [
                mergeUpdate(key, {[name]: {createdAt, pendingAction: 'add', users: {[accountID]: {skinTones: {[skinTone]: createdAt}}}}}),
                retried,
            ],
            successData: [mergeUpdate(key, {[name]: {pendingAction: null}})],
            failureData: [mergeUpdate(key, {[name]: {pendingAction: null, createdAt: before?.createdAt ?? null}}), ...failureData],
        },
    );
}
