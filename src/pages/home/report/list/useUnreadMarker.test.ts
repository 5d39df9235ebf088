import {renderHook} from '@testing-library/react';
import {expect, it, vi} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import Lodex from '@lodex';
import {useUnreadMarker} from './useUnreadMarker';

vi.mock('@src/hooks/useLocalize', () => ({useLocalize: () => ({getLocalDateFromDatetime: (time: string) => new Date(time)})}));

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const [ME, OTHER] = [1, 2];
const at = (minute: number) => `2026-03-01 10:${minute}:00.000`;
const said = (minute: number, actorAccountID: number, text: string, whisperedTo: number[] = []) =>
    ({
        reportActionID: String(minute),
        created: at(minute),
        actionName: 'ADDCOMMENT',
        actorAccountID,
        message: [{type: 'COMMENT', html: text, text}],
        originalMessage: {html: text, whisperedTo},
    }) as ReportAction;

it.each([
    ['a deleted message', said(20, OTHER, '')],
    ['a question to the user alone', said(20, OTHER, 'Invite them?', [ME])],
])('marks what is new about the only expense of a report, and not what the user did there after %s', async (_name, hidden) => {
    Lodex.init({keys: LODEXKEYS});
    const [own, news] = [said(30, ME, 'Fine'), said(40, OTHER, 'Thanks')];
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: ME},
        [`${REPORT}1`]: {reportID: '1', lastMessageText: 'Fine', lastReadTime: at(30), lastVisibleActionCreated: at(30)},
        [`${REPORT_ACTIONS}1`]: {30: own},
        [`${REPORT}2`]: {reportID: '2', lastMessageText: 'Thanks', lastReadTime: at(10), lastVisibleActionCreated: at(40)},
        [`${REPORT_ACTIONS}2`]: {20: hidden, 40: news},
    });
    const actions = [news, own];
    const {result} = renderHook(() =>
        useUnreadMarker({
            reportID: '1',
            threadID: '2',
            actions,
            actionsByID: {20: hidden, 30: own, 40: news},
            isLoadingInitially: false,
            getScrollOffset: () => 0,
        }),
    );
    expect(result.current).toBe('40');
});
