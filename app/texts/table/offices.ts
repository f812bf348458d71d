export const offices = {
  accept: { ar: 'قبول', en: 'Accept' },
  accepted: { ar: 'مقبول', en: 'Accepted' },
  change_office_confirmation: { ar: 'هل تريد تغيير المكتب؟', en: 'Do you want to change your office?' },
  choose_office_hint: { ar: 'حرك الخريطة لاختيار الموقع', en: 'Drag the map to select a location' },
  choose_office_location: { ar: 'اختر الموقع', en: 'Choose Location' },
  entity_name_required: { ar: 'الرجاء إدخال اسم الجهة', en: 'Entity name is required' },
  entity_type: { ar: 'نوع الجهة', en: 'Entity type' },
  establishment: { ar: 'منشأة', en: 'Establishment' },
  establishment_registry_no: { ar: 'رقم سجل المنشأة', en: 'Establishment registry number' },
  explanatory_points: { ar: 'نقاط توضيحية', en: 'Explanatory points' },
  iam_error: { ar: 'خطأ في النفاذ الوطني (أبشر)', en: 'IAM (Absher) Error' },
  join: { ar: 'انضمام', en: 'Join' },
  joining_office_accepted_confirmed: { ar: 'تمت إضافتك إلى المكتب', en: 'You have been added to the office' },
  joining_office_accepted_error: {
    ar: 'حدث خطأ، إذا لم تكن منضماً مسبقاً فالرجاء التواصل مع مالك المكتب',
    en: 'An error occurred. If you have not joined already, please contact the office owner',
  },
  joining_office_join: { ar: 'انضمام', en: 'Join' },
  joining_office_note_1: {
    ar: 'عند تأكيد الانضمام ستكون جميع إعلاناتك تحت حساب المكتب',
    en: 'When you confirm joining all your list will be under the office account',
  },
  joining_office_note_2: {
    ar: 'سيتم تغيير ملفك الشخصي إلى ملف المكتب',
    en: "Your profile will be changed to the offices' profile",
  },
  joining_office_note_3: {
    ar: 'يستطيع مالك المكتب الاطلاع على إحصائيات نشاطك: المشاهدات والاتصالات وغيرها',
    en: 'The office owner can see the statistics of your activity: views, calls and more',
  },
  joining_office_note_4: {
    ar: 'يستطيع مالك المكتب نقل إعلاناتك إلى مستخدم آخر وحذف حسابك.',
    en: 'The office owner can move your listing to another user and delete your account.',
  },
  joining_office_note_confirmation: {
    ar: 'بالاستمرار، فإنك توافق على جميع النقاط السابقة.',
    en: 'By continuing, you agree with all of the previous points.',
  },
  joining_office_title: { ar: 'الانضمام إلى مكتب', en: 'Joining an office' },
  leave_office_request: { ar: 'مغادرة المكتب', en: 'Leave the office' },
  leave_office_request_warning: {
    ar: 'هل تريد مغادرة الحساب المشترك؟',
    en: 'Are you sure you want to leave the shared account?',
  },
  office_agreement: {
    ar: 'أنا {{full_name}} هوية رقم {{id}} أتعهد أني أملك/مفوض على السجل التجاري رقم {{cert_id}} والمسؤول عنه',
    en: 'I {{full_name}} ID number {{id}} I own/authorized on the commercial register {{cert_id}}',
  },
  office_employee_removal_success: { ar: 'تمت إزالة المستخدم بنجاح', en: 'User removed successfully' },
  office_employee_remove_option_1: { ar: 'استبعاد المستخدم', en: 'Remove user' },
  office_employee_remove_option_2: {
    ar: 'استبعاد المستخدم مع نقل اعلاناته إلى حسابه',
    en: 'Remove user and move their listings to their account',
  },
  office_employee_remove_warning: {
    ar: 'هل تريد استبعاد هذا المستخدم؟',
    en: 'Are you sure you want to remove this user?',
  },
  office_location: { ar: 'إضافة موقع للمكتب', en: 'Choose Office Location' },
  office_location_updated_successfully: {
    ar: 'تم تحديث موقع المكتب بنجاح',
    en: 'Office location updated successfully',
  },
  office_verification_init_continue: { ar: 'استمرار', en: 'Continue' },
  office_verification_init_points_1: {
    ar: 'سجل تجاري بنشاط عقاري.',
    en: 'A commercial registry with real estate activity.',
  },
  office_verification_init_points_2: {
    ar: 'توثيق الحساب عن طريق النفاذ الوطني (أبشر).',
    en: 'Account verification through IAM (Absher).',
  },
  office_verification_init_points_3: {
    ar: 'سيتم تغيير اسم الحساب إلى الاسم الموجود في السجل التجاري.',
    en: 'The account name will be changed to the name in the commercial register.',
  },
  office_verification_init_title: { ar: 'تتطلب هذه الخدمة', en: 'This service requires' },
  office_verification_pending: { ar: 'جاري التوثيق', en: 'Verification In Process' },
  offices: { ar: 'المكاتب', en: 'Offices' },
  reject: { ar: 'رفض', en: 'Reject' },
  remove: { ar: 'إزالة', en: 'Remove' },
  select_location_inside_saudi: {
    ar: 'الرجاء اختيار موقع داخل المملكة العربية السعودية',
    en: 'Please select location inside Saudi Arabia',
  },
  technical_support: { ar: 'الدعم الفني', en: 'customer support' },
  unknown_error: { ar: 'خطأ غير معروف', en: 'unknown error' },
  unverified_office: { ar: 'مكتب غير موثق', en: 'Unverified office' },
  upload_office_license: { ar: 'الرجاء إرفاق رخصة المكتب', en: 'Please upload your office license' },
  verify_office_certificate: { ar: 'رقم السجل التجاري', en: 'Commercial Registration No' },
  verify_office_certificate_placeholder: {
    ar: 'الرجاء إدخال رقم السجل المكون من 10 أرقام',
    en: 'Please enter 10 digits certificate ID',
  },
  verify_office_error_certificate: {
    ar: 'الرجاء إدخال رقم السجل التجاري بشكل صحيح',
    en: 'Please enter correct commercial registration no',
  },
  verify_office_error_iam: {
    ar: 'الحساب غير موثق عن طريق النفاذ الوطني (أبشر)، الرجاء المحاولة مرة أخرى',
    en: "Account isn't verified throw IAM (Absher) please try again",
  },
};
