/*
 * Draws the menu of a video's further actions as a popover, whose place and visibility the caller
 * decides, while its items come from the shared menu context.
 */
import type {RefObject} from 'react';
import type {AnchorPosition} from '@src/components/layers/Popover';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import {useVideoPopoverMenuContext} from '../VideoPlayerContexts';

interface VideoPopoverMenuProps {
    isPopoverVisible?: boolean;
    hidePopover?: () => void;
    anchorPosition?: AnchorPosition;
    anchorRef?: RefObject<HTMLElement | null>;
}

/**
 * Stands in when the caller gives no position. As one constant outside the component it stays the
 * same object from render to render.
 */
const CORNER: AnchorPosition = {horizontal: 0, vertical: 0};

/** What else can be done with a video. */
export function VideoPopoverMenu({
    isPopoverVisible = false,
    hidePopover = () => {},
    anchorPosition = CORNER,
    anchorRef,
}: VideoPopoverMenuProps) {
    const {menuItems} = useVideoPopoverMenuContext();
    return (
        <PopoverMenu
            isVisible={isPopoverVisible}
            onClose={hidePopover}
            menuItems={menuItems}
            anchorPosition={anchorPosition}
            anchorAlignment={{horizontal: 'right', vertical: 'bottom'}}
            anchorRef={anchorRef}
        />
    );
}
