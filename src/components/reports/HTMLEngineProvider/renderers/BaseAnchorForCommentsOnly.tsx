/*
 * Draws a link whose press goes to onPress or openAppLink instead of the browser's own navigation,
 * and whose right click opens the client's context menu. getSafeAddress comes first: if it gives
 * no address and there is no onPress, the children are returned bare. Whether the href holds an
 * email address then settles the kind of menu and the target.
 */
import {use} from 'react';
import type {MouseEvent, ReactNode} from 'react';
import {Str} from '@commonkit/str';
import {contextMenuRef} from '@src/components/reports/ReportActionContextMenu/contextMenuRef';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import {useHover} from '@src/hooks/focus/useHover';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getSafeAddress, openAppLink} from '@src/libs/platform/openAppLink';
import {toCSS} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {ShowContextMenuContext} from '@src/components/reports/chatContexts';

interface BaseAnchorForCommentsOnlyProps {
    href?: string;
    rel?: string;
    target?: string;
    style?: StyleProp;
    /** A link around a picture has no address to show. */
    linkHasImage?: boolean;
    /** Replaces opening the address. */
    onPress?: (event: MouseEvent<HTMLElement>) => void;
    children: ReactNode;
}

const {CONTEXT_MENU_TYPES} = CONST;

/** A link in a message. An address that must not be opened is plain text. */
export function BaseAnchorForCommentsOnly({
    href = '',
    rel,
    target,
    style,
    linkHasImage = false,
    onPress,
    children,
}: BaseAnchorForCommentsOnlyProps) {
    const styles = useThemeStyles();
    const isFocused = useIsScreenFocused();
    const {hovered, bind} = useHover();
    const address = getSafeAddress(href);
    // The hooks above must run in the same order on each render, so they stand before this return;
    // use, further down, is the one React allows after it. With onPress the link stays pressable
    // even without an address, and its href attribute is then left out.
    if (!address && !onPress) {
        return children;
    }
    // The prefix is dropped in any letter case, so a mail link and a bare email address pass the
    // same test.
    const email = href.replace(/mailto:/gi, '');
    const isEmail = Str.isValidEmail(email);

    // The href on the element lets the browser treat it as a real link, so its default has to be
    // stopped or the address would open a second time.
    const press = (event: MouseEvent<HTMLElement>) => {
        event.preventDefault();
        event.stopPropagation();
        if (onPress) {
            onPress(event);
        } else {
            openAppLink(href);
        }
    };
    // Stopping the default keeps the browser's own menu away. The selection handed over is the
    // href as written, with any mailto: prefix still on it.
    const showMenu = (event: MouseEvent<HTMLElement>) => {
        event.preventDefault();
        event.stopPropagation();
        contextMenuRef.showContextMenu({
            type: isEmail ? CONTEXT_MENU_TYPES.EMAIL : CONTEXT_MENU_TYPES.LINK,
            event,
            selection: href,
            contextMenuAnchor: event.currentTarget,
        });
    };
    // In the grey of the client's own sentences, colour alone does not set a link apart
    const isInMessage = !!use(ShowContextMenuContext).action;
    // The tooltip shows the full address, which the link's words may hide; it is left out around a
    // picture or when the href is empty. Email links keep to _self, whatever target was asked for,
    // so that no empty tab is opened for them.
    return (
        <Tooltip text={href} isFocused={isFocused} shouldRender={!linkHasImage && !!href}>
            <a
                {...bind}
                data-testid="a"
                href={address?.href}
                rel={rel}
                target={isEmail ? '_self' : target}
                style={toCSS([
                    styles.link,
                    styles.bidiIsolate,
                    !isInMessage && styles.textUnderline,
                    hovered && [styles.linkHovered, styles.textUnderline],
                    style,
                ])}
                onClick={press}
                onContextMenu={showMenu}
            >
                {children}
            </a>
        </Tooltip>
    );
}
