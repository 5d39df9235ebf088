/*
 * Draws a muted sentence above optional children. The message arrives escaped and is decoded once
 * before it is split into words and emoji, so "5 &lt; 6" reads as "5 < 6".
 */
import type {ReactNode} from 'react';
import {htmlDecode} from '@commonkit/htmlDecode';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {TextWithEmojiFragment} from './TextWithEmojiFragment';

interface ReportActionItemBasicMessageProps {
    /** Escaped as in HTML. */
    message: string;
    /**
     * Drawn even when the message is empty, in which case they stand alone.
     */
    children?: ReactNode;
}

/** A sentence that tells what happened, rather than what somebody said. */
export function ReportActionItemBasicMessage({message, children}: ReportActionItemBasicMessageProps) {
    const styles = useThemeStyles();
    return (
        <View>
            {!!message && (
                <Text style={[styles.textSupporting, styles.breakWord]}>
                    <TextWithEmojiFragment message={htmlDecode(message)} alignCustomEmoji />
                </Text>
            )}
            {children}
        </View>
    );
}
