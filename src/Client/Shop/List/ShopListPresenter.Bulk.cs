namespace VEM.Shop;

// The mode in which the player prepares a bulk exchange.
public sealed partial class ShopListPresenter
{
    /// <summary>The time between two automatic selections, so that the player can watch the materials decrease.</summary>
    const int MillisecondsAPick = 45;

    void SwitchBulk(ModeChangeType mode)
    {
        model.SetBulk(isOn: mode == ModeChangeType.ON);
        view.UpdateView(model);
    }

    async Task ToggleInBulk(BulkExchange bulk, ProductModel product)
    {
        BulkObstacle obstacle = bulk.Toggle(product);
        view.UpdateView(model);
        if (obstacle != BulkObstacle.None)
            await Explain("確認", ReasonOf(obstacle));
    }

    static string ReasonOf(BulkObstacle obstacle) =>
        obstacle switch
        {
            BulkObstacle.SoldOut => "交換済み商品のため、交換できません。",
            BulkObstacle.Excluded => "まとめて最大交換の対象外です。",
            BulkObstacle.NotNeeded => "必要最大数に達しています。",
            _ => "必要なアイテムが不足しています。",
        };

    async Task SwitchAutoSelect(ModeChangeType mode)
    {
        if (mode == ModeChangeType.OFF)
        {
            model.Bulk!.Reset();
        }
        else
        {
            foreach (ProductModel _ in model.Bulk!.PickAutomatically())
            {
                view.UpdateView(model);
                PlaySe(Se.Select);
                await Clock.Delay(MillisecondsAPick, Gone);
            }
        }
        view.UpdateView(model);
    }

    Task PopupBulkBuyConfirm() => Confirm<PopupBulkExchangePresenter>(new PopupBulkExchangeModel(model.Bulk!));
}
