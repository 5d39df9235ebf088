/*
 * Checks the crop arithmetic with numbers small enough to follow by hand.
 */
import {expect, test} from 'vitest';
import {getCropSquare, limitOffset, turn, zoom} from './geometry';
import type {Crop} from './geometry';

/**
 * At scale 1 this is displayed as 200 by 100, so it can move 50 to either side and not at all up
 * or down.
 */
const landscape: Crop = {image: {width: 2000, height: 1000}, frame: 100, scale: 1, offset: {x: 0, y: 0}};

test('a picture moves only as far as it covers the frame', () => {
    expect(limitOffset({...landscape, offset: {x: 500, y: 500}})).toEqual({x: 50, y: 0});
    expect(limitOffset({...landscape, image: {width: 9, height: 9}, offset: {x: 5, y: 5}})).toEqual({x: 0, y: 0});
});

test('what lies in the frame is cut out, also zoomed and turned', () => {
    const right = {...landscape, offset: {x: -50, y: 0}};
    expect(getCropSquare(right)).toEqual({originX: 1000, originY: 0, width: 1000, height: 1000});
    const closer = zoom(right, 9);
    // The wanted 9 is clamped to 3, and the offset grows by the same factor.
    expect(closer).toMatchObject({scale: 3, offset: {x: -150}});
    expect(getCropSquare(closer)).toMatchObject({originX: 1500 - 500 / 3, width: 1000 / 3});
    // Turned to the left, the right end of a landscape is on top
    expect(getCropSquare(turn(right))).toEqual({originX: 0, originY: 0, width: 1000, height: 1000});
});
