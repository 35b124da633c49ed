namespace VEM.Gacha;

/// <summary>One field of a stamp card, with its number, its reward and its stamp.</summary>
[FromTemplate]
public sealed class PopupGachaStampListItemView : Component
{
    const int FramesBeforePush = 5;

    CommonIconView iconView = null!;
    VEMTextLabel numberText = null!;
    SceneObject stampMark = null!;
    TimelinePlayer getAnimation = null!;

    /// <summary>The sparks of a stamp that is animated.</summary>
    SceneObject sparks = null!;

    public Observable<CustomEventData> OnClick => iconView.OnClick;

    /// <param name="reward">Null hides the field.</param>
    public void Show(int place, RewardDetail? reward, bool isPushed)
    {
        Object.SetActive(reward is not null);
        if (reward is null)
            return;
        numberText.SetText($"{place + 1}");
        stampMark.SetActive(isPushed);
        iconView.Initialize(CustomeEventType.Click);
        iconView.UpdateReward(reward.Type == RewardType.Chara ? reward with { Count = 0 } : reward, place).Forget();
        iconView.UpdateCountTitleText(reward is { Type: RewardType.Equip, Count: > 1 } ? "LV" : "");
    }

    public async Task Push(CancellationToken stop)
    {
        await Clock.Frames(FramesBeforePush, stop);
        GameUtility.PlaySe(Se.Stamp);
        stampMark.SetActive(true);
        sparks.SetActive(true);
        await getAnimation.PlayToEnd().WaitAsync(stop);
    }
}
