namespace VEM.Team;

/// <summary>One piece of a character's equipment.</summary>
[FromTemplate]
public sealed class TeamEquipDataView : Component
{
    EquipDataModel? piece;

    CustomEventView eventView = null!;
    EquipCommonIconView icon = null!;
    VEMTextLabel equipName = null!;
    SceneObject emptyMark = null!;

    public Observable<CustomEventData> OnClick => eventView.OnClick;

    /// <summary>Raised with a piece when the player holds a finger on it. An empty slot raises nothing.</summary>
    public Observable<EquipDataModel> OnHold => eventView.OnHold.Select(_ => piece).WhereNotNull();

    public void Initialize() => eventView.Initialize(CustomeEventType.Click, CustomeEventType.Hold);

    public void UpdateEquip(EquipDataModel? piece, bool canTouch)
    {
        this.piece = piece;
        eventView.UpdateInteractable(canTouch);
        equipName.SetText(piece?.EquipName ?? "");
        emptyMark.SetActive(piece is null);
        if (piece is null)
            icon.UpdateToBlank();
        else
            icon.Show(piece).Forget();
    }
}
