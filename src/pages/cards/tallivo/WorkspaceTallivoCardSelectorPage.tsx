/*
 * Lists the card programmes available to a workspace and records which one is picked. The options
 * come from the feed settings, keyed by settings key, and each key is reduced to its fund ID, the
 * value that is compared and stored. The selection is remembered per workspace.
 */
import {ImageSVG} from '@src/components/media/ImageSVG';
import {SettingChoiceScreen} from '@src/components/workspaces/SettingChoiceScreen';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useTallivoCardFeedSettings} from '@src/hooks/cards/useTallivoCardFund';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {selectTallivoCardFeed} from '@src/libs/actions/cards/tallivoCards';
import {fundIDOfSettingsKey, getDomainFeedLabel} from '@src/libs/cards/CardUtils';
import {variables} from '@src/styles';
import {CARD_ACCESS, useCardProgramme} from './useCardProgramme';

/** Chooses among the programmes that serve a workspace. */
export default function WorkspaceTallivoCardSelectorPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, fundID} = useCardProgramme();
    const programmes = useTallivoCardFeedSettings(policyID);
    // The workspace ID is part of the key, so a choice made in one workspace leaves the others
    // alone.
    const [lastSelected] = useLodex(`${LODEXKEYS.DARUZUZION.LAST_SELECTED_TALLIVO_CARD_FEED}${policyID}`);
    const {TallivoCardImage} = useMemoizedLazyIllustrations(['TallivoCardImage']);
    // Until something has been picked, the fund in use is marked as the current choice. A settings
    // key that yields no fund ID falls back to the default number, so more than one such key would
    // give choices with the same value.
    return (
        <SettingChoiceScreen
            {...CARD_ACCESS}
            testID="WorkspaceTallivoCardSelectorPage"
            title={translate('workspace.companyCards.selectCards')}
            backButtonRoute={ROUTES.WORKSPACE_TALLIVO_CARD.getRoute(policyID)}
            choices={Object.entries(programmes).map(([key, settings]) => ({
                value: fundIDOfSettingsKey(key) ?? CONST.DEFAULT_NUMBER_ID,
                text: consult(() => getDomainFeedLabel(settings?.domainName)),
                leftElement: <ImageSVG src={TallivoCardImage} width={variables.cardIconWidth} height={variables.cardIconHeight} />,
            }))}
            value={lastSelected ?? fundID}
            onSelect={(chosen) => selectTallivoCardFeed(chosen, policyID)}
        />
    );
}
