/*
 * Exercises the formula engine through its index: filling in formulas, finding the submission
 * period, spotting circular fields and renaming reports after an update. The store is filled once
 * and not cleared between tests, so records stay for the tests that follow. Workspace A, report 1
 * and its three expenses are the common ground; some tests pass in their own report or add further
 * records.
 */
import {format} from 'date-fns';
import {beforeAll, expect, test} from 'vitest';
import Lodex, {mergeUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {addReportNames, compute, fillIn, getAutoReportingDates, hasCircularReferences} from '.';

const report = {reportID: '1', type: 'expense', policyID: 'A', currency: 'EUR', total: -12345, statusNum: 1, reportName: 'Old'} as const;
const policy = {
    name: 'Harbor Studio',
    fieldList: {text_title: {fieldID: 'text_title', defaultValue: '{report:type} {report:startdate}'}},
} as unknown as Policy;

// Report 1 runs from 2 to 11 March: the corrected day of expense 6 counts instead of 20 March, and
// expense 7 would start it on 1 January if it were not being deleted.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.multiSet({
        betas: ['customReportNames'],
        policy_A: policy,
        report_1: report,
        transactions_5: {transactionID: '5', reportID: '1', created: '2026-03-11'},
        transactions_6: {transactionID: '6', reportID: '1', created: '2026-03-20', modifiedCreated: '2026-03-02'},
        transactions_7: {transactionID: '7', reportID: '1', created: '2026-01-01', pendingAction: 'delete'},
    });
});

// A lone m is no token, so d/m/Y keeps that letter. compute leaves a part as it stands when it
// can't read it, such as one with a space before its field; escaped or unclosed braces are plain
// text.
test.each([
    ['{report:type} {report:startdate}', 'Expense Report 2026-03-02'],
    ['{ report:enddate:l, M jS yy }', 'Wednesday, Mar 11th 26'],
    ['{report:startdate:d/m/Y}', '02/m/2026'],
    ['{report:total} {report:status}', 'EUR123.45 Submitted'],
    ['{report:policyname|substr:0:3}-{report:policyname|frontPart}', 'Har-Harbor'],
    ['{user:email} {report: type} {report:created}', '{user:email} {report: type} {report:created}'],
    [String.raw`Trip \{x\} {report:type`, String.raw`Trip \{x\} {report:type`],
])('%s reads %s', (formula, name) => {
    expect(compute(formula, {report, policy})).toBe(name);
});

test.each([
    ['{report:type} {report:startdate}', '{report:type} 2026-03-02'],
    ['{report:startdate:dd/mm/yyyy} {report:created:jS F}', '2026-03-02 2nd March'],
    ['{report:submit:from|frontPart}, {field:Site}, {report:expensescount}', '{user:email|frontPart}, Quay 2026-03-02, 0'],
    ['{field:Berth}, {field:Berth|frontPart}', 'At Quay 2026-03-02 (), At'],
])('a new report without expenses is called at once and for good what the service makes of %s', (formula, name) => {
    const site = {fieldID: 'field_id_SITE', name: 'Site', type: 'formula', defaultValue: 'Quay {report:created}'} as const;
    // Berth names itself in its own default. The inner mention reads as empty, which leaves the
    // brackets bare and ends the recursion.
    const berth = {...site, fieldID: 'field_id_BERTH', name: 'Berth', defaultValue: 'At {field:Site} ({field:Berth})'};
    const fieldList = {tallivo_field_id_SITE: site, tallivo_field_id_BERTH: berth};
    const context = {report: {reportID: '9', created: '2026-03-02 12:00:00.000'}, policy: {fieldList}};
    expect(fillIn(formula, context)).toBe(name);
});

// 1 March 2026 is a Sunday and so ends the week that began on Monday 23 February. Offset 30 finds
// only 28 days in February, so the next period starts on 1 March.
test.each<[Partial<Policy>, string, string]>([
    [{autoReportingFrequency: 'weekly'}, '2026-03-01', '02-23 03-01'],
    [{autoReportingFrequency: 'semimonthly'}, '2026-02-16', '02-16 02-28'],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 'lastBusinessDayOfMonth'}, '2026-02-03', '02-01 02-27'],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 30}, '2026-03-10', '03-01 03-30'],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 10}, '2026-12-11', '12-11 01-10'],
])('the period of %o on %s is %s', (schedule, today, period) => {
    const dates = getAutoReportingDates(schedule, report, new Date(`${today}T12:00:00`));
    expect(
        Object.values(dates)
            .map((date: Date) => format(date, 'MM-dd'))
            .join(' '),
    ).toBe(period);
});

// The second value reaches A through B's default. In the third, C comes twice without leading
// back, and a small a is another field than A, as names are compared by case.
test.each([
    ['{field:A}', true],
    ['{FIELD: B }', true],
    ['{field:C} {field:C} {field:a}', false],
])('as the value of A, %s is circular: %s', (value, isCircular) => {
    const fields = {a: {name: 'A'}, b: {name: 'B', defaultValue: '{field:C} {field:A}'}, c: {name: 'C', defaultValue: 'plain'}};
    expect(hasCircularReferences(value, 'A', fields)).toBe(isCircular);
});

test('a changed day renames the report at once, but a name that was just typed stays', () => {
    // 1 February lies before the stored 2 March and so becomes the start date. The rename comes
    // after the update that caused it.
    expect(addReportNames([mergeUpdate('transactions_5', {modifiedCreated: '2026-02-01'})]).at(-1)).toEqual(
        mergeUpdate('report_1', {reportName: 'Expense Report 2026-02-01'}),
    );
    expect(addReportNames([mergeUpdate('report_1', {reportName: 'Mine', pendingFields: {reportName: 'update'}})])).toHaveLength(1);
});

test('a renamed workspace renames its reports that are not done yet', async () => {
    const fieldList = {text_title: {fieldID: 'text_title', defaultValue: 'For {report:policyname}'}};
    await Lodex.multiSet({
        policy_B: {name: 'Studio', fieldList},
        report_2: {...report, reportID: '2', policyID: 'B', stateNum: 0},
        report_3: {...report, reportID: '3', policyID: 'B', stateNum: 3},
        report_4: {...report, reportID: '4', policyID: 'B', type: 'chat'},
    });
    const rename = mergeUpdate('policy_B', {name: 'Workshop'});
    // Report 3 is done and report 4 is a chat, so only report 2 follows, with the name from the
    // update instead of the stored one.
    expect(addReportNames([rename])).toEqual([rename, mergeUpdate('report_2', {reportName: 'For Workshop'})]);
});

test('amounts in a title are written for everybody, whatever language the user reads', async () => {
    await IntlStore.load('de');
    expect(fillIn('{report:total}', {report})).toBe('€123.45');
});
