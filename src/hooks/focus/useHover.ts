import {useState} from 'react';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';

/** Whether the mouse rests over a view, and what the view needs to tell. Touch screens know no hovering. */
export function useHover() {
    const [hovered, setHovered] = useState(false);
    const [bind] = useState(() => {
        const canHover = !canUseTouchScreen();
        return {onMouseEnter: () => setHovered(canHover), onMouseLeave: () => setHovered(false)};
    });
    return {hovered, bind};
}
