export const media = {
  'phone-screen': '(min-width: 480px)',
  'phone-screen-landscape': '(min-width: 576px)',
  'tablet-screen': '(min-width: 768px)',
  'laptop-screen': '(min-width: 992px)',
  'desktop-screen': '(min-width: 1200px)',
  'below-phone-screen': '(max-width: 479px)',
  'below-phone-screen-landscape': '(max-width: 575px)',
  'below-tablet-screen': '(max-width: 767px)',
  'below-laptop-screen': '(max-width: 991px)',
  'below-desktop-screen': '(max-width: 1199px)',
};
