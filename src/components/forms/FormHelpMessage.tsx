import {use} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useMessageText} from '@src/hooks/reports/useMessageText';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {onDemand} from '@src/libs/platform/onDemand';
import type {StyleProp} from '@src/styles';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FormContext} from './Form/FormContext';

// The first page has a field and no such message.
const MarkdownMessage = onDemand(async () => ({default: (await import('@src/components/reports/MarkdownMessage')).MarkdownMessage}));

export interface FormHelpMessageProps {
    /** A text or the key of one. */
    message?: string;
    /** Shown instead of the message. */
    children?: ReactNode;
    isError?: boolean;
    shouldShowRedDotIndicator?: boolean;
    /** The message is markdown, and may carry links. */
    shouldRenderMessageAsHTML?: boolean;
    isInfo?: boolean;
    /** Answers what the user has just tried: it is said aloud too. */
    isAnswer?: boolean;
    /** Names the message as the description of its field. An error is said aloud then too, unless a form leads to the field itself. */
    nativeID?: string;
    style?: StyleProp;
}

/** The line under an input: what is wrong with it, or what helps to fill it in. */
export function FormHelpMessage({
    message = '',
    children,
    isError = true,
    shouldShowRedDotIndicator = true,
    shouldRenderMessageAsHTML = false,
    isInfo = false,
    isAnswer = false,
    nativeID,
    style,
}: FormHelpMessageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const getMessageText = useMessageText();
    const text = getMessageText(message);
    const isInForm = !!use(FormContext);
    const spokenText = shouldRenderMessageAsHTML ? new DOMParser().parseFromString(text, 'text/html').body.textContent : text;
    useAnnouncement(isAnswer || (!!nativeID && isError && !isInForm) ? spokenText : undefined);
    if (!text && !children) {
        return null;
    }
    const textStyle = [isError ? styles.formError : styles.formHelp, {marginTop: 0}, styles.breakWord];
    return (
        <View nativeID={nativeID} style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, {marginTop: 6}, style]}>
            {isError && shouldShowRedDotIndicator && (
                <View style={[styles.dotIndicator, styles.dotIndicatorDanger, styles.alignSelfStart, {marginTop: 4}]} />
            )}
            {isInfo && <Icon src={icons.info} small fill={theme.icon} />}
            <View style={styles.flex1}>
                {children ??
                    (shouldRenderMessageAsHTML ? (
                        <FaultBoundary subject={text} fallback={<Text style={textStyle}>{spokenText}</Text>}>
                            <MarkdownMessage text={text} style={textStyle} />
                        </FaultBoundary>
                    ) : (
                        <Text style={textStyle}>{text}</Text>
                    ))}
            </View>
        </View>
    );
}
