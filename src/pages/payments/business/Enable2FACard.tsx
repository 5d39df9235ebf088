/*
 * Renders a notice whose single row leads to the two-factor settings, or nothing once the stored
 * account has requiresTwoFactorAuth set. The texts come from the caller or from USUAL_TEXTS, are
 * translated here, and are laid out by NoticeSection.
 */
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import type {PlainTranslationPath} from '@src/languages/types';
import Navigation from '@src/libs/Navigation/Navigation';
import {NoticeSection} from './NoticeSection';

/**
 * The keys of this object also fix which texts a caller must give: a replacement has to bring
 * title, text and action together.
 */
const USUAL_TEXTS = {
    title: 'connectBankAccountStep.enable2FATitle',
    text: 'connectBankAccountStep.enable2FAText',
    action: 'connectBankAccountStep.secureYourAccount',
} as const;

interface Enable2FACardProps {
    policyID: string;
    texts?: Record<keyof typeof USUAL_TEXTS, PlainTranslationPath>;
}

/** Offers a second factor to somebody who has none. */
export function Enable2FACard({policyID, texts = USUAL_TEXTS}: Enable2FACardProps) {
    const {translate} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    // An account that is not there yet has no flag either, so the card shows until the flag is
    // known to be set.
    if (account?.requiresTwoFactorAuth) {
        return null;
    }
    // The route carries the bank account page of this policyID as its way back, so the set-up can
    // be taken up again from the settings.
    const route = getUrlWithBackToParam(ROUTES.SETTINGS_2FA_ROOT, ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID));
    return (
        <NoticeSection illustration="LockClosedOrange" title={translate(texts.title)} text={translate(texts.text)}>
            <MenuItem icon={icons.shield} title={translate(texts.action)} shouldShowRightIcon onPress={() => Navigation.navigate(route)} />
        </NoticeSection>
    );
}
