import type { LegalSection } from './LegalText';
import { contact, operator } from './operator';

export const terms: LegalSection[] = [
  {
    title: 'DEFINITIONS.',
    text: `“Qvl”, “we” and “us” mean ${operator}. The Qvl app, the Qvl website and the services behind them are together called the “Service”. A “Customer” is a person who places orders through the Service. A “Writer” is an independent professional who carries them out. “You” means anybody who uses the Service, whether as a Customer, as a Writer, as an applicant who wishes to become a Writer, or as a visitor. An “Order” is a description of work that a Customer publishes or saves. A “Paper” is what a Writer delivers for an Order. Your “balance” is the money that we hold for you in your account.`,
  },
  {
    title: 'ACCEPTANCE.',
    text: 'By creating an account, signing in or placing an Order you accept these terms together with our Privacy Policy, Refund Policy and Code of Conduct. If you do not accept them, please do not use the Service. If you use the Service for an organisation, you confirm that you may accept these terms on its behalf.',
  },
  {
    title: 'WHO MAY USE THE SERVICE.',
    text: 'You must be at least 13 years old. If you have not reached the age of majority where you live, a parent or guardian must read and accept these terms for you and is responsible for your payments. Writers and applicants must be of full age. You may not use the Service if the law of your country forbids it or if we have closed an earlier account of yours for a breach of these terms.',
  },
  {
    title: 'YOUR ACCOUNT.',
    text: 'The details that you give us must be true and kept up to date. One person may hold one account. Keep your password and your confirmation codes to yourself, do not let others use your account, and tell us at once if you believe that somebody does. What is done through your account counts as done by you unless you could not have prevented it. We may ask you to confirm your e-mail address, your phone number or your identity before you use parts of the Service.',
  },
  {
    title: 'HOW THE SERVICE WORKS.',
    text: 'Qvl is a marketplace. A Customer describes an Order, Writers offer to carry it out at a price of their own, and the Customer chooses one of them. The contract for the Paper is made between the Customer and the Writer; we provide the place where they meet, talk, exchange files and pay. Writers are not our employees. We check applicants before they may make offers, but we do not write Papers and do not promise that every Order finds a Writer.',
  },
  {
    title: 'APPLICANTS.',
    text: 'If you apply as a Writer, we ask for proof of your identity, your education and your experience, for samples of your work and, where the app says so, for a deposit. We decide on the application after looking at all of it. An application may be declined; we tell you so in the app. Documents that are forged or that belong to somebody else end the application and the account.',
  },
  {
    title: 'ORDERS.',
    text: 'Describe your Order completely and attach all materials that the Writer needs. The price that you accept covers the work as it was described at that time; a larger size, a new subject or further instructions may need a further payment or a new Order. The deadline is the moment by which the Paper must be uploaded. Please answer the questions of your Writer in good time, because a delay on your side may move the deadline.',
  },
  {
    title: 'PAYMENTS.',
    text: 'Prices are shown in US dollars before you pay. When you hire a Writer, the agreed amount is set aside from your balance or charged to your payment method. It stays set aside until you release it, in whole or in part, or until it is returned to you under the Refund Policy. Look at the work before you release a payment: a released payment is paid to the Writer and as a rule cannot be taken back. Payments are processed by independent payment providers whose own terms apply as well. You may only use payment methods that belong to you. Promotional codes and bonuses have no cash value and may be limited to certain Orders or dates.',
  },
  {
    title: 'YOUR BALANCE.',
    text: 'Money in your balance can be used for any Order. It bears no interest and cannot be passed on to other users. You may ask for it to be returned; it then goes back to the payment method from which it came, as the Refund Policy describes. Every movement of your balance is listed in your account, with a receipt.',
  },
  {
    title: 'CANCELLING AN ORDER.',
    text: 'Until you hire a Writer you may change or cancel an Order free of charge. Afterwards it can be cancelled with the agreement of the Writer, or by us when one side does not keep to the contract. Work that was already done and that you can use may have to be paid for in part. What remains of the amount that was set aside returns to your balance.',
  },
  {
    title: 'REVISIONS AND REFUNDS.',
    text: 'If a Paper does not follow your instructions, you may ask the Writer to revise it within the time stated in the Refund Policy. If a Paper is late, missing or still does not follow your instructions after a revision, you may ask for a refund in whole or in part. We look at the Order, the files and the messages of both sides and decide fairly and without undue delay. Rights that the consumer law of your country gives you are not limited by these terms.',
  },
  {
    title: 'USE OF PAPERS.',
    text: 'Papers are meant as models, sources and aids for your own study and research. You are responsible for how you use them and for following the rules of your school, university or employer. You may not hand in a Paper as your own work where that is forbidden, and you may not resell or publish it under the name of the Writer. We are not liable for measures that an institution takes because a Paper was used against its rules.',
  },
  {
    title: 'DUTIES OF WRITERS.',
    text: 'A Writer delivers original work, on time and according to the instructions, names all sources, and neither copies the work of others nor passes an Order on to somebody else. A Writer keeps what the Customer discloses confidential, gives true information about education and experience, and pays the taxes on what is earned. Earnings may be withdrawn to a confirmed payment account; the fees and the shortest interval between two withdrawals are shown before a request is sent.',
  },
  {
    title: 'CONDUCT.',
    text: 'Treat others with respect. You may not insult, threaten or deceive anybody; send advertising; exchange contact details or arrange payments outside the Service; write or pay for false reviews; upload harmful software or files that you have no right to share; collect data of other users; disturb or get around the technical protection of the Service; or use the Service for anything that is against the law. We may read reported conversations and remove content that breaks these rules.',
  },
  {
    title: 'REVIEWS.',
    text: 'After an Order the Customer may review the Writer. A review must describe what really happened, without insults and without personal details. Reviews can be seen by other users. We do not change them, but we remove those that break these terms.',
  },
  {
    title: 'MESSAGES FROM US.',
    text: 'We write to you in the app, by e-mail, by SMS or by push notification about your Orders, your payments and the safety of your account. You choose in the settings which of them you receive; a few that the contract or the law requires cannot be turned off.',
  },
  {
    title: 'CONTENT AND RIGHTS.',
    text: 'You keep the rights in the materials that you upload and allow us and your Writer to use them as far as the Order requires it. When the Customer has paid for a Paper in full, the Writer grants the Customer the right to use it for the purposes named in these terms. The Qvl name, the design of the Service and its software belong to us or to our licensors; you receive a personal right to use the app, which is not exclusive, cannot be passed on and ends with your account.',
  },
  {
    title: 'SUSPENSION AND CLOSING.',
    text: 'You may deactivate your account at any time in its settings, once open Orders and payments are settled. We may suspend or lock an account that breaks these terms, endangers others or is used for fraud. Where it is reasonable we warn you first, and we always tell you the reason unless the law forbids it. Money that is due to you is paid out after the matter has been cleared up, less amounts that must be returned to others.',
  },
  {
    title: 'AVAILABILITY.',
    text: 'We work to keep the Service available and correct, but we cannot promise that it is free from errors or interruptions. It may be closed for a short time for maintenance. Please keep copies of files that matter to you. Links to websites of others are given for convenience; we are not responsible for what is found there.',
  },
  {
    title: 'APP STORES AND OTHER SERVICES.',
    text: 'If you got the app from an app store, the terms of that store apply to the download as well. The store is not a party to these terms and is not responsible for the Service. The same is true for services that you connect with your account, such as Google, Facebook or Apple for signing in: what they do is governed by their own terms, and you can disconnect them in the settings at any time.',
  },
  {
    title: 'LIABILITY.',
    text: 'Nothing in these terms limits liability for intent, gross negligence, harm to life or health, or any other liability that cannot be limited by law. Beyond that we are liable only for damage that was foreseeable when you accepted these terms, and at most for the amount that you paid through the Service in the twelve months before the damage arose. We are not liable for lost profit, for lost grades or for events outside our control.',
  },
  {
    title: 'CLAIMS OF OTHERS.',
    text: 'If somebody makes a claim against us because you broke these terms or the law, you reimburse us for the reasonable cost of answering it, as far as you are at fault.',
  },
  {
    title: 'CHANGES.',
    text: 'We may change these terms when the Service, the law or the risks of abuse change. We announce important changes in the app or by e-mail at least 14 days before they take effect. If you do not agree, you may close your account before that day; open Orders are completed under the terms that you accepted.',
  },
  {
    title: 'LAW AND DISPUTES.',
    text: 'The law of the country in which we have our registered office applies, without taking away the protection that the consumer law of your own country gives you. Please write to us first: most matters can be settled quickly. If a single rule of these terms is invalid, the others remain in force.',
  },
  {
    title: 'TRANSFER.',
    text: 'You may not pass your rights and duties under these terms on to others without our consent. We may pass ours on to a company that takes over the Service; you are told beforehand and may then close your account.',
  },
  {
    title: 'CONTACT.',
    text: `Questions about these terms are answered ${contact}.`,
  },
];
