/*
 * Measures its own box, works out how large the content may be within the margins, and hands both
 * sizes to `useCanvasGestures`, which keeps position and zoom. Zoom multiplies the fitted size, so
 * 1 shows the content whole. While the fitted width is 0 the content is transparent but mounted,
 * so that a picture inside can load and tell its size.
 */
import {useImperativeHandle, useRef, useState} from 'react';
import type {ReactNode, Ref} from 'react';
import {View} from '@src/components/controls/View';
import {useCanvasGestures} from './useCanvasGestures';
import {getCanvasFitScale} from './utils';
import type {Size} from './utils';

export interface MultiGestureCanvasHandle {
    zoomTo: (scale: number) => void;
    toggleZoom: () => void;
    getZoom: () => number;
}

interface MultiGestureCanvasProps {
    /** Until it is known nothing is visible. */
    contentSize: Size | undefined;
    children: ReactNode;
    shouldDisableTransformationGestures?: boolean;
    /** Makes a swipe down close what is shown. */
    onSwipeDown?: () => void;
    /**
     * Hears the scale a zoom leads to as soon as it begins, not the steps of the animation.
     */
    onScaleChanged?: (zoomScale: number) => void;
    ref?: Ref<MultiGestureCanvasHandle>;
}

const NO_SIZE: Size = {width: 0, height: 0};
/** Between the content and the edges, until somebody looks closer. */
const MARGIN = 16;

/** Shows something as large as there is room, and lets the user look closer. */
export function MultiGestureCanvas({
    contentSize,
    children,
    shouldDisableTransformationGestures = false,
    onSwipeDown,
    onScaleChanged,
    ref,
}: MultiGestureCanvasProps) {
    const canvas = useRef<HTMLDivElement>(null);
    const [canvasSize, setCanvasSize] = useState(NO_SIZE);
    const [isZoomed, setIsZoomed] = useState(false);
    // A canvas of 832 by 632 leaves 800 by 600. Before the first layout the subtraction gives -32,
    // which is raised to 0.
    const room = {width: Math.max(0, canvasSize.width - 2 * MARGIN), height: Math.max(0, canvasSize.height - 2 * MARGIN)};
    const scale = contentSize ? getCanvasFitScale({canvasSize: room, contentSize}).minScale / 1.001 : 0;
    const fittedSize = contentSize ? {width: contentSize.width * scale, height: contentSize.height * scale} : NO_SIZE;
    const {content, handlers, zoomTo, toggleZoom, getZoom} = useCanvasGestures({
        canvas,
        canvasSize,
        fittedSize,
        isDisabled: shouldDisableTransformationGestures || !contentSize,
        onSwipeDown,
        onScaleChanged: (zoomScale) => {
            setIsZoomed(zoomScale > 1);
            onScaleChanged?.(zoomScale);
        },
    });
    // Made anew at each render, so calls work with the current sizes. Both ways of zooming are
    // animated and go about the centre, as no point is passed.
    useImperativeHandle(ref, () => ({zoomTo: (zoom) => zoomTo(zoom, undefined, true), toggleZoom: () => toggleZoom(), getZoom}));
    return (
        <View
            ref={canvas}
            {...handlers}
            onLayout={({nativeEvent: {layout}}) => setCanvasSize({width: layout.width, height: layout.height})}
            style={{
                flex: 1,
                minHeight: 0,
                alignItems: 'center',
                justifyContent: 'center',
                overflow: 'hidden',
                touchAction: 'none',
                cursor: isZoomed ? 'grab' : undefined,
            }}
        >
            <div ref={content} style={{...fittedSize, flexShrink: 0, opacity: fittedSize.width ? 1 : 0, willChange: 'transform'}}>
                {children}
            </div>
        </View>
    );
}
