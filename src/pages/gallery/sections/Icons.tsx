/*
 * Draws the icon sets and the illustrations by name, so that a picture can be found by resting the
 * mouse on it. Three sets are there at once, while the illustrations are loaded after mounting and
 * fill the last row when they arrive.
 */
import {useEffect, useState} from 'react';
import {bankIcons, cardIcons, icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {illustrationSet} from '@src/assets/illustrations';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * Height falls back to the width, which makes a picture square: 20 gives 20 by 20, while the cards
 * pass 40 and 26. The name of each entry is both the React key and the browser's tooltip.
 */
function Pictures({pictures, width, height = width}: {pictures: Record<string, ImageAsset>; width: number; height?: number}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap2]}>
            {Object.entries(pictures).map(([name, picture]) => (
                <View key={name} title={name}>
                    <Icon src={picture} width={width} height={height} fill={theme.icon} />
                </View>
            ))}
        </View>
    );
}

function Icons() {
    // An empty record has no entries to draw, so the last row is simply blank until loading is
    // done.
    const [illustrations, setIllustrations] = useState<Record<string, ImageAsset>>({});
    useEffect(() => {
        void illustrationSet.load().then(setIllustrations);
    }, []);
    return (
        <>
            <Pictures pictures={icons} width={20} />
            <Pictures pictures={bankIcons} width={40} />
            <Pictures pictures={cardIcons} width={40} height={26} />
            <Pictures pictures={illustrations} width={96} />
        </>
    );
}

export const section: GallerySection = {title: 'Icons and illustrations', place: 100, Content: Icons};
