/*
 * Lets the player set how many times to use a pack, between the step buttons and the limit that
 * the owned packs allow. A click goes from the view's stepper to the presenter, which lets the
 * model compute the new count and then has the view redraw it. The model keeps the chosen count
 * for the caller to read after the popup is answered.
 */
namespace VEM.Items;

/// <summary>How many times a pack will be used. The answer <see cref="DialogButton.Yes"/> confirms the number.</summary>
/// <param name="cost">The number of packs that one use costs.</param>
public sealed class PopupUseGroupItemModel(RewardDetail pack, int cost) : PopupQuestionModel
{
    public RewardDetail Pack => pack;
    public int UseCount { get; private set; } = 1;
    /// <summary>
    /// Integer division drops the remainder: 7 packs at a cost of 3 allow 2 uses. A cost of 0
    /// counts as 1, which avoids a division by zero.
    /// </summary>
    public int MaxUseCount => pack.HaveCount / Math.Max(1, cost);

    public void Step(StepCountBtn button) => UseCount = button.Step(UseCount, MaxUseCount);
}

[FromTemplate]
public sealed class PopupUseGroupItemView : PopupViewBase
{
    CommonIconView iconView = null!;
    VEMTextLabel itemName = null!;
    StepCountView stepper = null!;

    public Observable<StepCountBtn> OnClickCalc => stepper.OnClickBtn;

    public override async Task UpdateView(IModel model)
    {
        var use = (PopupUseGroupItemModel)model;
        UpdateCount(use.UseCount, use.MaxUseCount);
        itemName.SetText(use.Pack.Name);
        await iconView.UpdateReward(use.Pack, use.Pack.Id);
        // Written after the icon has been updated, so that the owned number is the text that
        // remains.
        iconView.UpdateCountText((int)ItemType.Item, $"{use.Pack.HaveCount}");
        await base.UpdateView(model);
    }

    public void UpdateCount(int current, int max)
    {
        stepper.UpdateView(current, max);
        // With a count of 0 there is nothing to confirm.
        btns[DialogButton.Yes].UpdateInteractable(current > 0);
    }
}

/// <summary>Asks how many times to use a pack.</summary>
public sealed class PopupUseGroupItemPresenter()
    : PopupPresenterBase<PopupUseGroupItemModel, PopupUseGroupItemView>("Assets/Prefabs/Popup/GroupItem/PopupItemUse.prefab")
{
    protected override Task Setup(PopupUseGroupItemModel model, PopupUseGroupItemView view)
    {
        On(view.OnClickCalc, Step, Se.Select);
        return view.UpdateView(model);

        void Step(StepCountBtn button)
        {
            model.Step(button);
            view.UpdateCount(model.UseCount, model.MaxUseCount);
        }
    }
}
