import { Career } from '@/core/enums/career';
import { getCareerFigureUrl } from '@/core/settings';

const careers = Object.values(Career).filter((id) => typeof id === 'number');

/** Addresses of the full figures behind a role's equipment, by career and gender. */
export const careerRenderImage: Partial<Record<number, Record<'男' | '女', string>>> =
  Object.fromEntries(
    careers.map((career) => [
      career,
      {
        男: getCareerFigureUrl(career, 'male'),
        女: getCareerFigureUrl(career, 'female'),
      },
    ]),
  );
