import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import { phoneWrite } from '@/features/member/profileWrite';
import {
  CreateMemberOtpDocument,
  CreateMemberOtpEmailDocument,
  GetMemberOtpDocument,
  GetMemberOtpEmailDocument,
  UpdatePhoneMemberDocument,
  ValidatePhoneNumberDocument,
  VerifyMemberOtpDocument,
  VerifyMemberOtpEmailDocument,
} from '@/graphql/generated/operations';

type Listener<Data = unknown> = ViewModelListener<Data>;

export const useGetOtpPhoneNumber = (listener: Listener) =>
  createGraphqlViewModel({ service: CreateMemberOtpDocument, listener });

export const useGetOtpEmail = (listener: Listener) =>
  createGraphqlViewModel({ service: CreateMemberOtpEmailDocument, listener });

export const useGetMemberOtpData = () => createGraphqlViewModel({ service: GetMemberOtpDocument });

export const useGetMemberOtpEmailData = () => createGraphqlViewModel({ service: GetMemberOtpEmailDocument });

export const useVerifyMemberPhoneOtp = (listener: Listener<{ isSuccess: boolean }>) =>
  createGraphqlViewModel({ service: VerifyMemberOtpDocument, listener });

export const useVerifyMemberEmailOtp = (listener: Listener<{ isSuccess: boolean }>) =>
  createGraphqlViewModel({ service: VerifyMemberOtpEmailDocument, listener });

export const useValidatePhoneNumber = (listener: Listener<{ success: boolean }>) =>
  createGraphqlViewModel({ service: ValidatePhoneNumberDocument, listener });

export const useUpdatePhoneNumber = (listener: Listener) =>
  createGraphqlViewModel({ service: UpdatePhoneMemberDocument, param: phoneWrite, listener });
