import type { MemberProfile } from '@/auth/member/memberProfile';
import type { ProfileUpdate } from '@/auth/member/useUpdateMemberProfile';
import { checkPhoneCode, sendPhoneCode } from '@/auth/phoneVerification/phoneCodes';
import { asMember, sendAsMember } from '@/auth/session/asMember';
import { getFate } from '@/services/http/getFate';
import type { ValidateOtpRequest } from '@/services/member/phoneVerification';
import type { UpdateMemberProfileRequest } from '@/services/member/types';
import { setPhoneToOptOut } from '@/store/slices/loyaltySlice';
import { store } from '@/store/store';

import { toE164 } from '../../shared/phone/phoneFields';
import type { PhoneChangeData, SaveOrder } from '../form/buildSavePayload';
import { toProfileForm } from '../form/profileForm';

export type ProfileSaveState =
  | 'idle'
  /** The identity provider's page is open. */
  | 'fetching_mfa'
  | 'sending_otp'
  | 'awaiting_otp'
  | 'validating_otp'
  | 'updating_profile';

interface SaveTools {
  memberIdentifier: string;
  oktaIdentifier: string;
  setState: (state: ProfileSaveState) => void;
  /** Both give nothing when the member gives up. */
  fetchMFAToken: (onFailure: (failure: unknown) => void) => Promise<string | null>;
  askForCode: () => Promise<string | undefined>;
  readProfile: () => Promise<MemberProfile>;
  /** Gives what was sent. */
  updateProfile: (update: ProfileUpdate) => Promise<UpdateMemberProfileRequest>;
}

/** Of the profile that the screen shows, or of one that has come since. */
export type BuildSaveOrder = (profile?: MemberProfile) => SaveOrder;

export interface SaveOutcome {
  isPhoneSaved: boolean;
  isProfileSaved: boolean;
  failure?: unknown;
}

/** Nothing when the member gives up. */
const proveMember = ({ fetchMFAToken }: SaveTools) =>
  new Promise<string | null>((resolve, reject) => {
    void fetchMFAToken(reject).then(resolve);
  });

const hasPhone = (profile: MemberProfile, { phoneNumber, typeCode }: PhoneChangeData): boolean =>
  toE164(toProfileForm(profile)) === phoneNumber && profile.firstPhone?.typeCode === typeCode;

/** Stores the number if the code is right. What must follow is remembered first: answers get lost, and apps are closed. */
async function storePhone(
  request: ValidateOtpRequest,
  mustOptOut: boolean,
  isStored: () => Promise<boolean>,
): Promise<void> {
  const { phoneToOptOut } = store.getState().loyalty;
  if (mustOptOut) store.dispatch(setPhoneToOptOut(request.phoneNumber));
  try {
    await sendAsMember(request.memberIdentifier, () => checkPhoneCode(request), isStored);
  } catch (failure) {
    if (getFate(failure) !== 'unknown') store.dispatch(setPhoneToOptOut(phoneToOptOut));
    throw failure;
  }
}

/**
 * Has a code sent to the new number, and asks for it. Gives all that was to be saved by then, or nothing when the member
 * gives up.
 */
async function changePhone(
  typed: PhoneChangeData,
  buildOrder: BuildSaveOrder,
  tools: SaveTools,
): Promise<SaveOrder | undefined> {
  const { memberIdentifier, oktaIdentifier } = tools;
  tools.setState('fetching_mfa');
  const mfaToken = await asMember(memberIdentifier, () => proveMember(tools));
  if (!mfaToken) return undefined;

  tools.setState('sending_otp');
  const order = buildOrder(await tools.readProfile());
  const phone = order.phoneChangeData ?? typed;
  const oobCode = await asMember(memberIdentifier, () => sendPhoneCode(phone.phoneNumber, 'sms', mfaToken));

  tools.setState('awaiting_otp');
  const bindingCode = await asMember(memberIdentifier, tools.askForCode);
  if (!bindingCode) return undefined;

  tools.setState('validating_otp');
  const proof = { oobCode, bindingCode, mfaToken, flow: 'updateMfa', memberIdentifier, oktaIdentifier } as const;
  const isStored = async () => hasPhone(await tools.readProfile(), phone);
  await storePhone({ ...proof, ...phone }, order.payload.updatePreferences, isStored);
  return order;
}

/** The number first, then the rest: so a wrong code changes nothing. Never fails: the outcome says what was saved. */
export async function runSave(buildOrder: BuildSaveOrder, tools: SaveTools): Promise<SaveOutcome> {
  const outcome: SaveOutcome = { isPhoneSaved: false, isProfileSaved: false };
  try {
    const { payload, phoneChangeData } = buildOrder();
    if (!payload.memberIdentifier) throw new Error('Profile account number is missing');
    if (phoneChangeData) {
      const order = await changePhone(phoneChangeData, buildOrder, tools);
      outcome.isPhoneSaved = order !== undefined;
      if (!order?.hasProfileChanges) return outcome;
    }
    tools.setState('updating_profile');
    const { updatePreferences } = await tools.updateProfile({
      memberNumber: tools.memberIdentifier,
      getRequest: (latest) => buildOrder(latest).payload,
      isDone: (latest) => !buildOrder(latest).hasProfileChanges,
    });
    outcome.isProfileSaved = true;
    if (updatePreferences) store.dispatch(setPhoneToOptOut(''));
  } catch (failure) {
    outcome.failure = failure;
  }
  return outcome;
}
