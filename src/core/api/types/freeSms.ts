/** A ready-made SMS. */
export interface FreeSmsTemplate {
  id: number;
  smsText: string | null;
  /** May hold HTML character references. */
  tag?: string | null;
}

export interface FreeSmsTemplates {
  count?: number;
  data?: FreeSmsTemplate[] | null;
  /** How many SMS the shop may still send today. */
  remainingFreeSmsCount?: number | null;
}

export interface FreeSmsSendResult {
  templateId: number;
  smsText: string;
  smsSentCustomerCount: number;
  /** How many are left for today. The server spells it so. */
  ramainingSmsCount: number;
}
