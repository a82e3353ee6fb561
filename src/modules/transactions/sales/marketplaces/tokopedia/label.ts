const PRODUCT_TABLES =
  /<table\b[^>]*?\sclass\s*=\s*(["']?)(?:[^"'>]*\s)?products(?:\s[^"'>]*)?\1(?=[\s>/])[^>]*>[\s\S]*?<\/table\s*>/gi;

/** Hides the sender's address and centres the buyer's. */
const LOOK = `<style>
#address_container_right_1 { display: none !important; }
#address_container_1, #address_container_left_1 { width: 100% !important; }
#address_container_left_1 {
  display: flex !important; flex-direction: column; align-items: center; justify-content: center;
}
.address { width: 80% !important; }
</style>`;

export function labelToPrint(html: string, keepsProducts: boolean) {
  const page = keepsProducts ? html : html.replace(PRODUCT_TABLES, '');
  return page.replace(/<\/body\s*>/i, (end) => LOOK + end);
}
