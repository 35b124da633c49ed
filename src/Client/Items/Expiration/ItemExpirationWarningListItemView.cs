namespace VEM.Items;

/// <summary>What has been touched of a row.</summary>
public enum ItemExpirationWarningListItemBtnType
{
    /// <summary>The event's id is the item's.</summary>
    Icon = 0,

    /// <summary>The event's id is the gacha's.</summary>
    Use = 1,
}

public sealed class ItemExpirationWarningListItemView : ListItemViewBase
{
    readonly Subject<CustomEventData> onClick = new();

    [FromTemplate]
    CommonIconView icon = null!;

    [FromTemplate]
    VEMTextLabel itemName = null!;

    [FromTemplate]
    VEMTextLabel remainingTimeText = null!;

    [FromTemplate]
    ButtonWrapper useBtn = null!;

    int gachaId;

    public override Observable<CustomEventData> OnClick => onClick.TakeUntil(Gone);

    public override void Initialize(CustomeEventType[] events)
    {
        icon.Initialize(CustomeEventType.Click);
        icon.OnClick.Subscribe(touch => Tell(touch.Id, ItemExpirationWarningListItemBtnType.Icon));
        useBtn.OnClick.Subscribe(_ => Tell(gachaId, ItemExpirationWarningListItemBtnType.Use));
        base.Initialize(events);
    }

    void Tell(int id, ItemExpirationWarningListItemBtnType part) => onClick.OnNext(new CustomEventData(id, (int)part, Vector2.Zero, null));

    public override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        var row = (ItemExpirationWarningListItemModel)model;
        ItemModel item = row.Item;
        gachaId = row.GachaId;
        itemName.SetText($"{item.GetNameValue()} × {item.GetCountValue()}");
        remainingTimeText.SetText(row.RemainingTime);
        useBtn.Object.SetActive(gachaId > 0);
        icon.UpdateIcon(item.GetPath(), item.GetIdValue(), item.GetTypeValue(), item.GetRarityValue(), false).Forget();
    }

    public override void Dispose()
    {
        base.Dispose();
        icon.Dispose();
    }
}
