namespace VEM.Quest;

/// <summary>The sign of a field effect, on a ground that tells a help from a hindrance.</summary>
[FromTemplate]
public sealed class FieldEffectIconView : Component
{
    const string Prefix = "Assets/AssetBundles/Sprites/Icon/FieldEffect/fieldeffect_";
    const int FirstBuff = 1000;

    SpriteView backImage = null!;
    SpriteView effectImage = null!;

    public Task LoadIcon(int iconId) =>
        Task.WhenAll(
            backImage.UpdateRender($"{Prefix}base_{(iconId >= FirstBuff ? "buff" : "debuff")}.png"),
            effectImage.UpdateRender($"{Prefix}icon_{iconId:0000}.png")
        );
}
