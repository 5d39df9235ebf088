import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useLocalize} from '@src/hooks/useLocalize';
import {useMessageText} from '@src/hooks/reports/useMessageText';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import type {ReceiptError} from '@src/types/lodex/expenses/Transaction';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';

/** A text, the key of one, or a file that could not be uploaded. */
export type DotMessage = string | ReceiptError;

export interface DotMessageListProps {
    /** By the time at which they came up. */
    messages: Record<string, DotMessage | null | undefined>;
    type: 'error' | 'success';
    /** Gives up a receipt that could not be uploaded. */
    dismissError?: () => void;
    /** Sends it again. */
    retryUpload?: (file: ReceiptError) => void;
    style?: StyleProp;
    textStyles?: StyleProp;
}

/** Only users have receipts: what saves them has come by then, and visitors do without it. */
async function save({source, filename}: ReceiptError) {
    const [{getAttachmentAddress}, {fileDownload}] = await Promise.all([
        import('@src/libs/files/FileUtils/getAttachmentAddress'),
        import('@src/libs/files/fileDownload'),
    ]);
    const address = getAttachmentAddress(source ?? '', true);
    if (address) {
        await fileDownload(address, filename);
    }
}

/** The times of the errors that have been said aloud. */
const heard = new Set<string>();

/** Whether errors are new, and not those that show again because their chat has been opened anew. Some come without a time. */
function useIsNews(times: readonly string[]) {
    const [known] = useState(() => new Set(heard));
    useEffect(() => times.forEach((time) => heard.add(time)), [times]);
    return times.some((time) => time === '0' || !known.has(time));
}

/** Notices behind one dot, the oldest first. The same notice shows once. */
export function DotMessageList({messages, type, dismissError, retryUpload, style, textStyles}: DotMessageListProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    const getMessageText = useMessageText();

    const lines = new Map<string, ReceiptError | undefined>();
    for (const [, message] of Object.entries(messages).toSorted(([a], [b]) => Number(a) - Number(b))) {
        if (typeof message === 'string' && message) {
            lines.set(getMessageText(message), undefined);
        } else if (typeof message === 'object' && message) {
            const {error = CONST.IOU.RECEIPT_ERROR} = message;
            const isReceipt = error === CONST.IOU.RECEIPT_ERROR;
            lines.set(isReceipt ? translate('iou.error.receiptFailureMessageShort') : getMessageText(error), message);
        }
    }
    const isError = type === 'error';
    useAnnouncement(isError ? undefined : [...lines.keys()].join(' '));
    const isAlert = useIsNews(Object.keys(messages)) && isError;
    if (lines.size === 0) {
        return null;
    }
    return (
        <View
            // Only what comes together with its role is said
            key={isAlert ? 'alert' : undefined}
            role={isAlert ? 'alert' : undefined}
            style={[styles.flexRow, styles.alignItemsStart, styles.gap2, style]}
        >
            <View style={[styles.dotIndicator, isError ? styles.dotIndicatorDanger : styles.dotIndicatorSuccess, {marginTop: 4}]} />
            <View style={[styles.flex1, styles.gap1]}>
                {[...lines].map(([text, file]) => (
                    <Text key={text} style={[StyleUtils.getDotIndicatorTextStyles(isError), styles.breakWord, textStyles]}>
                        {text}
                        {!!file?.source && (
                            <>
                                {' '}
                                <TextLink style={styles.textLabel} onPress={() => void save(file)}>
                                    {translate('common.download')}
                                </TextLink>
                            </>
                        )}
                        {!!file?.source && !!retryUpload && (
                            <>
                                {' · '}
                                <TextLink style={styles.textLabel} onPress={() => retryUpload(file)}>
                                    {translate('listBoundary.tryAgain')}
                                </TextLink>
                            </>
                        )}
                        {!!file && !!dismissError && (
                            <>
                                {' '}
                                <TextLink style={styles.textLabel} onPress={dismissError}>
                                    {translate('iou.dismissReceiptError')}
                                </TextLink>
                            </>
                        )}
                    </Text>
                ))}
            </View>
        </View>
    );
}
