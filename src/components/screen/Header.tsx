/*
 * Stacks a title over a subtitle in a box that takes the free width of its row. Plain strings get
 * the header's own text styles, while ready-made nodes are drawn as they are given.
 */
import type {ReactNode} from 'react';
import {useScreenTitleID} from '@src/hooks/navigation/ScreenTitleContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Style, StyleProp} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface HeaderProps {
    /**
     * A string is cut after two lines and becomes the level 1 heading. A node brings its own role,
     * styles and line limit.
     */
    title?: ReactNode;
    /**
     * A string is held to one line, and a node is drawn untouched.
     */
    subtitle?: ReactNode;
    /**
     * Reaches a string title only, after the default styles, so it can override them.
     */
    textStyles?: StyleProp;
    containerStyles?: StyleProp;
}

/** A title cut after its last line still shows the letters that reach below it. */
const ROOM_BELOW: Style = {overflow: 'clip', overflowClipMargin: '3px'};

/** The title of a page, pane or dialog. */
export function Header({title, subtitle, textStyles, containerStyles}: HeaderProps) {
    const styles = useThemeStyles();
    // Set on a string title only, so that the screen can be named by the element with this id. A
    // node in its place doesn't get the id.
    const titleID = useScreenTitleID();
    return (
        <View style={[styles.flex1, styles.justifyContentCenter, containerStyles]}>
            {typeof title === 'string' && title ? (
                <Text
                    nativeID={titleID}
                    role="heading"
                    aria-level={1}
                    numberOfLines={2}
                    style={[styles.textHeadline, ROOM_BELOW, textStyles]}
                >
                    {title}
                </Text>
            ) : (
                title
            )}
            {typeof subtitle === 'string' && subtitle ? (
                <Text numberOfLines={1} style={styles.textLabelSupporting}>
                    {subtitle}
                </Text>
            ) : (
                subtitle
            )}
        </View>
    );
}
