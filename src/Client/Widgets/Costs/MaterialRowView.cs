namespace VEM.Widgets;

public enum StrengthenItemViewButtonType
{
    Min = 0,
    Minus = 1,
    Plus = 2,
    Max = 3,
}

/// <summary>A row for one experience material. Shows how many are held and chosen, and how much experience they give.</summary>
[FromTemplate]
public sealed class MaterialRowView : Component
{
    CommonIconView icon = null!;
    VEMTextLabel itemName = null!;
    VEMTextLabel useItemCount = null!;
    VEMTextLabel haveItemCount = null!;
    VEMTextLabel expValue = null!;

    /// <summary>
    /// The buttons, by <see cref="StrengthenItemViewButtonType"/>. The template sets which of them repeat while they are held.
    /// </summary>
    ButtonWrapper[] buttons = [];

    public Observable<CustomEventData> OnClickIcon => icon.OnClick;

    public Observable<StrengthenItemViewButtonType> OnClickBtn =>
        buttons.Select((button, type) => button.OnStep.Select(_ => (StrengthenItemViewButtonType)type)).Merge();

    protected override void Start() => icon.Initialize(CustomeEventType.Click);

    public void Show(MaterialModel material)
    {
        RewardDetail item = material.Detail;
        icon.UpdateReward(item, item.Id).Forget();
        itemName.SetText(item.Name);
        haveItemCount.SetText($"{item.HaveCount}");
    }

    public void ShowChoice(MaterialModel material, bool canAdd)
    {
        int count = material.GetUseCount();
        useItemCount.SetText($"{count}");
        expValue.SetText(count == 0 ? $"<size=-5>1個</size>{material.EffValue}" : $"{count * material.EffValue}");
        foreach (var (type, button) in buttons.Index())
            button.UpdateInteractable(type < (int)StrengthenItemViewButtonType.Plus ? count > 0 : canAdd);
    }
}
