/*
 * Lists the people who split a bill and lets the user type what each of them owes. The shares live
 * on the draft expense and not in this component: each change is written there through actions and
 * comes back with the next step. An effect divides the amount evenly whenever the stored shares no
 * longer fit the people or the amount. Once a share has been typed, a sum that does not add up is
 * left alone, and a link to reset the shares appears.
 */
import {useEffect, useEffectEvent} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {MoneyRequestAmountInput} from '@src/components/expenses/MoneyRequestAmountInput';
import {Avatar} from '@src/components/media/Avatar';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {setSplitShares} from '@src/libs/actions/expenses/draft';
import {adjustRemainingSplitShares, setIndividualShare} from '@src/libs/actions/expenses/split';
import {getUnsharedAmount} from '@src/libs/expenses/flow';
import {convertToBackendAmount, convertToDisplayStringWithoutCurrency} from '@src/libs/formats/CurrencyUtils';
import {lowerCaseNoun} from '@src/libs/formats/Localize';
import {getParticipantsOption} from '@src/libs/reports/OptionListUtils';
import type {Step} from '../useStep';

const FIELD_HEIGHT = 40;
/** Of a share's field: its symbol and margins. */
const FIELD_FRAME = 48;

/** Who shares a bill, the user first. A typed share stays, and the others take the rest between them. */
export function SplitShares({step: {expense}}: {step: Step}) {
    const {transactionID, amount, currency, splitShares = {}, participants = []} = expense;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const user = useCurrentUserPersonalDetails();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const people = [{accountID: user.accountID, login: user.login}, ...participants];
    // The order follows the list above, with the user first. A participant without an account id
    // falls back to the default number, so the ids stay plain numbers.
    const accountIDs = people.map(({accountID = CONST.DEFAULT_NUMBER_ID}) => accountID);
    const hasTypedShare = Object.values(splitShares).some((share) => share?.isModified);
    // Replaces the shares for everyone listed, typed ones included. Both the reset link and the
    // effect below use it.
    const shareEvenly = () => setSplitShares(expense, amount, currency, accountIDs);

    // The first test finds people without a share, the second finds shares without a person. With
    // shares for 1, 2 and 3 but only 1 and 2 in the list, everyone has a share, yet 3 differs from
    // 2. The set counts a repeated person once, and emptied shares are not counted.
    const hasOtherPeople =
        accountIDs.some((accountID) => !splitShares[accountID]) ||
        Object.values(splitShares).filter(Boolean).length !== new Set(accountIDs).size;
    // Nothing is divided while the amount is 0. If it rises from 1000 to 1200 with shares of 500
    // each, 200 is unshared and the shares are renewed, unless one was typed; a change of people
    // renews them in either case.
    const isStale = amount > 0 && (hasOtherPeople || (!hasTypedShare && getUnsharedAmount(expense) !== 0));
    // Wrapping the call lets the effect use the current amount, currency and people without
    // listing them as dependencies, so it runs when staleness changes and not on every render.
    const renew = useEffectEvent(shareEvenly);
    useEffect(() => {
        if (isStale) {
            renew();
        }
    }, [isStale]);

    // Stores a typed share and then has the others adjusted. The order matters, because the typed
    // value must be on the draft as modified before the rest is spread.
    const setShare = (accountID: number, text: string) => {
        // The field gives text, and an emptied field becomes 0, which then counts as a typed share
        // like any other.
        const share = convertToBackendAmount(Number(text));
        setIndividualShare(transactionID, accountID, share);
        // The expense from this render still holds the old share, so a copy with the new one is
        // passed. Without it the others would be adjusted to the value before this keystroke.
        adjustRemainingSplitShares({...expense, splitShares: {...splitShares, [accountID]: {amount: share, isModified: true}}});
    };
    // The whole amount sets the room for each share, with one character to spare. A total shown as
    // 120.00 has 6 characters, so a field takes 7 and is 7 character widths plus 48 wide.
    const maxLength = consult(() => convertToDisplayStringWithoutCurrency(amount, currency)).length + 1;
    return (
        <View style={[styles.mh5, styles.pv2, styles.mb2, styles.borderBottom]}>
            <View style={[styles.flexRow, styles.justifyContentBetween]}>
                <Text style={styles.textLabelSupporting}>{translate('iou.participants')}</Text>
                {hasTypedShare && (
                    <TextLink style={styles.textLabel} onPress={shareEvenly}>
                        {translate('common.reset')}
                    </TextLink>
                )}
            </View>
            {people.map((person) => {
                const {accountID = CONST.DEFAULT_NUMBER_ID} = person;
                // Only the first icon is used. The default covers an option without icons, and the
                // icon itself may still be undefined, which is why it is read with care below.
                const {text, alternateText, icons: [icon] = []} = consult(() => getParticipantsOption(person, personalDetails));
                // The field for typing is drawn only once there is an amount to share; until then
                // the row just names the person.
                return (
                    <View key={accountID} style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.pv3]}>
                        <Avatar source={icon?.source} name={icon?.name} avatarID={accountID} type={CONST.ICON_TYPE_AVATAR} />
                        <View style={[styles.flex1, {minWidth: 0}]}>
                            <Text numberOfLines={1}>
                                {accountID === user.accountID ? `${text} (${consult(() => lowerCaseNoun(translate('common.you')))})` : text}
                            </Text>
                            <Text numberOfLines={1} style={styles.textLabelSupporting}>
                                {alternateText}
                            </Text>
                        </View>
                        {amount > 0 && (
                            <MoneyRequestAmountInput
                                amount={splitShares[accountID]?.amount}
                                currency={currency}
                                accessibilityLabel={text}
                                displayAsTextInput
                                formatAmountOnBlur
                                maxLength={maxLength}
                                containerStyle={{width: maxLength * CONST.CHARACTER_WIDTH + FIELD_FRAME}}
                                touchableInputWrapperStyle={{height: FIELD_HEIGHT, minHeight: FIELD_HEIGHT}}
                                inputStyle={[styles.textAlignRight, styles.textStrong]}
                                onAmountChange={(typed) => setShare(accountID, typed)}
                            />
                        )}
                    </View>
                );
            })}
        </View>
    );
}
