/*
 * Renders the header of an expense report against a real store and the English texts, and checks
 * that its subtitle is shown in both cases but is a link only when access to the parent is not
 * denied.
 */
import {screen} from '@testing-library/react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import type {Report} from '@src/types/lodex/reports/Report';
import {AvatarWithDisplayName} from './AvatarWithDisplayName';

// The keys are registered before anything is stored, and the language is loaded before rendering
// because the test looks for English words.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 7, email: 'anna@lingua.example'},
        [LODEXKEYS.PERSONAL_DETAILS_LIST]: {8: {accountID: 8, displayName: 'Tina'}},
    });
});

// A missing flag counts as access; only an explicit false takes the link away.
test.each([
    [undefined, 1],
    [false, 0],
])('what a report stands in is a link only for those who can open that: %s', (hasParentAccess, count) => {
    // Account 8 owns the report, which is where "Tina" in the expected subtitle comes from.
    const report: Report = {
        reportID: '1',
        type: 'expense',
        parentReportID: '2',
        ownerAccountID: 8,
        managerID: 7,
        policyName: 'Lingua',
        hasParentAccess,
    };
    renderInTheme(
        <LocaleContextProvider>
            <AvatarWithDisplayName report={report} />
        </LocaleContextProvider>,
    );
    expect(screen.getByText(/Tina's expenses in Lingua/)).toBeTruthy();
    expect(screen.queryAllByRole('link')).toHaveLength(count);
});
