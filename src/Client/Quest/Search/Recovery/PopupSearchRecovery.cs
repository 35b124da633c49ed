namespace VEM.Quest;

public sealed class PopupSearchRecoveryView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel mainText = null!;

    [FromTemplate]
    CommonIconView itemIcon = null!;

    [FromTemplate]
    VEMTextLabel itemName = null!;

    [FromTemplate]
    StepCountView stepper = null!;

    [FromTemplate]
    VEMTextLabel beforeHave = null!;

    [FromTemplate]
    VEMTextLabel afterHave = null!;

    [FromTemplate]
    VEMTextLabel beforeNum = null!;

    [FromTemplate]
    VEMTextLabel afterNum = null!;

    public Observable<StepCountBtn> OnStep => stepper.OnClickBtn;
    public Observable<CustomEventData> OnClickItemIcon => itemIcon.OnClick;

    public override Task UpdateView(IModel model)
    {
        var recovery = (PopupSearchRecoveryModel)model;
        RewardDetail item = recovery.Item;
        stepper.Initialize();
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
