/*
 * Checks when a task preview lets the user tick the task off. One test deletes a task while its
 * preview is on screen; the other renders a preview whose task record is absent and has only the
 * action's child fields to go by. Both run against the real store and English texts, with account
 * 5 signed in.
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
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {TaskPreview} from './TaskPreview';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test('a task that has been deleted in its own chat can not be ticked off in the chat with its assignee', async () => {
    const taskKey = `${LODEXKEYS.DARUZUZION.REPORT}2` as const;
    // Written before rendering. The manager is the signed-in account, so the preview starts with a
    // checkbox.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 5, authToken: 'token'},
        [taskKey]: {reportID: '2', type: 'task', reportName: 'Windows', managerID: 5, parentReportID: '1'},
    });
    const action = {reportActionID: '9', actionName: 'ADDCOMMENT', created: '2026-01-01 10:00:00.000', childReportID: '2'} as const;
    renderInTheme(
        <LocaleContextProvider>
            <TaskPreview action={action} />
        </LocaleContextProvider>,
    );
    // Without this wait the last check could pass simply because the checkbox had not been drawn
    // yet.
    await screen.findByRole('checkbox');
    await Lodex.merge(taskKey, {isDeletedParentAction: true});
    // Waits until the deletion has reached the screen, since the query after it looks only once.
    await screen.findByText('Deleted task');
    expect(screen.queryByRole('checkbox')).toBeNull();
});

// Account 5 is the signed-in user, so a missing record means the task is no longer open to them.
// For account 6 a missing record says nothing of the kind.
test.each([
    [5, false],
    [6, true],
])('a task of %i whose record has not come leads on, and says whether it is done: %s', async (childManagerAccountID, isOpen) => {
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 5, authToken: 'token'});
    const created = '2026-01-01 10:00:00.000';
    // Nothing is stored for report 3, so the name and assignee can come only from here.
    const action = {
        reportActionID: '8',
        actionName: 'ADDCOMMENT',
        created,
        childReportID: '3',
        childReportName: 'Plants',
        childManagerAccountID,
    };
    renderInTheme(
        <LocaleContextProvider>
            <TaskPreview action={action as ReportAction} />
        </LocaleContextProvider>,
    );
    // Whoever has a task has its record, until they are out of where it stands or somebody else has it
    expect((await screen.findByRole('button', {name: /Plants/})).getAttribute('aria-disabled')).toBe(isOpen ? null : 'true');
    // queryAllByRole gives an empty array instead of throwing, so one line covers both rows.
    expect(screen.queryAllByRole('checkbox')).toHaveLength(isOpen ? 1 : 0);
});
