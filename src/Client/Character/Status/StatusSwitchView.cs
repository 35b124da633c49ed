namespace VEM.Character;

/// <summary>A panel that shows the status values or the resistances of a character or an enemy. It starts with the status values.</summary>
[FromTemplate]
public sealed class StatusSwitchView : Component
{
    VEMTextLabel heading = null!;
    ButtonWrapper changeButton = null!;

    [FromTemplate]
    public CharaStatusView StatusView { get; private set; } = null!;

    [FromTemplate]
    public CharaResistView ResistView { get; private set; } = null!;

    public Observable<Unit> OnClickChange => changeButton.OnClick.WithoutDoubles().TakeUntil(Gone);

    public void UpdateStatusChange() => Show(resistances: StatusView.Object.ActiveSelf);

    public void ShowFigures() => Show(resistances: false);

    public void ShowResistancesOnly()
    {
        Show(resistances: true);
        changeButton.Object.SetActive(false);
    }

    void Show(bool resistances)
    {
        StatusView.Object.SetActive(!resistances);
        ResistView.Object.SetActive(resistances);
        heading.SetText(resistances ? "状態異常耐性" : "ステータス");
    }
}
