import {useState} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';
import {getLiveAddress} from '@src/libs/files/FileUtils/keptFiles';
import {getAvatar} from '@src/libs/people/UserAvatarUtils';
import {colors, variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {letterAvatars} from '@src/styles/letterAvatars';
import type {AvatarSizeName} from '@src/styles/utils';
import {CustomStylesForChildrenProvider} from '@src/components/providers/CustomStylesForChildrenProvider';
import {ColoredLetterAvatar} from './ColoredLetterAvatar';
import {Image} from './Image';
import {ImageSVG} from './ImageSVG';
import {View} from '@src/components/controls/View';
import {useRule} from '@src/hooks/useRule';

export interface AvatarProps {
    /** The address of a picture, or a picture of the kit. Without either the first letter of the name stands in. */
    source?: string | ImageAsset;
    /** Whose avatar it is: gives a letter avatar its colours. */
    avatarID?: number | string;
    /** Stands in where there is neither picture nor name. */
    fallbackIcon?: ImageAsset;
    size?: AvatarSizeName;
    /** People are round, workspaces are rounded squares. */
    type?: typeof CONST.ICON_TYPE_AVATAR | typeof CONST.ICON_TYPE_WORKSPACE | typeof CONST.ICON_TYPE_ICON;
    name?: string;
    /** Colour of a one-colour picture. */
    fill?: string;
    containerStyles?: StyleProp;
    imageStyles?: StyleProp;
    testID?: string;
}

/** The same person or workspace keeps the same colours everywhere. */
function getLetterColors(id: number | string) {
    const sum = typeof id === 'number' ? id : Array.from(id).reduce((total, letter) => total + (letter.codePointAt(0) ?? 0), 0);
    return (
        letterAvatars[Math.abs(sum) % letterAvatars.length] ?? {backgroundColor: colors.productDark600, fillColor: colors.productDark900}
    );
}

/** Only pictures that did not load listen for the connection: there are many avatars. */
function RetryOnReconnect({retry}: {retry: () => void}) {
    useNetwork({onReconnect: retry});
    return null;
}

/** The picture of a person or a workspace. */
export function Avatar({
    source: givenSource,
    avatarID,
    fallbackIcon,
    size = CONST.AVATAR_SIZE.DEFAULT,
    type = CONST.ICON_TYPE_AVATAR,
    name = '',
    fill,
    containerStyles,
    imageStyles,
    testID,
}: AvatarProps) {
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    const [brokenSource, setBrokenSource] = useState<string>();

    const source = getAvatar({avatarSource: givenSource, accountID: Number(avatarID)});
    const isWorkspace = type === CONST.ICON_TYPE_WORKSPACE;
    const pixels = StyleUtils.getAvatarSize(size);
    const shape = {width: pixels, height: pixels, borderRadius: isWorkspace ? pixels * variables.workspaceAvatarRadiusRatio : pixels / 2};
    // Rooms are known by the sign that their names begin with
    const letter = /^#|[\p{L}\p{N}]/u.exec(name)?.[0].toUpperCase();

    let content;
    const consult = useRule();
    if (typeof source === 'string' && source && source !== brokenSource) {
        content = (
            <Image source={consult(() => getLiveAddress(source))} style={[shape, imageStyles]} onError={() => setBrokenSource(source)} />
        );
    } else if (source && typeof source !== 'string') {
        content = <ImageSVG src={source} width={pixels} height={pixels} fill={fill ?? theme.icon} style={[shape, imageStyles]} />;
    } else if (letter) {
        content = <ColoredLetterAvatar letter={letter} {...getLetterColors(avatarID ?? name)} size={size} style={[shape, imageStyles]} />;
    } else {
        const fallback = fallbackIcon ?? (isWorkspace ? icons['workspace-avatar'] : icons['default-avatar']);
        content = <ImageSVG src={fallback} width={pixels} height={pixels} fill={fill ?? theme.icon} style={[shape, imageStyles]} />;
    }
    return (
        <View testID={testID} aria-hidden style={[shape, {backgroundColor: theme.highlightBG, overflow: 'hidden'}, containerStyles]}>
            <CustomStylesForChildrenProvider style={null}>{content}</CustomStylesForChildrenProvider>
            {!!brokenSource && <RetryOnReconnect retry={() => setBrokenSource(undefined)} />}
        </View>
    );
}
