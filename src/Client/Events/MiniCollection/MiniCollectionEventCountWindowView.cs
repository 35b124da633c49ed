namespace VEM.Events;

/// <summary>A count in a collection event, either the player's own or the count of all players, with the next reward.</summary>
[FromTemplate]
public sealed class MiniCollectionEventCountWindowView : Component
{
    const float CountSeconds = 0.8f;

    SpriteView icon = null!;
    SpriteCounterView counterView = null!;
    SceneObject next = null!;
    CommonIconView commonIcon = null!;
    VEMTextLabel text = null!;
    VEMTextLabel rewardName = null!;
    SceneObject complete = null!;
    ButtonWrapper info = null!;

    public CollectionRewardsType Type { get; set; }
    public Observable<CollectionRewardsType> OnClickInfo => info.OnClick.Select(_ => Type);

    public Task Draw(MiniCollectionEventDataModel data)
    {
        EventNextItemRewardModel? reward = data.NextReward(Type);
        counterView.UpdateItemUnitType(data.ItemUnitType);
        CountUpTo(data.CountOf(Type));
        next.SetActive(reward is not null && !data.IsEnded);
        complete.SetActive(reward is null);
        return Task.WhenAll(icon.UpdateRender(data.GetEventItemPath(Type)), reward is null ? Task.CompletedTask : Draw(reward));
    }

    Task Draw(EventNextItemRewardModel next)
    {
        text.SetText($"あと{next.RemainValue}個獲得で");
        rewardName.SetText(next.Reward.Name);
        return commonIcon.UpdateReward(next.Reward, next.Reward.Id);
    }

    /// <summary>Counts up from 0. The animation begins when the window is visible.</summary>
    void CountUpTo(long count)
    {
        GameLoop.Current.Motion.Stop(counterView.Object);
        counterView.SetCount(count, isComma: true);
        GameLoop.Current.Motion.Play(counterView.Object, 0, 1, new TweenSettings(CountSeconds, Ease: Ease.OutCubic), part =>
            counterView.SetCount((long)Math.Round(count * (double)part), isComma: true)
        );
    }
}
