/*
 * Checks when the memoised entry draws again. The inner component is replaced by a mock that draws
 * nothing, so its call count equals the number of draws. Each case renders once with the same
 * props, renders again with some of them changed, and compares the total.
 */
import {render} from '@testing-library/react';
import {beforeAll, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {ReportActionItem} from './ReportActionItem';

/**
 * `vi.mock` is moved above the imports, so the mock that its factory uses has to be hoisted as
 * well.
 */
const drawn = vi.hoisted(() => vi.fn<() => null>(() => null));
vi.mock('./PureReportActionItem', () => ({PureReportActionItem: drawn}));

const {ADD_COMMENT} = CONST.REPORT.ACTIONS.TYPE;
const action: ReportAction = {
    reportActionID: '7',
    actionName: ADD_COMMENT,
    created: '2026-01-01 10:00:00.000',
    message: [{html: 'hi', text: 'hi'}],
};
const report: Report = {reportID: '5', reportName: 'Chat', lastMessageText: 'hi'};

beforeAll(() => Lodex.init({keys: LODEXKEYS}));
// Clears the counted calls but keeps the implementation, so each case starts from zero.
beforeEach(() => void drawn.mockClear());

// The last column counts both renders: 1 means that the second was skipped, 2 that it went
// through.
test.each([
    ['a new message in the report', {report: {...report, lastMessageText: 'later'}, index: 4, reportActions: [action, action]}, 1],
    ['an equal copy of the message', {action: {...action, message: [{html: 'hi', text: 'hi'}]}}, 1],
    ['another text', {action: {...action, message: [{html: 'ho', text: 'ho'}]}}, 2],
    ['a reaction', {emojiReactions: {fire: {createdAt: '2026-01-01', users: {}}}}, 2],
    ['another name of the report', {report: {...report, reportName: 'Other'}}, 2],
    ['another name of the workspace', {report: {...report, policyName: 'Other'}}, 2],
    ['the start of an edit', {draftMessage: ''}, 2],
])('after %s it is drawn again only if it looks different', (_change, props, times) => {
    // The changed props are spread last below, so they override these.
    const first = {action, report, index: 3, displayAsGroup: false};
    const {rerender} = render(<ReportActionItem {...first} />);
    rerender(<ReportActionItem {...first} {...props} />);
    expect(drawn).toHaveBeenCalledTimes(times);
});
