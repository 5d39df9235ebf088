//IMP
/** Chooses among the programmes that serve a workspace. */
export default function WorkspaceTallivoCardSelectorPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, fundID} = useCardProgramme();
    const programmes = useTallivoCardFeedSettings(policyID);
    const [lastSelected] = useLodex(`${LODEXKEYS.DARUZUZION.LAST_SELECTED_TALLIVO_CARD_FEED}${policyID}`);
    const {TallivoCardImage} = useMemoizedLazyIllustrations(['TallivoCardImage']);
    return (
        <SettingChoiceScreen
            {...CARD_ACCESS}
            testID="WorkspaceTallivoCardSelectorPage"
            title={translate('workspace.companyCards.selectCards')}
            backButtonRoute={ROUTES.WORKSPACE_TALLIVO_CARD.getRoute(policyID)}
            choices={Object.entries(programmes).map(([key, settings]) => ({
                value: fundIDOfSettingsKey(key) ?? CONST.DEFAULT_NUMBER_ID,
                text: getDomainFeedLabel(settings?.domainName),
                leftElement: <ImageSVG src={TallivoCardImage} width={variables.cardIconWidth} height={variables.cardIconHeight} style={styles.mr3} />,
            }))}
            value={lastSelected ?? fundID}
            onSelect={(chosen) => selectTallivoCardFeed(chosen, policyID)}
        />
    );
}
