import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Avatar} from '@src/components/media/Avatar';
import {AvatarFilePicker} from '@src/components/media/AvatarCropModal';
import {Button} from '@src/components/controls/Button';
import {DiscardChangesConfirmation} from '@src/components/forms/DiscardChangesConfirmation';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {deleteAvatar, updateAvatar} from '@src/libs/actions/people/PersonalDetailsActions';
import type {AvatarChoice} from '@src/libs/actions/people/PersonalDetailsActions';
import {releaseObjectURL} from '@src/libs/files/FileUtils';
import {getFirstAlphanumericLetter} from '@src/libs/text/getFirstAlphanumericLetter';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {SettingsPane} from '../../SettingsPane';
import {drawLetterAvatar} from './drawLetterAvatar';
import type {LetterColors} from './drawLetterAvatar';
import {LetterAvatars} from './LetterAvatars';

const toChoice = (file: File & {uri: string}): AvatarChoice => ({uri: file.uri, name: file.name, file});

/** The user's picture: one from a file, or a letter in colours of choice. */
export default function ProfileAvatar() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const user = useCurrentUserPersonalDetails();
    const name = user.displayName || formatPhoneNumber(user.login ?? user.email);
    const letter = getFirstAlphanumericLetter(name);
    const isDone = useRef(false);
    const [choice, setChoice] = useState<AvatarChoice>();
    const [colors, setColors] = useState<LetterColors>();
    const [error, setError] = useState('');

    const choose = (file: File & {uri: string}, letterColors?: LetterColors) => {
        releaseObjectURL(choice ?? {});
        setChoice(toChoice(file));
        setColors(letterColors);
        setError('');
    };
    const draw = (letterColors: LetterColors) => {
        drawLetterAvatar(letterColors, letter)
            .then((file) => choose(file, letterColors))
            .catch((reason: unknown) => {
                Log.warn('[Profile] A letter was not drawn', {error: String(reason)});
                setError(translate('profilePage.avatarUploadFailureMessage'));
            });
    };
    const leave = (act: () => void) => {
        isDone.current = true;
        act();
        Navigation.goBack();
    };
    return (
        <SettingsPane testID="ProfileAvatar" title={translate('avatarPage.title')} isForOwnerOnly>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap5]}>
                <View style={[styles.alignItemsCenter, styles.gap4]}>
                    <Avatar source={choice?.uri ?? user.avatar} avatarID={user.accountID} name={name} size={CONST.AVATAR_SIZE.X_LARGE} />
                    <AvatarFilePicker accessibilityLabel={translate('avatarPage.uploadPhoto')} onPicked={(file) => choose(file)}>
                        {({openPicker, errorText}) => (
                            <>
                                <View style={[styles.flexRow, styles.gap2]}>
                                    <Button icon={icons.upload} text={translate('avatarPage.uploadPhoto')} onPress={openPicker} />
                                    {!!user.avatar && !choice && (
                                        <Button
                                            text={translate('avatarWithImagePicker.removePhoto')}
                                            onPress={() => leave(() => deleteAvatar(user))}
                                        />
                                    )}
                                </View>
                                <FormHelpMessage message={errorText || error} />
                            </>
                        )}
                    </AvatarFilePicker>
                </View>
                {!!letter && (
                    <View style={styles.gap3}>
                        <Text style={styles.textSupporting}>{translate('avatarPage.choosePresetAvatar')}</Text>
                        <LetterAvatars letter={letter} selected={colors} onSelect={draw} />
                    </View>
                )}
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
