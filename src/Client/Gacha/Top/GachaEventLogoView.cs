namespace VEM.Gacha;

/// <summary>A gacha's logo, and its period.</summary>
[FromTemplate]
public sealed class GachaEventLogoView : Component
{
    SpriteView logoSprite = null!;
    SceneObject scheduleRoot = null!;
    VEMTextLabel scheduleText = null!;

    public Task Show(GachaModel gacha)
    {
        scheduleRoot.SetActive(gacha.Schedule is not null);
        if (gacha.Schedule is var (start, end))
            scheduleText.SetText(FormattableString.Invariant($"{start:yyyy/MM/dd}～{end:yyyy/MM/dd  HH:mm}まで"));
        return logoSprite.UpdateRender(gacha.LogoPath);
    }
}
