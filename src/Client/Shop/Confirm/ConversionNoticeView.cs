namespace VEM.Shop;

/// <summary>Says, before the player pays, that what is there already will turn into something else.</summary>
[FromTemplate]
public sealed class ConversionNoticeView : Component
{
    SpriteView noticeSpriteView = null!;
    VEMTextLabel noticeCharaText = null!;

    /// <summary>Hides itself for what stays as it is.</summary>
    public void Show(ProductModel.DetailModel thing, int times = 1)
    {
        Object.SetActive(thing.Converts);
        if (!thing.Converts)
            return;
        noticeCharaText.SetText($"×{thing.ChangePieceCount * times}個に変換されます。");
        noticeSpriteView.UpdateRender(thing.GetPiecePath()).Forget();
    }
}
