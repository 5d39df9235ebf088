/*
 * Checks isReportGone with one row per case: the report as it was, the record that is left of it,
 * and whether that counts as gone for good.
 */
import {expect, test} from 'vitest';
import type {Report} from '@src/types/lodex/reports/Report';
import {isReportGone} from './useLeaveReport';

/**
 * Open and without a parent, so losing its ID is enough to count as gone; the row that adds
 * parentReportID '9' turns the same loss into false.
 */
const room: Report = {reportID: '1', type: 'chat', chatType: 'policyRoom', statusNum: 0};

test.each<[string, Report, Partial<Report> | undefined, boolean]>([
    ['an expense report whose record is empty', {reportID: '1', type: 'expense'}, {}, true],
    ['an invoice that its sender has deleted', {reportID: '1', type: 'invoice'}, undefined, true],
    ['the invoices of a company that one is no longer an admin of', {reportID: '1', type: 'chat', chatType: 'invoice'}, undefined, true],
    ['a group whose record is gone', {reportID: '1', type: 'chat', chatType: 'group'}, undefined, true],
    ['a new chat of two people that was refused and put away', {reportID: '1', type: 'chat', participants: {7: {}}}, undefined, true],
    ['a chat of two people whose record is empty', {reportID: '1', type: 'chat'}, {reportID: ''}, false],
    ['an open room that has lost its ID', room, {reportName: '#x'}, true],
    ['a thread of a room that has lost its ID', {...room, parentReportID: '9'}, {reportName: '#x'}, false],
    ['a report that closes and loses its ID', {...room, parentReportID: '9'}, {statusNum: 2}, true],
    ['a report that closes and keeps its ID', room, {...room, statusNum: 2}, false],
    ['an open report that stays', room, room, false],
])('%s', (_name, previous, current, isGone) => {
    // The route's ID '1' matches the previous report in each row, so the outcome depends on the
    // records alone.
    expect(isReportGone(previous, current as Report | undefined, '1')).toBe(isGone);
});
