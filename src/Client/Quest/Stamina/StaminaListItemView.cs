namespace VEM.Quest;

/// <summary>One way to refill stamina. Its button and its icon answer separately.</summary>
public sealed class StaminaListItemView : ListItemViewBase
{
    /// <summary>The kinds of its touches.</summary>
    public const int Use = 0;
    public const int Icon = 1;

    readonly Subject<CustomEventData> onClickButton = new();
    int itemId;

    [FromTemplate]
    CommonIconView iconView = null!;

    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    VEMTextLabel detailText = null!;

    [FromTemplate]
    VEMTextLabel haveCountText = null!;

    [FromTemplate]
    ButtonWrapper button = null!;

    public override Observable<CustomEventData> OnClick => onClickButton;

    public override void Initialize(CustomeEventType[] events)
    {
        button.Initialize();
        iconView.Initialize(CustomeEventType.Click);
        button.OnClick.Subscribe(_ => Report(Use));
        iconView.OnClick.Subscribe(_ => Report(Icon));
    }

    void Report(int type) => onClickButton.OnNext(new CustomEventData(itemId, type, Vector2.Zero, null));

    public override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        var way = (IStaminaMaterialModel)model;
        itemId = way.ItemId;
        iconView.UpdateIcon(way.GetThumbPath(), way.ItemId, 0, way.Rarity, false).Forget();
        nameText.SetText(way.ItemName);
        detailText.SetText($"スタミナが {way.EffValue} 回復します。必要数: {way.CostCount} 個");
        haveCountText.SetText($"{way.HasCount}");
        // Too few stones still lead on: to the shop.
        bool isThere = way.StaminaRecoveryType != IStaminaMaterialModel.RecoveryType.Item || way.SelectLimit != 0;
        button.UpdateInteractable(isThere && !way.IsStaminaRecoveryMax);
    }

    public override void Dispose()
    {
        iconView.Dispose();
        base.Dispose();
    }

    protected override void OnDestroy() => onClickButton.OnCompleted();
}
