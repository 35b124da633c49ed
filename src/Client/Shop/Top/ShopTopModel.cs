namespace VEM.Shop;

public sealed class ShopTopModel : IModel
{
    public static Guide Chara { get; } = new(1031001, "ポルカ", "ショップへようこそだ！");

    public bool PurchaseNew { get; private set; }

    public bool ExchangeNew { get; private set; }

    /// <summary>When the first of the limited offers ends; "" if there are none.</summary>
    public string PurchaseLimitTimeText { get; private set; } = "";

    public void InjectData(ShopTopEntity answer) =>
        (PurchaseNew, ExchangeNew, PurchaseLimitTimeText) = (
            answer.purchase_new_batch.IsSet(),
            answer.exchange_new_batch.IsSet(),
            answer.purchase_limit_time_text
        );

    /// <summary>Returns what the character who hosts the shop says about a list.</summary>
    public static string BalloonText(ShopType list) =>
        list == ShopType.Purchase ? "ヴァルネ晶が思う存分購入できる購買部だぞ！" : "いろんなアイテムと物々交換ができる交換所だぞ！";
}
