export const NOTIFICATIONS = {
  CUSTOMER_CONTRACT_CANCELED:
    '# Contract canceled: The contract for order **{{order_id}}** was canceled by the {{role}}. {{reason}}.',
  CUSTOMER_SUSPENDED_MERGE_ACCOUNTS:
    '# **Account suspended!** Your Quorvel account has been suspended as it will be merged with another account',
  WRITER_CONTRACT_CANCELED:
    '# Contract canceled: The contract for order **{{order_id}}** was canceled by the {{role}}. {{reason}}.',
  CONTRACT_RESET_TO_WRITER:
    '# Order **{{order_id}} - {{order_topic}}** was reset back to the initial state. Any amount paid to the writer has been returned to the Order Balance.',
  APPLICATION_MANAGER_ASSIGNED: '# Applicant **{{application_id}}** was assigned to you.',
  NEW_FILE_TO_CUSTOMER:
    '# New file(s) attached! {{user_role}} attached new file(s) to the order **{{order_id}} - {{order_topic}}**.',
  WITHDRAW_TRANSACTION_FAILED:
    '# Payout Failed! The transaction for **{{amount}}** has failed to process. Fix an issue with your payment account or re-submit the withdrawal request to another account.',
  WITHDRAW_REQUEST_DECLINED:
    '# Withdrawal Declined! You may have insufficient funds, or your account may be under investigation. Contact your manager for more details.',
  WITHDRAW_REQUEST_PROCESSED:
    '# Withdrawal Processed! We have sent a payout of **{{amount}}** to your payment account.',
  REFUND_DECLINED:
    '# Refund request declined: Your refund request **{{request_id}}** in the amount of **{{amount}}** was declined and closed.',
  PAYMENT_ACCOUNT_APPROVED:
    '# Payment Account Approved! You can now request a withdrawal from your account balance.',
  PAYMENT_ACCOUNT_DECLINED:
    '# Payment Account Declined! Submit a valid account and follow verification instructions. You may also contact your manager for more details.',
  USER_CONTRACT_CANCELED:
    '# Contract canceled: The contract for order was canceled by the {{role}}. {{reason}}.',
  'USER_CONTRACT_CANCELED[Please resubmit this order]': '# Please resubmit this order.',
  'USER_CONTRACT_CANCELED[Reason]': '# Reason: ',
  ADMIN_CONTRACT_CANCELED:
    '# Contract Canceled! Order **{{order_id}}** - **{{order_topic}}**  was canceled.',
  ORDER_EXPIRED:
    '# Your order **{{order_id}} - {{order_topic}}** expired. You may re-submit this order if you still need it.',
  PRIVATE_ORDER_REMINDER:
    'Your order - {{order_id}} is private. You may invite writers or switch this order in to open to get more bids.',
  CONTRACT_RESET_TO_CUSTOMER:
    '# Order **{{order_id}}** was reset back to the initial state. Any amount paid to the writer has been returned to the Order Balance.',
  NEW_FILE_TO_WRITER:
    '# New file(s) attached! {{user_role}} attached new file(s) to the order **{{order_id}} - {{order_topic}}**.',
  CONTRACT_RESET_TO:
    '# Order was reset back to the initial state. Any amount paid to the writer has been returned to the Order Balance.',
  CONTRACT_RESET:
    '# Order was reset back to the initial state. Any amount paid to the writer has been returned to Order Balance.',
  NEW_FILE:
    '# New file(s) have been attached! {{role_name}} attached the the new file(s) to the order.',
  RATE_WRITER: '# Rate your writer! Please rate your writer **{{nickname}}** in the order.',
  WRITER_INVITE:
    '# New Invite to the Order(s)! Customer {{customer_id}} invited you to bid for the order(s): **{{order_id}}**. Please check the order details and offer your price.',
  COMPENSATION_AND_CLOSED_FOR_ORDER:
    '# Contract completed! The customer has ended the contract for order **{{order_id}} - {{order_topic}}** and paid **{{percent}}%** of the order total.',
  COMPENSATION_FOR_ORDER:
    '# Payment Received! The customer has released **{{percent}}%** of the order payment.',
  AUTO_PAYMENT_RELEASE: '# Payment Reminder: Please release the payment for your order.',
  EXTEND_DEADLINE:
    '# Deadline Extended! Customer {{customer_id}} has extended the deadline for order **{{order_id}} - {{order_topic}}**. The new deadline is: {{order_deadline}}.',
  IN_PROGRESS_DESCRIPTION_COMMENT:
    '# New Comment from Customer: Customer **{{customer_id}}** added a new comment to order description.',
  BIDDING_ORDER_UPDATE: '# Check updates and confirm your bid.',
  WRITER_CANCELED_INVITATION:
    '# Writer **{{nickname}}** has canceled your invitation to bid for the order',
  APPLICATION_APPROVED: '# Application approved. You may start working on your first order.',
  BID_DECLINED: "# I've declined your bid from order **{{order_id}}**.",
  USER_ACCOUNT_UN_SUSPENDED: '# Account unsuspended. You can access all features now.',
  USER_ACCOUNT_SUSPENDED:
    '# Account Suspended! Your account at **{{site_name}}** was suspended because of a violation of our Terms and Conditions. Contact customer support for assistance.',
  NOT_APPROVED_BID:
    '# The customer has changed instructions for order **{{order_id}} - {{order_topic}}**. Check updates and confirm your bid',
  NOT_APPROVED_BID_: '# Check updates and confirm your bid.',
  ORDER_IS_LATE_: '# Please upload the final file **ASAP!**',
  PAYMENT_RELEASED_TO_ORDER:
    '# Payment released: A Payment of **{{amount}} ({{percent}})** was released to the writer for order.',
  BID_WAS_ACCEPTED:
    '# Bid Accepted! Your contract bid of **{{bid_total}}** for order **{{order_id}}** - **{{order_topic}}** has been accepted by the customer. Please start working ASAP!',
  NEW_FILE_TO_USER: '# New file(s) attached! {{user_role}} attached new file(s) to the order.',
  SUPPORT_ORDER_CANCELED:
    '# Order Canceled! Order **{{order_id}}** was canceled by {{user_role}} {{user_id}}. Reason: {{reason}}.',
  SUPPORT_ORDER_CANCELED_: '# was canceled by {{user_role}} {{user_id}}. Reason: **{{reason}}**.',
  PRIMARY_EMAIL_CHANGED: '# Writer {{user_id}} changed the primary email to **{{email}}**.',
  CHANGE_CANCEL_REASON: '# The user **{{user_id}}** has changed cancel reason for the order.',
  EDIT_REVIEW_BY_ADMIN:
    '# The user **{{user_nickname}}** has changed review for the order {{order_id}} from: {{value_old}}, {{comment_old}}, to: {{value_new}}, {{comment_new}}',
  EDIT_REVIEW_BY_ADMIN_:
    '# from: {{value_old}}, {{comment_old}}, to: {{value_new}}, {{comment_new}}',
  EXCLUDE_REVIEW_BY_ADMIN:
    '# The user **{{user_nickname}}** has {{flag}} review from writer statistic, order',
  NEW_GATEWAY_REASON_CREATED:
    "# New trx reason '{{reason}}' appear in the system, gateway '{{gateway_id}}'",
  USER_POSITIVE_BALANCE: '# User **{{user_id}}** locked with positive balance',
  REFUND_PENDING:
    '# Your refund request **{{refund_id}}** for **{{refund_amount}}** has been approved. The refund will be sent to the card that was used for the initial payment. It might take up to 10 days for your bank to process the refund.',
  REFUND_APPROVED:
    '# Refund Request Approved! The transaction for **{{amount}}** will be processed within 10 business days.',
  REFUND_DONE:
    '# Refund Request Approved! The transaction for **{{refund_amount}}** will be processed within 10 business days.',
  NEW_ORDER_AVAILABLE: '# New order available! We have received a new order **{{order_id}}**',
  NO_NOTIFICATIONS_P1: 'You don’t have any notifications',
  ORDER_IS_LATE:
    '# Order Late! You are late with order **{{order_id}}** - **{{order_topic}}**. Please upload the final file ASAP!',
  ORDER_IS_ALMOST_LATE:
    '# Order **{{order_id}}** - **{{order_topic}}** is due in less than an hour! Please upload the final file ASAP!',
  NO_NOTIFICATIONS_P2:
    'Place a writing, editing, or proofreading order to start getting notifications and updates.',
  UPDATE_ORDER_QUANTITY:
    '# Сustomer has updated the assignment size from: from **{{previous_value}}** **{{quantity_type}}** to **{{new_value}}** **{{quantity_type}}** in the order **{{order_id}}**',
  RECENT_ACTIVITY: 'Recent activity',
  READ_ALL: 'Mark all as read',
  OK_GOT_IT: 'Okay, Got it',
  INSTRUCTIONS: {
    p1: 'Notifications screen shows you all important updates.',
    p2: 'e.g. Order status, writer’s activity, account and system updates, transactions, etc.',
    p3: 'In order to close them, you can swipe the updates one by one or simply mark all of them as “read”. ',
  },
  FINE_WRITER_APPROVE_USER_NOTIFICATION_WITH_ORDER:
    '# You were fined. Amount: **{{fine_amount}}**!',
  FINE_WRITER_APPROVE_USER_NOTIFICATION_WITHOUT_ORDER:
    '# You were fined. Amount: **{{fine_amount}}**!',
  FINE_WRITER_CANCEL_USER_NOTIFICATION_WITH_ORDER:
    '# Your fine is canceled. Amount: **{{fine_amount}}**!',
  FINE_WRITER_CANCEL_USER_NOTIFICATION_WITHOUT_ORDER:
    '# Your fine is canceled. Amount: **{{fine_amount}}**!',
  WRITER_BIDS_LIMIT_REACHED:
    '# Bidding limit reached! You need to wait **{{bids_limit_hours}}** hours to restore bids.',
  WRITER_BIDS_LIMIT_UPDATED:
    '# Bidding limit for your account has been changed. Bidding limit changed from **{{bids_limit_number_old}}** bids to **{{bids_limit_number_new}}** bids.',
  WRITER_PROBATION_DISABLED: '# Probation period for your account has ended!',
  WRITER_PROBATION_ENABLED:
    '# Your account has been put on probation! Probation due on: **{{date_time}}**',
  EARLY_DRAFT_IS_ALMOST_LATE:
    '# Order **{{order_id}}**’s early draft is due in less than three hours!',
  EARLY_DRAFT_IS_LATE: '# Early draft is late! **{{order_id}}**’s early draft is now overdue.',
  MOVE_FILES_TO_REVISION_WR:
    'Customer **{{user_id}}** has requested a revision for order **{{order_id}}**.',
  MOVE_FILES_TO_REVISION_CX:
    '# The writer has started working on your revision for order **{{order_id}}**.',
} as const;
