namespace VEM.Gacha;

/// <summary>How many tickets or lots of a gacha the player holds.</summary>
public sealed class GachaTokenView : Component
{
    [FromTemplate]
    SpriteView icon = null!;

    [FromTemplate]
    VEMTextLabel countText = null!;

    [FromTemplate]
    VEMTextLabel noteText = null!;

    public void Show(string illustId, int count, string note)
    {
        if (GachaItems.IconPath(illustId) is { } path)
            icon.UpdateRender(path).Forget();
        countText.SetText($"{count}");
        noteText.SetText(note);
    }
}
