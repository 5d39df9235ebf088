/** The steps that say which card, from when, and under what name. */
import {useState} from 'react';
import {CardFeedIcon} from '@src/components/cards/CardFeedIcon';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import {DatePicker} from '@src/components/forms/DatePicker';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {RadioButtons} from '@src/components/forms/RadioButtons';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useFeed} from '@src/hooks/cards/useFeed';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {maskCardNumber} from '@src/libs/cards/CardUtils';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {CardsPane} from '../CardsPane';
import {StepButton} from '../StepButton';
import {getCardNameError} from '@src/libs/cards/getCardNameError';
import {moveTo, STEP} from './flow';
import type {StepProps} from './flow';

/**
 * The provider and its input must name the same form, so the ID is held in one place.
 */
const NAME_FORM = LODEXKEYS.FORMS.EDIT_WORKSPACE_COMPANY_CARD_NAME_FORM;
const {FROM_BEGINNING, CUSTOM} = CONST.COMPANY_CARD.TRANSACTION_START_DATE_OPTIONS;

/**
 * Offers the feed's unassigned cards, a map from card number to encrypted number. Choosing a row
 * hands both numbers to moveTo, then leads on to the start date, or back to the confirmation when
 * editing.
 */
export function CardSelectionStep({policyID, feed, data: {email = '', cardNumber}, isEditing}: StepProps) {
    const {translate, translateHTML, formatPhoneNumber} = useLocalize();
    const consult = useRule();
    const {unassigned, isReading} = useFeed(policyID, feed);
    const [searchText, setSearchText] = useState('');
    // The full number is the row's key and comes back on selection, while the text on show is
    // masked. Two cards with the same masked text therefore stay distinct rows.
    const all = Object.keys(unassigned).map((number) => ({
        keyForList: number,
        text: maskCardNumber(number, feed, true),
        isSelected: number === cardNumber,
        leftElement: <CardFeedIcon feed={feed} />,
    }));
    // Only the masked text is searched and not the key, so a query has to match what the row
    // shows.
    const rows = tokenizedSearch(all, searchText, ({text}) => [text]);
    // A holder without known details, or with an empty display name, is shown by the email.
    const assignee = formatPhoneNumber(consult(() => personalDetailsForLogin(email))?.displayName || email);
    // The search box depends on the count of all cards and not of the rows found, or a narrowing
    // search could take away the very box being typed in. The empty state tests all cards too, so
    // a search without hits keeps the list and shows its own message.
    return (
        <CardsPane
            testID="CardSelectionStep"
            stepIndex={1}
            heading={translate('workspace.companyCards.chooseCard')}
            description={all.length > 0 && <RenderHTML html={translateHTML('workspace.companyCards.chooseCardFor', {assignee})} />}
            isLoading={isReading}
            onBackButtonPress={() => moveTo(isEditing ? STEP.CONFIRMATION : STEP.ASSIGNEE)}
        >
            {all.length === 0 ? (
                <EmptyStateComponent headerMedia="EmptyCardState" title={translate('workspace.companyCards.noActiveCards')}>
                    <RenderHTML html={translateHTML('workspace.companyCards.somethingMightBeBroken')} />
                </EmptyStateComponent>
            ) : (
                <SelectionList
                    data={rows}
                    ListItem={SingleSelectListItem}
                    initiallyFocusedItemKey={cardNumber}
                    shouldShowTextInput={all.length > CONST.COMPANY_CARDS.CARD_LIST_THRESHOLD}
                    searchInputOptions={{
                        label: translate('workspace.companyCards.findCard'),
                        value: searchText,
                        onChangeText: setSearchText,
                        headerMessage: rows.length === 0 ? translate('common.noResultsFound') : '',
                    }}
                    shouldSingleExecuteRowSelect
                    onSelectRow={({keyForList: number}) =>
                        moveTo(isEditing ? STEP.CONFIRMATION : STEP.TRANSACTION_START_DATE, {
                            cardNumber: number,
                            encryptedCardNumber: unassigned[number],
                        })
                    }
                    addBottomSafeAreaPadding
                />
            )}
        </CardsPane>
    );
}

/** The date is kept as "yyyy-MM-dd", and empty for all that the bank has. */
export function TransactionStartDateStep({data, isEditing}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // A missing date and a stored empty one both start as the choice of the beginning.
    const [isCustom, setIsCustom] = useState(!!data.startDate);
    // The day is held apart from the choice, so switching to the beginning and back again keeps
    // the day that was picked.
    const [day, setDay] = useState(data.startDate ?? '');
    // The required-field error waits for a first attempt to go on, and goes away as soon as a day
    // is set.
    const [hasTried, setHasTried] = useState(false);
    // The lazy initializer makes one Date for the life of the step, so the latest day allowed does
    // not shift between renders.
    const [today] = useState(() => new Date());
    const heading = translate('workspace.companyCards.chooseTransactionStartDate');
    // With the custom choice and no day, this stays on the step and only marks the attempt. With
    // the custom choice and "2024-03-05" it stores that day. After a switch to the beginning it
    // stores an empty text, even though day still holds "2024-03-05", so the choice decides and
    // not the leftover day.
    const goOn = () => (isCustom && !day ? setHasTried(true) : moveTo(STEP.CONFIRMATION, {startDate: isCustom ? day : ''}));
    return (
        <CardsPane
            testID="TransactionStartDateStep"
            stepIndex={2}
            heading={heading}
            description={translate('workspace.companyCards.startDateDescription')}
            shouldUseScrollView
            onBackButtonPress={() => moveTo(isEditing ? STEP.CONFIRMATION : STEP.CARD)}
            footer={<StepButton text={isEditing ? translate('common.confirm') : undefined} onSubmit={goOn} />}
        >
            <View style={[styles.ph5, styles.gap3]}>
                <RadioButtons
                    accessibilityLabel={heading}
                    items={[
                        {value: FROM_BEGINNING, label: translate('workspace.companyCards.fromTheBeginning')},
                        {value: CUSTOM, label: translate('workspace.companyCards.customStartDate')},
                    ]}
                    value={isCustom ? CUSTOM : FROM_BEGINNING}
                    onPress={(value) => setIsCustom(value === CUSTOM)}
                />
                {isCustom && (
                    <DatePicker
                        label={translate('workspace.moreFeatures.companyCards.transactionStartDate')}
                        value={day}
                        maxDate={today}
                        errorText={hasTried && !day ? translate('common.error.fieldRequired') : undefined}
                        onInputChange={setDay}
                        onSubmitEditing={(event) => {
                            // The next step is there at once, and its button must not take the same key
                            event.stopPropagation();
                            // Stopping the propagation does not stop the browser's own action for
                            // the key, so that is cancelled as well.
                            event.preventDefault();
                            // Submitting from the field passes the same check as the footer
                            // button, so an empty day brings up the error here too.
                            goOn();
                        }}
                    />
                )}
            </View>
        </CardsPane>
    );
}

/**
 * Pays no heed to isEditing, since both back and submit lead to the confirmation. The name is
 * checked by getCardNameError and trimmed on the way out, so " Travel " is stored as "Travel".
 */
export function CardNameStep({data}: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const title = translate('workspace.moreFeatures.companyCards.cardName');
    return (
        <CardsPane
            testID="CardNameStep"
            title={title}
            description={translate('workspace.moreFeatures.companyCards.giveItNameInstruction')}
            onBackButtonPress={() => moveTo(STEP.CONFIRMATION)}
        >
            <FormProvider
                formID={NAME_FORM}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.confirm')}
                enabledWhenOffline
                shouldHideFixErrorsAlert
                validate={({name}) => ({name: getCardNameError(name)})}
                onSubmit={({name}) => moveTo(STEP.CONFIRMATION, {cardName: name.trim()})}
            >
                <InputWrapper
                    formID={NAME_FORM}
                    InputComponent={TextInput}
                    inputID="name"
                    label={title}
                    defaultValue={data.cardName}
                    autoFocus
                />
            </FormProvider>
        </CardsPane>
    );
}
