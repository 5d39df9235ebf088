import type {KeyboardEvent, MouseEvent} from 'react';
import CONST from '@src/constants/CONST';
import {useEnvironment} from '@src/hooks/useEnvironment';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {Text} from './Text';
import type {TextProps} from './Text';

type LinkEvent = MouseEvent<HTMLElement> | KeyboardEvent<HTMLElement>;

export interface TextLinkProps extends Omit<TextProps, 'onPress' | 'onClick'> {
    href?: string;
    /** Replaces opening the address. */
    onPress?: (event: LinkEvent) => void;
}

const SAFE_PROTOCOLS = new Set(['http:', 'https:', 'mailto:', 'tel:']);

/** Opens an address, a path as one of the client's own pages. Other people write links too: nothing but these protocols runs. */
function openAddress(href: string, environmentURL: string) {
    const address = URL.parse(href, environmentURL);
    if (address && SAFE_PROTOCOLS.has(address.protocol)) {
        window.open(address.href, '_blank', 'noopener,noreferrer');
    }
}

/** Text that opens something. A press leaves the keyboard focus where it is, so that a field keeps its caret. */
export function TextLink({href, onPress, style, onMouseDown = (event) => event.preventDefault(), onKeyDown, ...props}: TextLinkProps) {
    const styles = useThemeStyles();
    const {environmentURL} = useEnvironment();
    const open = (event: LinkEvent) => {
        event.preventDefault();
        event.stopPropagation();
        if (onPress) {
            onPress(event);
        } else if (href) {
            openAddress(href, environmentURL);
        }
    };
    return (
        <Text
            {...props}
            role={CONST.ROLE.LINK}
            tabIndex={0}
            dataSet={{...props.dataSet, href}}
            style={[styles.link, style]}
            onMouseDown={onMouseDown}
            onPress={open}
            onKeyDown={(event) => {
                onKeyDown?.(event);
                if (event.key === 'Enter') {
                    open(event);
                }
            }}
        />
    );
}
