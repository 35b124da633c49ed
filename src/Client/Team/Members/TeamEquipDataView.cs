namespace VEM.Team;

/// <summary>One part of what a character wears.</summary>
[FromTemplate]
public sealed class TeamEquipDataView : Component
{
    EquipDataModel? piece;

    CustomEventView eventView = null!;
    EquipCommonIconView icon = null!;
    VEMTextLabel equipName = null!;
    SceneObject emptyMark = null!;

    public Observable<CustomEventData> OnClick => eventView.OnClick;

    /// <summary>The piece that is held; an empty slot tells nothing.</summary>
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
