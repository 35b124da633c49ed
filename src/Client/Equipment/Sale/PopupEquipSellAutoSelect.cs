namespace VEM.Equipment;

/// <summary>The conditions of the automatic choice. Each opening begins without any.</summary>
public sealed class PopupEquipSellAutoSelectModel : PopupQuestionModel
{
    public FilterFlags FilterValues { get; set; } = EquipListUtility.NoSellFilter;
}

[FromTemplate]
public sealed class PopupEquipSellAutoSelectView : PopupViewBase
{
    readonly List<FilterGroupView> rows = [];

    SceneObject rowRoot = null!;

    [FromTemplate]
    Template rowTemplate = null!;

    /// <summary>The row in which a toggle was switched.</summary>
    public Observable<FilterGroupView> OnClickToggle => rows.Select(row => row.OnChange).Merge();

    /// <summary>Without any condition all pieces would be ticked.</summary>
    public void EnableAccept(FilterFlags conditions) => btns[DialogButton.Yes].UpdateInteractable(conditions.IsOn);

    public void Offer(IEnumerable<FilterGroup> groups)
    {
        foreach (FilterGroup group in groups)
        {
            rows.Add(rowTemplate.Instantiate<FilterGroupView>(rowRoot));
            rows[^1].Offer(group);
        }
    }
}

/// <summary>Asks by what conditions pieces are to be ticked for sale.</summary>
public sealed class PopupEquipSellAutoSelectPresenter()
    : PopupPresenterBase<PopupEquipSellAutoSelectModel, PopupEquipSellAutoSelectView>(
        "Assets/Prefabs/Popup/Equip/PopupEquipSellAutoSelectView.prefab"
    )
{
    protected override Task Setup(PopupEquipSellAutoSelectModel model, PopupEquipSellAutoSelectView view)
    {
        view.Offer(EquipChoices.Sale.Choices.Groups);
        view.EnableAccept(model.FilterValues);
        Bind(
            view.OnClickToggle,
            row =>
            {
                model.FilterValues = row.Apply(model.FilterValues);
                view.EnableAccept(model.FilterValues);
            },
            Se.Select
        );
        return Task.CompletedTask;
    }
}
