/*
 * Supplies the Japanese texts for booking and following business travel: domain and terms checks,
 * flight, hotel, car and rail details, and update messages for trips. Texts that need no data are
 * plain strings; the others are functions that insert the caller's values as given, except the
 * booking type, which goes through inJapanese first. Functions without arguments read shared
 * constants when they are called. Some messages carry tags such as strong or rbr, which the place
 * that shows them has to render. The keys nightIn and nightsIn share one text because 泊 has no
 * plural form.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL, EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';
import {inJapanese} from '../shell/wording';

/**
 * The satisfies check at the end compares this object with the travel section of the table and
 * gives the callbacks their parameter types, so none needs an annotation here.
 */
export const travel = {
    blockedFeatureModal: {
        message: '管理者がTallivo Travelを無効にしています。旅行の手配は、会社の予約規定に従ってください。',
        title: 'Tallivo Travelは無効になっています',
    },
    bookADemo: 'デモを予約する',
    bookDemo: 'デモを予約する',
    bookTravel: '旅行を予約する',
    car: '車',
    carDetails: {
        cancellation: 'キャンセルポリシー',
        cancellationUntil: 'キャンセル無料期限:',
        carType: '車種',
        confirmation: '確認番号',
        driver: '運転者',
        dropOff: '返却',
        freeCancellation: '無料キャンセル',
        pickUp: 'ピックアップ',
        rentalCar: 'レンタカー',
    },
    carRental: '間のレンタカー',
    departs: '出発します',
    domainPermissionInfo: {
        // Takes no arguments; the program's address comes from the shared constants, so a changed
        // URL needs no edit in the translation.
        accountantInvitation: () =>
            `会計士の方は、<a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">TallivoApproved! 会計士プログラム</a>に参加すると、このドメインで旅行機能を有効にできます。`,
        // Names the domain so that the user knows whose members to ask for activation.
        restriction: ({domain}) =>
            `ドメイン<strong>${domain}</strong>でTallivo Travelを有効にする権限がありません。そのドメインの方に有効化を依頼してください。`,
        title: 'ドメイン',
    },
    domainSelector: {
        recommended: 'おすすめ',
        subtitle: 'Tallivo Travelを設定するドメインを選択してください。',
        title: 'ドメイン',
    },
    errorMessage: '問題が発生しました。後でもう一度お試しください。',
    features: {
        alerts: '最新情報やアラートをリアルタイムで受信',
        saveMoney: '予約の費用を節約',
    },
    flight: 'フライト',
    flightDetails: {
        cabinClasses: {
            business: 'ビジネス',
            economy: 'エコノミー',
            first: 'ファースト',
            premiumEconomy: 'プレミアムエコノミー',
            unknown: '不明',
        },
        class: 'キャビンクラス',
        landing: '着陸',
        // layover is a ready-made duration text: 2時間 gives 2時間の乗り継ぎ. The wording places the stop
        // before this flight, so it belongs with the later of two connecting flights.
        layover: ({layover}) => `<muted-text-label>このフライトの前に<strong>${layover}の乗り継ぎ</strong>があります</muted-text-label>`,
        passenger: '乗客',
        recordLocator: 'レコードロケーター',
        seat: '席',
        takeOff: '離陸',
    },
    flightTo: 'フライト',
    header: '旅行を予約する',
    hotel: 'ホテル',
    hotelDetails: {
        cancellation: 'キャンセルポリシー',
        cancellationPolicies: {
            freeCancellationUntil: 'キャンセル無料期限:',
            nonRefundable: '返金不可',
            partiallyRefundable: '一部返金可能',
            unknown: '不明',
        },
        cancellationUntil: 'キャンセル無料期限:',
        checkIn: 'チェックイン',
        checkOut: 'チェックアウト',
        confirmation: '確認番号',
        guest: '宿泊者',
        roomType: '部屋タイプ',
    },
    modifyTrip: '出張を変更',
    nightIn: '泊',
    nightsIn: '泊',
    // The route leads to the page where a work email can be added as primary login, which the
    // message names as the condition for booking.
    phoneError: ({phoneErrorMethodsRoute}) =>
        `<rbr>旅行を予約するには、<a href="${phoneErrorMethodsRoute}">勤務用メールをプライマリログインとして追加</a>してください。</rbr>`,
    publicDomainError: {
        // Contrasts a personal with a work address, both taken from shared example constants.
        message: () =>
            `Tallivo Travelでは、個人のメール（例: ${EXAMPLE_PERSONAL_EMAIL}）ではなく、勤務用メール（例: ${EXAMPLE_WORK_EMAIL}）を使用してください。`,
        title: 'Tallivo Travelを始める',
    },
    subtitle: 'Tallivo Travelでお得に旅行を予約し、すべての業務経費を1か所で管理しましょう。',
    termsAndConditions: {
        defaultWorkspaceError:
            'Tallivo Travelを有効にするには、デフォルトのワークスペースを設定する必要があります。設定 > ワークスペースで、ワークスペースの横の縦三点アイコンから「デフォルトのワークスペースに設定」を選び、もう一度お試しください。',
        error: '続行するには、Tallivo Travelの利用規約に同意してください',
        header: '続行する前に...',
        label: '利用規約に同意します',
        // Only the words for the terms form the link; the request to accept them stays outside it.
        subtitle: () => `Tallivo Travelの<a href="${CONST.TRAVEL_TERMS_URL}">利用規約</a>に同意してください。`,
        title: '利用規約',
    },
    title: 'スマートな出張を',
    toLearnMore: ' で詳しくご案内します。',
    train: '鉄道',
    trainDetails: {
        arrives: '到着',
        coachNumber: '号車',
        confirmation: '確認番号',
        departs: '出発します',
        fareDetails: '運賃の詳細',
        passenger: '乗客',
        seat: '席',
    },
    trainTo: '電車',
    trip: '旅行',
    tripDetails: '旅行の詳細',
    tripSummary: '旅行の概要',
    tripSupport: '旅行サポート',
    trips: '出張',
    updates: {
        // The traveler is the one who cancelled, in contrast to the vendor message that follows.
        // The default keeps the word undefined out of the text when no id is passed.
        bookingCancelledByTraveler: ({type, id = ''}) => `あなたは${id}の${inJapanese(type)}の予約をキャンセルしました。`,
        // The id stands right after 予約, so with type text ホテル and id A1 the sentence contains
        // ホテルの予約A1を, and without an id it still reads as ホテルの予約を.
        bookingCancelledByVendor: ({type, id = ''}) => `提供会社が${inJapanese(type)}の予約${id}をキャンセルしました。`,
        // The id is the new confirmation number, not the one of the booking that was replaced.
        bookingRebooked: ({type, id = ''}) => `${inJapanese(type)}の予約が取り直されました。新しい確認番号：${id}。`,
        // Date, flight, route and code appear in that order: 5/3, XX12, HND, CTS and A1 give
        // 5/3のフライトXX12 (HND → CTS)を予約しました。確認コード: A1.
        bookingTicketed: ({airlineCode, origin, destination, startDate, confirmationID = ''}) =>
            `${startDate}のフライト${airlineCode} (${origin} → ${destination})を予約しました。確認コード: ${confirmationID}`,
        // Differs from defaultUpdate by pointing the user to the itinerary for the new details.
        bookingUpdated: ({type}) => `${inJapanese(type)}の予約が更新されました。旅程で新しい内容を確認してください。`,
        // The most general booking notice, which needs nothing but the type.
        defaultUpdate: ({type}) => `${inJapanese(type)}の予約が更新されました。`,
        // cabinClass is inserted unchanged, without a pass through inJapanese, so the caller has
        // to hand over text that is ready to show.
        flightCabinChanged: ({airlineCode, cabinClass}) => `${airlineCode}便のキャビンクラスが${cabinClass}に変更されました。`,
        // Names the airline as the one who cancelled, unlike the booking messages for traveler and
        // vendor.
        flightCancelled: ({airlineCode, origin, destination, startDate}) =>
            `${startDate}のフライト${airlineCode} (${origin} → ${destination})は、航空会社によりキャンセルされました。`,
        // The change is final here, so startDate is the departure that now holds.
        flightScheduleChangeClosed: ({airlineCode, startDate}) =>
            `スケジュールの変更が確定しました: ${airlineCode}便は${startDate}に出発します。`,
        // Counterpart of flightScheduleChangeClosed: the airline has only proposed the change, so
        // no date is given yet.
        flightScheduleChangePending: ({airlineCode}) =>
            `航空会社から${airlineCode}便のスケジュール変更の提案がありました。現在、確定を待っています。`,
        // Covers the loss of a seat assignment only; the flight itself still stands.
        flightSeatCancelled: ({airlineCode}) => `${airlineCode}便の座席指定が取り消されました。`,
        flightSeatChanged: ({airlineCode}) => `${airlineCode}便の座席指定が変更されました。`,
        flightSeatConfirmed: ({airlineCode}) => `${airlineCode}便の座席指定が確定しました。`,
        // Shares its opening with flightCancelled, so the final words alone tell an update from a
        // cancellation.
        flightUpdated: ({airlineCode, origin, destination, startDate}) =>
            `${startDate}のフライト${airlineCode} (${origin} → ${destination})が更新されました。`,
        paymentDeclined: '航空券の支払いができませんでした。もう一度お試しください。',
        // The rail messages name date and route but no train number, as origin → destination has
        // to identify the ticket.
        railTicketExchange: ({origin, destination, startDate}) =>
            `${startDate}の${origin} → ${destination}の鉄道チケットが交換されました。`,
        // Also tells the user that the refund will be processed, which the exchange message does
        // not.
        railTicketRefund: ({origin, destination, startDate}) =>
            `${startDate}の${origin} → ${destination}の鉄道チケットが払い戻されました。返金処理が行われます。`,
        // Puts the route first and the date in brackets: HND → CTS（5/3）, the reverse of the two
        // rail messages above.
        railTicketUpdate: ({origin, destination, startDate}) =>
            `${origin} → ${destination}（${startDate}）の鉄道チケットが更新されました。`,
        // One text covers both refund and exchange, so it cannot be used to tell the two apart.
        ticketRefunded: ({airlineCode, origin, destination, startDate}) =>
            `${startDate}の${airlineCode}便（${origin} → ${destination}）の航空券は、払い戻しまたは交換されました。`,
        // Says that the ticket is void and, unlike ticketRefunded, mentions no money or
        // replacement.
        ticketVoided: ({airlineCode, origin, destination, startDate}) =>
            `${startDate}の${airlineCode}便（${origin} → ${destination}）の航空券は無効になりました。`,
    },
    verifyCompany: {
        confirmText: '了解',
        message: 'アカウントでTallivo Travelをご利用いただけるか、現在確認しています。まもなくご連絡します！',
        title: 'リクエストを確認しています...',
        // Written as a request to support rather than to the traveler: it reports the failed
        // activation for the domain and asks to have it checked and enabled.
        valetorMessage: ({domain}) =>
            `ドメイン${domain}で旅行機能を有効にできませんでした。確認のうえ、このドメインの旅行機能を有効にしてください。`,
    },
    viewTrip: '旅行を表示',
    viewTripDetails: '旅行の詳細を表示',
} satisfies TranslationTable['travel'];
