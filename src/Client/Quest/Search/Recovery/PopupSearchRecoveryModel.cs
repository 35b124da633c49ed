namespace VEM.Quest;

/// <summary>How many items the player is about to spend on a kind's daily count.</summary>
public sealed class PopupSearchRecoveryModel(SearchQuestListContentsListEntity kind)
    : PopupModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: false)
{
    readonly RecoveryDataEntity item = kind.recovery_data;
    readonly ReactiveProperty<int> useNum = new(Math.Min(1, kind.recovery_data.have_count));

    public ReadOnlyReactiveProperty<int> UseNum => useNum;
    public string CountName => kind.play_count_type == (int)SearchQuestCountType.Challenge ? "挑戦回数" : "報酬アップ回数";
    public int BeforeNum { get; } = kind.effective_count;
    public int AfterNum => BeforeNum + item.recovery_effective_count * useNum.Value;
    public int AfterHave => item.have_count - useNum.Value;

    public RewardDetail Item =>
        new(RewardType.Item, item.item_id)
        {
            Name = item.name,
            Detail = item.detail,
            IllustId = item.illust_id,
            Rarity = item.rarity,
            HaveCount = item.have_count,
        };

    /// <summary>The recoveries that the day still allows. With none left one can be tried, and the refusal says so.</summary>
    int Allowed => Math.Max(1, kind.remain_recovery_count);

    public bool CanStep(StepCountBtn step) =>
        step is StepCountBtn.MinBtn or StepCountBtn.MinusBtn
            ? useNum.Value > 1
            : useNum.Value < Allowed && AfterHave > 0 && AfterNum < kind.limit_count;

    public void Step(StepCountBtn step) =>
        useNum.Value = step switch
        {
            StepCountBtn.MinBtn => 1,
            StepCountBtn.MinusBtn => useNum.Value - 1,
            StepCountBtn.PlusBtn => useNum.Value + 1,
            _ => Math.Min(Allowed, Math.Min(item.have_count, kind.limit_count - BeforeNum)),
        };
}
