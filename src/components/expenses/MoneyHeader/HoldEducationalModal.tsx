/*
 * Shows a training modal whose text depends on who reads it. The reader prop picks one entry of a
 * constant table, which supplies translation keys for the title and description and a list of
 * picture and text pairs. The component translates the keys, loads the pictures and hands the
 * pairs to the modal as rows. It keeps no state of its own: the owner decides when it is mounted
 * and reacts to closing and confirming.
 */
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import CONST from '@src/constants/CONST';
import {useBeforeRemove} from '@src/hooks/navigation/useBeforeRemove';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';

/**
 * Each row pairs a picture name with a translation key. The picture must also be in the list given
 * to useMemoizedLazyIllustrations below, and the translation key doubles as the React key, so it
 * may not occur twice for one reader. The const assertion keeps both as literal types instead of
 * plain strings, which lets the names index the loaded pictures.
 */
const LESSONS = {
    submitter: {
        title: 'iou.holdEducationalTitle',
        description: 'iou.whatIsHoldExplain',
        lines: [
            ['RealtimeReport', 'iou.holdIsLeftBehind'],
            ['Stopwatch', 'iou.unholdWhenReady'],
        ],
    },
    approver: {
        title: 'iou.reject.educationalTitle',
        description: 'iou.reject.educationalText',
        lines: [
            ['Stopwatch', 'iou.reject.holdExpenseTitle'],
            ['Rules', 'iou.reject.approveExpenseTitle'],
            ['RealtimeReport', 'iou.reject.heldExpenseLeftBehindTitle'],
            ['ThumbsDown', 'iou.reject.rejectExpenseTitle'],
        ],
    },
} as const;

interface HoldEducationalModalProps {
    reader: keyof typeof LESSONS;
    onClose: () => void;
    /**
     * The modal gets shouldCloseOnConfirm as false, so taking it away after a confirm is left to
     * this callback.
     */
    onConfirm: () => void;
}

/** Explains holding, and to an approver rejecting too, before either is done for the first time. */
export function HoldEducationalModal({reader, onClose, onConfirm}: HoldEducationalModalProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const pictures = useMemoizedLazyIllustrations(['ModalHoldOrReject', 'Stopwatch', 'Rules', 'RealtimeReport', 'ThumbsDown']);
    const {title, description, lines} = LESSONS[reader];
    useBeforeRemove(onClose);
    return (
        <FeatureTrainingModal
            {...{onClose, onConfirm}}
            title={translate(title)}
            description={translate(description)}
            confirmText={translate('common.buttonConfirm')}
            image={pictures.ModalHoldOrReject}
            contentFitImage="contain"
            illustrationAspectRatio={CONST.ILLUSTRATION_ASPECT_RATIO}
            shouldCloseOnConfirm={false}
            shouldGoBack={false}
            shouldUseScrollView
        >
            {lines.map(([picture, text]) => (
                <View key={text} style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.mt1]}>
                    <Icon src={pictures[picture]} width={variables.iconSizeExtraLarge} height={variables.iconSizeExtraLarge} />
                    <Text style={styles.flex1}>{translate(text)}</Text>
                </View>
            ))}
        </FeatureTrainingModal>
    );
}
