import { twMerge } from 'tailwind-merge';
import { joinClasses } from './joinClasses';

test.each([
  [['text-content-primary', 'font-content-p-caption', 'text-[10px] leading-[12px] uppercase text-green-500']],
  [['text-content-primary', 'text-center', undefined, '']],
  [['text-content-primary', 'shrink text-center text-content-invert']],
  [['border border-grey-300 bg-white px-300', 'border-green-500 bg-green-500']],
  [
    [
      'border-2',
      'bg-white border-white',
      'active:bg-red-500 active:border-red-500',
      'bg-grey-100 border-transparent',
    ],
  ],
  [['py-100 px-250 rounded-[17px] min-h-[34px] gap-200', 'px-0', 'absolute right-300 bottom-300']],
  [['-my-[2px] items-center', 'w-[24px] h-[24px]', 'mt-200']],
  [['flex-row gap-200', 'flex-col gap-x-100']],
  [['text-[12px]', 'text-[10px]']],
  [['border-t border-grey-300', 'border-b-2 border-green-500']],
])('%j', (classes) => {
  expect(joinClasses(...classes)).toBe(twMerge(classes));
});
