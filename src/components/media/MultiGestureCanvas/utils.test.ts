import {expect, test} from 'vitest';
import {getBounds, getCanvasFitScale, keepUnderPoint} from './utils';

const canvasSize = {width: 1000, height: 1000};

test('content shrinks to fit, and is never enlarged', () => {
    expect(getCanvasFitScale({canvasSize, contentSize: {width: 4000, height: 1000}})).toEqual({
        scaleX: 0.25,
        scaleY: 1,
        minScale: 0.25025,
        maxScale: 1,
    });
    expect(getCanvasFitScale({canvasSize, contentSize: {width: 10, height: 10}}).maxScale).toBe(1);
});

test('content moves only as far as it reaches over the canvas, and zooms around the pointer', () => {
    expect(getBounds(canvasSize, {width: 1600, height: 900})).toEqual({x: 300, y: 0});
    // The spot 100 to the right of the centre was 100 into the content, and is 200 into it at twice the size
    expect(keepUnderPoint({x: 100, y: 0}, {x: 0, y: 0}, 2)).toEqual({x: -100, y: 0});
});
