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
  /** The number of SMS left for today. */
  remainingFreeSmsCount?: number | null;
}

export interface FreeSmsSendResult {
  templateId: number;
  smsText: string;
  smsSentCustomerCount: number;
  /** The number left for today, spelt as on the server. */
  ramainingSmsCount: number;
}
