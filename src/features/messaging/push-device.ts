export interface PushPermission {
  /** "undetermined" before the person has decided; "unavailable" where push is not to be had. */
  status: 'granted' | 'denied' | 'undetermined' | 'unavailable';
  /** Whether the phone will still show its question. */
  canAskAgain: boolean;
}

/** The person whose conversation is on screen. */
let openThread: number | null = null;

export const setOpenThread = (contactId: number | null) => void (openThread = contactId);

export const isOpenThread = (contactId?: number) => openThread !== null && contactId === openThread;
