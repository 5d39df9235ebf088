import {Button} from '@src/components/controls/Button';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';
import type {Transaction} from '@src/types/lodex/Transaction';

interface ReceiptPreviewsProps {
    drafts: readonly Transaction[];
    onRemove: (draft: Transaction) => void;
    onSubmit: () => void;
}

/** The pictures taken so far, and the way on with all of them. */
export function ReceiptPreviews({drafts, onRemove, onSubmit}: ReceiptPreviewsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const size = variables.buttonLargeHeight;
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
            <View style={[styles.flex1, styles.flexRow, styles.gap2, styles.overflowAuto, styles.p1]}>
                {drafts.map((draft, index) => (
                    <Tooltip key={draft.receipt?.source} text={translate('receipt.deleteReceipt')}>
                        <PressableWithoutFeedback
                            role={CONST.ROLE.BUTTON}
                            accessibilityLabel={`${translate('receipt.deleteReceipt')} ${index + 1}`}
                            onPress={() => onRemove(draft)}
                            style={[
                                styles.flexShrink0,
                                styles.overflowHidden,
                                styles.borderRadiusComponentNormal,
                                {width: size, height: size},
                            ]}
                        >
                            <ReceiptImage transaction={draft} size="icon" />
                        </PressableWithoutFeedback>
                    </Tooltip>
                ))}
            </View>
            <Button success text={`${translate('common.next')} (${drafts.length})`} isDisabled={drafts.length === 0} onPress={onSubmit} />
        </View>
    );
}
