namespace VEM.Gacha;

public sealed class PopupGachaCheckView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel detailText = null!;

    [FromTemplate]
    VEMTextLabel lotteryText = null!;

    [FromTemplate]
    PopupGachaUseItem freeRow = null!;

    [FromTemplate]
    PopupGachaUseItem itemRow = null!;

    /// <summary>Says that free stones go first.</summary>
    [FromTemplate]
    SceneObject attentionTextObject = null!;

    public void Draw(PopupGachaCheckModel check)
    {
        GachaDetailModel trade = check.Trade;
        string step = check.Gacha.StepCount > 0 ? $"STEP{check.Gacha.StepCount}" : "";
        detailText.SetText(
            check.IsLack
                ? $"{check.ItemName}が不足しています。\nショップへ移動しますか？"
                : $"{check.ItemName}を×{trade.UseItemCount}消費して\n「{check.Gacha.GachaName}」{step}\nを{trade.GachaNum}回実行しますか？"
        );
        lotteryText.SetTextOrHide(trade.DisplayLotteryText);
        freeRow.Show(check.Free);
        itemRow.Show(check.Item);
        attentionTextObject.SetActive(check.Free is not null);
        // A single row needs less room.
        if (check.Free is null)
            window.Place.Size -= new Vector2(0, freeRow.Place.Size.Y);
        btns[(int)PopupGachaCheckButtons.Draw].Object.SetActive(!check.IsLack);
        btns[(int)PopupGachaCheckButtons.Shop].Object.SetActive(check.IsLack);
    }
}
