import { config } from '@/platform/config'

const sample = (category: 'dog' | 'cat', baseProductId: string, name: string, price: number) => ({
  category,
  baseProductId,
  imageUrl: `${config.CDN_BASE_URL}public/images/products/${baseProductId.replace(/\D/g, '')}.jpg`,
  name,
  price,
})

/** Samples: nothing recommends products for repeat delivery yet. */
export const recommendedProducts = [
  sample('dog', '7145098P', 'Fernhollow Adult Dry Dog Food Chicken & Rice 1.4kg', 13.49),
  sample('cat', '7126425P', 'Perchwood Sisal Cat Tree, Birch', 51),
  sample('dog', '7145769P', 'Fernhollow Puppy Dry Food Chicken & Rice 3kg', 22.99),
  sample('dog', '7145501P', 'Acorn & Antler Training Treats Chicken 225g', 2.49),
]
