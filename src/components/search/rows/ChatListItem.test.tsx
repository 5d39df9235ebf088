/*
 * Renders a ChatListItem for a message that stands for a task and checks which name it shows. The
 * language is loaded before the tests, and the task is stored before the rendering, while the row
 * itself still carries the old name.
 */
import {screen} from '@testing-library/react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import type {ChatRow} from '@src/libs/search/SearchUIUtils';
import {ChatListItem} from './ChatListItem';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test('a task that was renamed goes by its new name, also where its chat only tells who has it', async () => {
    // Both the html and the text of the message, so the last check fails if either is shown as it
    // is.
    const text = 'assigned to Ana';
    const row = {
        action: {
            reportActionID: '9',
            actionName: 'ADDCOMMENT',
            created: '2026-01-01 10:00:00.000',
            message: [{type: 'COMMENT', html: text, text, taskReportID: '2'}],
            childReportID: '2',
            childReportName: 'Windows',
        },
        report: {reportID: '1', type: 'chat'},
        from: {accountID: 5},
        formattedFrom: 'Bo',
        reportName: 'Ana',
        created: '2026-01-01',
    } as unknown as ChatRow;
    // The ID is the one in childReportID and taskReportID. The row knows the task only as
    // 'Windows', so 'Doors' can come from nowhere but the store.
    await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT}2`, {reportID: '2', type: 'task', reportName: 'Doors'});
    renderInTheme(
        <LocaleContextProvider>
            <ChatListItem row={row} />
        </LocaleContextProvider>,
    );
    await screen.findByText('task for Doors');
    expect(screen.queryByText(text)).toBeNull();
});
