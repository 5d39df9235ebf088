/*
 * Draws a row with an icon, the file name and, if asked, a download icon or a spinner at the end.
 * Everything follows from the props. It handles no presses itself, so whoever wants the row or its
 * download icon to react must wrap it.
 */
import {dropDirectionMarks} from '@commonkit/fileNames';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';

export interface DefaultAttachmentViewProps {
    /**
     * Goes through dropDirectionMarks before it is drawn, since such marks can make a name read in
     * another order than its characters stand.
     */
    fileName?: string;
    icon?: ImageAsset;
    /**
     * Gives way to the spinner when both are asked for, so there is at most one sign at the end.
     */
    shouldShowDownloadIcon?: boolean;
    shouldShowLoadingSpinnerIcon?: boolean;
    /**
     * Only picks the spinner's tooltip, uploading or downloading. Without
     * shouldShowLoadingSpinnerIcon it changes nothing.
     */
    isUploading?: boolean;
    /**
     * Affects the style of the name alone; the icons stay as they are.
     */
    isDeleted?: boolean;
    containerStyles?: StyleProp;
}

/** A file that can only be named. */
export function DefaultAttachmentView({
    fileName = '',
    icon = icons.document,
    shouldShowDownloadIcon = false,
    shouldShowLoadingSpinnerIcon = false,
    isUploading = false,
    isDeleted = false,
    containerStyles,
}: DefaultAttachmentViewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Only the name may shrink, and it breaks inside words, so a long name wraps while the icons
    // keep their size.
    return (
        <View style={[styles.defaultAttachmentView, styles.gap2, containerStyles]}>
            <Icon src={icon} fill={theme.icon} additionalStyles={styles.flexShrink0} />
            <Text
                style={[styles.textStrong, styles.flexShrink1, styles.breakWord, styles.mw100, isDeleted && styles.offlineFeedbackDeleted]}
            >
                {dropDirectionMarks(fileName)}
            </Text>
            {shouldShowDownloadIcon && !shouldShowLoadingSpinnerIcon && (
                <Tooltip text={translate('common.download')}>
                    <View style={styles.flexShrink0}>
                        <Icon src={icons.download} fill={theme.icon} />
                    </View>
                </Tooltip>
            )}
            {shouldShowLoadingSpinnerIcon && (
                <Tooltip text={translate(isUploading ? 'common.uploading' : 'common.downloading')}>
                    <View style={styles.flexShrink0}>
                        <ActivityIndicator color={theme.textSupporting} testID="attachment-loading-spinner" />
                    </View>
                </Tooltip>
            )}
        </View>
    );
}
