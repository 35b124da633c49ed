namespace VEM.Missions;

/// <summary>A day on a login bonus board: its reward, its number and its stamp.</summary>
[FromTemplate]
public sealed class LoginBonusIconView : Component
{
    CommonIconView icon = null!;

    [FromTemplate(Optional = true)]
    SpriteView? stampView;

    /// <summary>The animation in which the stamp comes down.</summary>
    TimelinePlayer stamp = null!;

    [FromTemplate(Optional = true)]
    SceneObject? nextIcon;

    [FromTemplate(Optional = true)]
    VEMTextLabel? numText;

    /// <summary>The mark on days that were stamped before today.</summary>
    SceneObject GetMark = null!;

    [FromTemplate(Optional = true)]
    TimelinePlayer? next_start;

    TimelinePlayer next_loop = null!;

    public bool IsClear { get; private set; }
    public bool IsNext { get; private set; }

    public async Task UpdateView(LoginBonusIconModel day)
    {
        (IsClear, IsNext) = (day.IsClear, day.IsNext);
        stamp.Stop();
        next_start?.Stop();
        next_loop.Stop();
        nextIcon?.SetActive(false);
        GetMark.SetActive(day.IsCompleted);
        numText?.SetText($"{day.LoginNum}");
        // Today's stamp is invisible until its animation plays.
        stampView?.UpdateColor(day.IsCompleted ? SKColors.White : SKColors.White.WithAlpha(0));
        stamp.Object.SetActive(day.IsCompleted || day.IsClear);
        stamp.Enabled = !day.IsCompleted;
        await Task.WhenAll(
            stampView?.UpdateRender($"Assets/AssetBundles/Sprites/Stamp/{day.BonusStamp}.png") ?? Task.CompletedTask,
            LoginBonusReward.Show(icon, day)
        );
    }

    public void PlayAnim()
    {
        if (IsClear)
            stamp.Play();
    }

    public void PlayNextAnim()
    {
        if (IsNext)
            PointToNext().Forget();
    }

    async Task PointToNext()
    {
        nextIcon?.SetActive(true);
        numText?.SetText("");
        next_start?.Play();
        await Clock.Until(() => next_start is not { IsPlaying: true }, Gone);
        if (IsNext)
            next_loop.Play();
    }
}
