export enum BankAccountTypeCode {
  BUSINESS_CHECKING = 'BUSCHECKING',
  BUSINESS_SAVINGS = 'BUSSAVINGS',
  CHECKING = 'CHECKING',
  PERSONAL_CHECKING = 'PERSONALCHECKING',
  PERSONAL_SAVINGS = 'PERSONALSAVINGS',
  SAVINGS = 'SAVINGS',
}

/** How a reimbursement is paid. */
export enum BankPaymentType {
  BANKING_ACCOUNT = 'BANKINGACCOUNT',
  PAPER_CHECK = 'PAPERCHECK',
}

export enum AccountStatus {
  ACTIVE = 'ACTIVE',
  INACTIVE = 'INACTIVE',
}

export enum PreferenceTypeCode {
  DIGITAL_WALLET = 'DIGWLT',
}

export enum PreferenceValueCode {
  OPT_IN = 'OPTIN',
  OPT_OUT = 'OPTOUT',
}

export enum PaymentNetwork {
  AMEX = 'AMEX',
  DINERS_CLUB = 'DinersClub',
  DISCOVER = 'DISCOVER',
  JCB = 'JCB',
  MASTER_CARD = 'MASTERCARD',
  UNION_PAY = 'UnionPay',
  VISA = 'VISA',
}

export enum CardType {
  CREDIT = 'CREDIT',
  DEBIT = 'DEBIT',
}

export enum TransactionType {
  PAYMENT = 'PAYMENT',
  REFUND = 'REFUND',
  RETURN = 'RETURN',
}

export enum PaymentSourceIdentifier {
  PAYMENT = 'DIGWEB',
}

export enum PaymentStatus {
  ACCEPTED = 'ACCEPTED',
  CANCELLED = 'CANCELLED',
  COMPLETED = 'COMPLETED',
  DECLINED = 'DECLINED',
  DUPLICATE = 'DUPLICATE',
  ECHOFAILED = 'ECHOFAILED',
  EDIACCEPTED = 'EDIACCEPTED',
  PAYMENTECHOFAILED = 'PAYMENTECHOFAILED',
  PENDING = 'PENDING',
  REJECTED = 'REJECTED',
  RETURNED = 'RETURNED',
  STAGED = 'STAGED',
  SUBMITTED = 'SUBMITTED',
}
