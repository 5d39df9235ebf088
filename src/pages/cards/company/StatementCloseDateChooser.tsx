/*
 * Lets the user say when a statement period ends, by a named choice or a numbered day of the
 * month. StatementCloseDateChooser keeps the unsaved answer in local state, checks it on submit
 * and hands the choice and day to its caller without storing them. FeedCloseDateChooser wraps it
 * for a feed that exists already: it supplies the stored value and its marks, writes only a
 * changed answer and then leaves.
 */
import {useState} from 'react';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {RadioButtons} from '@src/components/forms/RadioButtons';
import type {SettingFeedback} from '@src/components/lists/SwitchRow';
import CONST from '@src/constants/CONST';
import {useOpenedFeed} from '@src/hooks/cards/useFeed';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearErrorField, setFeedStatementPeriodEndDay} from '@src/libs/actions/cards/companyCardFeeds';
import type {CloseChoice} from '@src/libs/actions/cards/companyCardFeeds';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import type {StatementPeriodEndDay} from '@src/types/lodex/cards/CardFeeds';
import {CardsPane} from './CardsPane';
import {StepButton} from './StepButton';

const CHOICES = Object.values(CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE);
const {CUSTOM_DAY_OF_MONTH} = CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE;
/**
 * Takes 1 to 31, with a leading zero allowed below ten: "7" and "07" pass, while "", "0", "00" and
 * "32" fail. The numeric keyboard is only a hint, so the anchors are needed to turn down text such
 * as "1a".
 */
const DAY_OF_MONTH = /^(0?[1-9]|[12]\d|3[01])$/;
const FIELD = 'statementPeriodEndDay';

interface StatementCloseDateChooserProps extends SettingFeedback {
    confirmText: string;
    /** The day is given for the custom choice alone. */
    onSubmit: (choice: CloseChoice, day?: number) => void;
    onBackButtonPress: () => void;
    enabledWhenOffline: boolean;
    defaultValue?: StatementPeriodEndDay;
    isLoading?: boolean;
}

/** Asks on which day a feed's statements close. */
export function StatementCloseDateChooser({
    confirmText,
    onSubmit,
    onBackButtonPress,
    enabledWhenOffline,
    defaultValue,
    isLoading,
    ...feedback
}: StatementCloseDateChooserProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [picked, setPicked] = useState<CloseChoice>();
    // Undefined means untouched. An emptied field is an empty string and has to stay one, or the
    // default would come back while the user is deleting it.
    const [typed, setTyped] = useState<string>();
    const [hasTried, setHasTried] = useState(false);
    // A stored value is either a number or a named choice. With 15 stored, the custom row is
    // marked and the field shows "15"; with a named choice stored, that row is marked and the
    // field starts empty if custom is picked.
    const choice = picked ?? (typeof defaultValue === 'number' ? CUSTOM_DAY_OF_MONTH : defaultValue);
    const day = typed ?? (typeof defaultValue === 'number' ? `${defaultValue}` : '');
    const isCustom = choice === CUSTOM_DAY_OF_MONTH;
    // The day matters for the custom choice alone, so a bad number typed earlier does not hold up
    // a named choice.
    const isComplete = !!choice && (!isCustom || DAY_OF_MONTH.test(day));
    const title = translate('workspace.moreFeatures.companyCards.statementCloseDateTitle');
    return (
        <CardsPane
            testID="StatementCloseDateChooser"
            title={title}
            description={translate('workspace.moreFeatures.companyCards.statementCloseDateDescription')}
            {...{onBackButtonPress, isLoading}}
            shouldUseScrollView
            footer={
                <StepButton
                    text={confirmText}
                    enabledWhenOffline={enabledWhenOffline}
                    error={
                        hasTried && !isComplete
                            ? translate('workspace.moreFeatures.companyCards.error.statementCloseDateRequired')
                            : undefined
                    }
                    onSubmit={() => (isComplete ? onSubmit(choice, isCustom ? Number(day) : undefined) : setHasTried(true))}
                />
            }
        >
            <OfflineWithFeedback {...feedback} style={styles.ph5}>
                <View style={styles.gap3}>
                    <RadioButtons
                        accessibilityLabel={title}
                        items={CHOICES.map((value) => ({value, label: translate(`workspace.companyCards.statementCloseDate.${value}`)}))}
                        value={choice}
                        onPress={(value) => setPicked(CHOICES.find((known) => known === value))}
                    />
                    {isCustom && (
                        <TextInput
                            label={translate('workspace.companyCards.customCloseDate')}
                            placeholder="1–31"
                            inputMode="numeric"
                            maxLength={2}
                            value={day}
                            onChangeText={setTyped}
                        />
                    )}
                </View>
            </OfflineWithFeedback>
        </CardsPane>
    );
}

/** The same for the selected feed, which has it already. */
export function FeedCloseDateChooser({policyID, onDone}: {policyID: string; onDone: () => void}) {
    const {translate} = useLocalize();
    const {feed, entry, fundID, isReading} = useOpenedFeed(policyID);
    return (
        <StatementCloseDateChooser
            confirmText={translate('common.apply')}
            enabledWhenOffline
            isLoading={isReading}
            defaultValue={entry?.[FIELD]}
            {...getSettingMarks(entry, FIELD)}
            onClose={() => clearErrorField(feed, fundID, FIELD)}
            onBackButtonPress={onDone}
            onSubmit={(choice, day) => {
                // A custom day is stored as the number itself, so the day is compared where there
                // is one and the choice otherwise. With 15 stored, custom with "15" compares 15 to
                // 15 and writes nothing, while "20" is written. Without an entry the answer is not
                // saved.
                if (entry && (day ?? choice) !== entry[FIELD]) {
                    setFeedStatementPeriodEndDay(policyID, feed, fundID, choice, day);
                }
                // Runs whether or not anything was written, so an unchanged answer also closes the
                // step.
                onDone();
            }}
        />
    );
}
