/*
 * Checks that a thread shows the message it grew out of exactly once, and links to the surrounding
 * chat only if the reader has that chat's report. The store holds the same message under two
 * chats, of which only the first has a report.
 */
import {screen} from '@testing-library/react';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {ReportActionItemParentAction} from './ReportActionItemParentAction';

// Reduces each entry to one article element, so that counting articles counts the messages drawn.
vi.mock('../item', () => ({ReportActionItem: ({action}: {action: ReportAction}) => <article>{action.reportActionID}</article>}));

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const message = {reportActionID: '7', actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT, created: '2026-01-01 10:00:00.000'};

// The keys must be set up before anything is stored, and English must be loaded because the button
// is looked up by its English name.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    await Lodex.multiSet({
        [`${REPORT}1`]: {reportID: '1'},
        [`${REPORT_ACTIONS}1`]: {7: message},
        [`${REPORT_ACTIONS}2`]: {7: message},
    });
});

test.each([
    ['a member of its chat, with the way there', '1', 1],
    ['a guest who was invited to the thread alone', '2', 0],
])('a thread begins with its message for %s', (_reader, parentReportID, linkCount) => {
    renderInTheme(
        <LocaleContextProvider>
            <ReportActionItemParentAction report={{reportID: '3', parentReportID, parentReportActionID: '7'}} />
        </LocaleContextProvider>,
    );
    // Report 1 names no parent of its own, so the climb ends there and one article remains in both
    // cases.
    expect(screen.getAllByRole('article')).toHaveLength(1);
    expect(screen.queryAllByRole('button', {name: 'Thread'})).toHaveLength(linkCount);
});
