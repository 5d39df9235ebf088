/*
 * Shows a row of small receipt pictures and a button that goes on with them. The drafts come from
 * the parent, which also decides what submitting does; nothing is kept here. Pressing a picture
 * opens it in its own view, and a deletion made there reaches this row through the parent's
 * drafts.
 */
import {Button} from '@src/components/controls/Button';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

interface ReceiptPreviewsProps {
    /**
     * Expected to be filtered to drafts with a receipt source, since that source is the key of
     * each picture. Two drafts with the same source would clash.
     */
    drafts: readonly Transaction[];
    /**
     * Gets no arguments, so the parent has to find out by itself which drafts are meant at the
     * time of the press.
     */
    onSubmit: () => void;
}

/** The pictures taken so far, and the way on with all of them. */
export function ReceiptPreviews({drafts, onSubmit}: ReceiptPreviewsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The pictures are squares as high as a large button. They do not shrink; when there are too
    // many, the row scrolls.
    const size = variables.buttonLargeHeight;
    // Labels count from 1, so the first picture is read out as receipt 1. The active route goes
    // along as the way back from the large view. The button carries the number of drafts, such as
    // 3 in brackets, and is disabled at 0.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
            <View style={[styles.flex1, styles.flexRow, styles.gap2, styles.overflowAuto, styles.p1]}>
                {drafts.map((draft, index) => (
                    <Tooltip key={draft.receipt?.source} text={translate('common.view')}>
                        <PressableWithoutFeedback
                            role={CONST.ROLE.BUTTON}
                            accessibilityLabel={`${translate('common.receipt')} ${index + 1}`}
                            onPress={() =>
                                Navigation.navigate(
                                    ROUTES.MONEY_REQUEST_RECEIPT_VIEW.getRoute(draft.transactionID, Navigation.getActiveRoute()),
                                )
                            }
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
