/*
 * Checks that an error on the name of a room marks the settings row, and no other row, among those
 * that getDetailsRows returns.
 */
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getDetailsRows} from './getDetailsRows';

test('the way to the refused name of a room is marked', async () => {
    Lodex.init({keys: LODEXKEYS});
    // The session makes account 1 the current user, who is also the one participant of the room
    // below. The settings row is left out for a chat hidden for the current user, so the test
    // needs somebody who sees it.
    await Lodex.merge(LODEXKEYS.SESSION, {accountID: 1});
    const rows = getDetailsRows({
        report: {
            reportID: '1',
            type: 'chat',
            chatType: 'policyRoom',
            participants: {1: {notificationPreference: 'always'}},
            errorFields: {reportName: {1: 'Refused'}},
        },
        policy: undefined,
        isArchived: false,
        trackedMoves: [],
        isDebugModeEnabled: false,
        onLeave: () => {},
        onDelete: () => {},
    });
    const marked = rows.filter(({brickRoadIndicator}) => brickRoadIndicator);
    expect(marked.map(({translationKey}) => translationKey)).toEqual(['common.settings']);
});
