namespace VEM.Shop;

/// <summary>The notice that a reward will be converted into other items, because the player already has it.</summary>
[FromTemplate]
public sealed class ConversionNoticeView : Component
{
    SpriteView noticeSpriteView = null!;
    VEMTextLabel noticeCharaText = null!;

    /// <summary>Shows the notice. It is hidden if the reward isn't converted.</summary>
    public void Show(ProductModel.DetailModel thing, int times = 1)
    {
        Object.SetActive(thing.Converts);
        if (!thing.Converts)
            return;
        noticeCharaText.SetText($"×{thing.ChangePieceCount * times}個に変換されます。");
        noticeSpriteView.UpdateRender(thing.GetPiecePath()).Forget();
    }
}
