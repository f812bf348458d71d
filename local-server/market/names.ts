import type { Random } from '../random';

const men =
  'محمد عبدالله فهد سعد خالد سلطان ناصر عبدالرحمن تركي بندر ماجد فيصل يوسف إبراهيم علي أحمد سلمان نواف مشعل راشد'.split(
    ' ',
  );
const women = 'نورة سارة هند ريم لطيفة منيرة العنود أمل مها جواهر'.split(' ');
const families =
  'العتيبي القحطاني الغامدي الزهراني الشهري الدوسري الحربي المطيري الشمري العنزي السبيعي البقمي الأحمدي الجهني الرشيدي المالكي الخالدي التميمي العمري الحازمي'.split(
    ' ',
  );
const offices =
  'ركن الدار|بيت النخبة|واحة السكن|دروب العمران|أركان الشمال|مفتاح المدينة|ظلال النخيل|أفق المساكن|نبض الحي|سماء الديار|مرسى الأملاك|قمة البناء'.split(
    '|',
  );

export const createPersonName = (random: Random) =>
  `${random.pick(random.chance(0.8) ? men : women)} ${random.pick(families)}`;
export function createOfficeName(random: Random) {
  const kind = random.pick(['مكتب', 'شركة', 'مؤسسة']);
  return `${kind} ${random.pick(offices)} ${kind === 'مكتب' ? 'العقاري' : 'العقارية'}`;
}
