import {useRef} from 'react';
import {icons} from '@src/assets/icons';
import {Avatar} from '@src/components/Avatar';
import {Button} from '@src/components/Button';
import {Icon} from '@src/components/Icon';
import {PressableWithoutFeedback} from '@src/components/Pressable';
import {View} from '@src/components/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/useTheme';
import {useThemeStyles} from '@src/hooks/useThemeStyles';

interface GroupAvatarPickerProps {
    source: string | null | undefined;
    groupName: string;
    reportID: string;
    onChange: (file: File | undefined) => void;
}

/** The picture of a group that is about to begin. */
export function GroupAvatarPicker({source, groupName, reportID, onChange}: GroupAvatarPickerProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const input = useRef<HTMLInputElement>(null);
    return (
        <View style={[styles.alignItemsCenter, styles.gap3, styles.pv3]}>
            <input
                ref={input}
                type="file"
                accept="image/*"
                hidden
                aria-label={translate('avatarWithImagePicker.uploadPhoto')}
                onChange={({currentTarget}) => {
                    const [file] = currentTarget.files ?? [];
                    if (file) {
                        onChange(file);
                    }
                    // The same file may be chosen again
                    currentTarget.value = '';
                }}
            />
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate(source ? 'avatarWithImagePicker.editImage' : 'avatarWithImagePicker.uploadPhoto')}
                onPress={() => input.current?.click()}
                style={[styles.pRelative, {borderRadius: '50%'}]}
            >
                {({hovered}) => (
                    <>
                        <Avatar source={source ?? ''} name={groupName} avatarID={reportID} size={CONST.AVATAR_SIZE.X_LARGE} />
                        <View
                            style={[
                                styles.smallEditIcon,
                                {position: 'absolute', right: 0, bottom: 0, boxShadow: `0 0 0 2px ${theme.appBG}`},
                                hovered && {backgroundColor: theme.buttonHoveredBG},
                            ]}
                        >
                            <Icon small src={icons.pencil} fill={hovered ? theme.iconHovered : theme.icon} />
                        </View>
                    </>
                )}
            </PressableWithoutFeedback>
            {!!source && <Button small text={translate('avatarWithImagePicker.removePhoto')} onPress={() => onChange(undefined)} />}
        </View>
    );
}
