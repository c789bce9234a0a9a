import type { LegalSection } from './LegalText';
import { contact, operator } from './operator';

export const privacy: LegalSection[] = [
  {
    title: 'Who we are.',
    text: `Responsible for your personal data is ${operator} (“we”, “us”), who decides why and how it is processed. This policy tells you which data we process when you use the Qvl app and website, what we need it for, who receives it and what your rights are. Our data protection officer answers your questions and can be reached ${contact}.`,
  },
  {
    title: 'Laws that we follow.',
    text: 'We process personal data according to the General Data Protection Regulation of the European Union (GDPR), the data protection laws of the United Kingdom, the privacy laws of the states of the USA, such as those of California, and the laws of other countries as far as they apply to you. Where they differ, we follow the rule that protects you better.',
  },
  {
    title: 'Age.',
    text: 'The service is not meant for children under 13, and we do not knowingly collect their data. If you believe that a child has given us data, please tell us and we will delete it. Where the law sets a higher age for consent, a parent or guardian has to consent.',
  },
  {
    title: 'How data reaches us.',
    text: 'You give us data when you create an account, fill in your profile, place or carry out an order, write messages, upload files, pay, apply as a writer or contact support. Some data arises by itself when you use the app. Some data comes from others: if you sign in with Google, Facebook or Apple, we receive your name, your e-mail address and a code that identifies you there; payment providers tell us whether a payment succeeded.',
  },
  {
    title: 'Technical data.',
    text: 'We process your IP address, the model and system of your device, a random identifier of the device, the version of the app, your language, time zone and approximate country, the time of your visits, the screens that you open and reports of errors. We need this to deliver the app, to protect accounts from misuse, to find and correct faults and to understand which parts of the service are used. With your permission we also use an advertising identifier, which tells us which of our advertisements led you to the app, and a push token, with which we send you notifications. You can withdraw both permissions in the settings of your phone.',
  },
  {
    title: 'Personal data.',
    text: 'We process your name, nickname, e-mail address, phone number and password (stored only in a form from which it cannot be read back) to run your account and to keep it safe; your date of birth and country to check that you may use the service; your picture and profile to show you to other users; your orders, bids, reviews and messages to bring customers and writers together and to settle disputes; your payments, refunds and withdrawals to carry them out and to keep our books. Full card numbers are processed by our payment providers and not stored by us. From people who apply as writers we also process proof of identity, education and experience, to decide on the application.',
  },
  {
    title: 'What others can see.',
    text: 'Other users see your nickname, your picture, the time since which you have been a member, figures about your orders and, if you are a writer, your subjects, your education and your reviews. They do not see your real name, your e-mail address, your phone number or your payments. Please do not put such details into your nickname or your messages.',
  },
  {
    title: 'Messages and support.',
    text: 'Messages between customers and writers are stored with their order, so that both can read them again and a dispute can be settled. When you write to our support, we process your message, your account and the orders that it is about. Please do not send passwords or card numbers in messages; we never ask for them.',
  },
  {
    title: 'Notifications and news.',
    text: 'We write to you about your orders and your account in the app, by e-mail, by SMS or by push notification. In the settings you choose for each kind how you receive it. News and offers are sent only to those who want them, and every such message tells you how to end them.',
  },
  {
    title: 'Data on your device.',
    text: 'The app keeps data on your phone that it needs to work: the proof that you are signed in, your settings, drafts and files that you have downloaded. The website uses cookies for the same purpose and, if you agree, for statistics. This data is removed when you sign out or delete the app; you can delete cookies in your browser.',
  },
  {
    title: 'Legal bases.',
    text: 'We process data because it is necessary for our contract with you (account, orders, payments, support); because the law requires it (bookkeeping, taxes, the prevention of fraud and money laundering); because we have a legitimate interest that does not outweigh yours (security, correction of faults, improvement of the service, settlement of disputes); or because you have consented (advertising identifier, push notifications, news by e-mail). You can withdraw a consent at any time; what was done before remains lawful.',
  },
  {
    title: 'Files that you upload.',
    text: 'Files that belong to an order can be seen by the customer and the writer of that order and, when there is a question or a dispute, by our support. Please remove personal data of other people from your files before you upload them, unless it is needed for the work and you are allowed to share it. Documents of an application are seen only by the staff who decide on it.',
  },
  {
    title: 'Who receives data.',
    text: 'We do not sell your personal data. We share it with companies of our group that help us to run the service; with contractors who work on our instructions, such as providers of hosting, payments, messages, analytics, error reports and customer support; and with authorities and courts when the law obliges us to or when it is necessary to defend our rights or the safety of others. All contractors are bound to confidentiality and may use the data only for their task. If our business or a part of it is sold, merged or reorganised, your data may pass to the new owner, who has to respect this policy; we will tell you beforehand.',
  },
  {
    title: 'Automated decisions.',
    text: 'The order in which writers, bids and orders are shown is calculated automatically, for example from subjects, ratings and deadlines. Payments are checked automatically for signs of fraud. No decision that has legal or similarly serious effects on you is taken without a person: if your account is limited, you can ask to have the decision examined.',
  },
  {
    title: 'Aggregated data.',
    text: 'We may combine data of many users into figures that no longer point to any person, for example how many orders are placed in a subject. We may use and publish such figures without limit.',
  },
  {
    title: 'Where and how long data is stored.',
    text: 'Your data is stored on servers in the European Union, in the European Economic Area or in the USA. When data leaves the European Economic Area, it is protected by a decision of the European Commission on adequate protection or by its standard contractual clauses, of which you can ask us for a copy. Data is encrypted on its way, and access to it is limited to those who need it. We keep it for as long as you have an account and afterwards only as long as the law requires or as claims can be made; then it is deleted or made anonymous.',
  },
  {
    title: 'Security.',
    text: 'We protect data by encryption, by separate access rights for our staff, by regular tests and by confirmation in two steps, which you can turn on for your account in the settings. No system is perfectly safe, so please choose a password that you use nowhere else. If your data should ever get into the wrong hands and this puts you at risk, we tell you and the supervisory authority without delay.',
  },
  {
    title: 'What is kept longer.',
    text: 'Receipts and records of payments are kept for as long as tax law requires. Reviews stay visible without your name when you close your account. Documents of an application that was declined are deleted when nobody can object to the decision any more.',
  },
  {
    title: 'Your rights.',
    text: 'You have the rights that follow. To use one of them, write to the data protection officer from the e-mail address of your account and say what you wish. It costs nothing, and you suffer no disadvantage from it.',
  },
  {
    title: 'Your right to be informed.',
    text: 'You may ask whether and why we process data about you. This policy gives the general answer; the data protection officer gives you the details of your case.',
  },
  {
    title: 'Your right of access.',
    text: 'You may ask the data protection officer for a copy of the data that we hold about you and for an account of where it came from, who received it and how long it will be kept. The first copy is free.',
  },
  {
    title: 'Your right to rectification.',
    text: 'You can correct most data in your account. The data protection officer corrects or completes the rest at your request.',
  },
  {
    title: 'Your right to erasure.',
    text: 'You may ask the data protection officer to delete your data. We do so unless we have to keep it by law or need it for a claim.',
  },
  {
    title: 'Your right to restriction.',
    text: 'While it is being checked whether data is correct or may be processed, you may ask the data protection officer to have it stored only and not used.',
  },
  {
    title: 'Your right to portability.',
    text: 'You may ask the data protection officer for the data that you gave us in a common format that machines can read, for yourself or for another provider.',
  },
  {
    title: 'Your right to object.',
    text: 'You may object to processing that rests on our legitimate interest by writing to the data protection officer, and to advertising at any time and without a reason.',
  },
  {
    title: 'Your right to withdraw consent.',
    text: 'You can withdraw a consent in the settings of the app or your phone, or by writing to the data protection officer.',
  },
  {
    title: 'Your right to complain.',
    text: 'If you are not content with our answer, tell the data protection officer. You may also complain to the supervisory authority of the country in which you live or work. We answer every request within one month and may first ask you to prove who you are.',
  },
  {
    title: 'Residents of the USA.',
    text: 'If the law of your state gives you further rights, such as the right to know the categories of data that we collect and share, to correct or delete data, or to refuse the sale of data and advertising that follows you across services, you use them in the same way. We treat nobody worse for using a right, and somebody else may act for you with your written permission.',
  },
  {
    title: 'Links to other sites.',
    text: 'The service may contain links to websites and apps of others. Their operators are responsible for them; please read their own policies.',
  },
  {
    title: 'Changes.',
    text: 'We may change this policy when the service or the law changes. The current text is always found in the app and on our website. We tell you about important changes in the app or by e-mail before they take effect.',
  },
];
