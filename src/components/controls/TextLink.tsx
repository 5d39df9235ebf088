/*
 * Draws text as a link and sends mouse presses and the Enter key through one function. That
 * function decides between a new tab, the caller's handler and the app's own way of opening an
 * address.
 */
import type {KeyboardEvent, MouseEvent} from 'react';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getSafeAddress, openAppLink} from '@src/libs/platform/openAppLink';
import {Text} from './Text';
import type {TextProps} from './Text';

type LinkEvent = MouseEvent<HTMLElement> | KeyboardEvent<HTMLElement>;

export interface TextLinkProps extends Omit<TextProps, 'onPress' | 'onClick'> {
    /** Replaces opening the address. */
    onPress?: (event: LinkEvent) => void;
}

/** Text that opens something. A press leaves the keyboard focus where it is, so that a field keeps its caret. */
export function TextLink({href, onPress, style, onMouseDown = (event) => event.preventDefault(), onKeyDown, ...props}: TextLinkProps) {
    const styles = useThemeStyles();
    const address = getSafeAddress(href)?.href;
    const open = (event: LinkEvent) => {
        // The browser must not follow the address itself, and whatever holds the link must not
        // take the press as its own.
        event.preventDefault();
        event.stopPropagation();
        // A modifier key asks for a new tab and goes before `onPress`. Without a usable address
        // the press is handled as a plain one.
        if (address && (event.ctrlKey || event.metaKey || event.shiftKey)) {
            window.open(address, '_blank', 'noopener');
        } else if (onPress) {
            onPress(event);
        } else {
            openAppLink(href);
        }
    };
    return (
        <Text
            {...props}
            role={CONST.ROLE.LINK}
            tabIndex={0}
            href={address}
            style={[styles.link, style]}
            onMouseDown={onMouseDown}
            onPress={open}
            onKeyDown={(event) => {
                // The caller's handler runs first and does not replace opening by Enter.
                onKeyDown?.(event);
                if (event.key === 'Enter') {
                    open(event);
                }
            }}
        />
    );
}
