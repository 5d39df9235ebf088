import {expect, it} from 'vitest';
import {repairRecord, repairStored, repairUpdates} from './repairRecord';

it.each([
    ['personalDetailsList', {1: {accountID: 1, displayName: 5, login: 7}, 2: null, 3: 'x'}, {1: {accountID: 1}, 2: null}],
    ['report_1', {reportID: '1', reportName: {}, description: null}, {reportID: '1', description: null}],
    ['reportActions_1', {7: {message: [{html: 5, text: 'a'}, null]}}, {7: {message: [{text: 'a'}]}}],
    ['reportActionsPages_1', {a: 1}, undefined],
    ['reportDraftComment_1', {a: 1}, undefined],
    ['networkRequestQueue', [null, {command: 'AddComment'}, {}], [{command: 'AddComment'}]],
    ['activeClients', {a: 1}, undefined],
])('keeps what is usable of %s', (key, value, repaired) => expect(repairRecord(key, value)).toEqual(repaired));

it('repairs the members of a family, leaves out what is all wrong, and copies nothing that is sound', () => {
    const sound = {lodexMethod: 'merge', key: 'reportActions_1', value: {7: {message: {html: 'a'}}}} as const;
    const [first, ...others] = repairUpdates([
        sound,
        {lodexMethod: 'set', key: 'report_1', value: 5},
        {lodexMethod: 'mergeDaruzuzion', key: 'report_', value: {report_2: {reportID: '2', reportName: 5}}},
    ]);
    expect(first).toBe(sound);
    expect(others.map(({value}) => value)).toEqual([{report_2: {reportID: '2'}}]);
});

it('keeps no record of an expense with nothing wrong, and takes away the one that it had', () => {
    const violations = [{name: 'missingCategory', type: 'violation'}];
    const [news, answer] = repairUpdates(
        [
            {
                lodexMethod: 'setDaruzuzion',
                key: 'transactionViolations_',
                value: {transactionViolations_1: [], transactionViolations_2: violations},
            },
            {lodexMethod: 'set', key: 'transactionViolations_3', value: []},
        ],
        repairStored,
    );
    expect(news?.value).toEqual({transactionViolations_1: null, transactionViolations_2: violations});
    expect(answer?.value).toBeNull();
});
