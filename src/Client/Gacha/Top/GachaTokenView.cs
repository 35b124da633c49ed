namespace VEM.Gacha;

/// <summary>How many tickets or lots of a gacha the player holds.</summary>
[FromTemplate]
public sealed class GachaTokenView : Component
{
    SpriteView icon = null!;
    VEMTextLabel countText = null!;
    VEMTextLabel noteText = null!;

    public void Show(string illustId, int count, string note)
    {
        if (GachaItems.IconPath(illustId) is { } path)
            icon.UpdateRender(path).Forget();
        countText.SetText($"{count}");
        noteText.SetText(note);
    }
}
