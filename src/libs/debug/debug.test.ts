/*
 * Runs the checks and field helpers of this folder against small records and compares what they
 * report. Most tables pair an input with the finding it must give, where undefined means that the
 * input passes. The JSON checks take text, so the records are serialised first, while the two
 * general checks get their texts directly. One test takes a record through getFields and
 * applyFields, and the last table covers the choice of inbox reason.
 */
import {expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import {validateArray, validateObject} from './checks';
import * as Debug from './index';

/**
 * Holds both required properties, so a row that spreads it can only fail by what it adds or
 * overrides.
 */
const VIOLATION = {type: 'violation', name: 'missingCategory'};
const ACTION = {reportActionID: '1', created: '2024-05-01 14:05:09.123', actionName: 'ADDCOMMENT'};
/**
 * Only a part of the expected type is compared, because a mismatch inside `data` describes the
 * whole shape and not just the property at fault.
 */
const invalid = (propertyName: string, part: string) => [
    'debug.invalidProperty',
    {propertyName, expectedType: expect.stringContaining(part)},
];

test.each([
    [{...VIOLATION, data: {type: 'card', duplicates: [], maxAge: 3}, anything: 1}, undefined],
    [{...VIOLATION, data: {type: 'cash'}}, invalid('data', 'type: distance | card | scanwise')],
    [{...VIOLATION, data: {colour: 'red'}}, invalid('data', 'maxAge: number')],
    [{...VIOLATION, data: {isAdmin: null}}, invalid('data', 'isAdmin: boolean')],
    [{...VIOLATION, showInReview: 'yes'}, invalid('showInReview', 'true | false')],
    [{type: 'nonsense'}, ['debug.missingProperty', {propertyName: 'name'}]],
    [{...VIOLATION, name: ''}, ['debug.missingValue']],
    [null, ['debug.invalidValue', {expectedValues: 'object'}]],
])('the violation %j', (record, finding) => {
    expect(Debug.getFinding(() => Debug.validateTransactionViolationJSON(JSON.stringify(record)))).toEqual(finding);
});

// '2024-13-01' has the right pattern and fails only because month 13 does not parse. The quoted
// '12' would pass as text, so it is the kind of the property that turns it down.
test.each([
    [{...ACTION, actionName: 'POLICYCHANGELOG_ADD_TAG', childStateNum: 0, message: [{html: 'Hi'}], person: [{text: 'Ilse'}]}, undefined],
    [{...ACTION, actorAccountID: '12'}, invalid('actorAccountID', 'number')],
    [{...ACTION, childStateNum: 5}, invalid('childStateNum', '3 | 6')],
    [{...ACTION, created: '2024-13-01'}, invalid('created', 'yyyy-MM-dd')],
    [{...ACTION, person: [{text: 1}]}, invalid('person', '[{type: string')],
    [{...ACTION, message: ['Hi']}, invalid('message', '[object]')],
])('the entry %j', (record, finding) => {
    expect(Debug.getFinding(() => Debug.validateReportActionJSON(JSON.stringify(record)))).toEqual(finding);
});

test.each<[string, (text: string) => void, string[], string[]]>([
    ['a list of a type', (text) => validateArray(text, 'number'), ['', '[1]'], ['{}', '["1"]', '[']],
    ['a list of constants', (text) => validateArray(text, CONST.VIOLATION_TYPES), ['["notice"]'], ['["NOTICE"]']],
    ['a list of records', (text) => validateArray(text, {id: ['string', 'number']}), ['[{"id":1},{"id":"a"}]'], ['[{"id":[]}]', '[null]']],
    ['records by number', (text) => validateObject(text, {a: 'array'}, 'number'), ['', '{"1":{"a":[]}}'], ['{"x":{}}', '{"1":[]}', '[]']],
])('%s', (_name, check, good, bad) => {
    // Keeps the texts that give a finding. Equality with the bad ones proves both halves at once:
    // no good text is reported, and no bad one slips through.
    expect([...good, ...bad].filter((text) => Debug.getFinding(() => check(text)))).toEqual(bad);
});

test('edited fields keep their types, emptied ones go, and the others stay as they are', () => {
    const record = {reportID: '1', reportName: 'A', total: 5, stateNum: 0, chatType: 'selfDM', odd: {a: 1}, other: 7};
    const texts: Partial<Record<string, string>> = {reportName: '', total: '', stateNum: '2', chatType: '', odd: '{"a":2}'};
    // getFields also lists constant fields that the record lacks, such as currency, so only the
    // fields named in `texts` are handed on as changed.
    const changed = Debug.getFields('report', record).flatMap((field) =>
        field.name in texts ? [{...field, text: texts[field.name]!}] : [],
    );
    // toStrictEqual also fails on a key that is present but undefined, so `total` and `chatType`
    // must really be gone.
    expect(Debug.applyFields(record, changed)).toStrictEqual({reportID: '1', reportName: '', stateNum: 2, odd: {a: 2}, other: 7});
});

test.each([
    [{}, {}, 'isFocused'],
    [{isPinned: true}, {}, 'pinnedByUser'],
    [{isPinned: true}, {hasRBR: true}, 'hasRBR'],
    [{errorFields: {addWorkspaceRoom: {1: 'Failed'}}}, {hasRBR: true}, 'hasAddWorkspaceRoomErrors'],
])('a report with %j and %j is listed as %s', (fields, options, reason) => {
    const report: Report = {reportID: '1', type: 'chat', reportName: 'A', lastMessageText: 'Hi', participants: {1: {}, 2: {}}, ...fields};
    const rest = {chatReport: undefined, doesReportHaveViolations: false, isReportArchived: false, betas: [], draftComment: undefined};
    expect(Debug.getReasonForShowingRowInLHN({report, ...rest, ...options})).toBe(`debug.reasonVisibleInLHN.${reason}`);
});
