/** Expenses: how they are made, paid and edited, and their receipts. */
export const iouConstants = {
    IOU: {
        /** The flow in which an expense, a payment or an invoice is made. */
        TYPE: {
            SEND: 'send',
            PAY: 'pay',
            SPLIT: 'split',
            SPLIT_EXPENSE: 'split-expense',
            REQUEST: 'request',
            INVOICE: 'invoice',
            SUBMIT: 'submit',
            TRACK: 'track',
            CREATE: 'create',
        },
        /** How the expense is entered. */
        REQUEST_TYPE: {
            DISTANCE: 'distance',
            MANUAL: 'manual',
            SCAN: 'scan',
            PER_DIEM: 'per-diem',
            DISTANCE_MAP: 'distance-map',
            DISTANCE_MANUAL: 'distance-manual',
        },
        EXPENSE_TYPE: {
            DISTANCE: 'distance',
            MANUAL: 'manual',
            SCAN: 'scan',
            PER_DIEM: 'per-diem',
            TALLIVO_CARD: 'tallivoCard',
            PENDING_TALLIVO_CARD: 'pendingTallivoCard',
            DISTANCE_MAP: 'distance-map',
            DISTANCE_MANUAL: 'distance-manual',
        },
        REPORT_ACTION_TYPE: {
            PAY: 'pay',
            CREATE: 'create',
            SPLIT: 'split',
            REJECT: 'reject',
            CANCEL: 'cancel',
            DELETE: 'delete',
            APPROVE: 'approve',
            TRACK: 'track',
        },
        /** What a step screen does to the draft. */
        ACTION: {
            EDIT: 'edit',
            CREATE: 'create',
            SUBMIT: 'submit',
            CATEGORIZE: 'categorize',
            SHARE: 'share',
        },
        /** The operation whose receipt upload failed. */
        ACTION_PARAMS: {
            START_SPLIT_BILL: 'startSplitBill',
            TRACK_EXPENSE: 'trackExpense',
            MONEY_REQUEST: 'moneyRequest',
            REPLACE_RECEIPT: 'replaceReceipt',
        },
        /** Paid outside the service, through it, or from a verified business bank account. */
        PAYMENT_TYPE: {
            ELSEWHERE: 'Elsewhere',
            TALLIVO: 'Tallivo',
            VBBA: 'ACH',
        },
        PAYMENT_SELECTED: {
            BBA: 'BBA',
            PBA: 'PBA',
        },
        CANCEL_REASON: {
            PAYMENT_EXPIRED: 'CANCEL_REASON_PAYMENT_EXPIRED',
        },
        SHARE: {
            ROLE: {
                ACCOUNTANT: 'accountant',
            },
        },
        ACCESS_VARIANTS: {
            CREATE: 'create',
        },
        /** A step opened from the confirmation hands its value back instead of writing it into the draft. */
        PAGE_INDEX: {
            CONFIRM: 'confirm',
        },
        RECEIPT_STATE: {
            SCAN_READY: 'SCANREADY',
            OPEN: 'OPEN',
            SCANNING: 'SCANNING',
            SCAN_COMPLETE: 'SCANCOMPLETE',
            SCAN_FAILED: 'SCANFAILED',
        },
        FILE_TYPES: {
            HTML: 'html',
            DOC: 'doc',
            DOCX: 'docx',
            SVG: 'svg',
        },
        RECEIPT_ERROR: 'receiptError',
        /** The draft that the create flow fills. */
        OPTIMISTIC_TRANSACTION_ID: '1',
        DEFAULT_AMOUNT: 0,
        /** Digits before the decimal separator. */
        AMOUNT_MAX_LENGTH: 8,
        DISTANCE_REQUEST_AMOUNT_MAX_LENGTH: 14,
        QUANTITY_MAX_LENGTH: 12,
        MAX_RECENT_REPORTS_TO_SHOW: 5,
        LOCATION_PERMISSION_PROMPT_THRESHOLD_DAYS: 7,
    },
    TAB_REQUEST: {
        DISTANCE: 'distance',
        MANUAL: 'manual',
        SCAN: 'scan',
        PER_DIEM: 'per-diem',
        DISTANCE_MAP: 'distance-map',
        DISTANCE_MANUAL: 'distance-manual',
    },
    TRANSACTION: {
        DEFAULT_MERCHANT: 'Expense',
        UNKNOWN_MERCHANT: 'Unknown Merchant',
        /** Stands for no merchant; never shown. */
        PARTIAL_TRANSACTION_MERCHANT: '(none)',
        TYPE: {
            CUSTOM_UNIT: 'customUnit',
        },
        STATUS: {
            PENDING: 'Pending',
            POSTED: 'Posted',
        },
        /** Which copy of an expense is read; the backup is taken before editing. */
        STATE: {
            CURRENT: 'current',
            DRAFT: 'draft',
            BACKUP: 'backup',
        },
        LIABILITY_TYPE: {
            RESTRICT: 'corporate',
            ALLOW: 'personal',
        },
        RESULTS_PAGE_SIZE: 20,
    },
    UNREPORTED_EXPENSES_PAGE_SIZE: 50,
    EXPENSE: {
        TYPE: {
            /** A card whose name contains this stands for cash. */
            CASH_CARD_NAME: 'Cash Expense',
        },
    },
    TALLIVO_MERCHANT: 'Tallivo',
    CURRENCY: {
        USD: 'USD',
        AUD: 'AUD',
        CAD: 'CAD',
        EUR: 'EUR',
        GBP: 'GBP',
    },
    /** People write thousandths of these, although all amounts are kept in hundredths. */
    CURRENCIES_WITH_THREE_DECIMALS: ['BHD', 'JOD', 'KWD', 'LYD', 'OMR', 'TND'] as readonly string[],
    MCC_GROUPS: {
        AIRLINES: 'Airlines',
        COMMUTER: 'Commuter',
        GAS: 'Gas',
        GOODS: 'Goods',
        GROCERIES: 'Groceries',
        HOTEL: 'Hotel',
        MAIL: 'Mail',
        MEALS: 'Meals',
        RENTAL: 'Rental',
        SERVICES: 'Services',
        TAXI: 'Taxi',
        MISCELLANEOUS: 'Miscellaneous',
        UTILITIES: 'Utilities',
    },
    /** Who chose the category: the assistant, the merchant category, or a person. */
    CATEGORY_SOURCE: {
        AI: 'quorix',
        MCC: 'mccMapping',
        MANUAL: 'manual',
    },
    QUICK_ACTIONS: {
        REQUEST_MANUAL: 'requestManual',
        REQUEST_SCAN: 'requestScan',
        REQUEST_DISTANCE: 'requestDistance',
        PER_DIEM: 'perDiem',
        SPLIT_MANUAL: 'splitManual',
        SPLIT_SCAN: 'splitScan',
        SPLIT_DISTANCE: 'splitDistance',
        TRACK_MANUAL: 'trackManual',
        TRACK_SCAN: 'trackScan',
        TRACK_DISTANCE: 'trackDistance',
        ASSIGN_TASK: 'assignTask',
        SEND_MONEY: 'sendMoney',
    },
    /** So many of the latest currencies, attendees, categories, tags and destinations are kept. */
    RECENT_CHOICES_NUMBER: 20,
    EDIT_REQUEST_FIELD: {
        AMOUNT: 'amount',
        CURRENCY: 'currency',
        DATE: 'date',
        DESCRIPTION: 'description',
        MERCHANT: 'merchant',
        CATEGORY: 'category',
        RECEIPT: 'receipt',
        DISTANCE: 'distance',
        DISTANCE_RATE: 'distanceRate',
        TAG: 'tag',
        TAX_RATE: 'taxRate',
        TAX_AMOUNT: 'taxAmount',
        REIMBURSABLE: 'reimbursable',
        REPORT: 'report',
    },
    RECEIPT_ALLOWED_FILE_TYPES: {
        PNG: 'image/png',
        WEBP: 'image/webp',
        JPEG: 'image/jpeg',
        JPG: 'image/jpg',
        GIF: 'image/gif',
        TIF: 'image/tif',
        TIFF: 'image/tiff',
        IMG: 'image/*',
        HTML: 'text/html',
        XML: 'text/xml',
        RTF: 'application/rtf',
        PDF: 'application/pdf',
        OFFICE: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
        MSWORD: 'application/msword',
        ZIP: 'application/zip',
        RFC822: 'message/rfc822',
        HEIC: 'image/heic',
    },
    RECEIPTS_UPLOAD_PATH: '/Receipts-Upload',
    RECEIPT: {
        MAX_REPORT_PREVIEW_RECEIPTS: 3,
        PERMISSION_GRANTED: 'granted',
        ICON_SIZE: 164,
        HAND_ICON_HEIGHT: 152,
        HAND_ICON_WIDTH: 200,
        SHUTTER_SIZE: 90,
    },
    RECEIPT_PREVIEW_TOP_BOTTOM_MARGIN: 120,
    ERECEIPT_COLORS: {
        YELLOW: 'Yellow',
        ICE: 'Ice',
        BLUE: 'Blue',
        GREEN: 'Green',
        TANGERINE: 'Tangerine',
        PINK: 'Pink',
    },
    /** Longest merchant in UTF-8 bytes, as the service stores it. */
    MERCHANT_NAME_MAX_BYTES: 255,
    /** Merchant and description of a preview are cut to this length. */
    REQUEST_PREVIEW: {
        MAX_LENGTH: 80,
    },
} as const;
