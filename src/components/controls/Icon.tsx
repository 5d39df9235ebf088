import type {ImageAsset} from '@src/assets/icons';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {SizeFlags} from '@src/styles/utils/buttons';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {View} from './View';

export interface IconProps extends SizeFlags {
    /** A picture of `@src/assets/icons`, such as `icons.pencil`. */
    src?: ImageAsset;
    width?: number | string;
    height?: number | string;
    /** A theme colour; one-colour icons are black without it. */
    fill?: string;
    /** Icons in buttons are one step smaller. */
    isButtonIcon?: boolean;
    hovered?: boolean;
    pressed?: boolean;
    inline?: boolean;
    additionalStyles?: StyleProp;
    contentFit?: 'contain' | 'cover';
    testID?: string;
    accessibilityLabel?: string;
}

/** An icon at one of the kit's sizes. */
export function Icon({
    src,
    width = variables.iconSizeNormal,
    height = variables.iconSizeNormal,
    extraSmall,
    small,
    medium,
    large,
    isButtonIcon = false,
    inline = false,
    additionalStyles,
    testID,
    ...picture
}: IconProps) {
    const StyleUtils = useStyleUtils();
    const size = StyleUtils.getIconWidthAndHeightStyle({extraSmall, small, medium, large}, width, height, isButtonIcon);
    return (
        <View testID={testID} style={[inline && {display: 'inline-flex', verticalAlign: 'text-bottom'}, size, additionalStyles]}>
            <ImageSVG src={src} {...size} {...picture} />
        </View>
    );
}
