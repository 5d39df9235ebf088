/*
 * Draws the picture with a button that opens the file picker, an error below it if the picker
 * reports one, and a second button that takes the picture away. It keeps no state: the picture
 * comes in as source, and changes go out through onChange. The caller has to answer with a new
 * source before another picture shows.
 */
import {AvatarButtonWithIcon} from '@src/components/media/AvatarButtonWithIcon';
import {AvatarFilePicker} from '@src/components/media/AvatarCropModal';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface GroupAvatarPickerProps {
    /**
     * Null, undefined and an empty string alike mean no picture: the label then offers an upload
     * instead of an edit, and the remove button is left out.
     */
    source: string | null | undefined;
    groupName: string;
    reportID: string;
    /**
     * The remove button sends undefined, so a handler has to take that as an order to clear the
     * picture.
     */
    onChange: (file: File | undefined) => void;
}

/** The picture of a group that is about to begin. */
export function GroupAvatarPicker({source, groupName, reportID, onChange}: GroupAvatarPickerProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.alignItemsCenter, styles.gap3, styles.pv3]}>
            <AvatarFilePicker accessibilityLabel={translate('avatarWithImagePicker.uploadPhoto')} onPicked={onChange}>
                {({openPicker, errorText}) => (
                    <>
                        <AvatarButtonWithIcon
                            text={translate(source ? 'avatarWithImagePicker.editImage' : 'avatarWithImagePicker.uploadPhoto')}
                            source={source ?? ''}
                            name={groupName}
                            avatarID={reportID}
                            size={CONST.AVATAR_SIZE.X_LARGE}
                            onPress={openPicker}
                        />
                        {!!errorText && <FormHelpMessage message={errorText} />}
                    </>
                )}
            </AvatarFilePicker>
            {!!source && <Button small text={translate('avatarWithImagePicker.removePhoto')} onPress={() => onChange(undefined)} />}
        </View>
    );
}
