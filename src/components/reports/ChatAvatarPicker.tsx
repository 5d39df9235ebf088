/*
 * Shows a chat's picture with buttons to replace, view or remove it. The file picker around it
 * owns choosing a file and the error text, and passes both down through a render function. The
 * picture itself belongs to the caller: each choice or removal goes out through one callback, and
 * the new source comes back as a prop.
 */
import {AvatarButtonWithIcon} from '@src/components/media/AvatarButtonWithIcon';
import {AvatarFilePicker} from '@src/components/media/AvatarCropModal';
import {Button} from '@src/components/controls/Button';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {PendingAction} from '@src/types/lodex/OfflineFeedback';

interface ChatAvatarPickerProps {
    /**
     * Null, undefined and an empty string all mean no picture: the button then offers an upload,
     * and the view and remove buttons are left out.
     */
    source: string | null | undefined;
    groupName: string;
    reportID: string;
    pendingAction?: PendingAction | null;
    /**
     * Receives the picked file, or undefined when the picture is to be removed.
     */
    onChange: (file: File | undefined) => void;
    /** Shows the picture in full. */
    onView?: () => void;
}

/** The picture of a group or room, and the ways to change it. */
export function ChatAvatarPicker({source, groupName, reportID, pendingAction, onChange, onView}: ChatAvatarPickerProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The view button needs both a picture and a handler for it, whereas removing needs only a
    // picture.
    return (
        <View style={[styles.alignItemsCenter, styles.gap3, styles.pv3]}>
            <AvatarFilePicker accessibilityLabel={translate('avatarWithImagePicker.uploadPhoto')} onPicked={onChange}>
                {({openPicker, errorText, clearError}) => (
                    <>
                        <AvatarButtonWithIcon
                            text={translate(source ? 'avatarWithImagePicker.editImage' : 'avatarWithImagePicker.uploadPhoto')}
                            source={source ?? ''}
                            name={groupName}
                            avatarID={reportID}
                            size={CONST.AVATAR_SIZE.X_LARGE}
                            pendingAction={pendingAction}
                            onPress={openPicker}
                        />
                        {!!errorText && <FormHelpMessage isAnswer message={errorText} />}
                        {!!source && (
                            <View style={[styles.flexRow, styles.gap2]}>
                                {!!onView && <Button small text={translate('avatarWithImagePicker.viewPhoto')} onPress={onView} />}
                                <Button
                                    small
                                    text={translate('avatarWithImagePicker.removePhoto')}
                                    onPress={() => {
                                        // The error lives in the file picker and does not go away
                                        // when the source changes, so removing the picture has to
                                        // clear it explicitly.
                                        clearError();
                                        onChange(undefined);
                                    }}
                                />
                            </View>
                        )}
                    </>
                )}
            </AvatarFilePicker>
        </View>
    );
}
