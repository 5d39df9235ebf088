/*
 * Draws the dashed panel from which receipts are taken in: a picture, a heading, a hint and two
 * buttons. It keeps no state of its own. Chosen files go straight from the picker to the parent
 * through onPicked, while the photo button merely calls onTakePhoto. The allowMultiple flag
 * selects the singular or plural texts and is passed to the picker too, so wording and picking
 * change together.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {AttachmentPicker} from '@src/components/media/AttachmentPicker';
import CONST from '@src/constants/CONST';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {FileObject} from '@src/libs/files/FileUtils';
import {variables} from '@src/styles';

interface UploadAreaProps {
    /**
     * Changes the picker and the texts at once, so the parent must be ready for a list of several
     * files when it sets this.
     */
    allowMultiple: boolean;
    /**
     * Handed to openPicker at the press, not when the picker is mounted.
     */
    onPicked: (files: FileObject[]) => void;
    /**
     * Carries no file: showing a camera and delivering its picture is left to the parent.
     */
    onTakePhoto: () => void;
}

/** Where receipts are chosen or dropped. */
export function UploadArea({allowMultiple, onPicked, onTakePhoto}: UploadAreaProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The name listed here must match the property read from the result below.
    const illustrations = useMemoizedLazyIllustrations(['RealtimeReport']);
    // Serves as the visible heading and as the picker's accessibility label, so both say the same.
    const title = translate(allowMultiple ? 'receipt.uploadMultiple' : 'receipt.upload');
    return (
        <View
            style={[
                styles.flex1,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                styles.p5,
                styles.borderRadiusComponentLarge,
                {border: `1px dashed ${theme.borderStrong}`},
            ]}
        >
            <Icon src={illustrations.RealtimeReport} width={variables.emptyListIconWidth} height={variables.emptyListIconHeight} />
            <Text role="heading" aria-level={2} style={[styles.textHeadlineH1, styles.mt3, styles.mb1]}>
                {title}
            </Text>
            <Text style={styles.textSupporting}>
                {translate(allowMultiple ? 'receipt.desktopSubtitleMultiple' : 'receipt.desktopSubtitleSingle')}
            </Text>
            <View style={[styles.flexRow, styles.gap2, styles.mt4]}>
                <AttachmentPicker
                    allowMultiple={allowMultiple}
                    acceptedFileTypes={CONST.API_ATTACHMENT_VALIDATIONS.ALLOWED_RECEIPT_EXTENSIONS}
                    accessibilityLabel={title}
                >
                    {({openPicker}) => (
                        <Button
                            success
                            text={translate(allowMultiple ? 'receipt.chooseFiles' : 'receipt.chooseFile')}
                            onPress={() => openPicker({onPicked})}
                        />
                    )}
                </AttachmentPicker>
                <Button icon={icons.camera} text={translate('receipt.takePhoto')} onPress={onTakePhoto} />
            </View>
        </View>
    );
}
