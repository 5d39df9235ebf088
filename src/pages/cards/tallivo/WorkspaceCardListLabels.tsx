//IMP
type LabelType = ValueOf<typeof CONST.WORKSPACE_CARDS_LIST_LABEL_TYPE>;

const {CURRENT_BALANCE, REMAINING_LIMIT, CASH_BACK} = CONST.WORKSPACE_CARDS_LIST_LABEL_TYPE;

function WorkspaceCardsListLabel({type, style}: {type: LabelType; style?: StyleProp}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const {tell} = useConfirmModal();
    const {settings, currency} = useCardProgramme();
    const title = translate(`workspace.tallivoCard.${type}`);
    const due = type === CURRENT_BALANCE && settings?.monthlySettlementDate;
    return (
        <View style={[styles.gap1, style]}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={title}
                style={[styles.flexRow, styles.alignItemsCenter, styles.alignSelfStart, styles.gap1]}
                onPress={() => tell({title, prompt: translate(`workspace.tallivoCard.${type}Description`)})}
            >
                <Text style={styles.textLabelSupporting}>{title}</Text>
                <Icon src={icons.info} extraSmall fill={theme.icon} />
            </PressableWithoutFeedback>
            <Text style={styles.textHeadlineH1}>{convertToDisplayString(settings?.[type] ?? 0, currency)}</Text>
            {!!due && (
                <Text style={styles.textLabelSupporting}>
                    {translate('workspace.tallivoCard.balanceWillBeSettledOn', {
                        settlementDate: readDBTime(due).toLocaleDateString(preferredLocale, {month: 'long', day: 'numeric', timeZone: 'UTC'}),
                    })}
                </Text>
            )}
        </View>
    );
}

/** What a programme owes, may still spend, and has earned. */
export function WorkspaceCardListLabels() {
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const {policyID, fundID, settings} = useCardProgramme();
    const [isBilledManually] = useLodex(`${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_MANUAL_BILLING}${fundID}`);
    const cashBack = useTallivoCardUkEuSupported(policyID) ? [] : [CASH_BACK];
    const narrowLines: LabelType[][] =
        settings?.isMonthlySettlementAllowed || isBilledManually
            ? [[CURRENT_BALANCE], [REMAINING_LIMIT, ...cashBack]]
            : [[CURRENT_BALANCE, REMAINING_LIMIT], cashBack];
    const lines = isLargeScreenWidth ? [narrowLines.flat()] : narrowLines.filter((line) => line.length > 0);
    return (
        <View style={[styles.ph5, styles.pv4, styles.gap4]}>
            {lines.map((line) => (
                <View key={line.join()} style={[styles.flexRow, styles.gap4]}>
                    {line.map((type) => (
                        <WorkspaceCardsListLabel key={type} type={type} style={styles.flex1} />
                    ))}
                </View>
            ))}
        </View>
    );
}
