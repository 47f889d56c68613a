import type { TabRecord } from '@/components/FloatingTabBar';

const home = {
  name: 'index',
  titleKey: 'navigation.tabs.home',
  icon: 'home-smile-linear',
  activeIcon: 'home-smile-bold',
} as const;

const chats = {
  name: 'messages',
  titleKey: 'navigation.tabs.chats',
  icon: 'chat-round-line-linear',
  activeIcon: 'chat-round-line-bold',
} as const;

/** Left to right; the shell opens on the first. */
export const WORKER_TABS: readonly TabRecord[] = [
  home,
  {
    name: 'discover',
    titleKey: 'navigation.tabs.jobs',
    icon: 'magnifer-linear',
    activeIcon: 'magnifer-bold',
  },
  {
    name: 'activity',
    titleKey: 'navigation.tabs.apps',
    icon: 'clipboard-list-linear',
    activeIcon: 'clipboard-list-bold',
  },
  chats,
  {
    name: 'profile',
    titleKey: 'navigation.tabs.profile',
    icon: 'user-circle-linear',
    activeIcon: 'user-circle-bold',
  },
];

export const EMPLOYER_TABS: readonly TabRecord[] = [
  home,
  {
    name: 'find-talent',
    titleKey: 'navigation.tabs.talent',
    icon: 'users-group-rounded-linear',
    activeIcon: 'users-group-rounded-bold',
  },
  {
    name: 'activity',
    titleKey: 'navigation.tabs.activity',
    icon: 'clipboard-list-linear',
    activeIcon: 'clipboard-list-bold',
  },
  chats,
  {
    name: 'account',
    titleKey: 'navigation.tabs.account',
    icon: 'user-circle-linear',
    activeIcon: 'user-circle-bold',
  },
];
