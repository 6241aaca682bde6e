/** One enquiry on a listing. "1" in a contact flag means yes. */
export interface Lead {
  lead_id: string | number;
  listing_id: string | number;
  listing_uuid: string;
  listing_title: string;
  /** Empty or "Not Found" when the listing has no picture. */
  image_url: string;
  user_first_name: string;
  user_last_name: string;
  user_email: string;
  user_phone: string;
  user_unique_id: string;
  date_sent: string;
  car_make: string;
  car_make_ar: string;
  car_model: string;
  car_model_ar: string;
  year: number;
  kilometers: number | string;
  listing_price: number | string;
  is_phone_lead: string;
  is_sms_lead: string;
  is_whatsapp_lead: string;
}

export interface LeadHit {
  _id: string;
  _source: Lead;
}
