/** One chat's record. */
export interface CrmChat {
  id: number;
  order_id?: number | null;
  /** "CLOSED", or anything else for an open chat. */
  status: string;
  modify_date: string;
  order_file_exists?: boolean;
  files_config?: { can_upload_file: boolean; max_files_number_in_message: number };
  members?: CrmMember[];
  user_rate_info?: {
    rate?: number | null;
    can_update_rate?: boolean;
    allowed_reasons?: Record<string, { code: string; description: string }[]>;
  };
}

export interface CrmMember {
  id: number;
  nickname: string;
  role: string;
  avatar: string | null;
  is_online?: boolean;
}
