/*
 * Texts for booking and managing business trips, from enabling travel for a domain to later
 * changes of a booking. The flight, car, hotel and train sections each hold the labels for one
 * kind of reservation, while updates holds the messages that report what has happened to one.
 * Where such a message names the type of booking, it passes it through inChinese; places, dates,
 * codes and cabin classes are inserted as the caller gives them.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL, EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';
import {inChinese} from '../shell/wording';

/**
 * The entries nightIn and nightsIn have the same wording, since Chinese does not change the noun
 * with the number.
 */
export const travel = {
    blockedFeatureModal: {
        message: '您的管理员已关闭Tallivo Travel。请遵循您公司的预订政策进行差旅安排。',
        title: 'Tallivo Travel 已被禁用',
    },
    bookADemo: '预约演示',
    bookDemo: '预约演示',
    bookTravel: '预订旅行',
    car: '汽车',
    carDetails: {
        cancellation: '取消政策',
        cancellationUntil: '在此之前可免费取消',
        carType: '车型',
        confirmation: '确认号',
        driver: '驾驶员',
        dropOff: '还车',
        freeCancellation: '免费取消',
        pickUp: '取车',
        rentalCar: '租车',
    },
    carRental: '租车',
    departs: '出发',
    domainPermissionInfo: {
        // Links accountants to a programme through which travel can be enabled for the domain; the
        // address is read from CONST on each call.
        accountantInvitation: () =>
            `如果您是会计师，建议您加入<a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">TallivoApproved!会计师计划</a>，以便为该域名启用差旅功能。`,
        // The way out is another person: someone else in the domain has to switch travel on.
        restriction: ({domain}) =>
            `您没有为域名 <strong>${domain}</strong> 启用 Tallivo 旅行的权限。您需要让该域的其他人代替您启用旅行功能。`,
        title: '域名',
    },
    domainSelector: {
        recommended: '推荐',
        subtitle: '选择用于设置 Tallivo Travel 的域名。',
        title: '域名',
    },
    errorMessage: '出现问题。请稍后再试。',
    features: {
        alerts: '获取实时动态和提醒',
        saveMoney: '预订更省钱',
    },
    flight: '航班',
    flightDetails: {
        cabinClasses: {
            business: '商务舱',
            economy: '经济舱',
            first: '头等舱',
            premiumEconomy: '超级经济舱',
            unknown: '未知',
        },
        class: '舱位等级',
        landing: '降落',
        // The layover is a ready-made duration: 2小时 gives 您有2小时的中转. It means the wait before this
        // flight, not after it.
        layover: ({layover}) => `<muted-text-label>在此航班之前，您有<strong>${layover}的中转</strong></muted-text-label>`,
        passenger: '乘客',
        recordLocator: '订座记录编号',
        seat: '座位',
        takeOff: '起飞',
    },
    flightTo: '飞往',
    header: '预订旅行',
    hotel: '酒店',
    hotelDetails: {
        cancellation: '取消政策',
        cancellationPolicies: {
            freeCancellationUntil: '在此之前可免费取消',
            nonRefundable: '不可退款',
            partiallyRefundable: '部分可退',
            unknown: '未知',
        },
        cancellationUntil: '在此之前可免费取消',
        checkIn: '入住',
        checkOut: '退房',
        confirmation: '确认号',
        guest: '住客',
        roomType: '房型',
    },
    modifyTrip: '修改行程',
    nightIn: '晚住宿',
    nightsIn: '晚住宿',
    // The link leads to where a work email can be added, which then has to be the primary login
    // for booking.
    phoneError: ({phoneErrorMethodsRoute}) =>
        `<rbr>请将<a href="${phoneErrorMethodsRoute}">工作邮箱添加为</a>预订旅行的主要登录邮箱。</rbr>`,
    publicDomainError: {
        // Contrasts two sample addresses from the shared contact details, a work and a personal
        // one.
        message: () =>
            `使用 Tallivo Travel 需要工作邮箱（例如 ${EXAMPLE_WORK_EMAIL}），不能使用个人邮箱（例如 ${EXAMPLE_PERSONAL_EMAIL}）。`,
        title: '开始使用 Tallivo Travel',
    },
    subtitle: '使用 Tallivo Travel 获取最优惠的差旅价格，并在一处管理所有业务费用。',
    termsAndConditions: {
        defaultWorkspaceError:
            '您需要设置一个默认工作区以启用Tallivo Travel。请前往设置 > 工作区 > 点击工作区旁边的三个竖点 > 设为默认工作区，然后重试！',
        error: '您必须同意Tallivo Travel的条款和条件才能继续',
        header: '在继续之前...',
        label: '我同意条款和条件',
        subtitle: () => `请同意 Tallivo Travel <a href="${CONST.TRAVEL_TERMS_URL}">条款和条件</a>。`,
        title: '条款和条件',
    },
    title: '智慧出行',
    toLearnMore: '以了解更多。',
    train: '铁路',
    trainDetails: {
        arrives: '到达',
        coachNumber: '车厢号',
        confirmation: '确认号',
        departs: '出发',
        fareDetails: '票价详情',
        passenger: '乘客',
        seat: '座位',
    },
    trainTo: '乘火车前往',
    trip: '行程',
    tripDetails: '行程详情',
    tripSummary: '行程摘要',
    tripSupport: '行程支持',
    trips: '行程',
    updates: {
        // The id may be left out. Its default keeps the word undefined out of the sentence, which
        // then ends directly after 预订; with AB12 it ends in 预订AB12.
        bookingCancelledByTraveler: ({type, id = ''}) => `您已取消您的${inChinese(type)}预订${id}。`,
        bookingCancelledByVendor: ({type, id = ''}) => `供应商取消了您的${inChinese(type)}预订${id}。`,
        bookingRebooked: ({type, id = ''}) => `您的${inChinese(type)}预订已重新预订。新的确认号：${id}。`,
        bookingTicketed: ({airlineCode, origin, destination, startDate, confirmationID = ''}) =>
            `您已预订航班 ${airlineCode} (${origin} → ${destination})，出发日期为 ${startDate}。确认码：${confirmationID}`,
        // Differs from defaultUpdate in asking the user to look up the new details in the trip.
        bookingUpdated: ({type}) => `您的${inChinese(type)}预订已更新。请查看行程中的新详情。`,
        defaultUpdate: ({type}) => `您的${inChinese(type)}预订已更新。`,
        flightCabinChanged: ({airlineCode, cabinClass}) => `您的舱位等级已在航班 ${airlineCode} 上更新为 ${cabinClass}。`,
        flightCancelled: ({airlineCode, origin, destination, startDate}) =>
            `您${startDate}的航班 ${airlineCode}（${origin} → ${destination}）已被航空公司取消。`,
        // Here startDate is the new departure time. The pending message carries no date, as that
        // change still awaits confirmation.
        flightScheduleChangeClosed: ({airlineCode, startDate}) => `航班变更已确认：航班 ${airlineCode} 现在的起飞时间为 ${startDate}。`,
        flightScheduleChangePending: ({airlineCode}) => `航空公司已提议更改航班 ${airlineCode} 的时间表；我们正在等待确认。`,
        flightSeatCancelled: ({airlineCode}) => `您在航班 ${airlineCode} 上的座位分配已被取消。`,
        flightSeatChanged: ({airlineCode}) => `您在航班 ${airlineCode} 上的座位已被更改。`,
        flightSeatConfirmed: ({airlineCode}) => `您在航班 ${airlineCode} 上的座位已确认。`,
        flightUpdated: ({airlineCode, origin, destination, startDate}) =>
            `您在${startDate}的航班${airlineCode}（${origin} → ${destination}）已更新。`,
        paymentDeclined: '您的机票预订付款失败。请重试。',
        railTicketExchange: ({origin, destination, startDate}) => `您${startDate}从 ${origin} 到 ${destination} 的火车票已更换。`,
        // Unlike the exchange and update texts for trains, this one promises a refund.
        railTicketRefund: ({origin, destination, startDate}) =>
            `您${startDate}从 ${origin} 到 ${destination} 的火车票已退票，将为您办理退款。`,
        railTicketUpdate: ({origin, destination, startDate}) => `您${startDate}从 ${origin} 到 ${destination} 的火车票已更新。`,
        // One text serves for a refund as well as for an exchange; ticketVoided reports a
        // cancelled ticket and says nothing about money.
        ticketRefunded: ({airlineCode, origin, destination, startDate}) =>
            `您${startDate}从${origin}飞往${destination}的${airlineCode}航班机票已被退款或更换。`,
        ticketVoided: ({airlineCode, origin, destination, startDate}) =>
            `您${startDate}的航班${airlineCode}（${origin} → ${destination}）的机票已被作废。`,
    },
    verifyCompany: {
        confirmText: '明白了',
        message: '我们正在进行几项检查，以确认您的账户可以使用 Tallivo Travel。我们会尽快与您联系！',
        title: '我们正在审核您的申请...',
        // Addressed to whoever can enable travel: after a failed attempt, it asks them to check
        // the domain and switch the feature on.
        valetorMessage: ({domain}) => `域名 ${domain} 的旅行启用失败。请检查并为此域名启用旅行功能。`,
    },
    viewTrip: '查看行程',
    viewTripDetails: '查看行程详情',
} satisfies TranslationTable['travel'];
