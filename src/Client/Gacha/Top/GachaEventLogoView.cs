namespace VEM.Gacha;

/// <summary>A gacha's logo, and until when it runs.</summary>
public sealed class GachaEventLogoView : Component
{
    [FromTemplate]
    SpriteView logoSprite = null!;

    [FromTemplate]
    SceneObject scheduleRoot = null!;

    [FromTemplate]
    VEMTextLabel scheduleText = null!;

    public Task Show(GachaModel gacha)
    {
        scheduleRoot.SetActive(gacha.Schedule is not null);
        if (gacha.Schedule is var (start, end))
            scheduleText.SetText(FormattableString.Invariant($"{start:yyyy/MM/dd}～{end:yyyy/MM/dd  HH:mm}まで"));
        return logoSprite.UpdateRender(gacha.LogoPath);
    }
}
