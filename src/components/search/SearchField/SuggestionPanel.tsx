/*
 * Puts the suggestions in a scrolling box, either in the flow of the page or floating below the
 * field with a background and shadow of its own. The floating box also gives its content a key
 * layer of its own.
 */
import {use} from 'react';
import type {ReactNode} from 'react';
import {LayerContext, useKeyLayer} from '@src/hooks/layout/topLayer';
import {useTheme} from '@src/hooks/theme/useTheme';
import {variables} from '@src/styles';
import {View} from '@src/components/controls/View';

/** Where the field is there for itself, what it offers follows it; otherwise that lies over the results. */
export function SuggestionPanel({isAlone, children}: {isAlone: boolean; children: ReactNode}) {
    const theme = useTheme();
    // Hooks must run at every render, so both layers are fetched and the choice falls where the
    // context is provided. A box in the flow passes on the layer around it, as it covers nothing.
    const layerAround = use(LayerContext);
    const ownLayer = useKeyLayer(!isAlone);
    return (
        <View
            style={
                isAlone
                    ? // The rows' icons stand below that of the field
                      {marginInline: -8, maxHeight: `calc(100vh - ${variables.searchHeaderHeight * 2}px)`, overflow: 'auto'}
                    : {
                          position: 'absolute',
                          top: variables.inputHeightSmall + 4,
                          left: 0,
                          right: 0,
                          maxHeight: 420,
                          overflow: 'auto',
                          borderRadius: variables.componentBorderRadiusCard,
                          backgroundColor: theme.cardBG,
                          boxShadow: theme.elevation.floating,
                          '--edge': '1px',
                      }
            }
        >
            <LayerContext value={isAlone ? layerAround : ownLayer}>{children}</LayerContext>
        </View>
    );
}
