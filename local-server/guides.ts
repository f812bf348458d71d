import { MARGIN, PAGE_HEIGHT, PAGE_WIDTH, renderPdfPage } from './brochure';
import { createPdfFromPictures } from './pdf';
import { type Label, measureLabelBottom } from './pictures/labels';

type Section = [title: string, text: string];
interface Text {
  title: string;
  sections: Section[];
}
type Texts = Record<'ar' | 'en', Text>;

const guides: Record<string, Texts> = {
  'FAQ.pdf': {
    ar: {
      title: 'دليل الاستخدام',
      sections: [
        [
          'البحث عن عقار',
          'حرّك الخريطة إلى الحي المطلوب، ثم حدد الفئة والسعر والمساحة من خيارات البحث. يفتح الضغط على السعر صفحة الإعلان.',
        ],
        [
          'المفضلة والتنبيهات',
          'اضغط على القلب لحفظ الإعلان في المفضلة. وإذا لم تجد ما يناسبك، أضف طلب بحث لتصلك العروض المطابقة.',
        ],
        [
          'إضافة إعلان',
          'اضغط على زر الإضافة وأدخل رقم ترخيص الإعلان الصادر من الهيئة العامة للعقار، ثم أكمل التفاصيل والصور.',
        ],
        [
          'التواصل مع المعلن',
          'اتصل أو أرسل رسالة من صفحة الإعلان. عاين العقار قبل تحويل أي مبلغ، ولا تشارك رموز التحقق مع أي شخص.',
        ],
        [
          'توثيق الحساب',
          'وثّق هويتك عبر النفاذ الوطني من صفحة حسابك. يلزم التوثيق لإضافة الإعلانات وحجز الوحدات في بعض المشاريع.',
        ],
      ],
    },
    en: {
      title: 'User Guide',
      sections: [
        [
          'Find a property',
          'Move the map to the district you want, then set the category, price and area in the search options. Press a price to open its listing.',
        ],
        [
          'Favorites and alerts',
          'Press the heart to keep a listing in your favorites. If nothing suits you, add a search request and get matching offers.',
        ],
        [
          'Add a listing',
          'Press the add button and enter the ad license number from the Real Estate General Authority, then complete the details and photos.',
        ],
        [
          'Contact the advertiser',
          'Call or send a message from the listing. Visit the property before you transfer any money, and never share a verification code.',
        ],
        [
          'Verify your account',
          'Verify your identity through the national sign-in from your account page. You need it to add listings and to reserve units in some projects.',
        ],
      ],
    },
  },
  'TARVIK_Services.pdf': {
    ar: {
      title: 'دليل الخدمات',
      sections: [
        [
          'ترقية الإعلان',
          'يظهر إعلانك لعدد أكبر من الباحثين لمدة 3 أيام أو أسبوع أو شهر، وتتابع مشاهداته من صفحته.',
        ],
        [
          'التصوير والجولات الافتراضية',
          'يصور مصور محترف عقارك، أو يعد جولة يتنقل فيها المشتري بين الغرف من جواله.',
        ],
        ['عقود الإيجار', 'نوثق العقد السكني خلال يوم عمل والعقد التجاري خلال يومي عمل عبر منصة إيجار.'],
        ['إفراغ العقار', 'ننقل الملكية إلى المشتري نيابة عنك، من مراجعة الصك إلى إصدار الصك الجديد.'],
        ['التمويل العقاري', 'احسب القسط الشهري المناسب لدخلك، وأرسل طلبك إلى جهة التمويل من صفحة الإعلان.'],
      ],
    },
    en: {
      title: 'Services Manual',
      sections: [
        [
          'Promote a listing',
          'More people see your listing for 3 days, a week or a month, and you can follow its views on its page.',
        ],
        [
          'Photography and virtual tours',
          'A professional photographer takes pictures of your property, or prepares a tour that buyers can walk through on their phones.',
        ],
        [
          'Rental contracts',
          'We register residential contracts within one working day and commercial contracts within two, through the Ejar platform.',
        ],
        [
          'Listing titling',
          'We transfer the property to the buyer for you, from checking the deed to issuing the new one.',
        ],
        [
          'Mortgages',
          'Calculate the monthly installment that suits your income, and apply for financing from the listing.',
        ],
      ],
    },
  },
  'CRM.pdf': {
    ar: {
      title: 'دليل إدارة العملاء',
      sections: [
        ['إضافة عميل', 'أدخل رقم جوال العميل واسمه وما يبحث عنه. ومن يتصل بك من إعلانك يُضاف إلى عملائك.'],
        ['تسجيل التحديثات', 'بعد كل مكالمة أو زيارة، اكتب ما حدث والخطوة التالية، وأرفق صورة عند الحاجة.'],
        ['الأولوية والتذكير', 'حدد أولوية كل طلب ووقت التذكير به، وتظهر لك مهام اليوم في التقويم.'],
        ['الأرشفة', 'أرشف العميل بعد إتمام الصفقة. يبقى سجله محفوظًا بين العملاء المؤرشفين.'],
      ],
    },
    en: {
      title: 'CRM Guide',
      sections: [
        [
          'Add a client',
          "Enter the client's mobile number, name and what they are looking for. People who call about your listings are added to your clients.",
        ],
        [
          'Record updates',
          'After each call or visit, write what happened and the next step, and attach a photo if you need one.',
        ],
        [
          'Priorities and reminders',
          "Set the priority of each request and when to be reminded of it. The calendar shows today's tasks.",
        ],
        [
          'Archive',
          'Archive a client once the deal is done. Their record is kept among the archived clients.',
        ],
      ],
    },
  },
  'vat.pdf': {
    ar: {
      title: 'شهادة تسجيل ضريبية',
      sections: [
        ['المكلّف', 'شركة ترفيك العقارية – بيانات تجريبية'],
        ['الرقم الضريبي', '300000000000003'],
        ['نسبة ضريبة القيمة المضافة', '15%'],
      ],
    },
    en: {
      title: 'VAT Certificate',
      sections: [
        ['Taxpayer', 'Tarvik Real Estate Company – sample data'],
        ['VAT number', '300000000000003'],
        ['VAT rate', '15%'],
      ],
    },
  },
};

async function renderGuidePage({ title, sections }: Text, align: 'right' | 'left') {
  const x = align === 'right' ? PAGE_WIDTH - MARGIN : MARGIN;
  const labels: Label[] = [{ text: title, x, y: 150, size: 72, weight: 'bold', align }];
  let y = 300;
  for (const [name, text] of sections) {
    const article: Label = { text, x, y: y + 50, size: 30, align, width: PAGE_WIDTH - 2 * MARGIN };
    labels.push({ text: name, x, y, size: 46, weight: 'bold', color: '#1d3f5c', align }, article);
    y = (await measureLabelBottom(article)) + 75;
  }
  return renderPdfPage('#ffffff', [], labels);
}

/** Creates a PDF with an Arabic page and an English page. */
export const createBilingualPdf = async ({ ar, en }: Texts) =>
  createPdfFromPictures(
    await Promise.all([renderGuidePage(ar, 'right'), renderGuidePage(en, 'left')]),
    PAGE_WIDTH,
    PAGE_HEIGHT,
  );

const guidePdfs = new Map<string, ReturnType<typeof createBilingualPdf>>();

/** Returns the PDF guide with this file name, or undefined. */
export function createGuidePdf(path: string) {
  const name = path.replace(/^.*\//, '');
  const guide = guides[name];
  if (!guide) return undefined;
  const document = guidePdfs.get(name) ?? createBilingualPdf(guide);
  guidePdfs.set(name, document);
  return document;
}
