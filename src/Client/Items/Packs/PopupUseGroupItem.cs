namespace VEM.Items;

public sealed class PopupUseGroupItemView : PopupViewBase
{
    [FromTemplate]
    CommonIconView iconView = null!;

    [FromTemplate]
    VEMTextLabel itemName = null!;

    [FromTemplate]
    StepCountView stepper = null!;

    public Observable<StepCountBtn> OnClickCalc => stepper.OnClickBtn;

    public override async Task UpdateView(IModel model)
    {
        var use = (PopupUseGroupItemModel)model;
        stepper.Initialize();
        UpdateCount(use.UseCount, use.MaxUseCount);
        itemName.SetText(use.Pack.Name);
        await iconView.UpdateReward(use.Pack, use.Pack.Id);
        iconView.UpdateCountText((int)ItemType.Item, $"{use.Pack.HaveCount}");
        await base.UpdateView(model);
    }

    public void UpdateCount(int current, int max)
    {
        stepper.UpdateView(current, max);
        btns[DialogButton.Yes].UpdateInteractable(current > 0);
    }
}
