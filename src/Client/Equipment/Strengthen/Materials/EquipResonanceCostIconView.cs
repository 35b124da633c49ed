namespace VEM.Equipment;

/// <summary>A slot for one material: a copy of the piece, an item, or a plus sign if the slot is empty.</summary>
[FromTemplate]
public sealed class EquipResonanceCostIconView : Component
{
    CustomEventView eventView = null!;
    SceneObject plusIcon = null!;
    EquipCommonIconView equipIconView = null!;

    public Observable<CustomEventData> OnClickIcon => eventView.OnClick;
    public Observable<CustomEventData> OnHoldIcon => eventView.OnHold_S;

    protected override void Start() => eventView.Initialize(CustomeEventType.Click, CustomeEventType.Hold_S);

    public void UpdateView(EquipDataModel? entry)
    {
        plusIcon.SetActive(entry is null);
        equipIconView.Object.SetActive(entry is not null);
        if (entry is not null)
            (
                EquipCandidates.TypeOf(entry) == EquipListItemType.Item ? equipIconView.ShowMaterial(entry) : equipIconView.Show(entry)
            ).Forget();
    }
}
