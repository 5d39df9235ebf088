/*
 * Renders the banner of an archived chat over a filled store and compares its whole text with one
 * English sentence. Each row of the table brings a name, the original message of the newest
 * closing action and the expected words; the other stored data stays the same from row to row.
 * Store keys and phrases are set up once, before the rows run.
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
import {ArchivedReportFooter} from './ArchivedReportFooter';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test.each<[string, ReportAction<'CLOSED'>['originalMessage'], string]>([
    ['no reason', undefined, 'This chat room has been archived.'],
    ['a booking that is over', {reason: 'bookingEndDateHasPassed'}, 'This booking is archived.'],
    [
        'accounts that became one, whatever their people call themselves',
        {reason: 'accountMerged', newAccountID: 7, oldAccountID: 8},
        'This chat is no longer active because <b>Old</b> has merged their account with New & Co.',
    ],
    [
        'the user who left the workspace',
        {reason: 'removedFromPolicy'},
        'This chat is no longer active because you are no longer a member of the Harbor & Pine workspace.',
    ],
])('says why a chat is closed: %s', async (_name, originalMessage, expected) => {
    // Account 5 of the session is also the actor of entry 9, which is what makes the last row
    // address the reader as "you". If entry 10 were picked, the banner would speak of a deleted
    // workspace.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 5, authToken: 'token'},
        [LODEXKEYS.PERSONAL_DETAILS_LIST]: {
            7: {accountID: 7, displayName: 'New & Co'},
            8: {accountID: 8, displayName: '<b>Old</b>'},
        },
        [`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}1`]: {
            // Entries stand in any order: this is why the chat was closed an earlier time
            10: {
                reportActionID: '10',
                created: '2025-01-01 10:00:00.000',
                actionName: 'CLOSED',
                originalMessage: {reason: 'policyDeleted'},
            },
            9: {reportActionID: '9', created: '2026-01-01 10:00:00.000', actionName: 'CLOSED', actorAccountID: 5, originalMessage},
        },
    });
    const {container} = renderInTheme(
        <LocaleContextProvider>
            <ArchivedReportFooter report={{reportID: '1', type: 'chat', policyID: '2', policyName: 'Harbor & Pine'}} />
        </LocaleContextProvider>,
    );
    await screen.findByText(/^This/);
    // The b tags of the stored name must appear here as plain characters; had they been read as
    // markup, the text content would hold only the word between them.
    expect(container.textContent).toBe(expected);
});
