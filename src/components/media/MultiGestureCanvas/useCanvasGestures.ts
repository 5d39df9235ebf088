/*
 * Keeps offset and zoom in motion values and writes them into the content's `transform` whenever
 * one changes. Wheel, pinch, double click and outside calls all zoom through `zoomTo`, which
 * limits the scale, works out the matching offset and reports the scale. A drag sets the offsets
 * directly, and `endPan` settles them once the last pointer is up. Offsets are pixels from the
 * centre of the canvas. The caller has to attach `content` to the element that moves and
 * `handlers` to the canvas.
 */
import {animate, motionValue} from 'motion/react';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {PointerEvent, RefObject} from 'react';
import {clamp} from '@src/libs/basics/NumberUtils';
import {getBounds, keepUnderPoint} from './utils';
import type {Point, Size} from './utils';

const SPRING_CONFIG = {type: 'spring', stiffness: 500, damping: 45} as const;
/** A fling slows down like a sheet of paper on a desk. */
const PAN_DECAY_DECLARATION = {type: 'inertia', power: 0.3, timeConstant: 200} as const;
/** How far down a swipe must lead to close what is shown. */
const SNAP_POINT = 120;
/**
 * Counted from the fitted size, not from the pixels of the picture.
 */
const MAX_ZOOM = 8;
const DOUBLE_TAP_ZOOM = 2.5;
/** One notch of a mouse wheel changes the size by about a fifth. */
const WHEEL_SPEED = 0.002;

interface GestureOptions {
    canvas: RefObject<HTMLElement | null>;
    canvasSize: Size;
    /** The size of the content that fits into the canvas. */
    fittedSize: Size;
    isDisabled: boolean;
    onSwipeDown?: () => void;
    onScaleChanged?: (zoomScale: number) => void;
}

/**
 * Needs at least one point: an empty list would give `NaN`.
 */
const getMiddle = (points: readonly Point[]): Point => ({
    x: points.reduce((sum, {x}) => sum + x, 0) / points.length,
    y: points.reduce((sum, {y}) => sum + y, 0) / points.length,
});

function getDistance([first, second]: readonly Point[]): number {
    return first && second ? Math.hypot(first.x - second.x, first.y - second.y) : 0;
}

/** Moves and zooms content by mouse, wheel, fingers and calls. Nothing is drawn anew by React meanwhile. */
export function useCanvasGestures({canvas, canvasSize, fittedSize, isDisabled, onSwipeDown, onScaleChanged}: GestureOptions) {
    const [{offsetX, offsetY, zoomScale}] = useState(() => ({offsetX: motionValue(0), offsetY: motionValue(0), zoomScale: motionValue(1)}));
    const content = useRef<HTMLDivElement>(null);
    // The last place of each pressed pointer, in window coordinates. Updating an entry keeps its
    // position in the map, so lists taken before and after a move match finger by finger.
    const pointers = useRef(new Map<number, Point>());
    /** The scale at which the last zoom ends. */
    const aim = useRef(1);

    useEffect(() => {
        // With `translate` in front of `scale`, the offsets stay screen pixels and aren't
        // multiplied by the zoom.
        const draw = () => {
            if (content.current) {
                content.current.style.transform = `translate(${offsetX.get()}px, ${offsetY.get()}px) scale(${zoomScale.get()})`;
            }
        };
        draw();
        const removers = [offsetX, offsetY, zoomScale].map((value) => value.on('change', draw));
        return () => {
            removers.forEach((remove) => remove());
            [offsetX, offsetY, zoomScale].forEach((value) => value.stop());
        };
    }, [offsetX, offsetY, zoomScale]);

    // The aim becomes the scale reached so far, so a zoom that was interrupted isn't completed by
    // a later resize.
    const stopAnimation = () => {
        [offsetX, offsetY, zoomScale].forEach((value) => value.stop());
        aim.current = zoomScale.get();
    };
    const getLimits = (scale: number) => getBounds(canvasSize, {width: fittedSize.width * scale, height: fittedSize.height * scale});

    const zoomTo = (wanted: number, point: Point = {x: 0, y: 0}, isAnimated = false) => {
        stopAnimation();
        const scale = clamp(wanted, 1, MAX_ZOOM);
        aim.current = scale;
        const limits = getLimits(scale);
        // Must be worked out before the values change, as it needs the old offset and scale. Going
        // from 2 to 3 passes a ratio of 1.5.
        const place = keepUnderPoint(point, {x: offsetX.get(), y: offsetY.get()}, scale / zoomScale.get());
        const changes = [
            [offsetX, clamp(place.x, -limits.x, limits.x)],
            [offsetY, clamp(place.y, -limits.y, limits.y)],
            [zoomScale, scale],
        ] as const;
        changes.forEach(([value, target]) => {
            if (isAnimated) {
                animate(value, target, SPRING_CONFIG);
            } else {
                value.set(target);
            }
        });
        onScaleChanged?.(scale);
    };
    // In a window that has become smaller, a place at the edge would lie beyond the picture
    const keepInside = useEffectEvent(() => zoomTo(aim.current));
    // Runs on mounting too, which reports scale 1. `aim` is read before `zoomTo` stops the
    // animation, so a resize halfway through a zoom from 1 to 2.5 lands on 2.5.
    useEffect(() => keepInside(), [canvasSize.width, canvasSize.height]);
    // A scale of 1.02 still counts as not zoomed and goes to 2.5; 1.3 goes back to 1.
    const toggleZoom = (point?: Point) => zoomTo(zoomScale.get() > 1.05 ? 1 : DOUBLE_TAP_ZOOM, point, true);

    /** A place in the window, seen from the centre of the canvas. */
    const toCanvas = ({x, y}: Point): Point => {
        // With the left edge at 100 and a width of 800, a pointer at 500 is at 0 and one at 700 is
        // at 200.
        const {left = 0, top = 0, width = 0, height = 0} = canvas.current?.getBoundingClientRect() ?? {};
        return {x: x - left - width / 2, y: y - top - height / 2};
    };

    // React listens to the wheel without a way to keep the page from scrolling
    const handleWheel = useEffectEvent((event: WheelEvent) => {
        if (!isDisabled) {
            event.preventDefault();
            // The exponent makes opposite turns cancel out: a delta of 100 multiplies by about
            // 0.82, one of -100 by about 1.22. Browsers report a trackpad pinch as a wheel event
            // with `ctrlKey`, and that gets five times the effect.
            zoomTo(zoomScale.get() * Math.exp(-event.deltaY * WHEEL_SPEED * (event.ctrlKey ? 5 : 1)), toCanvas(event));
        }
    });
    useEffect(() => {
        const element = canvas.current;
        const listener = (event: WheelEvent) => handleWheel(event);
        element?.addEventListener('wheel', listener, {passive: false});
        return () => element?.removeEventListener('wheel', listener);
    }, [canvas]);

    const handleMove = (event: PointerEvent<HTMLElement>) => {
        // Copied before the map is updated below, since both the pinch and the pan compare old and
        // new places.
        const before = [...pointers.current.values()];
        if (!pointers.current.has(event.pointerId)) {
            return;
        }
        pointers.current.set(event.pointerId, {x: event.clientX, y: event.clientY});
        const after = [...pointers.current.values()];
        if (after.length > 1) {
            // Fingers that go from 100 to 150 pixels apart turn scale 1 into 1.5. Two on the same
            // spot would divide by 0, hence the 1.
            zoomTo((zoomScale.get() * getDistance(after)) / (getDistance(before) || 1), toCanvas(getMiddle(after)));
        }
        const [from, to] = [getMiddle(before), getMiddle(after)];
        const isZoomed = zoomScale.get() > 1;
        if (isZoomed) {
            offsetX.set(offsetX.get() + to.x - from.x);
        }
        // Content that isn't zoomed follows a finger up and down when a swipe may close it;
        // sideways it stays put.
        if (isZoomed || (onSwipeDown && event.pointerType === 'touch')) {
            offsetY.set(offsetY.get() + to.y - from.y);
        }
    };
    const endPan = () => {
        const [velocityX, velocityY] = [offsetX.getVelocity(), offsetY.getVelocity()];
        const limits = getLimits(zoomScale.get());
        // The speed counts as well: 60 pixels down at 400 per second make 140 and close, while 60
        // at rest don't. The early return keeps the loop below from pulling the content back.
        if (onSwipeDown && zoomScale.get() <= 1 && offsetY.get() + 0.2 * velocityY > SNAP_POINT) {
            void animate(offsetY, canvasSize.height, SPRING_CONFIG);
            onSwipeDown();
            return;
        }
        for (const [value, limit, velocity] of [
            [offsetX, limits.x, velocityX],
            [offsetY, limits.y, velocityY],
        ] as const) {
            // Beyond the limit the content springs back to it; within, it glides on if it had
            // speed, and otherwise rests.
            const place = value.get();
            const inside = clamp(place, -limit, limit);
            if (inside !== place) {
                animate(value, inside, SPRING_CONFIG);
            } else if (velocity) {
                animate(value, clamp(place + velocity * PAN_DECAY_DECLARATION.power, -limit, limit), {
                    ...PAN_DECAY_DECLARATION,
                    velocity,
                    min: -limit,
                    max: limit,
                });
            }
        }
    };
    const handleEnd = (event: PointerEvent<HTMLElement>) => {
        // Pointers that were not pressed here are ignored. When one of two fingers lifts, the
        // other goes on dragging.
        if (pointers.current.delete(event.pointerId) && pointers.current.size === 0) {
            endPan();
        }
    };

    return {
        content,
        zoomTo,
        toggleZoom,
        getZoom: () => zoomScale.get(),
        handlers: {
            onPointerDown: (event: PointerEvent<HTMLElement>) => {
                if (isDisabled || event.button !== 0) {
                    return;
                }
                stopAnimation();
                // Capture keeps the move and release events coming here even when the pointer
                // leaves the canvas.
                event.currentTarget.setPointerCapture(event.pointerId);
                pointers.current.set(event.pointerId, {x: event.clientX, y: event.clientY});
            },
            onPointerMove: handleMove,
            onPointerUp: handleEnd,
            onPointerCancel: handleEnd,
            onDoubleClick: (event: {clientX: number; clientY: number}) => {
                if (!isDisabled) {
                    toggleZoom(toCanvas({x: event.clientX, y: event.clientY}));
                }
            },
        },
    };
}
