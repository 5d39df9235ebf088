/*
 * Lays out a programme's headline amounts and lets a press on each title explain it. The outer
 * component decides which labels appear and how they break into lines, by region, billing and
 * screen width. Each label then reads its own amount from the shared programme settings, so only
 * its type, currency and style are passed down. The explanation of the remaining limit can also
 * lead to a request for a higher one.
 */
import {use} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useTallivoCardUkEuSupported} from '@src/hooks/cards/useTallivoCardFund';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {clearCardSettingsError, requestTallivoCardLimitIncrease} from '@src/libs/actions/cards/tallivoCards';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {readDBTime} from '@src/libs/formats/databaseTime';
import type {StyleProp} from '@src/styles';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {useCardProgramme} from './useCardProgramme';

/**
 * A value of this type does triple duty: it is the field read from the settings, the key of the
 * title and, with 'Description' added, the key of the explanation. A new label needs all three.
 */
type LabelType = ValueOf<typeof CONST.WORKSPACE_CARDS_LIST_LABEL_TYPE>;

const {CURRENT_BALANCE, REMAINING_LIMIT, CASH_BACK} = CONST.WORKSPACE_CARDS_LIST_LABEL_TYPE;

function WorkspaceCardsListLabel({type, currency, style}: {type: LabelType; currency: string; style?: StyleProp}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const consult = useRule();
    const {ask, tell} = useConfirmModal();
    const {isActingAsDelegate} = use(DelegateNoAccessContext);
    const {fundID, settings} = useCardProgramme();
    const title = translate(`workspace.tallivoCard.${type}`);
    // Only the balance has a settlement day. For the other labels this is false, and without a
    // monthly date it is empty, so the line below the amount is left out.
    const due = type === CURRENT_BALANCE && settings?.monthlySettlementDate;
    // A delegate gets the plain notice even for the remaining limit, and so can't send a request
    // from here. Otherwise the limit's notice is a question, and only a yes sends the request and
    // then opens the chat. Closing it does nothing.
    const explain = async () => {
        const notice = {title, prompt: translate(`workspace.tallivoCard.${type}Description`)};
        if (type !== REMAINING_LIMIT || isActingAsDelegate) {
            tell(notice);
        } else if (await ask({...notice, confirmText: translate('workspace.tallivoCard.requestLimitIncrease')})) {
            requestTallivoCardLimitIncrease(fundID);
            navigateToValetorChat();
        }
    };
    // An amount missing from the settings is shown as zero. The settlement day is formatted in
    // UTC, since in the device's own zone midnight on 1 May UTC would read as 30 April in New
    // York.
    return (
        <View style={[styles.gap1, style]}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={title}
                style={[styles.flexRow, styles.alignItemsCenter, styles.alignSelfStart, styles.gap1]}
                onPress={() => void explain()}
            >
                <Text style={styles.textLabelSupporting}>{title}</Text>
                <Icon src={icons.info} extraSmall fill={theme.icon} />
            </PressableWithoutFeedback>
            <Text style={styles.textHeadlineH1}>{consult(() => convertToDisplayString(settings?.[type] ?? 0, currency))}</Text>
            {!!due && (
                <Text style={styles.textLabelSupporting}>
                    {translate('workspace.tallivoCard.balanceWillBeSettledOn', {
                        settlementDate: readDBTime(due).toLocaleDateString(preferredLocale, {
                            month: 'long',
                            day: 'numeric',
                            timeZone: 'UTC',
                        }),
                    })}
                </Text>
            )}
        </View>
    );
}

/** What a programme owes, may still spend, and has earned, in the money of its cards. */
export function WorkspaceCardListLabels({currency}: {currency: string}) {
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const {policyID, fundID, settings} = useCardProgramme();
    const [isBilledManually] = useLodex(`${LODEXKEYS.DARUZUZION.PRIVATE_TALLIVO_CARD_MANUAL_BILLING}${fundID}`);
    // Kept as a list of one or none, so that it can be spread into a line or stand as a line by
    // itself.
    const cashBack = useTallivoCardUkEuSupported(policyID) ? [] : [CASH_BACK];
    // With monthly settlement allowed or manual billing, the balance gets a line to itself and the
    // limit shares the next with any cash back. Otherwise balance and limit share the first line.
    const narrowLines: LabelType[][] =
        settings?.isMonthlySettlementAllowed || isBilledManually
            ? [[CURRENT_BALANCE], [REMAINING_LIMIT, ...cashBack]]
            : [[CURRENT_BALANCE, REMAINING_LIMIT], cashBack];
    // A wide screen joins the lines into one, keeping their order. On a narrow one, a UK or EU
    // programme without monthly settlement or manual billing gives two labels and an empty line,
    // and the filter drops the latter so that it leaves no gap.
    const lines = isLargeScreenWidth ? [narrowLines.flat()] : narrowLines.filter((line) => line.length > 0);
    return (
        <OfflineWithFeedback
            errors={settings?.errors}
            errorRowStyles={[styles.ph5, styles.pb3]}
            contentContainerStyle={[styles.ph5, styles.pv4, styles.gap4]}
            onClose={() => clearCardSettingsError(fundID)}
        >
            {lines.map((line) => (
                <View key={line.join()} style={[styles.flexRow, styles.gap4]}>
                    {line.map((type) => (
                        <WorkspaceCardsListLabel key={type} type={type} currency={currency} style={styles.flex1} />
                    ))}
                </View>
            ))}
        </OfflineWithFeedback>
    );
}
