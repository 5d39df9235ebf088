/*
 * Pins down small rules that forms, maps and the camera rely on: which violations a tag field
 * shows, where an address search looks first, which point of a line is closest to a map's middle,
 * and how a picture is cut. Plain values go straight into the functions, so the tests share no
 * state and can run in any order.
 */
import {expect, test} from 'vitest';
import {getViewfinderCrop} from '@src/libs/files/getViewfinderCrop';
import type {TransactionViolation} from '@src/types/lodex/expenses/TransactionViolation';
import {getViolationsOfField} from '../getViolationsOfField';
import {findClosestCoordinateOnLineFromCenter, getBounds, getBoundsCenter, getLocationBias} from '../distance/MapUtils';

test.each<[string, Omit<TransactionViolation, 'type'>, boolean, Array<string | undefined>]>([
    ['a missing level', {name: 'someTagLevelsRequired', data: {errorIndexes: [0, 2]}}, false, ['Region']],
    ['other missing levels', {name: 'someTagLevelsRequired', data: {errorIndexes: [0, 1]}}, false, []],
    ['missing dependent levels', {name: 'allTagLevelsRequired', data: {errorIndexes: [0, 1]}}, true, []],
    ['a missing dependent tag', {name: 'missingTag'}, true, ['Region']],
    ['a tag of this list', {name: 'tagOutOfPolicy', data: {tagName: 'Region'}}, false, ['Region']],
    ['a tag of another list', {name: 'tagOutOfPolicy', data: {tagName: 'Project'}}, false, []],
    ['a violation of another value', {name: 'missingCategory'}, false, []],
])('what the third tag level shows of %s', (_name, violation, isDependent, names) => {
    // The field is the third level, index 2, so missing levels 0 and 2 concern it, while 0 and 1
    // do not. That violation comes without a tag name, and the result must carry the list's.
    const shown = getViolationsOfField([{...violation, type: 'violation'}], 'tag', {tagListIndex: 2, tagListName: 'Region'}, isDependent);
    expect(shown.map(({data}) => data?.tagName)).toEqual(names);
});

test('a search prefers the area of the stops, then that of the user, and never leaves the globe', () => {
    const user = {longitude: 10, latitude: 20};
    expect(getLocationBias({waypoint0: {}})).toBeUndefined();
    expect(getLocationBias({waypoint0: {}}, user)).toBe('rectangle:19.5,9.5|20.5,10.5');
    // Half a degree each way would reach latitude 90.25 and longitude -180.25, so both are cut to
    // the limit.
    expect(getLocationBias({waypoint0: {lat: 89.75, lng: -179.75}}, user)).toBe('rectangle:89.25,-180|90,-179.25');
});

test('the point of a line that is closest to the middle of a map', () => {
    const centre = getBoundsCenter(getBounds([[0, 20]], [[10, 0]]));
    expect(centre).toEqual({lng: 5, lat: 10});
    expect(findClosestCoordinateOnLineFromCenter(centre, [[0, 0]])).toBeUndefined();
    // The line ends before it is level with the middle, so its end is closest.
    expect(
        findClosestCoordinateOnLineFromCenter(centre, [
            [0, 0],
            [2, 0],
        ]),
    ).toEqual([2, 0]);
    expect(
        findClosestCoordinateOnLineFromCenter(centre, [
            [0, 0],
            [0, 8],
            [10, 8],
        ]),
    ).toEqual([5, 8]);
});

// Height 400 at a ratio of 100 to 200 gives width 200, and (800 - 200) / 2 = 300 centres it. A
// viewfinder without width has no ratio, hence no crop.
test.each([
    [
        {width: 100, height: 200},
        {originX: 300, originY: 0, width: 200, height: 400},
    ],
    [
        {width: 400, height: 100},
        {originX: 0, originY: 100, width: 800, height: 200},
    ],
    [{width: 0, height: 100}, undefined],
])('a picture is cut to a viewfinder of %j', (viewfinder, crop) => {
    expect(getViewfinderCrop({width: 800, height: 400}, viewfinder)).toEqual(crop);
});
