import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { setEnvironment } from './appSlice';

/** What was ordered. It lies on the device, so it doesn't say for whom. */
export interface OrderedStay {
  hotelId: string;
  /** "yyyy-MM-dd". */
  checkIn: string;
  checkOut: string;
  roomType: string;
  ratePlan: string;
  rooms: number;
  /** Adults and children. */
  party: string;
  /** Tells one guest from another, and names nobody. */
  guest: number;
  /** The change that adds these rooms to another one. Missing in an order. */
  wish?: string;
}

export interface OrderedRooms {
  stay: OrderedStay;
  /** The member's stays before it was sent; one of them may look just like it. */
  knownNumbers: string[];
}

/** An order that may have booked rooms, or has booked them without its guest having read so. */
export interface OpenOrder extends OrderedRooms {
  /** The service answers an id a second time as it did the first. Empty once the next try is a new order. */
  id: string;
  /** Fingerprints of address, e-mail, telephone, requests and card: they show what was corrected, and say none of it. */
  details?: number[];
  /** The confirmation numbers of its rooms, once they are booked. */
  numbers?: string[];
  isHold: boolean;
  /** No try seems to have booked anything. Missing while one is on its way, for the app may end then. */
  isUntouched?: boolean;
  /** "yyyy-MM-dd". */
  sentOn: string;
}

/** A change of a stay that was neither made nor refused, as far as anybody knows. */
export interface OpenChange {
  /** Which stay, and what is to become of it. Names nobody. */
  wish: string;
  /** The service answers an id a second time as it did the first. Empty once the next try is a new change. */
  id: string;
  /** A try got no answer, or is on its way. */
  isLost: boolean;
  /** "yyyy-MM-dd". */
  sentOn: string;
  /** The rooms that it adds to the changed one, if any. */
  added?: OrderedRooms;
}

/** The paid subscription that goes with an order. It ends with a sign-out, so it may say for whom. */
export interface OrderedSubscription {
  memberNumber: string;
  orderId: string;
  orderedAt: number;
  /** The order is booked. Until then it counts for no more than the order. */
  isBought: boolean;
}

interface OrdersState {
  open: OpenOrder[];
  changes: OpenChange[];
  /** The last rooms that were booked on this phone. The service may list one late: it would then pass for that of the next order. */
  bookedNumbers: string[];
  /** The last ones that were canceled on this phone. The answer to an earlier try may still name them. */
  canceledNumbers: string[];
  /** The last one. The service may name it late in the member's profile. */
  subscription: OrderedSubscription | null;
}

const KEPT_NUMBERS = 50;

const initialState: OrdersState = { open: [], changes: [], bookedNumbers: [], canceledNumbers: [], subscription: null };

/** Written to the device before an order or a change leaves: the phone may end the app while it waits for the answer. */
export const ordersSlice = createSlice({
  name: 'orders',
  initialState,
  reducers: {
    setOpenOrders(state, { payload }: PayloadAction<OpenOrder[]>) {
      state.open = payload;
    },
    setOpenChanges(state, { payload }: PayloadAction<OpenChange[]>) {
      state.changes = payload;
    },
    noteBooked(state, { payload }: PayloadAction<string[]>) {
      state.bookedNumbers = [...new Set([...state.bookedNumbers, ...payload])].slice(-KEPT_NUMBERS);
    },
    noteCanceled(state, { payload }: PayloadAction<string>) {
      state.canceledNumbers = [...state.canceledNumbers, payload].slice(-KEPT_NUMBERS);
    },
    setSubscription(state, { payload }: PayloadAction<OrderedSubscription | null>) {
      state.subscription = payload;
    },
    /** With the id of an order that is booked. */
    noteBought({ subscription }, { payload }: PayloadAction<string>) {
      if (subscription && subscription.orderId === payload) subscription.isBought = true;
    },
  },
  // Another environment has booked nothing.
  extraReducers: (builder) => builder.addCase(setEnvironment, () => initialState),
  selectors: {
    selectOpenOrders: (state) => state.open,
    selectOpenChanges: (state) => state.changes,
    selectBookedNumbers: (state) => state.bookedNumbers,
    selectCanceledNumbers: (state) => state.canceledNumbers,
    selectSubscription: (state) => state.subscription,
  },
});

export const { setOpenOrders, setOpenChanges, noteBooked, noteCanceled, setSubscription, noteBought } =
  ordersSlice.actions;
export const { selectOpenOrders, selectOpenChanges, selectBookedNumbers, selectCanceledNumbers, selectSubscription } =
  ordersSlice.selectors;
