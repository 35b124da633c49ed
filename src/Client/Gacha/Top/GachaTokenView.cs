namespace VEM.Gacha;

/// <summary>The number of pick-up tickets or lottery tickets that the player has for a gacha.</summary>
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
