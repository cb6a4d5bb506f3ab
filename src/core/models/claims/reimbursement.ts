/** As the back end sends it. */
export enum ElectronicFundTransferStatusCode {
  B = 'B',
  N = 'N',
  P = 'P',
  Y = 'Y',
}

export enum ElectronicFundTransferCode {
  B = 'B',
  NO = 'N',
  PENDING = 'P',
  YES = 'Y',
}

export const electronicFundTransferCodeAsRecord: Readonly<Partial<Record<string, ElectronicFundTransferCode>>> = {
  [ElectronicFundTransferStatusCode.B]: ElectronicFundTransferCode.B,
  [ElectronicFundTransferStatusCode.N]: ElectronicFundTransferCode.NO,
  [ElectronicFundTransferStatusCode.P]: ElectronicFundTransferCode.PENDING,
  [ElectronicFundTransferStatusCode.Y]: ElectronicFundTransferCode.YES,
};

export enum PaymentMethodActions {
  CREATE = 'CREATE',
  DELETE = 'DELETE',
  MODIFY = 'MODIFY',
}

export enum BankErrorCode {
  COURTESY_LINK = '2002',
  GENERIC = '2001',
}
