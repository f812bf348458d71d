export const offices = {
  accept: { ar: 'قبول', en: 'Accept' },
  accepted: { ar: 'مقبول', en: 'Accepted' },
  change_office_confirmation: { ar: 'تغيير مكتبك؟', en: 'Change your office?' },
  choose_office_hint: { ar: 'يمكنك تحريك الخريطة لاختيار الموقع', en: 'Drag the map to select a location' },
  choose_office_location: { ar: 'اختيار الموقع', en: 'Choose Location' },
  entity_name_required: { ar: 'الرجاء إدخال اسم الجهة', en: 'Entity name is required' },
  entity_type: { ar: 'نوع الجهة', en: 'Entity type' },
  establishment: { ar: 'منشأة', en: 'Establishment' },
  establishment_registry_no: { ar: 'رقم سجل المنشأة', en: 'Establishment registry number' },
  explanatory_points: { ar: 'نقاط توضيحية', en: 'Good to know' },
  iam_error: {
    ar: 'تعذر التحقق عبر النفاذ الوطني (أبشر)، الرجاء المحاولة مرة أخرى',
    en: 'IAM (Absher) Error',
  },
  join: { ar: 'انضمام', en: 'Join' },
  joining_office_accepted_confirmed: { ar: 'تمت إضافتك إلى المكتب', en: 'You have been added to the office' },
  joining_office_accepted_error: {
    ar: 'حدث خطأ. إذا لم يكتمل انضمامك، الرجاء التواصل مع مالك المكتب',
    en: "Something went wrong. If you haven't joined already, contact the office owner",
  },
  joining_office_from_chat: {
    ar: 'افتح الدعوة من رسالتها في المحادثات لتعرف أي مكتب يدعوك.',
    en: 'Open the invitation from its message in the chat to see which office invites you.',
  },
  joining_office_join: { ar: 'انضمام', en: 'Join' },
  joining_office_note_1: {
    ar: 'بعد تأكيد الانضمام، تصبح جميع إعلاناتك تحت حساب المكتب',
    en: 'When you confirm joining all your list will be under the office account',
  },
  joining_office_note_2: {
    ar: 'يتحول ملفك الشخصي إلى ملف المكتب',
    en: "Your profile will be changed to the offices' profile",
  },
  joining_office_note_3: {
    ar: 'يمكن لمالك المكتب الاطلاع على إحصائيات نشاطك، مثل المشاهدات والاتصالات',
    en: 'The office owner can see your activity statistics, such as views and calls',
  },
  joining_office_note_4: {
    ar: 'يمكن لمالك المكتب نقل إعلاناتك إلى مستخدم آخر وحذف حسابك.',
    en: 'The office owner can move your listing to another user and delete your account.',
  },
  joining_office_note_confirmation: {
    ar: 'استمرارك يعني موافقتك على جميع النقاط السابقة.',
    en: 'By continuing, you agree with all of the previous points.',
  },
  joining_office_title: { ar: 'الانضمام إلى مكتب', en: 'Joining an office' },
  leave_office_request: { ar: 'مغادرة المكتب', en: 'Leave the office' },
  leave_office_request_warning: {
    ar: 'مغادرة الحساب المشترك؟\n\n(تتطلب المغادرة موافقة مدير الحساب)',
    en: "Are you sure you want to leave the shared account?\n\n(Leaving requires the account manager's approval)",
  },
  office_agreement: {
    ar: 'أنا {{full_name}} هوية رقم {{id}} أتعهد أني أملك/مفوض على السجل التجاري رقم {{cert_id}} والمسؤول عنه',
    en: 'I {{full_name}} ID number {{id}} I own/authorized on the commercial register {{cert_id}}',
  },
  office_employee_removal_success: { ar: 'تم استبعاد المستخدم', en: 'User removed successfully' },
  office_employee_remove_from_chat: {
    ar: 'افتح طلب المغادرة من رسالته في المحادثات لتعرف من يريد المغادرة.',
    en: 'Open the request from its message in the chat to see who wants to leave.',
  },
  office_employee_remove_option_1: { ar: 'استبعاد المستخدم', en: 'Remove user' },
  office_employee_remove_option_2: {
    ar: 'استبعاد المستخدم مع نقل اعلاناته إلى حسابه',
    en: 'Remove user and move their listings to their account',
  },
  office_employee_remove_warning: {
    ar: 'استبعاد هذا المستخدم؟',
    en: 'Are you sure you want to remove this user?',
  },
  office_location: { ar: 'إضافة موقع للمكتب', en: 'Choose Office Location' },
  office_location_updated_successfully: {
    ar: 'تم تحديث موقع المكتب',
    en: 'Office location updated successfully',
  },
  office_verification_init_continue: { ar: 'استمرار', en: 'Continue' },
  office_verification_init_points_1: {
    ar: 'سجل تجاري بنشاط عقاري.',
    en: 'A commercial registry with real estate activity.',
  },
  office_verification_init_points_2: {
    ar: 'توثيق الحساب عبر النفاذ الوطني (أبشر).',
    en: 'Account verification through IAM (Absher).',
  },
  office_verification_init_points_3: {
    ar: 'يتغير اسم الحساب إلى الاسم المسجل في السجل التجاري.',
    en: 'The account name will be changed to the name in the commercial register.',
  },
  office_verification_init_title: { ar: 'تتطلب هذه الخدمة', en: 'This service requires' },
  office_verification_pending: { ar: 'جارٍ التوثيق', en: 'Verification In Process' },
  offices: { ar: 'المكاتب', en: 'Offices' },
  reject: { ar: 'رفض', en: 'Reject' },
  remove: { ar: 'إزالة', en: 'Remove' },
  select_location_inside_saudi: {
    ar: 'الرجاء اختيار موقع داخل المملكة العربية السعودية',
    en: 'Please select location inside Saudi Arabia',
  },
  technical_support: { ar: 'الدعم الفني', en: 'customer support' },
  unknown_error: { ar: 'حدث خطأ غير متوقع، الرجاء المحاولة مرة أخرى', en: 'unknown error' },
  unverified_office: { ar: 'مكتب غير موثق', en: 'Unverified office' },
  upload_office_license: { ar: 'الرجاء إرفاق رخصة المكتب', en: 'Please upload your office license' },
  verify_office_certificate: { ar: 'رقم السجل التجاري', en: 'Commercial Registration No' },
  verify_office_certificate_placeholder: {
    ar: 'أدخل رقم السجل المكون من 10 أرقام',
    en: 'Please enter 10 digits certificate ID',
  },
  verify_office_error_certificate: {
    ar: 'رقم السجل التجاري غير صحيح',
    en: 'Please enter correct commercial registration no',
  },
  verify_office_error_iam: {
    ar: 'الحساب غير موثق عبر النفاذ الوطني (أبشر)، الرجاء توثيق حسابك ثم المحاولة مرة أخرى',
    en: "Account isn't verified throw IAM (Absher) please try again",
  },
};
