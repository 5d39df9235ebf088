/*
 * Measures the width that the layout gives it, then draws an EReceipt at its fixed width and
 * scales it to fit. Nothing is drawn until both the width and the transaction are known, and that
 * same moment is when onLoad is called. The transaction is the one handed in, or else the one in
 * the store.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {View} from '@src/components/controls/View';
import {EReceipt} from '@src/components/expenses/ReceiptImage';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {variables} from '@src/styles';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

interface EReceiptWithSizeCalculationProps {
    transactionID?: string;
    /** For an expense that is not in the store, such as a row of a search. */
    transactionItem?: Transaction;
    receiptType?: 'perDiem' | 'default';
    shouldUseAspectRatio?: boolean;
    onLoad?: () => void;
}

const {eReceiptBGHWidth: WIDTH, eReceiptBGHeight: HEIGHT} = variables;

/** An e-receipt as a picture: drawn at its own size, and scaled to the width that it gets. */
export function EReceiptWithSizeCalculation({
    transactionID,
    transactionItem,
    receiptType,
    shouldUseAspectRatio,
    onLoad,
}: EReceiptWithSizeCalculationProps) {
    const styles = useThemeStyles();
    const [stored] = useLodex(`${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}`);
    const [width, setWidth] = useState(0);
    const transaction = transactionItem ?? stored;
    const isDrawn = width > 0 && !!transaction;
    const tellLoaded = useEffectEvent(() => onLoad?.());
    // Runs when isDrawn changes, so a later change of width or a new onLoad function doesn't
    // report the receipt again.
    useEffect(() => (isDrawn ? tellLoaded() : undefined), [isDrawn]);

    const isPerDiem = receiptType === 'perDiem';
    if (isPerDiem && !transactionID) {
        return null;
    }
    // The receipt is positioned absolutely, so its unscaled size can't stretch this view, whose
    // height comes from the aspect ratio or the parent. At half of WIDTH the scale is 0.5, and the
    // top left origin keeps the corners together.
    return (
        <View
            onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
            style={[
                styles.w100,
                styles.overflowHidden,
                styles.userSelectNone,
                isPerDiem || shouldUseAspectRatio ? {aspectRatio: WIDTH / HEIGHT} : styles.h100,
            ]}
        >
            {isDrawn && (
                <View style={[styles.pAbsolute, {width: WIDTH, transform: `scale(${width / WIDTH})`, transformOrigin: 'top left'}]}>
                    <EReceipt transaction={transaction} />
                </View>
            )}
        </View>
    );
}
