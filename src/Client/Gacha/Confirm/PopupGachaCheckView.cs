namespace VEM.Gacha;

[FromTemplate]
public sealed class PopupGachaCheckView : PopupViewBase
{
    VEMTextLabel detailText = null!;
    VEMTextLabel lotteryText = null!;
    PopupGachaUseItem freeRow = null!;
    PopupGachaUseItem itemRow = null!;

    /// <summary>The note that says which stones are used first, or where the player can get missing ones.</summary>
    VEMTextLabel attentionText = null!;

    public void Draw(PopupGachaCheckModel check)
    {
        GachaDetailModel trade = check.Trade;
        string step = check.Gacha.StepCount > 0 ? $"STEP{check.Gacha.StepCount}" : "";
        detailText.SetText(
            check.IsLack ? $"{check.ItemName}が不足しています。\nショップへ移動しますか？"
            : trade.UseItemCount < 1 ? $"「{check.Gacha.GachaName}」{step}\nを無料で{trade.GachaNum}回引きますか？"
            : $"{check.ItemName}を×{trade.UseItemCount}消費して\n「{check.Gacha.GachaName}」{step}\nを{trade.GachaNum}回実行しますか？"
        );
        lotteryText.SetTextOrHide(check.IsAnotherFirstDraw ? "※いまの10人とは、お別れになります" : trade.DisplayLotteryText);
        bool isFree = trade.UseItemCount < 1;
        ShowHolding(freeRow, isFree ? null : check.Free);
        ShowHolding(itemRow, isFree ? null : check.Item);
        attentionText.SetTextOrHide(
            isFree ? ""
            : check.Free is not null ? "※無償ヴァルネ晶から先に消費されます"
            : check.IsLack && trade.UseItemType == UseItemType.Paid ? "※購買部の「今日のおまけ」で、毎日もらえます"
            : ""
        );
        btns[(int)PopupGachaCheckButtons.Draw].Object.SetActive(!check.IsLack);
        btns[(int)PopupGachaCheckButtons.Shop].Object.SetActive(check.IsLack);
    }

    /// <summary>Fills a row. Without content, the row is hidden, and the window becomes smaller.</summary>
    void ShowHolding(PopupGachaUseItem row, GachaHolding? holding)
    {
        row.Show(holding);
        if (holding is null)
            window.Place.Size -= new Vector2(0, row.Place.Size.Y);
    }
}
