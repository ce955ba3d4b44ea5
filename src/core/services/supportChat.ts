import { getParams } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { OUTSIDE_SERVICES } from '@/core/config';
import { errorToast } from '@/core/helpers/errorToast';
import { outsideClient } from './outsideClient';

type SupportChatUser = { firstName?: string; email?: string; phoneCountryCode: string; phone?: string };

const FAQ_OPTIONS = {
  filterBy: 'category',
  tags: 'retailer,b2b',
  categories: 'grid',
  /** Where the way to the support team is offered. */
  contactUs: 'screens,notHelpful',
};

const chat = outsideClient('supportChat');

/** The page of the support team that the app shows over its screens, null for none. */
let openPage: string | null = null;
let user = '';
const listeners = new Set<() => void>();

function show(page: string | null) {
  openPage = page;
  for (const listener of listeners) listener();
}

export const chatPage = {
  get: () => openPage,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  close: () => show(null),
};

function open(page: string, options: Record<string, string>) {
  const address = OUTSIDE_SERVICES.supportChat;
  if (address) show(`${address}/${page}?${getParams({ ...options, user })}`);
  else errorToast();
}

export function initiate() {
  // The retailer sees who answers and how soon, and may send pictures.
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

/** The answers to frequent questions. The title is the shop's name. */
export const launchFAQs = (title?: string | null) => open('faqs', { title: title || 'User', ...FAQ_OPTIONS });

/** The conversations with the support team. */
export const showMessage = () => open('conversations', { tags: 'retailer' });
