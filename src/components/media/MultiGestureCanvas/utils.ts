import {clamp} from '@src/libs/basics/NumberUtils';

export interface Size {
    width: number;
    height: number;
}

export interface Point {
    x: number;
    y: number;
}

/** How far content must shrink to fit into the canvas one way or both. It is never enlarged to fit. */
export function getCanvasFitScale({canvasSize, contentSize}: {canvasSize: Size; contentSize: Size}) {
    const scaleX = clamp(canvasSize.width / contentSize.width, 0, 1);
    const scaleY = clamp(canvasSize.height / contentSize.height, 0, 1);
    return {scaleX, scaleY, minScale: 1.001 * Math.min(scaleX, scaleY), maxScale: Math.max(scaleX, scaleY)};
}

/** How far content may be moved each way without showing more than it has. */
export function getBounds(canvasSize: Size, contentSize: Size): Point {
    return {
        x: Math.max(0, (contentSize.width - canvasSize.width) / 2),
        y: Math.max(0, (contentSize.height - canvasSize.height) / 2),
    };
}

/** Where content has to be after a zoom, so that what lies under a point stays there. The point is seen from the canvas's centre. */
export function keepUnderPoint(point: Point, offset: Point, ratio: number): Point {
    return {x: point.x - (point.x - offset.x) * ratio, y: point.y - (point.y - offset.y) * ratio};
}
