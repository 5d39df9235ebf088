/*
 * Lets the user preview a new profile picture and save it, or remove the present one. A file, a
 * preset and a letter all end up as one pending choice, which the preview, the marked avatar and
 * the save button read. Letters are drawn asynchronously, so a ref remembers the last one
 * requested and outdated drawings are thrown away. Nothing is sent until the user saves or
 * removes; both ways go through the same exit, which turns off the question about unsaved changes
 * before it navigates.
 */
import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Avatar} from '@src/components/media/Avatar';
import {AvatarFilePicker} from '@src/components/media/AvatarCropModal';
import {Button} from '@src/components/controls/Button';
import {DiscardChangesConfirmation} from '@src/components/forms/DiscardChangesConfirmation';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {ScrollView} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {deleteAvatar, updateAvatar} from '@src/libs/actions/people/PersonalDetailsActions';
import type {AvatarChoice} from '@src/libs/actions/people/PersonalDetailsActions';
import {releaseObjectURL} from '@src/libs/files/FileUtils';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {AvatarCatalogue} from '@src/libs/people/AvatarCatalogue';
import {getPresetAvatarNameFromURL, isDefaultAvatar, isLetterAvatar} from '@src/libs/people/UserAvatarUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import {SettingsPane} from '../../SettingsPane';
import {AvatarSelector} from './AvatarSelector';
import {drawLetterAvatar, getLetterAvatars} from './drawLetterAvatar';

/**
 * Keeps the file itself beside its address: the address is for the preview, the name for telling a
 * letter from a photo.
 */
const toChoice = (file: File & {uri: string}): AvatarChoice => ({uri: file.uri, name: file.name, file});

/** Which of the offered avatars a picture is; none for a photo. */
function getAvatarID({avatar, originalFileName}: Pick<PersonalDetails, 'avatar' | 'originalFileName'>) {
    // A drawn letter is recognised by its file name, which is its ID with an ending:
    // "letter-avatar-#003C73-#B0D9FF-I.png" gives back "letter-avatar-#003C73-#B0D9FF-I". Other
    // pictures are looked up by their address.
    return isLetterAvatar(originalFileName) ? originalFileName?.replace('.png', '') : getPresetAvatarNameFromURL(avatar);
}

/** The user's picture: one from a file, a preset, or a letter in colours of choice. */
export default function ProfileAvatar() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const user = useCurrentUserPersonalDetails();
    // An empty display name falls through to the login because of ||, and the email is used when
    // there is no login. The result also supplies the letter for the letter avatars.
    const name = formatPhoneNumber(user.displayName || (user.login ?? user.email));
    // A ref and not state, because the unsaved changes are asked about during navigation, before a
    // new render could deliver a changed value.
    const isDone = useRef(false);
    const [choice, setChoice] = useState<AvatarChoice>();
    const [error, setError] = useState('');
    // The letter whose drawing is still awaited; undefined when none is.
    const lastSelectedID = useRef<string>(undefined);

    const choose = (next: AvatarChoice) => {
        // Any new choice cancels the awaited drawing. If the user taps a letter and then picks a
        // photo before it is drawn, the late file no longer matches and is released instead of
        // replacing the photo.
        lastSelectedID.current = undefined;
        // Frees the picture that is being replaced, so that trying out many avatars doesn't pile
        // up object URLs.
        releaseObjectURL(choice ?? {});
        setChoice(next);
        setError('');
    };
    const select = (id: string) => {
        // The list is made again from the same name, so its IDs equal those that the selector
        // offered. An ID that isn't in it belongs to a preset.
        const letterAvatar = getLetterAvatars(name).find((avatar) => avatar.id === id);
        if (!letterAvatar) {
            // A preset has a ready address, so it is chosen at once and without a file.
            choose({uri: AvatarCatalogue.getAddress(id), name: id, customTallivoAvatarID: id});
            return;
        }
        lastSelectedID.current = id;
        // Two quick taps on the same letter start two drawings. The first to finish is chosen and
        // clears the ref, so the second is released.
        drawLetterAvatar(letterAvatar)
            // Drawing takes a moment, in which something else may have been chosen
            .then((file) => (lastSelectedID.current === id ? choose(toChoice(file)) : releaseObjectURL(file)))
            .catch((reason: unknown) => {
                // The former choice stays as it was; the user sees the message under the preview.
                Log.warn('[Profile] A letter was not drawn', {error: String(reason)});
                setError(translate('profilePage.avatarUploadFailureMessage'));
            });
    };
    const leave = (act: () => void) => {
        // Has to come before goBack. The choice is still set at this point, so without the flag
        // the page would ask whether to discard what was just saved.
        isDone.current = true;
        act();
        Navigation.goBack();
    };
    // The button for removing is offered when the stored picture isn't a default one and no choice
    // is pending. The preview then shows what would be removed.
    return (
        <SettingsPane testID="ProfileAvatar" title={translate('avatarPage.title')} isForOwnerOnly>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap5]}>
                <AvatarFilePicker accessibilityLabel={translate('avatarPage.uploadPhoto')} onPicked={(file) => choose(toChoice(file))}>
                    {({openPicker, errorText, clearError}) => (
                        <>
                            <View style={[styles.alignItemsCenter, styles.gap4]}>
                                <Avatar
                                    source={choice?.uri ?? user.avatar}
                                    avatarID={user.accountID}
                                    name={name}
                                    size={CONST.AVATAR_SIZE.X_LARGE}
                                />
                                <View style={[styles.flexRow, styles.gap2]}>
                                    <Button icon={icons.upload} text={translate('avatarPage.uploadPhoto')} onPress={openPicker} />
                                    {!!user.avatar && !isDefaultAvatar(user.avatar) && !choice && (
                                        <Button
                                            text={translate('avatarWithImagePicker.removePhoto')}
                                            onPress={() => leave(() => deleteAvatar(user))}
                                        />
                                    )}
                                </View>
                                <FormHelpMessage isAnswer message={errorText || error} />
                            </View>
                            <AvatarSelector
                                label={translate('avatarPage.choosePresetAvatar')}
                                name={name}
                                selectedID={getAvatarID(choice ? {avatar: choice.uri, originalFileName: choice.name} : user)}
                                onSelect={(id) => {
                                    // The picker keeps its own error, apart from the one held
                                    // here. It would otherwise hide later messages, since it is
                                    // shown first.
                                    clearError();
                                    select(id);
                                }}
                            />
                        </>
                    )}
                </AvatarFilePicker>
            </ScrollView>
            <FixedFooter>
                <Button
                    large
                    success
                    pressOnEnter
                    text={translate('common.save')}
                    isDisabled={!choice}
                    onPress={() => choice && leave(() => updateAvatar(choice, user))}
                />
            </FixedFooter>
            <DiscardChangesConfirmation getHasUnsavedChanges={() => !!choice && !isDone.current} />
        </SettingsPane>
    );
}
