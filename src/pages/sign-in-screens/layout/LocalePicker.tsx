/*
 * Shows the current language on a button and opens a menu of the supported ones. The stored
 * locale, if it is supported, decides what is selected, and otherwise the preferred one from
 * useLocalize. Pressing the button first measures where the menu belongs and then mounts and shows
 * it; choosing an entry hands the new locale to setPreferredLanguage. The button is disabled while
 * the account reports that a validation code is being submitted.
 */
import {useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {FaultBoundary} from '@src/components/feedback/FaultBoundary';
import {usePopoverPosition} from '@src/components/layers/Popover';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {isSupportedLocale, LOCALE_NAMES, SORTED_LOCALES} from '@src/languages/locales';
import {isValidateCodeFormSubmitting} from '@src/libs/actions/people/Session';
import {setPreferredLanguage} from '@src/libs/actions/platform/App/setPreferredLanguage';
import {formatLabel} from '@src/libs/formats/Localize';
import {onDemand} from '@src/libs/platform/onDemand';

/**
 * The menu is a named export, so it is wrapped as a default one for onDemand. Its code is imported
 * dynamically and does not load along with the button.
 */
const PopoverMenu = onDemand(async () => ({default: (await import('@src/components/layers/PopoverMenu')).PopoverMenu}));

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;
/**
 * Used both to calculate the position and to align the menu. The two must agree, or the menu would
 * be placed by one corner and measured by another.
 */
const ABOVE = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: ANCHOR_ORIGIN_VERTICAL.BOTTOM};

/** Changes the language. It rests while a code is being checked: the answer comes in the language that was asked in. */
export function LocalePicker({size = 'normal'}: {size?: 'normal' | 'small'}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const consult = useRule();
    const {calculatePopoverPosition} = usePopoverPosition();
    const [storedLocale] = useLodex(LODEXKEYS.NVP_PREFERRED_LOCALE);
    const [isSubmitting = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: isValidateCodeFormSubmitting});
    const anchor = useRef<HTMLDivElement>(null);
    const [anchorPosition, setAnchorPosition] = useState({horizontal: 0, vertical: 0});
    const [isOpen, setIsOpen] = useState(false);
    // Turns true at the first opening and stays so. Until then the menu is not rendered at all;
    // afterwards it remains mounted when closed, and only isVisible changes.
    const [wasOpened, setWasOpened] = useState(false);
    // Stays undefined if nothing is stored or the stored value is not a supported locale. The
    // button then shows preferredLocale: with an unsupported value stored and "en" preferred,
    // chosen is undefined and selected is "en".
    const chosen = isSupportedLocale(storedLocale) ? storedLocale : undefined;
    const selected = chosen ?? preferredLocale;
    const isSmall = size === 'small';

    // The position is awaited before the menu is shown, as it would otherwise appear at the
    // starting point 0, 0 and jump. It is measured at each opening, because the button may have
    // moved since the last one.
    const open = async () => {
        setAnchorPosition(await calculatePopoverPosition(anchor, ABOVE));
        setWasOpened(true);
        setIsOpen(true);
    };
    return (
        <View style={[styles.gap2, styles.alignItemsStart]}>
            {!isSmall && <Text style={styles.textLabelSupporting}>{translate('languagePage.language')}</Text>}
            <Button
                ref={anchor}
                small={isSmall}
                icon={icons.globe}
                iconFill={theme.text}
                iconHoverFill={theme.text}
                iconRight={icons['chevron-down']}
                shouldShowRightIcon
                text={LOCALE_NAMES[selected]}
                textStyles={styles.fontWeightNormal}
                accessibilityLabel={consult(() => formatLabel(translate('languagePage.language'), LOCALE_NAMES[selected]))}
                isDisabled={isSubmitting}
                shouldStayNormalOnDisable
                onPress={() => void open()}
            />
            {wasOpened && (
                <FaultBoundary subject={undefined}>
                    <PopoverMenu
                        isVisible={isOpen}
                        onClose={() => setIsOpen(false)}
                        anchorRef={anchor}
                        anchorPosition={anchorPosition}
                        anchorAlignment={ABOVE}
                        menuItems={SORTED_LOCALES.map((locale) => ({
                            key: locale,
                            text: LOCALE_NAMES[locale],
                            isSelected: locale === selected,
                            // Passes chosen and not selected as the second argument, so the action
                            // gets the locale that was really stored, or undefined, and not the
                            // fallback on display.
                            onSelected: () => setPreferredLanguage(locale, chosen),
                        }))}
                    />
                </FaultBoundary>
            )}
        </View>
    );
}
