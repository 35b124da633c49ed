namespace VEM.Equipment;

/// <summary>The conditions for the automatic selection of equipment for a sale. When the popup opens, no condition is set.</summary>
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

    /// <summary>Raised with the row in which a toggle was switched.</summary>
    public Observable<FilterGroupView> OnClickToggle => rows.Select(row => row.OnChange).Merge();

    /// <summary>Enables the button only if there is a condition: otherwise all pieces would be selected.</summary>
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

/// <summary>Asks for the conditions by which pieces are selected for sale.</summary>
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
