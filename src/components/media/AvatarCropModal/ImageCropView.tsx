/*
 * Draws the picture of a crop behind a square frame and turns pointer and arrow key input into
 * small changes of position. It keeps no position itself: each change goes to onMove, and the
 * picture moves once a new crop comes back. The only thing remembered between events is where the
 * pointer was last.
 */
import {useRef} from 'react';
import type {KeyboardEvent, PointerEvent} from 'react';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Point} from '../MultiGestureCanvas/utils';
import {View} from '@src/components/controls/View';
import {getDisplayedImageSize} from './geometry';
import type {Crop} from './geometry';

interface ImageCropViewProps {
    imageUri: string;
    crop: Crop;
    /** Degrees, in quarters. */
    rotation: number;
    /** Workspaces are rounded squares, people are round. */
    isRound: boolean;
    accessibilityLabel: string;
    onMove: (change: Point) => void;
}

/**
 * Pixels of the screen for one press of an arrow key.
 */
const KEY_STEP = 8;
const KEY_CHANGES: Partial<Record<string, Point>> = {
    ArrowLeft: {x: -KEY_STEP, y: 0},
    ArrowRight: {x: KEY_STEP, y: 0},
    ArrowUp: {x: 0, y: -KEY_STEP},
    ArrowDown: {x: 0, y: KEY_STEP},
};

/** The picture under its frame. It is moved by mouse, finger and arrow keys. */
export function ImageCropView({imageUri, crop, rotation, isRound, accessibilityLabel, onMove}: ImageCropViewProps) {
    const styles = useThemeStyles();
    // Set only while a pointer is held down, so that mere hovering moves nothing. A ref is enough,
    // since nothing drawn depends on it.
    const last = useRef<Point>(undefined);
    const {frame, offset} = crop;
    // This is the size after turning, while the element gets its size before. A 2000 by 1000
    // picture on its side in a frame of 280 at scale 1 is displayed as 280 by 560, so the element
    // is made 560 wide and 280 high and then rotated.
    const {width, height} = getDisplayedImageSize(crop);
    // The element itself is not turned yet
    const isOnSide = rotation % 180 !== 0;
    const handleKey = (event: KeyboardEvent) => {
        const change = KEY_CHANGES[event.key];
        // Other keys pass through untouched, so Tab still leaves the frame. Arrow keys are kept
        // from scrolling and from handlers further up.
        if (change) {
            event.preventDefault();
            event.stopPropagation();
            onMove(change);
        }
    };
    const handleMove = (event: PointerEvent) => {
        if (last.current) {
            onMove({x: event.clientX - last.current.x, y: event.clientY - last.current.y});
            // Moving the mark along makes each event report only the distance since the one
            // before.
            last.current = {x: event.clientX, y: event.clientY};
        }
    };
    const endMove = () => {
        last.current = undefined;
    };
    return (
        <View
            role="application"
            tabIndex={0}
            accessibilityLabel={accessibilityLabel}
            onKeyDown={handleKey}
            onPointerDown={(event) => {
                // With the pointer captured, moves and the release still arrive here when it
                // leaves the frame.
                event.currentTarget.setPointerCapture(event.pointerId);
                last.current = {x: event.clientX, y: event.clientY};
            }}
            onPointerMove={handleMove}
            onPointerUp={endMove}
            onPointerCancel={endMove}
            style={[
                styles.pRelative,
                styles.overflowHidden,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                {width: frame, height: frame, touchAction: 'none', cursor: 'move'},
            ]}
        >
            <img
                src={imageUri}
                alt=""
                draggable={false}
                style={{
                    flexShrink: 0,
                    width: isOnSide ? height : width,
                    height: isOnSide ? width : height,
                    maxWidth: 'none',
                    transform: `translate(${offset.x}px, ${offset.y}px) rotate(${rotation}deg)`,
                }}
            />
            <View
                pointerEvents="none"
                style={[
                    styles.pAbsolute,
                    {
                        inset: 0,
                        borderRadius: isRound ? '50%' : '20%',
                        boxShadow: `0 0 0 ${frame}px rgba(0, 0, 0, 0.5), inset 0 0 0 2px white`,
                    },
                ]}
            />
        </View>
    );
}
