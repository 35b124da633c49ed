namespace VEM.Gacha;

/// <summary>A button with which the player draws from the gacha.</summary>
[FromTemplate]
public sealed class GachaButtonView : Component
{
    ButtonWrapper button = null!;

    /// <summary>The golden background and its light effects.</summary>
    SceneObject decoration = null!;

    VEMTextLabel buttonText = null!;
    VEMTextLabel useItemNumText = null!;
    SpriteView useItemIcon = null!;

    /// <summary>The text above the button. The label's parent is the frame around it.</summary>
    VEMTextLabel topicsText = null!;

    /// <summary>The number of draws that are left. The label's parent is the frame around it.</summary>
    VEMTextLabel remainCountText = null!;

    SceneObject stampCardBalloon = null!;
    SceneObject ribbon = null!;

    /// <summary>Covers the button if it can't be used any more, and blocks touches.</summary>
    SceneObject limitObject = null!;

    GachaDetailModel? shown;

    public Observable<GachaDetailModel> OnClick => button.OnClick.Select(_ => shown).WhereNotNull();

    /// <param name="trade">Null hides the button.</param>
    public void Show(GachaDetailModel? trade)
    {
        shown = trade;
        Object.SetActive(trade is not null);
        if (trade is null)
            return;
        decoration.SetActive(trade.IsSpecial);
        buttonText.SetText(trade.GachaButtonName);
        useItemNumText.SetText(trade.UseItemCount < 1 ? "<color=#FFED00>無料</color>" : $"{trade.UseItemCount}");
        useItemIcon.UpdateRender(GachaItems.IconPath(trade.UseItemIllustId)).Forget();
        ShowFramed(topicsText, trade.GachaButtonDetail);
        ShowFramed(remainCountText, trade is { StockCount: >= 0, RemainExecCount: > 0 } ? $"残り{trade.RemainExecCount}回" : "");
        stampCardBalloon.SetActive(trade.PushesStamp);
        ribbon.SetActive(trade.IsViewIcon);
        limitObject.SetActive(trade.IsUsedUp);
    }

    static void ShowFramed(VEMTextLabel label, string text)
    {
        label.SetText(text);
        label.Object.Parent!.SetActive(text.Length > 0);
    }
}
