import { getParams } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { OUTSIDE_SERVICES } from '@/core/config';
import { errorToast } from '@/core/helpers/errorToast';
import { signal } from '@/core/helpers/signal';
import { outsideClient } from './outsideClient';

type SupportChatUser = { firstName?: string; email?: string; phoneCountryCode: string; phone?: string };

const FAQ_OPTIONS = {
  filterBy: 'category',
  tags: 'retailer,b2b',
  categories: 'grid',
  /** Where the chat shows its contact button. */
  contactUs: 'screens,notHelpful',
};

const chat = outsideClient('supportChat');

/** The chat page that is open over the app's screens, or null. */
let openPage: string | null = null;
let user = '';
const pageChanged = signal();

function show(page: string | null) {
  openPage = page;
  pageChanged.tell();
}

export const chatPage = {
  get: () => openPage,
  subscribe: pageChanged.listen,
  close: () => show(null),
};

function open(page: string, options: Record<string, string>) {
  const address = OUTSIDE_SERVICES.supportChat;
  if (address) show(`${address}/${page}?${getParams({ ...options, user })}`);
  else errorToast();
}

export function initiate() {
  // Shows who answers and how soon, and allows pictures.
  chat.report('start', undefined, {
    features: ['team member', 'camera pictures', 'gallery pictures', 'response time'],
  });
}

export function identifyUser(code: string | number) {
  user = String(code);
  chat.setUser(user);
  chat.report('identify');
}

export function updateUser({ code, displayName, email, phoneNumber, assignedRam }: Profile) {
  user = String(code);
  chat.setUser(user);
  const phone = phoneNumber === undefined || phoneNumber === null ? undefined : String(phoneNumber);
  const details: SupportChatUser = {
    firstName: displayName ?? undefined,
    email: email ?? undefined,
    phoneCountryCode: '+91',
    phone,
  };
  chat.report('user', undefined, details);
  chat.report('properties', undefined, { epcode: code, assignedRam });
}

export function resetUser() {
  chat.report('reset');
  chat.setUser(undefined);
  user = '';
  show(null);
}

/** Opens the answers to frequent questions. The title is the shop's name. */
export const launchFAQs = (title?: string | null) => open('faqs', { title: title || 'User', ...FAQ_OPTIONS });

/** Opens the conversations with the support team. */
export const showMessage = () => open('conversations', { tags: 'retailer' });
