/*
 * Plays every animation of LottieAnimations in a loop, each on its own background colour.
 */
import {LottieAnimations} from '@src/assets/animations';
import {AnimationView} from '@src/components/media/AnimationView';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * Walks over the whole object, so an added animation shows up without a change here. The name is
 * both the key and the title, which tells the tiles apart.
 */
function Animations() {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap2]}>
            {Object.entries(LottieAnimations).map(([name, animation]) => (
                <View key={name} title={name} style={[styles.borderRadiusComponentLarge, {backgroundColor: animation.backgroundColor}]}>
                    <AnimationView source={animation} autoPlay loop style={{height: 110}} />
                </View>
            ))}
        </View>
    );
}

export const section: GallerySection = {title: 'Animations', place: 110, Content: Animations};
