/*
 * Shows the present account as a button and, when there is another account to go to, opens a menu
 * of them below it. useAccounts supplies the entries along with their actions, and this component
 * decides whether an action may run: offline, choosing an account brings up a notice instead. The
 * button's element serves as anchor for both the menu and the training tooltip. Until a login or
 * email is known, a skeleton takes the place of it all.
 */
import {Str} from '@commonkit/str';
import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import {Avatar} from '@src/components/media/Avatar';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {Icon} from '@src/components/controls/Icon';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {CurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {TrainingTooltip} from '@src/components/onboarding/ProductTraining';
import {AccountSwitcherSkeletonView} from './AccountSwitcherSkeletonView';
import {useAccounts} from './useAccounts';

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;
/**
 * Names the corner of the menu that meets the anchor point. With its top left corner on the bottom
 * left of the button, the menu hangs under it.
 */
const BELOW = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: ANCHOR_ORIGIN_VERTICAL.TOP};

/** Whose account this is. Those who may act in others' accounts move to them from here, and back. */
export function AccountSwitcher({currentUserPersonalDetails}: {currentUserPersonalDetails: CurrentUserPersonalDetails}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {isOffline} = useNetwork();
    // The order matters here: email has to be bound before login can fall back on it. The defaults
    // step in for undefined, not for an empty string.
    const {accountID, avatar, displayName, email = '', login = email} = currentUserPersonalDetails;
    // The login is passed with its fallback filled in, because useAccounts compares it with the
    // emails of delegates to tell which account is the present one.
    const accounts = useAccounts({...currentUserPersonalDetails, login});
    const face = useRef<HTMLDivElement>(null);
    const [anchor, setAnchor] = useState({horizontal: 0, vertical: 0});
    const [isOpen, setIsOpen] = useState(false);
    const [isNoticeVisible, setIsNoticeVisible] = useState(false);

    const address = Str.removeSMSDomain(login);
    // The list includes the present account in every case, so a length of 1 means there is nowhere
    // to go. The button is then inert and has no chevrons, hover colour or tooltip.
    const canSwitch = accounts.length > 1;
    // The selected entry is looked up by its flag, not by its position: it comes second when the
    // way back to one's own account is listed first.
    const {text, description} = accounts.find(({isSelected}) => isSelected) ?? {};
    // This return has to stay below the hooks, since React needs the same hooks in the same order
    // on each render.
    if (!address) {
        return (
            <View style={[styles.headerBar, styles.ph5]}>
                <AccountSwitcherSkeletonView />
            </View>
        );
    }

    const open = () => {
        // The place is measured at each press, as the button may have moved since the last one. A
        // button with its left edge at 8 and its bottom at 70 gives the anchor {horizontal: 8,
        // vertical: 70}. Without an element, both fall back to 0.
        const {left = 0, bottom = 0} = face.current?.getBoundingClientRect() ?? {};
        setAnchor({horizontal: left, vertical: bottom});
        setIsOpen(true);
    };
    // Offline, entries that have an action get the notice in its stead. The present account has no
    // action and passes through unchanged. The notice waits for the menu to hide, so that one
    // layer does not open over the other.
    const items = accounts.map((account) =>
        isOffline && account.onSelected
            ? {...account, shouldCallAfterModalHide: true, onSelected: () => setIsNoticeVisible(true)}
            : account,
    );
    // The notice asks nothing, so confirming and cancelling both just close it.
    const hideNotice = () => setIsNoticeVisible(false);
    return (
        <>
            <BasePressable
                ref={face}
                className="focus-inside"
                role={CONST.ROLE.BUTTON}
                interactive={canSwitch}
                accessible={canSwitch}
                accessibilityLabel={[text, description].filter(Boolean).join(', ')}
                aria-haspopup={canSwitch ? 'menu' : undefined}
                aria-expanded={canSwitch ? isOpen : undefined}
                onPress={open}
                style={({hovered, pressed}) => [
                    styles.flexRow,
                    styles.alignItemsCenter,
                    styles.gap3,
                    styles.mh2,
                    styles.mt4,
                    styles.mb3,
                    styles.ph3,
                    styles.pv1,
                    styles.borderRadiusNormal,
                    canSwitch && (hovered || pressed || isOpen) && {backgroundColor: theme.sidebarHover},
                ]}
            >
                <Avatar source={avatar} avatarID={accountID} name={formatPhoneNumber(displayName || address)} />
                <View style={[styles.flex1, styles.mnw0]}>
                    <Text numberOfLines={1} style={styles.textStrong}>
                        {text}
                    </Text>
                    {!!description && (
                        <Text numberOfLines={1} style={styles.textLabelSupporting}>
                            {description}
                        </Text>
                    )}
                </View>
                {canSwitch && <Icon src={icons['chevrons-up-down']} small fill={theme.icon} />}
            </BasePressable>
            <TrainingTooltip
                name={CONST.PRODUCT_TRAINING_TOOLTIP_NAMES.ACCOUNT_SWITCHER}
                anchorRef={face}
                shouldShow={canSwitch}
                shouldForceRenderingBelow
            />
            <PopoverMenu
                isVisible={isOpen}
                onClose={() => setIsOpen(false)}
                anchorRef={face}
                anchorPosition={anchor}
                anchorAlignment={BELOW}
                headerText={translate('delegate.switchAccount')}
                menuItems={items}
            />
            <ConfirmModal
                isVisible={isNoticeVisible}
                title={translate('common.youAppearToBeOffline')}
                prompt={translate('common.thisFeatureRequiresInternet')}
                confirmText={translate('common.buttonConfirm')}
                shouldShowCancelButton={false}
                onConfirm={hideNotice}
                onCancel={hideNotice}
            />
        </>
    );
}
