/*
 * Defines the stack for the product catalogue: products, variants, add-ons, groups, packets,
 * ingredients, brands, specifications, units, serials and order notes. Small shared types describe
 * params that recur, and ProductRoutes combines them per route. The table then links each route
 * name to a loader, the 'detail' header and, in many cases, a title. Where an entry has no title,
 * the route's params require one. Franchisor and franchisee routes often import the same module as
 * the plain route and pick another screen from it by name.
 */
import type { BrandRecord, SpecificationNode } from '@/actions/catalogueMasters';
import type {
  ProductMaterialRecord,
  MaterialGroupRecord,
  PriceTierRecord,
  ProductSpecificationValue,
  ProductUnitRecord,
  ProductSerialRecord,
  ProductVariantRecord,
  VariantTypes,
} from '@/actions/productParts';
import type { Branching, ProductListItem } from '@/actions/products';
import type {
  AddonProductRecord,
  ComponentNode,
  ProductComboRecord,
  ProductGroupNode,
} from '@/actions/structures';
import type { ListOption } from '@/components/inputs/options';
import type { VariantSetupParams } from '@/modules/products/shared/variants';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Add, Item, Shown, Titled } from './params';

/**
 * Ties a screen to its product. It is kept apart from id, because routes that spread a variant,
 * material or price tier into the params may have that record's own id there.
 */
type OfProduct = { productId: Id };

/** Without a material record, the form adds ingredients instead of editing one. */
type IngredientParams = OfProduct & Partial<ProductMaterialRecord> & { title?: string };
/**
 * The group stays under its own key instead of being spread, unlike the material in
 * IngredientParams.
 */
type IngredientGroupParams = OfProduct & { ingredsGroup: MaterialGroupRecord };

/**
 * A new variant has no record yet, so the existing variants are sent as a list. No title is
 * needed, since both table entries for this type have 'headings.addVariant'.
 */
type NewVariant = OfProduct & { variantTypes: VariantTypes; variants: ProductVariantRecord[] };
/**
 * The variant's fields are spread beside productId and variantTypes. The title is required because
 * none of the three edit entries has one.
 */
type EditedVariant = OfProduct & Shown<ProductVariantRecord> & { variantTypes: VariantTypes };

/**
 * Shown without an argument falls back to Item, so id, title and goToTabVariant are the only
 * fields with a known type. Any other field can be read but comes out as unknown and must be
 * narrowed before use.
 */
export type ProductDetailParams = Shown & { goToTabVariant?: boolean };

export type ProductRoutes = {
  PRODUCT_FORM_SCREEN: Add;
  PRODUCT_FORM_FRANCHISOR_SCREEN: Add;
  /**
   * The id is all the edit form can count on, so the product's other data can't be expected in the
   * params. The copy routes differ: they receive a whole list item.
   */
  EDIT_PRODUCT_SCREEN: { id: Id; title?: string };
  EDIT_PRODUCT_FRANCHISOR_SCREEN: { id: Id };
  COPY_PRODUCT_SCREEN: ProductListItem;
  /**
   * Takes no source product, unlike the single copy routes around it; its table title is
   * 'copyProductFromOtherStore'.
   */
  COPY_PRODUCTS_SCREEN: undefined;
  COPY_PRODUCT_FRANCHISOR_SCREEN: ProductListItem;
  /**
   * The only entry in the table that sets isPerRecord. The title is required here although the
   * entry also has 'detailProduct'.
   */
  PRODUCT_DETAIL_SCREEN: ProductDetailParams;
  MANAGE_VARIANT_SCREEN: VariantSetupParams;
  /**
   * Opens a module of its own, not a second screen of the plain variant manager. variantTypes is
   * optional, so the screen has to cope with undefined.
   */
  MANAGE_VARIANT_FRANCHISOR_SCREEN: VariantSetupParams & { variantTypes?: VariantTypes };
  HISTORY_BUY_PRICES_SCREEN: { id: Id; title?: string };
  FORM_ADDONS_PRODUCT_SCREEN: Titled;
  EDIT_ADDONS_PRODUCT_SCREEN: Shown<AddonProductRecord>;
  FORM_GROUP_PRODUCT_SCREEN: Titled & { groups: ProductGroupNode[] };
  /**
   * parent and groups share one object with the spread node. If the node had a field with either
   * name, the one written last in the object literal would win, so put these two after the spread.
   */
  EDIT_GROUP_PRODUCT_SCREEN: Shown<ProductGroupNode> & { parent: boolean; groups: ProductGroupNode[] };
  FORM_PACKET_PRODUCT_SCREEN: Titled;
  COPY_PACKET_PRODUCT_SCREEN: Titled;
  /**
   * Opens the same PacketForm module as the create and edit routes. The source packet is typed
   * only as Item, so fields other than id and title are unknown.
   */
  COPY_PACKET_PRODUCT_SINGLE_SCREEN: Shown;
  /**
   * The packet is nested under dataFetch here, while TAB_DETAIL_PACKET_PRODUCT_SCREEN gets the
   * same record type spread out. Params of one can't be passed on to the other as they are.
   */
  EDIT_PACKET_PRODUCT_SINGLE_SCREEN: { title: string; dataFetch: ProductComboRecord };
  TAB_DETAIL_PACKET_PRODUCT_SCREEN: Shown<ProductComboRecord>;
  /**
   * dataMaster is typed as Item, so only its id has a known type.
   */
  FORM_COMMUDITY_PACKET_SCREEN: Titled & { dataMaster: Item };
  /**
   * The component list is called commudity_expand here and commudity in the single edit route. The
   * element type is the same, but the keys are not interchangeable.
   */
  EDIT_COMMUDITY_PACKET_SCREEN: Titled & { dataMaster: Item; commudity_expand: ComponentNode[] };
  EDIT_COMMUDITY_PACKET_SINGLE_SCREEN: Shown<ComponentNode> & {
    parent: boolean;
    dataMaster: Item;
    commudity: ComponentNode[];
  };
  /**
   * All three ingredient routes import IngredientForm, and their table entries have only the
   * 'headings.addIngredient' title, although the same routes also serve editing. The optional
   * title lets a caller send a different one.
   */
  INGREDIENTS_FORM_SCREEN: IngredientParams;
  INGREDIENTS_FORM_FRANCHISOR_SCREEN: IngredientParams;
  INGREDIENTS_FORM_FRANCHISEE_SCREEN: IngredientParams;
  INGREDIENTS_GROUP_FRANCHISOR_SCREEN: IngredientGroupParams;
  INGREDIENTS_GROUP_FRANCHISEE_SCREEN: IngredientGroupParams;
  VARIANT_FORM_SCREEN: NewVariant;
  VARIANT_FORM_FRANCHISOR_SCREEN: NewVariant;
  VARIANT_EDIT_SCREEN: EditedVariant;
  VARIANT_EDIT_FRANCHISOR_SCREEN: EditedVariant;
  VARIANT_EDIT_FRANCHISEE_SCREEN: EditedVariant;
  /**
   * The full list is sent, since an order can't be worked out from a single variant.
   */
  VARIANT_SORT_SCREEN: OfProduct & Titled & { variants: ProductVariantRecord[] };
  /**
   * One route for both a new and an existing tier: productId and title alone are valid, and any
   * tier field may be absent.
   */
  PRICE_TIERS_FORM_SCREEN: OfProduct & Titled & Partial<PriceTierRecord>;
  FORM_BRAND_SCREEN: Add;
  /**
   * The brand record is the whole params object, so the title 'headings.editBrand' comes from the
   * table.
   */
  EDIT_BRAND_SCREEN: BrandRecord;
  /**
   * Belongs to the specificationMasters module and works on the tree of specification nodes. The
   * ADD_SPESIFICATION and EDIT_SPESIFICATION routes, spelled with an S, use another module and
   * belong to one product, so check the spelling when navigating.
   */
  FORM_SPECIFICATION_PRODUCT_SCREEN: { specifications: SpecificationNode[] };
  EDIT_SPECIFICATION_PRODUCT_SCREEN: SpecificationNode & {
    parent: boolean;
    specifications: SpecificationNode[];
  };
  ADD_UNIT_SCREEN: OfProduct;
  /**
   * The unit is nested under item, and isBase is sent separately, so the caller has to work it out
   * before opening the screen.
   */
  EDIT_UNIT_SCREEN: OfProduct & { item: ProductUnitRecord; isBase: boolean };
  ADD_SERI_SCREEN: OfProduct & { variants: ListOption[] };
  /**
   * Unlike ADD_SERI_SCREEN, this route has no productId of its own; the serial is passed as item,
   * together with an index.
   */
  EDIT_SERI_SCREEN: { index: number; item: ProductSerialRecord; variants: ListOption[] };
  ADD_SPESIFICATION_SCREEN: OfProduct;
  EDIT_SPESIFICATION_SCREEN: OfProduct & {
    index: number;
    item: ProductSpecificationValue;
    /**
     * Optional, so the form must also work when no list is sent.
     */
    specifications?: Branching[];
  };
  ADD_ORDER_NOTES_SCREEN: OfProduct & { notes: string[] };
  /**
   * Notes are plain strings without an id, so the text can't identify one. With notes ['no ice',
   * 'no ice'], only index tells which of the two is being edited.
   */
  EDIT_ORDER_NOTES_SCREEN: OfProduct & { index: number; notes: string[]; item: string };
};

/**
 * Adding a route takes a key in ProductRoutes and an entry here. Leave out the entry's title only
 * if the params require one, as VARIANT_SORT_SCREEN does. When screens share a module, as in
 * GroupForm, BrandForm or UnitForm, the string after the loader separates adding from editing, so
 * a wrong string there could open the wrong mode.
 */
export const ProductNavigator = makeStack<ProductRoutes>({
  PRODUCT_FORM_SCREEN: {
    screen: screen(() => import('@/modules/products/form/ProductForm'), 'ProductForm'),
    header: 'detail',
    title: 'addProduct',
  },
  PRODUCT_FORM_FRANCHISOR_SCREEN: {
    screen: screen(() => import('@/modules/products/form/ProductFormFranchisor'), 'ProductFormFranchisor'),
    header: 'detail',
    title: 'addProduct',
  },
  EDIT_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/products/form/EditProduct'), 'EditProduct'),
    header: 'detail',
    title: 'headings.editProduct',
  },
  EDIT_PRODUCT_FRANCHISOR_SCREEN: {
    screen: screen(() => import('@/modules/products/form/EditProduct'), 'EditProductFranchisor'),
    header: 'detail',
    title: 'headings.editProduct',
  },
  COPY_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/products/copy/CopyProduct'), 'CopyProduct'),
    header: 'detail',
    title: 'copyProduct',
  },
  COPY_PRODUCTS_SCREEN: {
    screen: screen(() => import('@/modules/products/copy/CopyProducts'), 'CopyProducts'),
    header: 'detail',
    title: 'copyProductFromOtherStore',
  },
  COPY_PRODUCT_FRANCHISOR_SCREEN: {
    screen: screen(() => import('@/modules/products/copy/CopyProduct'), 'CopyProductFranchisor'),
    header: 'detail',
    title: 'copyProduct',
  },
  PRODUCT_DETAIL_SCREEN: {
    screen: screen(() => import('@/modules/products/ProductDetail'), 'ProductDetail'),
    header: 'detail',
    title: 'detailProduct',
    isPerRecord: true,
  },
  MANAGE_VARIANT_SCREEN: {
    screen: screen(() => import('@/modules/products/variants/ManagaVariant'), 'ManagaVariant'),
    header: 'detail',
    title: 'headings.setVariants',
  },
  MANAGE_VARIANT_FRANCHISOR_SCREEN: {
    screen: screen(
      () => import('@/modules/products/variants/ManageVariantFranchisor'),
      'ManageVariantFranchisor',
    ),
    header: 'detail',
    title: 'headings.setVariants',
  },
  HISTORY_BUY_PRICES_SCREEN: {
    screen: screen(() => import('@/modules/products/detail/HistoryBuyPrices'), 'HistoryBuyPrices'),
    header: 'detail',
    title: 'headings.buyPriceHistory',
  },
  FORM_ADDONS_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/products/addons/AddonForm'), 'FormAddonsProduct'),
    header: 'detail',
    title: 'modProduct.addAddOn',
  },
  EDIT_ADDONS_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/products/addons/AddonForm'), 'EditAddonsProduct'),
    header: 'detail',
  },
  FORM_GROUP_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/products/groups/GroupForm'), 'FormGroupProduct'),
    header: 'detail',
    title: 'addCategoryTitle',
  },
  EDIT_GROUP_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/products/groups/GroupForm'), 'EditGroupProduct'),
    header: 'detail',
  },
  FORM_PACKET_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/products/packets/PacketForm'), 'FormPacketProduct'),
    header: 'detail',
    title: 'modProduct.addProductCombo',
  },
  COPY_PACKET_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/products/packets/CopyPacketProducts'), 'CopyPacketProducts'),
    header: 'detail',
    title: 'modProduct.copyProductCombo',
  },
  COPY_PACKET_PRODUCT_SINGLE_SCREEN: {
    screen: screen(() => import('@/modules/products/packets/PacketForm'), 'CopyPacketProductSingle'),
    header: 'detail',
    title: 'modProduct.copyProductCombo',
  },
  EDIT_PACKET_PRODUCT_SINGLE_SCREEN: {
    screen: screen(() => import('@/modules/products/packets/PacketForm'), 'EditPacketProductSingle'),
    header: 'detail',
  },
  TAB_DETAIL_PACKET_PRODUCT_SCREEN: {
    screen: screen(() => import('@/modules/products/packets/TabDetailPacket'), 'TabDetailPacket'),
    header: 'detail',
  },
  FORM_COMMUDITY_PACKET_SCREEN: {
    screen: screen(
      () => import('@/modules/products/packets/FormCommudityPacketProduct'),
      'FormCommudityPacketProduct',
    ),
    header: 'detail',
    title: 'modProduct.addProductPackage',
  },
  EDIT_COMMUDITY_PACKET_SCREEN: {
    screen: screen(
      () => import('@/modules/products/packets/EditCommudityPacketProduct'),
      'EditCommudityPacketProduct',
    ),
    header: 'detail',
  },
  EDIT_COMMUDITY_PACKET_SINGLE_SCREEN: {
    screen: screen(
      () => import('@/modules/products/packets/EditCommudityPacketProductSingle'),
      'EditCommudityPacketProductSingle',
    ),
    header: 'detail',
  },
  INGREDIENTS_FORM_SCREEN: {
    screen: screen(() => import('@/modules/products/ingredients/IngredientForm'), 'IngredientForm'),
    header: 'detail',
    title: 'headings.addIngredient',
  },
  INGREDIENTS_FORM_FRANCHISOR_SCREEN: {
    screen: screen(() => import('@/modules/products/ingredients/IngredientForm'), 'IngredientFormFranchisor'),
    header: 'detail',
    title: 'headings.addIngredient',
  },
  INGREDIENTS_FORM_FRANCHISEE_SCREEN: {
    screen: screen(() => import('@/modules/products/ingredients/IngredientForm'), 'IngredientFormFranchisee'),
    header: 'detail',
    title: 'headings.addIngredient',
  },
  INGREDIENTS_GROUP_FRANCHISOR_SCREEN: {
    screen: screen(
      () => import('@/modules/products/ingredients/IngredientsGroup'),
      'IngredientsGroupFranchisor',
    ),
    header: 'detail',
    title: 'ingredients',
  },
  INGREDIENTS_GROUP_FRANCHISEE_SCREEN: {
    screen: screen(
      () => import('@/modules/products/ingredients/IngredientsGroup'),
      'IngredientsGroupFranchisee',
    ),
    header: 'detail',
    title: 'ingredients',
  },
  VARIANT_FORM_SCREEN: {
    screen: screen(() => import('@/modules/products/variants/VariantForm'), 'VariantForm'),
    header: 'detail',
    title: 'headings.addVariant',
  },
  VARIANT_FORM_FRANCHISOR_SCREEN: {
    screen: screen(() => import('@/modules/products/variants/VariantForm'), 'VariantFormFranchisor'),
    header: 'detail',
    title: 'headings.addVariant',
  },
  VARIANT_EDIT_SCREEN: {
    screen: screen(() => import('@/modules/products/variants/EditVariant'), 'EditVariant'),
    header: 'detail',
  },
  VARIANT_EDIT_FRANCHISOR_SCREEN: {
    screen: screen(() => import('@/modules/products/variants/EditVariant'), 'EditVariantFranchisor'),
    header: 'detail',
  },
  VARIANT_EDIT_FRANCHISEE_SCREEN: {
    screen: screen(() => import('@/modules/products/variants/EditVariant'), 'EditVariantFranchisee'),
    header: 'detail',
  },
  VARIANT_SORT_SCREEN: {
    screen: screen(() => import('@/modules/products/variants/SortVariants'), 'SortVariants'),
    header: 'detail',
  },
  PRICE_TIERS_FORM_SCREEN: {
    screen: screen(() => import('@/modules/products/priceTiers/PriceTiersForm'), 'PriceTiersForm'),
    header: 'detail',
    title: 'addPriceTiers',
  },
  FORM_BRAND_SCREEN: {
    screen: screen(() => import('@/modules/products/brands/BrandForm'), 'FormBrand'),
    header: 'detail',
    title: 'headings.addBrand',
  },
  EDIT_BRAND_SCREEN: {
    screen: screen(() => import('@/modules/products/brands/BrandForm'), 'EditBrand'),
    header: 'detail',
    title: 'headings.editBrand',
  },
  FORM_SPECIFICATION_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/products/specificationMasters/SpecificationForm'),
      'FormSpecificationProduct',
    ),
    header: 'detail',
    title: 'headings.addSpecification',
  },
  EDIT_SPECIFICATION_PRODUCT_SCREEN: {
    screen: screen(
      () => import('@/modules/products/specificationMasters/SpecificationForm'),
      'EditSpecificationProduct',
    ),
    header: 'detail',
    title: 'headings.editSpecification',
  },
  ADD_UNIT_SCREEN: {
    screen: screen(() => import('@/modules/products/detail/units/UnitForm'), 'AddUnit'),
    header: 'detail',
    title: 'headings.addUnit',
  },
  EDIT_UNIT_SCREEN: {
    screen: screen(() => import('@/modules/products/detail/units/UnitForm'), 'EditUnit'),
    header: 'detail',
    title: 'headings.editUnit',
  },
  ADD_SERI_SCREEN: {
    screen: screen(() => import('@/modules/products/detail/seri/AddSeri'), 'AddSeri'),
    header: 'detail',
    title: 'headings.addSerial',
  },
  EDIT_SERI_SCREEN: {
    screen: screen(() => import('@/modules/products/detail/seri/EditSeri'), 'EditSeri'),
    header: 'detail',
    title: 'headings.editSerial',
  },
  ADD_SPESIFICATION_SCREEN: {
    screen: screen(
      () => import('@/modules/products/detail/specifications/SpecificationForm'),
      'AddSpesification',
    ),
    header: 'detail',
    title: 'headings.addSpecification',
  },
  EDIT_SPESIFICATION_SCREEN: {
    screen: screen(
      () => import('@/modules/products/detail/specifications/SpecificationForm'),
      'EditSpesification',
    ),
    header: 'detail',
    title: 'headings.editSpecification',
  },
  ADD_ORDER_NOTES_SCREEN: {
    screen: screen(() => import('@/modules/products/detail/orderNotes/AddOrderNotes'), 'AddOrderNotes'),
    header: 'detail',
    title: 'headings.addNote',
  },
  EDIT_ORDER_NOTES_SCREEN: {
    screen: screen(() => import('@/modules/products/detail/orderNotes/EditOrderNotes'), 'EditOrderNotes'),
    header: 'detail',
    title: 'headings.editNote',
  },
});
