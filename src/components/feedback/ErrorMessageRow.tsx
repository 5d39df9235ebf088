/*
 * Drops the null entries from a map of errors and hands the rest to the general messages row with
 * the type fixed to error. The other props are passed along, two of them under different names.
 */
import type {StyleProp} from '@src/styles';
import type {ReceiptError} from '@src/types/lodex/expenses/Transaction';
import type {DotMessage} from './DotMessageList';
import {MessagesRow} from './MessagesRow';

export interface ErrorMessageRowProps {
    errors?: Record<string, DotMessage | null> | null;
    errorRowStyles?: StyleProp;
    onClose?: () => void;
    closeLabel?: string;
    canDismissError?: boolean;
    dismissError?: () => void;
    retryUpload?: (file: ReceiptError) => void;
}

/** The failures of one item. Entries that were put away stay in the map as null and don't show. */
export function ErrorMessageRow({
    errors,
    errorRowStyles,
    onClose,
    closeLabel,
    canDismissError = true,
    dismissError,
    retryUpload,
}: ErrorMessageRowProps) {
    // Missing or null errors become an empty map. Given {'1': null, '2': 'a'}, only {'2': 'a'} is
    // left; keys are kept, and the map passed in isn't changed.
    const messages = Object.fromEntries(Object.entries(errors ?? {}).filter(([, message]) => message !== null));
    return (
        <MessagesRow
            messages={messages}
            type="error"
            onClose={onClose}
            closeLabel={closeLabel}
            containerStyles={errorRowStyles}
            canDismiss={canDismissError}
            dismissError={dismissError}
            retryUpload={retryUpload}
        />
    );
}
