namespace VEM.Gacha;

/// <summary>The amount of an item that the player has before and after a gacha draw.</summary>
[FromTemplate]
public sealed class PopupGachaUseItem : Component
{
    SpriteView spriteView = null!;
    VEMTextLabel explanationText = null!;
    VEMTextLabel currentNumText = null!;
    VEMTextLabel nextNumText = null!;

    public SKColor BaseColor { get; set; }
    public SKColor ChangeColor { get; set; }

    /// <param name="holding">Null hides the row.</param>
    public void Show(GachaHolding? holding)
    {
        Object.SetActive(holding is not null);
        if (holding is null)
            return;
        spriteView.UpdateRender(GachaItems.IconPath(holding.Item.illust_id)).Forget();
        explanationText.SetText(
            GachaPurse.KindOf(holding.Item.item_type) switch
            {
                UseItemType.Free => "無償",
                UseItemType.Paid => "有償",
                _ => "所持数",
            }
        );
        currentNumText.SetText($"{holding.Current}");
        nextNumText.SetText($"{holding.Next}");
        nextNumText.SetColor(holding.Next == holding.Current ? BaseColor : ChangeColor);
    }
}
