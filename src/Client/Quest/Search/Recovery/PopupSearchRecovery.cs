namespace VEM.Quest;

/// <summary>The number of items that the player wants to use to recover today's runs of a patrol or a practice.</summary>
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

    public bool CanStep(StepCountBtn step) =>
        step is StepCountBtn.MinBtn or StepCountBtn.MinusBtn
            ? useNum.Value > 1
            : useNum.Value < kind.remain_recovery_count && AfterHave > 0 && AfterNum < kind.limit_count;

    public void Step(StepCountBtn step) =>
        useNum.Value = step switch
        {
            StepCountBtn.MinBtn => 1,
            StepCountBtn.MinusBtn => useNum.Value - 1,
            StepCountBtn.PlusBtn => useNum.Value + 1,
            _ => Math.Min(kind.remain_recovery_count, Math.Min(item.have_count, kind.limit_count - BeforeNum)),
        };
}

[FromTemplate]
public sealed class PopupSearchRecoveryView : PopupViewBase
{
    VEMTextLabel mainText = null!;
    CommonIconView itemIcon = null!;
    VEMTextLabel itemName = null!;
    StepCountView stepper = null!;
    VEMTextLabel beforeHave = null!;
    VEMTextLabel afterHave = null!;
    VEMTextLabel beforeNum = null!;
    VEMTextLabel afterNum = null!;

    public Observable<StepCountBtn> OnStep => stepper.OnClickBtn;
    public Observable<CustomEventData> OnClickItemIcon => itemIcon.OnClick;

    public override Task UpdateView(IModel model)
    {
        var recovery = (PopupSearchRecoveryModel)model;
        RewardDetail item = recovery.Item;
        mainText.SetText($"以下のアイテムを使用して{recovery.CountName}を回復しますか？");
        itemIcon.Initialize(CustomeEventType.Click);
        itemIcon.UpdateReward(item with { Count = item.HaveCount }, item.Id).Forget();
        itemName.SetText(item.Name);
        beforeHave.SetText($"{item.HaveCount}");
        beforeNum.SetText($"{recovery.BeforeNum}");
        return base.UpdateView(model);
    }

    public void UpdateUseNum(PopupSearchRecoveryModel recovery)
    {
        bool usesAny = recovery.UseNum.CurrentValue > 0;
        afterHave.SetText(usesAny ? $"<color=#ea6174>{recovery.AfterHave}</color>" : $"{recovery.AfterHave}");
        afterNum.SetText(usesAny ? $"<color=#1f9a4a>{recovery.AfterNum}</color>" : $"{recovery.AfterNum}");
        btns[DialogButton.Yes].UpdateInteractable(usesAny);
        stepper.UpdateView(recovery.UseNum.CurrentValue, recovery.CanStep);
    }
}

/// <summary>Asks how many items to use to recover today's runs of a patrol or a practice.</summary>
public sealed class PopupSearchRecoveryPresenter()
    : PopupPresenterBase<PopupSearchRecoveryModel, PopupSearchRecoveryView>("Assets/Prefabs/Popup/Quest/PopupSearchRecovery.prefab")
{
    protected override async Task Setup(PopupSearchRecoveryModel model, PopupSearchRecoveryView view)
    {
        await view.UpdateView(model);
        Bind(model.UseNum, _ => view.UpdateUseNum(model));
        On(view.OnClickItemIcon, _ => OpenRewardDetail(model.Item), Se.Select);
        On(view.OnStep.Where(model.CanStep), model.Step, Se.Select);
    }
}
