/*
 * Shows a text with a copy icon and writes to the clipboard on a press, leaving the switch between
 * the two tooltip texts to PressableWithDelayToggle.
 */
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {Clipboard} from '@src/libs/platform/Clipboard';
import {PressableWithDelayToggle} from './PressableWithDelayToggle';
import type {PressableWithDelayToggleProps} from './PressableWithDelayToggle';

type PassedOn =
    | 'textStyles'
    | 'styles'
    | 'iconWidth'
    | 'iconHeight'
    | 'iconStyles'
    | 'accessibilityRole'
    | 'shouldHaveActiveBackground'
    | 'shouldUseButtonBackground';

/**
 * The icon, the tooltips and the press handler are left out of this type, and they also stand
 * after the spread below, so a caller can't replace them.
 */
interface CopyTextToClipboardProps extends Pick<PressableWithDelayToggleProps, PassedOn> {
    /**
     * Shown, and also copied when urlToCopy is missing or empty, since || passes over an empty
     * string.
     */
    text?: string;
    /** Copied instead of the text. */
    urlToCopy?: string;
}

/** A text that a press copies. */
export function CopyTextToClipboard({text = '', urlToCopy, ...props}: CopyTextToClipboardProps) {
    const {translate} = useLocalize();
    return (
        <PressableWithDelayToggle
            {...props}
            text={text}
            icon={icons.copy}
            tooltipText={translate('common.copyToClipboard')}
            tooltipTextChecked={translate('common.copied')}
            onPress={() => Clipboard.setString(urlToCopy || text)}
        />
    );
}
