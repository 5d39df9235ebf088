import {describe, expect, test} from 'vitest';
import {differenceBetween, EDIT_MARK, fastMerge, hasChangedBy, mergeAndMarkChanges, mergeChanges, REPLACE_MARK} from './merge';
import {removeNestedNullValues} from './values';

const file = new File(['receipt'], 'receipt.txt');

describe('mergeChanges', () => {
    test.each([
        ['a nested null deletes', [{a: {b: null}}], {a: {b: 1, c: 2}}, {a: {c: 2}}],
        ['a list replaces', [{a: [3]}], {a: [1, 2]}, {a: [3]}],
        ['an absent member is left alone', [{a: undefined, b: 2}], {a: 1}, {a: 1, b: 2}],
        ['a null in the middle starts afresh', [{a: 1}, null, {b: 2}], {c: 3}, {b: 2}],
        ['the last scalar wins', [5, 7], {a: 1}, 7],
        ['a single null is the result', [null], {a: 1}, null],
        ['a stored null is an empty record', [{a: 1}], null, {a: 1}],
        ['stored null members go at the next merge', [{c: 2}], {a: null, b: 1}, {b: 1, c: 2}],
        ['a last list wins over what came before', [{a: 1}, [1]], {b: 1}, [1]],
        [
            'a member that no record can hold costs the others nothing',
            [
                Object.fromEntries([
                    ['__proto__', {enabled: true}],
                    ['Ink', {enabled: true}],
                ]),
            ],
            {Food: {enabled: true}},
            {Food: {enabled: true}, Ink: {enabled: true}},
        ],
        ['a list that has gone meanwhile holds only what it has gained', [differenceBetween(['a'], ['a', 'b'])], undefined, ['b']],
        [
            'what is for members that have gone leaves no mark where their record has gone too',
            [{a: {x: 1, [EDIT_MARK]: true}, b: differenceBetween(['a'], ['a', 'b'])}],
            undefined,
            {b: ['b']},
        ],
        ['a file is a value', [{receipt: file}], {receipt: {name: 'old'}}, {receipt: file}],
    ])('%s', (_name, changes, existing, expected) => {
        expect(mergeChanges(changes, existing).result).toStrictEqual(expected);
    });

    test('a file takes the place of a whole value', () => {
        expect(mergeChanges([file], {a: 1}).result).toBe(file);
    });

    test('changes neither argument and keeps untouched members as they are', () => {
        const target = {kept: {x: 1}, changed: {y: 1}};
        const result = mergeChanges([{changed: {y: 2}}], target).result as typeof target;
        expect(target).toStrictEqual({kept: {x: 1}, changed: {y: 1}});
        expect(result.kept).toBe(target.kept);
    });
});

describe('changes joined before the stored value is known', () => {
    test('nulls survive, to delete later', () => {
        expect(mergeAndMarkChanges([{a: {b: null}}]).result).toStrictEqual({a: {b: null}});
    });

    test('a record after a null replaces the stored one', () => {
        const {result, replaceNullPatches} = mergeAndMarkChanges([{a: null}, {a: {x: 1}}]);
        expect(result).toStrictEqual({a: {x: 1, [REPLACE_MARK]: true}});
        expect(replaceNullPatches).toStrictEqual([[['a'], {x: 1}]]);
        expect(mergeChanges([result], {a: {y: 2}}).result).toStrictEqual({a: {x: 1}});
    });

    test('no mark reaches the stored value, however deep it lies', () => {
        const {result} = mergeAndMarkChanges([{a: null}, {a: {b: {c: 1}}}, {a: {b: null}}, {a: {b: {d: 1, e: null}}}]);
        expect(mergeChanges([result], {a: {b: {old: 1}}}).result).toStrictEqual({a: {b: {d: 1}}});
    });

    test('what is changed in a record that an earlier change makes comes with it', () => {
        const {result} = mergeAndMarkChanges([{a: {x: 1}}, {a: {y: 2, [EDIT_MARK]: true}, b: {z: 3, [EDIT_MARK]: true}}]);
        expect(mergeChanges([result], {}).result).toStrictEqual({a: {x: 1, y: 2}});
    });

    test('without the mark a record merges', () => {
        expect(fastMerge({a: {y: 2}}, {a: {x: 1}}, {objectRemovalMode: 'replace'}).result).toStrictEqual({a: {y: 2, x: 1}});
    });
});

test('cleaning drops nulls in records, not in lists', () => {
    expect(removeNestedNullValues({a: null, b: {c: null, d: [null]}, file})).toStrictEqual({b: {d: [null]}, file});
});

test.each([
    [{a: 1}, {a: 1}, false],
    [{a: 1}, {a: 2}, true],
    [{a: {b: 1, c: 2}}, {a: {b: 1}}, false],
    [{a: {b: 1}}, {a: {c: 1}}, true],
    [{a: {b: 1}}, {a: {b: null}}, true],
    [{a: 1}, {b: null}, false],
    [{a: [1]}, {a: [1]}, false],
    [undefined, {}, true],
    [{a: {b: 1}}, {a: {b: 1, [REPLACE_MARK]: true}}, false],
    [{a: {b: 1, c: 2}}, {a: {b: 1, [REPLACE_MARK]: true}}, true],
])('%j is another value after %j: %s', (before, change, expected) => {
    expect(hasChangedBy(change, before, mergeChanges([change], before).result)).toBe(expected);
});
