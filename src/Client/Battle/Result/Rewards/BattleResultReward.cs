namespace VEM.Battle;

/// <summary>
/// A strip with the rewards of a battle, or of a stage that was skipped. The icons appear one by one, and the strip scrolls to the newest
/// and then back.
/// </summary>
[FromTemplate]
public sealed class BattleResultReward : Component
{
    const int MillisecondsAnIcon = 100;
    const float Step = 140;
    const float ReturnSeconds = 0.5f;

    /// <summary>How long a long strip shows its last icons, before it scrolls back.</summary>
    const float SecondsAtEnd = 0.5f;

    /// <summary>If the strip is further from where it was left, the player has scrolled it.</summary>
    const float Rounding = 0.001f;

    readonly Subject<RewardDetail> onClick = new();

    ScrollArea scroll = null!;

    public Template RewardObject { get; set; } = null!;
    public Observable<RewardDetail> OnClick => onClick.TakeUntil(Gone);

    /// <summary>Shows the rewards one by one. The task ends when the last icon is visible.</summary>
    public async Task Show(IReadOnlyList<BattleEndDropEntity> firstOnly, IReadOnlyList<BattleEndDropEntity> drops)
    {
        foreach (SceneObject old in scroll.Content.Children.ToArray())
            old.Destroy();
        // A short strip is centred. A long one grows with its icons.
        float left = Math.Max(0, (Place.Size.X - Step * (firstOnly.Count + drops.Count)) / 2);
        foreach (var (i, reward) in firstOnly.Concat(drops).Index())
        {
            var icon = RewardObject.Instantiate<BattleResultRewardIconView>(scroll.Content);
            icon.Place.AnchoredPosition = new Vector2(left + Step * i, 0);
            icon.Show(reward, isFirst: i < firstOnly.Count).Subscribe(onClick.OnNext);
            scroll.Content.Place.SizeDelta = scroll.Content.Place.SizeDelta with { X = Math.Max(Place.Size.X, Step * (i + 1)) };
            scroll.HorizontalPosition = 1;
            GameUtility.PlaySe(MenuSe.Reward);
            await Clock.Delay(MillisecondsAnIcon, Gone);
        }
        // Scroll back from the last icon to the first, until the player scrolls herself.
        var back = new TweenSettings(ReturnSeconds, Delay: SecondsAtEnd, Ease: Ease.InOutCubic);
        float at = scroll.HorizontalPosition;
        GameLoop.Current.Motion.Play(Object, at, 0, back, next =>
        {
            if (!scroll.IsDragging && Math.Abs(scroll.HorizontalPosition - at) < Rounding)
                scroll.HorizontalPosition = at = next;
        });
    }
}
