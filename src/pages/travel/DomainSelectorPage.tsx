/*
 * Lets the user choose which email domain to set travel up with. The domains come from the active
 * workspace's admins, and the most frequent one is marked as recommended and selected from the
 * start. Tapping a row changes only local state; Continue passes the domain and the workspace to
 * continueTravelSetup.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {useActivePolicy} from '@src/hooks/travel/useActivePolicy';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {continueTravelSetup} from '@src/libs/actions/travel';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {getAdminsPrivateEmailDomains, getMostFrequentEmailDomain} from '@src/libs/workspaces/PolicyUtils';

/** For a workspace whose admins write from several companies' domains. */
export default function DomainSelectorPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const policy = useActivePolicy();
    const domains = getAdminsPrivateEmailDomains(policy);
    // Used three times below: for the badge, for the row focused first and as the selection until
    // the user picks another.
    const recommended = getMostFrequentEmailDomain(domains, policy);
    // Stays undefined until a row is tapped, which keeps the user's choice apart from the
    // recommendation.
    const [picked, setPicked] = useState<string>();
    // Worked out on each render, so a recommendation that changes as the workspace loads is still
    // followed until a pick is made. With 'a.com' recommended and nothing picked the result is
    // 'a.com'; after a tap on 'b.com' it is 'b.com', while the badge stays on 'a.com'.
    const domain = picked ?? recommended;
    // With neither a pick nor a recommendation Continue is disabled, so the '' in its handler is
    // there to satisfy the type.
    return (
        <ScreenWrapper testID="DomainSelectorPage">
            <HeaderWithBackButton
                title={translate('travel.domainSelector.title')}
                onBackButtonPress={() => Navigation.goBack(route.params?.backTo)}
            />
            <Text style={[styles.ph5, styles.pb4, styles.textSupporting]}>{translate('travel.domainSelector.subtitle')}</Text>
            <SelectionList
                data={domains.map((text) => ({
                    text,
                    keyForList: text,
                    badge: text === recommended ? translate('travel.domainSelector.recommended') : undefined,
                    isSelected: text === domain,
                }))}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={recommended}
                onSelectRow={({text}) => setPicked(text)}
            />
            <FixedFooter>
                <Button
                    success
                    large
                    text={translate('common.continue')}
                    isDisabled={!domain}
                    onPress={() => continueTravelSetup(domain ?? '', policy)}
                />
            </FixedFooter>
        </ScreenWrapper>
    );
}
