import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import type {AnchorAlignment} from '@src/components/layers/Popover';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {Button} from './Button';
import type {ButtonProps} from './Button';
import {View} from './View';

export interface DropdownOption<Value> extends PopoverMenuItem {
    value: Value;
}

type Look =
    | 'success'
    | 'small'
    | 'large'
    | 'icon'
    | 'secondLineText'
    | 'isDisabled'
    | 'isLoading'
    | 'isDecisive'
    | 'pressOnEnter'
    | 'style'
    | 'testID';

export interface ButtonWithDropdownMenuProps<Value> extends Pick<ButtonProps, Look> {
    options: ReadonlyArray<DropdownOption<Value>>;
    /** The caption; that of the chosen option unless given. */
    customText?: string;
    /** The caption acts with the chosen option and only the arrow opens the menu. Otherwise the whole button opens it. */
    isSplitButton?: boolean;
    /** The chosen option. Unless given it is the first, and then the one that was last picked from the menu. */
    selectedValue?: Value;
    /** A single option gets a menu too, in place of a plain button. */
    shouldAlwaysShowDropdownMenu?: boolean;
    /** The caption was pressed. Without this the chosen option's `onSelected` is called. */
    onPress?: (value: Value) => void;
    /** An option was picked from the menu; its own `onSelected` is called first. */
    onOptionSelected?: (option: DropdownOption<Value>) => void;
    onSubItemSelected?: (item: PopoverMenuItem, index: number) => void;
    menuWidth?: number;
    /** Which corner of the menu lies at the button. Unless given it opens to the side with room, flush at the right. */
    anchorAlignment?: AnchorAlignment;
    buttonRef?: ButtonProps['ref'];
}

const MENU_GAP = 8;
const ARROW_WIDTH = 36;
/** Below this share of the window's height a menu opens upwards. */
const FOOT = 0.7;

function placeMenu(button: HTMLElement | null, given: AnchorAlignment | undefined) {
    const {left = 0, right = 0, top = 0, bottom = 0} = button?.getBoundingClientRect() ?? {};
    const anchorAlignment: AnchorAlignment = given ?? {horizontal: 'right', vertical: top > window.innerHeight * FOOT ? 'bottom' : 'top'};
    const horizontal = {left, right, center: (left + right) / 2}[anchorAlignment.horizontal];
    const vertical = anchorAlignment.vertical === 'bottom' ? top - MENU_GAP : bottom + MENU_GAP;
    // A menu that jumps to the other side keeps its distance there too
    const anchorDimensions = {width: right - left, height: bottom - top + 2 * MENU_GAP};
    return {anchorAlignment, anchorPosition: {horizontal, vertical}, anchorDimensions};
}

/** A button with several ways to act, which stand in a menu under it. */
export function ButtonWithDropdownMenu<Value>({
    options,
    customText,
    isSplitButton = false,
    selectedValue,
    shouldAlwaysShowDropdownMenu = false,
    onPress,
    onOptionSelected,
    onSubItemSelected,
    menuWidth,
    anchorAlignment,
    buttonRef,
    style,
    ...look
}: ButtonWithDropdownMenuProps<Value>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const anchor = useRef<HTMLDivElement>(null);
    const [place, setPlace] = useState(() => placeMenu(null, anchorAlignment));
    const [isOpen, setIsOpen] = useState(false);
    const [pickedValue, setPickedValue] = useState<Value>();

    // A press never does something else because the chosen option is disabled for now
    const chosen = options.find(({value}) => value === (selectedValue ?? pickedValue)) ?? options.find(({disabled}) => !disabled);
    const hasMenu = shouldAlwaysShowDropdownMenu || options.length > 1 || !!chosen?.subMenuItems;
    const isSplit = hasMenu && isSplitButton;
    const opensMenu = hasMenu && !isSplitButton;
    const isDisabled = !!look.isDisabled || (opensMenu ? options.length === 0 : !chosen || !!chosen.disabled);
    const arrow = isOpen ? icons['chevron-up'] : icons['chevron-down'];

    const open = () => {
        setPlace(placeMenu(anchor.current, anchorAlignment));
        setIsOpen(true);
    };
    const press = () => {
        if (opensMenu || chosen?.subMenuItems) {
            open();
        } else if (chosen && onPress) {
            onPress(chosen.value);
        } else {
            chosen?.onSelected?.();
        }
    };
    const menuItems = options.map((option): PopoverMenuItem => {
        const {value, ...item} = option;
        return {
            key: String(value),
            isSelected: isSplit && option === chosen,
            ...item,
            onSelected: () => {
                setPickedValue(value);
                item.onSelected?.();
                onOptionSelected?.(option);
            },
            subMenuItems: item.subMenuItems?.map((subItem, index) => ({
                ...subItem,
                onSelected: () => {
                    subItem.onSelected?.();
                    onSubItemSelected?.(subItem, index);
                },
            })),
        };
    });

    return (
        <View ref={anchor} style={[styles.flexRow, {gap: 1}, style]}>
            <Button
                {...look}
                ref={buttonRef}
                text={customText ?? (chosen ?? options[0])?.text}
                isDisabled={isDisabled}
                isDecisive={look.isDecisive && !opensMenu}
                isMenuOpen={opensMenu ? isOpen : undefined}
                shouldShowRightIcon={opensMenu}
                iconRight={arrow}
                isContentCentered
                shouldRemoveRightBorderRadius={isSplit}
                style={[styles.flexGrow1, styles.flexShrink1]}
                onPress={press}
            />
            {isSplit && (
                <Button
                    success={look.success}
                    small={look.small}
                    large={look.large}
                    icon={arrow}
                    accessibilityLabel={translate('common.moreOptions')}
                    isDisabled={look.isDisabled || look.isLoading}
                    isMenuOpen={isOpen}
                    shouldRemoveLeftBorderRadius
                    style={{width: ARROW_WIDTH}}
                    onPress={open}
                />
            )}
            <PopoverMenu
                {...place}
                shouldSwitchPositionIfOverflow
                isVisible={isOpen && hasMenu}
                onClose={() => setIsOpen(false)}
                anchorRef={anchor}
                width={menuWidth}
                menuItems={menuItems}
            />
        </View>
    );
}
