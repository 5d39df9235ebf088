/*
 * Renders RoomHeaderAvatars for a policy room whose avatar field carries an error and checks that
 * the message appears, once for an open and once for an archived room.
 */
import {screen} from '@testing-library/react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import {RoomHeaderAvatars} from './RoomHeaderAvatars';

// Runs once before both cases, so the store has its keys and the English texts are loaded before
// anything is rendered.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test.each([false, true])('says that a new picture was refused, also when the room is archived: %s', async (isArchived) => {
    const report = {reportID: '1', type: 'chat', chatType: 'policyRoom', errorFields: {avatar: {1: 'Too large'}}} as const;
    renderInTheme(
        <LocaleContextProvider>
            <RoomHeaderAvatars report={report} policy={undefined} isArchived={isArchived} accountID={0} />
        </LocaleContextProvider>,
    );
    // findByText waits for the text and rejects if it does not appear, so a missing message fails
    // the test here.
    expect(await screen.findByText('Too large')).toBeTruthy();
});
