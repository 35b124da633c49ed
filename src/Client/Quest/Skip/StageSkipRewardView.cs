namespace VEM.Quest;

/// <summary>Shows the result of a skip on the whole screen: an animation, the rewards, and a new rank.</summary>
[FromTemplate]
public sealed class StageSkipRewardView : Component
{
    public const string TemplatePath = "Assets/Prefabs/Popup/Quest/StageSkipRoot.prefab";

    /// <summary>How many taps end the animation early. The first one only shows a hint, so that nobody ends it by accident.</summary>
    const int TapsToSkip = 2;

    /// <summary>
    /// The names of the animations' templates. If they were whole paths, all animations would be loaded with this view, not only the one
    /// that is played.
    /// </summary>
    [FromTemplate]
    string[] directions = [];

    readonly EarlyTapGuard guard = new();

    SceneObject directRoot = null!;
    CustomEventView animSkipTouch = null!;
    SceneObject skipBtn = null!;
    SceneObject rewardGetRoot = null!;
    CustomEventView rewardGetBg = null!;
    BattleResultReward strip = null!;
    SceneObject expRoot = null!;
    VEMTextLabel expValueText = null!;
    SceneObject closeHint = null!;
    ResultRankUp rankUp = null!;

    public string ChooseDirection() => $"Assets/Prefabs/Popup/Quest/Skip/{directions[Chance.Random.Next(directions.Length)]}.prefab";

    /// <summary>Plays an animation. Completes at its end, or when the player ends it early.</summary>
    public async Task PlayDirection(Template template, SkipCast cast)
    {
        var direction = template.Instantiate<SkipAnimation>(directRoot);
        direction.Show(cast);
        int taps = 0;
        animSkipTouch.Initialize(CustomeEventType.Click);
        using (animSkipTouch.OnClick.Subscribe(_ => CountTap()))
            await direction.PlayToEnd();
        direction.Object.Destroy();
        animSkipTouch.Object.SetActive(false);

        void CountTap()
        {
            skipBtn.SetActive(++taps < TapsToSkip);
            if (taps >= TapsToSkip)
                direction.Stop();
        }
    }

    /// <summary>Shows the rewards. Completes when the last icon has appeared.</summary>
    /// <param name="exp">The experience that was gained; null to hide it.</param>
    public async Task ShowRewards(BattleEndDropEntity[] firstOnly, BattleEndDropEntity[] drops, int? exp)
    {
        rewardGetRoot.SetActive(true);
        expRoot.SetActive(exp is not null);
        expValueText.SetText($"{exp}");
        await strip.Show(firstOnly, drops);
        guard.Begin();
        rewardGetBg.Initialize(CustomeEventType.Click);
        closeHint.SetActive(true);
    }

    /// <returns>
    /// The next reward that the player taps; null if she goes on, by a tap beside the rewards or by steady taps that only meet an icon.
    /// </returns>
    public Task<RewardDetail?> NextTouch(CancellationToken stop) =>
        Observable
            .Merge(strip.OnClick.Select(reward => guard.HasAimed ? reward : null), rewardGetBg.OnClick.Select(RewardDetail? (_) => null))
            .Where(reward => reward is not null || (guard.CanHaveRead && !PopupController.IsForPopup))
            .FirstAsync(stop);

    public Task PlayRankUp(int before, int after)
    {
        rewardGetRoot.SetActive(false);
        return rankUp.Play(before, after);
    }
}
