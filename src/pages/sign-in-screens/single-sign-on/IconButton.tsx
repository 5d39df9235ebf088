/*
 * Draws the button that starts a sign-in with an outside provider. The provider selects the icon
 * and the accessibility label from one table and is itself the visible text, while the caller
 * decides what a press does.
 */
import {Button} from '@src/components/controls/Button';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {pictures} from '../layout/pictures';

export type SignInProvider = ValueOf<typeof CONST.SIGN_IN_METHOD>;

/**
 * Keyed by the same constants that SignInProvider is derived from, so a sign-in method added there
 * without an entry here fails type checking at the lookup in IconButton. The const assertion keeps
 * the labels as literal types.
 */
const PROVIDERS = {
    [CONST.SIGN_IN_METHOD.APPLE]: {icon: pictures.Apple, label: 'common.signInWithApple'},
    [CONST.SIGN_IN_METHOD.GOOGLE]: {icon: pictures.Google, label: 'common.signInWithGoogle'},
} as const;

/** The button of somebody else's sign-in. */
export function IconButton({provider, onPress}: {provider: SignInProvider; onPress?: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {icon, label} = PROVIDERS[provider];
    return (
        <Button
            icon={icon}
            iconFill={theme.text}
            iconHoverFill={theme.text}
            text={provider}
            isContentCentered
            accessibilityLabel={translate(label)}
            style={styles.flex1}
            onPress={onPress}
        />
    );
}
