export const APPLICATION = {
  START_APPLICATION: 'Start application',
  WELCOME_TO_QUORVEL: 'Welcome to Quorvel',
  ENJOY_THE_BENEFITS: 'Enjoy the benefits of freelance writing: bid for',
  WITH_YOUR_PRICE_TEXT:
    'at your own price, get paid instantly, build up your profile, keep your returning customers, and rely on your personal manager and our 24/7 support',
  JOBS: 'jobs',
  ORDERS: 'orders',
  BEFORE_YOU_START: 'Before you start an application please read our requirements',
  TO_APPLY_FOR_POSITION:
    'To apply for position you need to complete the Application. Our screening process includes but is not limited to',
  NATIVE_SPEAKERS_ONLY: 'NATIVE SPEAKERS ONLY',
  WRITING_EXPERIENCE: 'WRITING EXPERIENCE',
  ACADEMIC_DEGREE: 'ACADEMIC DEGREE',
  ONLINE_AVAILABILITY: 'ONLINE AVAILABILITY',
  NO_PLAGIARISM: 'NO PLAGIARISM',
  ID_AND_CONTACTS: 'ID and contacts verification',
  ACADEMIC_DEGREE_VERIFY: 'Academic degree verification',
  WORK_EXPIRIENCE: 'Work expirience verification',
  LANGUAGE_AND_WRITING: 'Language and writing skills tests',
  APPLICATION: 'Application',
  MANAGER: 'Manager',
  UPLOAD_FILES: 'Upload files',
  UPLOAD_BOTH_PDF_FORMAT:
    'Upload both: your diploma in PDF format and a photo of you holding the diploma',
  ALL_OF_FILES_MUST: 'All of the files must be named according to their content.',
  DIPLOMA_PDF: '1. Diploma.pdf',
  SELFIE_DIPLOMA: '2. Selfie with diploma.jpg',
  UPLOAD_ONLY_THREE_PHOTO: 'Upload only 3 photos:',
  ID_FRONT: '1. ID front',
  ID_BACK: '2. ID back',
  YOUR_SELFIE: '3. Your selfie with the ID',
  ALL_OF_THE_FILES: 'All of the files must be named according to their content',
  FOR_EXAMPLE: 'For example:',
  DOTE_ID_BACK: '• ID back.jpg',
  DOTE_SELFIE_ID: '• Selfie with ID.jpg',
  THE_ID_DETAILS:
    'The ID details must be clearly visible. If the photo is blurry, your application will be declined.',
  NOTE: 'Note:',
  HAVE_ACCEPT_ONLY: ' We accept only national identity cards.',
  VIEW_APPLICATION: 'View Application',
  NOT_LOADED: 'Your application could not be loaded',
  SECTION_NOT_LOADED: 'Your files could not be loaded',
  CHECK_CONNECTION: 'Check your internet connection and try again.',
  DIPLOMA_DETAILS_MUST:
    'The diploma details must be clearly visible. If the photo is blurry, your application will be declined.',
  UPLOAD_ONLY_CV: 'Upload only your CV',
  PAY_ATTENTION_THAT_YOUR_CV: 'Make sure that your CV includes:',
  EDUCATION: '• Education',
  WORK_EXPERIENCE_NAME: '• Work experience',
  SKILLS: '• Skills',
  ALSO_OBLIGATORY:
    'You may also add a screenshot of your account at a previous place of work. It is welcome, but not obligatory.',
  WHAT_KIND_SCREENSHOT: 'The screenshot must show:',
  NAME_WEBSITE: '• Name of the website',
  NICKNAME: '• Your nickname',
  SUCCESS_RATE: '• Success rate',
  NUMBER_OF_COMPLETED: '• Number of completed orders',
  REVIEWS: '• Reviews',
  CANNOT_PROVIDE_SCREENSHOT:
    'If you cannot provide a screenshot with all of this information, do not upload one.',
  REQUIREMENTS: 'Requirements',
  PLEASE_UPLOAD_LEAST: 'Please upload at least 5 writing samples.',
  SAMPLES_ARE_ACCEPTED:
    'Samples are accepted in Doc(x) format only. Files in other formats will be declined.',
} as const;

export const ADD_DEPOSIT = {
  PAY_APPLICATION: 'Pay application fee',
  REQUIREMENTS: 'Requirements',
  ACCOUNT_WILL_BE_UPGRADED:
    'Your account will be upgraded to the top of the rating so you will take orders with ease.',
  DECIDE_TO_DECLINE:
    'If we decide to decline your application, we will refund your deposit amount within 2 days.',
  PAYMENT_DESCRIPTION: 'Payment description should be',
} as const;

export const RULES = {
  WRITING_GUIDE: 'Writing guide',
  USER_AGREEMENTS: 'User agreements',
  NOT_LOADED: 'The document could not be downloaded',
} as const;

export const CLIENT_RULES = {
  GUIDE: 'Customer’s guide',
  PLACING_ORDER: 'Placing an order',
  HAVE_YOU_PREPARED: 'Have you prepared everything for your order?',
  PLACING_ORDER_:
    'To place an order at {{curr_domain}}, fill in the order form: choose the type of your assignment, its subject, level and size, set a deadline and describe what your writer should do. Attach all files that belong to the assignment. Your order is free of charge until you hire a writer.',
  PLACING_ORDER_ED:
    'To place an order at {{curr_domain}}, fill in the order form: choose the type of your text, its subject, level and size, set a deadline and upload the text that should be edited. Tell your editor what to pay attention to. Your order is free of charge until you hire an editor.',
  PLACING_ORDER__:
    'Check all details before you place the order: writers base their bids on them. You can add files and comments later.',
  BIDDING_PHASE: 'Bidding phase',
  BIDDING_PHASE_:
    'Writers review your order and offer their prices. Compare the bids, read the writers’ profiles and reviews and ask questions in the chat. Add the best candidates to your shortlist, or invite a writer you already know.',
  BIDDING_PHASE_ED:
    'Editors review your order and offer their prices. Compare the bids, read the editors’ profiles and reviews and ask questions in the chat. Add the best candidates to your shortlist, or invite an editor you already know.',
  BIDDING_PHASE__:
    'When you hire, the price of the bid is reserved from your balance in Escrow. Nobody receives this money until you release it.',
  PROGRESS_PHASE: 'In progress phase',
  PROGRESS_PHASE_:
    'Your writer starts working right away. Stay in touch in the order chat, answer questions and look through the drafts that are uploaded to the order. If you need more time or more pages, extend the deadline or the size in the order details.',
  PROGRESS_PHASE__:
    'For your safety, keep all communication and payments within {{curr_domain}}. Never share your contacts, passwords or card details with a writer.',
  COMPLETING: 'Completing the order',
  COMPLETING_:
    'Download the final file and check it against your instructions. If something is missing, ask your writer for a revision before you release the payment.',
  COMPLETING__:
    'When you are satisfied, release the payment, end the contract and leave a review. It helps other customers to choose.',
  SUPPORT: 'Support',
  SUPPORT_:
    'If you have a question or an issue with your order, contact our support team at any time. We are here for you 24/7.',
  TITLE: 'How it works',
} as const;
