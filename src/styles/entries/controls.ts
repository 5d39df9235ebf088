/*
 * Makes the styles of checkboxes, radio buttons, switches, badges, status dots and tabs from a
 * theme. Shared shapes are built first and then spread or reused in the table, so a change to one
 * reaches all the controls made from it. The entries for checked, hovered, focused or faulty
 * states hold just what differs and go over the base entry.
 */
import {defineStyles} from '../defineStyles';
import {keptInHighContrast} from '../keptInHighContrast';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

export function createControlStyles(theme: ThemeColors) {
    // `as const` keeps values such as `'center'` and `'solid'` as literal types; in a separate
    // object they would otherwise widen to `string`.
    const box = {
        width: variables.checkboxSize,
        height: variables.checkboxSize,
        flexShrink: 0,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1.5,
        borderStyle: 'solid',
        borderColor: theme.borderStrong,
    } as const;
    // The sides come from `checkboxSize` but the radius from `radioSize`: the shape stays round
    // only while `radioSize` is not the smaller one.
    const circle = {...box, borderRadius: variables.radioSize / 2};
    // Has no fill of its own; `badgeSuccess` or `badgeDanger` gives one. `alignSelf` and
    // `flexShrink` keep it from being stretched or squeezed by a flex parent.
    const badge = {
        height: 20,
        paddingHorizontal: 6,
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'center',
        flexShrink: 0,
        borderRadius: variables.componentBorderRadiusSmall,
    } as const;

    // The switch dimensions hang together. For example, with a width of 40, a height of 24 and a
    // knob of 20, the padding is (24 - 20) / 2 = 2 and the knob travels 40 - 24 = 16, so it ends 2
    // from the right just as it started 2 from the left. Another padding would upset this balance.
    return defineStyles({
        checkboxContainer: {...box, borderRadius: variables.componentBorderRadiusSmall, backgroundColor: theme.cardBG},
        checkedContainer: {...keptInHighContrast, backgroundColor: theme.success, borderColor: theme.success},
        /** The soft ring around a hovered checkbox or radio button. */
        controlHovered: {borderColor: theme.textSupporting, boxShadow: `0 0 0 4px ${theme.activeComponentBG}`},
        borderColorDanger: {borderColor: theme.danger},
        borderColorFocus: {borderColor: theme.success},
        radioButtonContainer: circle,
        newRadioButtonContainer: circle,
        selectCircle: circle,

        switchTrack: {
            ...keptInHighContrast,
            width: variables.switchWidth,
            height: variables.switchHeight,
            padding: (variables.switchHeight - variables.switchKnob) / 2,
            borderRadius: variables.switchHeight / 2,
            backgroundColor: theme.borderStrong,
            transition: 'background-color 120ms',
        },
        switchInactiveHovered: {backgroundColor: theme.textSupporting},
        switchTrackOn: {backgroundColor: theme.success},
        switchThumb: {
            width: variables.switchKnob,
            height: variables.switchKnob,
            borderRadius: variables.switchKnob / 2,
            backgroundColor: theme.cardBG,
            transition: 'transform 120ms',
        },
        switchThumbOn: {
            backgroundColor: theme.textLight,
            transform: [{translateX: variables.switchWidth - variables.switchHeight}],
        },

        defaultBadge: {...badge, backgroundColor: theme.buttonDefaultBG},
        badge,
        badgeText: {fontSize: variables.fontSizeSmall, lineHeight: variables.lineHeightSmall, fontWeight: '700', color: theme.text},
        badgeSuccess: {backgroundColor: theme.successBG},
        badgeDanger: {backgroundColor: theme.errorBG},
        dotIndicator: {
            ...keptInHighContrast,
            width: variables.dotIndicatorSize,
            height: variables.dotIndicatorSize,
            borderRadius: '50%',
            flexShrink: 0,
        },
        dotIndicatorSuccess: {backgroundColor: theme.iconSuccessFill},
        dotIndicatorDanger: {backgroundColor: theme.danger},

        tabSelector: {
            flexDirection: 'row',
            gap: 2,
            padding: 3,
            borderRadius: variables.componentBorderRadius,
            backgroundColor: theme.activeComponentBG,
        },
        tabSelectorButton: {
            flex: 1,
            // Tabs are equally wide, until a title needs more.
            minWidth: 'min-content',
            height: 34,
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'center',
            gap: 6,
            paddingHorizontal: 8,
            borderRadius: 6,
        },
        tabSelected: {backgroundColor: theme.cardBG, boxShadow: `0 0 0 1px ${theme.border}`},
    });
}
