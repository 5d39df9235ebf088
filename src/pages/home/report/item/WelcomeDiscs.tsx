import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

const DISCS = [
    {side: 96, top: 16, right: 56},
    {side: 32, top: 72, right: 20},
    {side: 16, top: 24, right: 160},
];

/** Pale discs, as behind the illustrations, in the empty corner of a chat's beginning. */
export function WelcomeDiscs() {
    const theme = useTheme();
    const styles = useThemeStyles();
    return DISCS.map(({side, ...place}) => (
        <View
            key={side}
            style={[styles.pAbsolute, place, {width: side, height: side, borderRadius: '50%', backgroundColor: theme.hoverComponentBG}]}
        />
    ));
}
