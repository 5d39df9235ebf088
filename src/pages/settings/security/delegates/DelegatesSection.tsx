/*
 * Lists the people who may act in this account, each with a menu for changing the role or removing
 * the access, and below them the accounts that the user may act in. The section reads the account
 * from the store and passes the whole delegatedAccess record down, since the actions that a row
 * calls take it along with the email. The guard that the parent supplies stands before adding
 * somebody and before changing a role. Each row keeps its own state for the menu, its position and
 * the question before removal.
 */
import {use, useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {MenuItem} from '@src/components/lists/MenuItem';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import {Section} from '@src/components/screen/Section';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearDelegateErrorsByField, removeDelegate} from '@src/libs/actions/people/Delegate';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Delegate, DelegatedAccess, Delegator} from '@src/types/lodex/people/Account';
import {listDelegates} from './listDelegates';
import {usePerson} from './usePerson';

interface DelegateRowProps {
    delegate: Delegate;
    /**
     * The whole record and not just this entry: the row looks up its errors in it and hands it to
     * the actions.
     */
    delegatedAccess: DelegatedAccess;
    /** Runs a change unless it may not be made now. */
    guard: (action: () => void) => void;
}

function DelegateRow({delegate, delegatedAccess, guard}: DelegateRowProps) {
    const {translate} = useLocalize();
    const {email, role, pendingAction, pendingFields} = delegate;
    const person = usePerson(email);
    const {isActingAsDelegate} = use(DelegateNoAccessContext);
    const row = useRef<HTMLDivElement>(null);
    // Serves as both the position and the dimensions of the anchor, so one measurement fills all
    // four numbers.
    const [anchor, setAnchor] = useState({horizontal: 0, vertical: 0, width: 0, height: 0});
    const [isOpen, setIsOpen] = useState(false);
    const [isRemoving, setIsRemoving] = useState(false);
    // Renamed because removeDelegate is also the imported action that the row calls below. Both
    // are maps from email to errors, and either may be missing.
    const {removeDelegate: removal, updateDelegateRole: update} = delegatedAccess.errorFields ?? {};

    // Measures the row before showing the menu, as it may have moved since the last time. The menu
    // is anchored at the bottom right corner: a row with left 20, width 300, top 100 and height 60
    // gives horizontal 320 and vertical 160. Without a mounted element all four numbers are 0.
    const open = () => {
        const {right = 0, bottom = 0, width = 0, height = 0} = row.current?.getBoundingClientRect() ?? {};
        setAnchor({horizontal: right, vertical: bottom, width, height});
        setIsOpen(true);
    };
    // A pending action on the whole entry takes precedence over one on the role alone. The errors
    // of a removal and of a role change are merged into one object, where the role change wins if
    // both use the same key.
    return (
        <OfflineWithFeedback
            pendingAction={pendingAction ?? pendingFields?.role}
            errors={{...removal?.[email], ...update?.[email]}}
            onClose={() => {
                // Both kinds of errors are shown as one message, so closing it has to clear both
                // fields; otherwise the other one would stay on the row.
                clearDelegateErrorsByField({email, fieldName: 'removeDelegate', delegatedAccess});
                clearDelegateErrorsByField({email, fieldName: 'updateDelegateRole', delegatedAccess});
            }}
        >
            <MenuItem
                {...person}
                ref={row}
                badgeText={translate('delegate.role', {role})}
                shouldShowRightIcon
                iconRight={icons['three-dots-vertical']}
                // Also the owner of a locked account can take somebody's access away
                onPress={() => (isActingAsDelegate ? guard(open) : open())}
            />
            <PopoverMenu
                isVisible={isOpen}
                onClose={() => setIsOpen(false)}
                anchorRef={row}
                anchorPosition={anchor}
                anchorDimensions={anchor}
                shouldSwitchPositionIfOverflow
                menuItems={[
                    {
                        text: translate('delegate.changeAccessLevel'),
                        icon: icons.pencil,
                        // The guard is asked when the item is chosen, not when the menu opens,
                        // because the owner can open the menu without it. An entry without a role
                        // puts an empty text into the route.
                        onSelected: () => guard(() => Navigation.goOn(ROUTES.SETTINGS_UPDATE_DELEGATE_ROLE.getRoute(email, role ?? ''))),
                    },
                    {
                        text: translate('delegate.removeSidekar'),
                        icon: icons.trashcan,
                        shouldCallAfterModalHide: true,
                        // Only opens the question; the removal waits for the confirmation. As the
                        // call comes after the menu has hidden, the two layers are not open
                        // together. No guard is needed for the owner here, and somebody acting as
                        // a delegate has already met it on pressing the row.
                        onSelected: () => setIsRemoving(true),
                    },
                ]}
            />
            <ConfirmModal
                danger
                isVisible={isRemoving}
                title={translate('delegate.removeSidekar')}
                prompt={translate('delegate.removeSidekarConfirmation')}
                confirmText={translate('delegate.removeSidekar')}
                cancelText={translate('common.cancel')}
                onConfirm={() => {
                    // The question closes at once and does not wait for the removal, whose
                    // progress and errors appear on the row through pendingAction and errorFields.
                    setIsRemoving(false);
                    removeDelegate({email, delegatedAccess});
                }}
                onCancel={() => setIsRemoving(false)}
            />
        </OfflineWithFeedback>
    );
}

/**
 * The props are the delegator's entry itself, spread by the section. The row can't be pressed, as
 * it only tells the role that the user has there.
 */
function DelegatorRow({email, role}: Delegator) {
    const {translate} = useLocalize();
    return <MenuItem {...usePerson(email)} badgeText={translate('delegate.role', {role})} interactive={false} />;
}

/** Who may act in this account, and in whose accounts the user may. */
export function DelegatesSection({guard}: Pick<DelegateRowProps, 'guard'>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    // Until the account is loaded this is an empty record, so both lists are empty and their
    // headings stay away.
    const delegatedAccess = account?.delegatedAccess ?? {};
    // Leaves out entries whose adding is pending but no longer loading. An entry with
    // pendingAction 'add' and isLoading true is kept, the same entry with isLoading false is
    // dropped, and one without a pendingAction is kept in either case.
    const delegates = listDelegates(delegatedAccess);
    // The account that is shown now belongs to somebody else: whom that person may stand in for is no business of a delegate's
    const delegators = delegatedAccess.delegate ? [] : (delegatedAccess.delegators ?? []);

    // The email is the key of the rows in both lists, so it has to be unique within each. The item
    // for adding somebody picks its route at the press: an account that is not validated, or not
    // loaded yet, goes to the verification page first.
    return (
        <Section
            hasLine
            title={translate('delegate.sidekarDelegatedAccess')}
            subtitle={translate('delegate.sidekarDelegatedAccessDescription')}
        >
            {delegates.length > 0 && (
                <Text style={[styles.textLabelSupporting, styles.ph5, styles.pb1]}>
                    {translate('delegate.membersCanAccessYourAccount')}
                </Text>
            )}
            {delegates.map((delegate) => (
                <DelegateRow key={delegate.email} delegate={delegate} delegatedAccess={delegatedAccess} guard={guard} />
            ))}
            <MenuItem
                title={translate('delegate.addSidekar')}
                icon={icons.plus}
                shouldShowRightIcon
                onPress={() =>
                    guard(() =>
                        Navigation.navigate(account?.validated ? ROUTES.SETTINGS_ADD_DELEGATE : ROUTES.SETTINGS_DELEGATE_VERIFY_ACCOUNT),
                    )
                }
            />
            {delegators.length > 0 && (
                <Text style={[styles.textLabelSupporting, styles.ph5, styles.pt3, styles.pb1]}>
                    {translate('delegate.youCanAccessTheseAccounts')}
                </Text>
            )}
            {delegators.map((delegator) => (
                <DelegatorRow key={delegator.email} {...delegator} />
            ))}
            <Text style={[styles.textLabel, styles.ph5, styles.pt2]}>
                <TextLink style={styles.textLabel} href={CONST.SIDEKAR_HELP_URL}>
                    {translate('common.learnMore')}
                </TextLink>
            </Text>
        </Section>
    );
}
