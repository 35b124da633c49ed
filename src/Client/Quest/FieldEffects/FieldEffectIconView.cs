namespace VEM.Quest;

/// <summary>The icon of a field effect. Its background shows whether the effect helps or hinders.</summary>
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
