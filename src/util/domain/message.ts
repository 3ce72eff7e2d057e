import type { LocationAddress } from '@/util/location/types';
import type { NotificationType } from './lists';

/** A load that suits a posted truck. */
export type TruckAlertMessage = {
  id: string;
  type: NotificationType | string;
  time?: string;
  read: boolean;
  text?: string;
  senderCompanyName?: string;
  loadId?: string;
  /** Absent once the load is gone. */
  loadInfo?: { originAddress?: Partial<LocationAddress>; destinationAddress?: Partial<LocationAddress> };
};

export enum MessageType {
  Announcement = 'Announcement',
  Notice = 'Notice',
  ServiceRelated = 'ServiceRelated',
  Promotion = 'Promotion',
  Newsletter = 'Newsletter',
}

export enum MessageAction {
  delete = 'Deleted',
  deleteForever = 'DeletedForever',
  active = 'Active',
  read = 'Read',
}

/** A message of the service itself. */
export type InternalMessage = {
  guid: string;
  type: MessageType | string;
  subject?: string;
  sentOn?: string;
  read: boolean;
  /** HTML, written by somebody else. */
  content?: string;
};
