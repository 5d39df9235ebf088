import {defineStyles} from './defineStyles';

/** How boxes share room, and other one-property entries that know no colour. */
export const layout = defineStyles({
    flex1: {flex: 1},
    flexGrow1: {flexGrow: 1},
    flexShrink0: {flexShrink: 0},
    flexShrink1: {flexShrink: 1},
    flexBasisAuto: {flexBasis: 'auto'},
    flexRow: {flexDirection: 'row'},
    flexRowReverse: {flexDirection: 'row-reverse'},
    flexColumn: {flexDirection: 'column'},
    flexWrap: {flexWrap: 'wrap'},

    alignItemsStart: {alignItems: 'flex-start'},
    alignItemsCenter: {alignItems: 'center'},
    alignItemsEnd: {alignItems: 'flex-end'},
    alignItemsBaseline: {alignItems: 'baseline'},
    alignSelfStart: {alignSelf: 'flex-start'},
    alignSelfCenter: {alignSelf: 'center'},
    justifyContentCenter: {justifyContent: 'center'},
    justifyContentEnd: {justifyContent: 'flex-end'},
    justifyContentBetween: {justifyContent: 'space-between'},
    justifyContentAround: {justifyContent: 'space-around'},

    dGrid: {display: 'grid'},
    dInline: {display: 'inline'},
    dNone: {display: 'none'},

    overflowAuto: {overflow: 'auto'},
    overflowHidden: {overflow: 'hidden'},

    cursorAuto: {cursor: 'auto'},
    cursorDefault: {cursor: 'default'},
    cursorDisabled: {cursor: 'not-allowed'},
    cursorGrab: {cursor: 'grab'},
    cursorPointer: {cursor: 'pointer'},
    cursorText: {cursor: 'text'},

    opacity0: {opacity: 0},
    opacitySemiTransparent: {opacity: 0.5},
    pointerEventsAuto: {pointerEvents: 'auto'},
    pointerEventsNone: {pointerEvents: 'none'},
    userSelectNone: {userSelect: 'none'},
    userSelectText: {userSelect: 'text'},
    /** For what is pressed for long on a touch screen: no marks of a selection. */
    noSelect: {boxShadow: 'none', outline: 'none'},
    visibilityHidden: {visibility: 'hidden'},
    hiddenElementOutsideOfWindow: {position: 'absolute', top: -10000, left: 0},
    fullScreen: {position: 'absolute', inset: 0},
    stickToBottom: {position: 'absolute', left: 0, right: 0, bottom: 0},
    flipUpsideDown: {transform: 'rotate(180deg)'},
    /** For a layer that its content fills: where the system sets high contrast, this line around it shows by itself. */
    edgeAround: {outline: '1px solid transparent'},
    boxShadowNone: {boxShadow: 'none', '--edge': '0px'},
});
