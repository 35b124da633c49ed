namespace VEM.Items;

/// <summary>The filter of a tab while the player edits it. It is applied after the answer <see cref="DialogButton.Yes"/>.</summary>
public sealed class PopupPresentBoxFilterModel(FilterFlags filterValues) : PopupQuestionModel
{
    /// <summary>The options of the filter. Kind 0 has no option: no present is of this kind, so it would hide all presents.</summary>
    public static readonly FilterGroup Kinds = new(
        (int)PresentBoxFilterType.Kind,
        "種類",
        Choice(PresentBoxKindFilterType.Jewel, "ヴァルネ晶"),
        Choice(PresentBoxKindFilterType.Item, "アイテム"),
        Choice(PresentBoxKindFilterType.Equip, "装備"),
        Choice(PresentBoxKindFilterType.Chara, "キャラ・他"),
        Choice(PresentBoxKindFilterType.Stamina, "スタミナ"),
        Choice(PresentBoxKindFilterType.Sister, "シスター"),
        Choice(PresentBoxKindFilterType.IconFrame, "フレーム")
    );

    public FilterFlags FilterValues { get; set; } = filterValues;

    static FilterChoice Choice(PresentBoxKindFilterType kind, string label) => new((int)kind, label);
}

public sealed class PopupPresentBoxFilterView : PopupViewBase
{
    [FromTemplate]
    public FilterGroupView Filter { get; private set; } = null!;
}

/// <summary>Lets the player choose the kinds of presents that a tab shows.</summary>
public sealed class PopupPresentBoxFilterPresenter()
    : PopupPresenterBase<PopupPresentBoxFilterModel, PopupPresentBoxFilterView>(
        "Assets/Prefabs/Popup/Home/PresentBox/PopupPresentBoxFilterView.prefab"
    )
{
    protected override Task Setup(PopupPresentBoxFilterModel model, PopupPresentBoxFilterView view)
    {
        view.Filter.Offer(PopupPresentBoxFilterModel.Kinds);
        view.Filter.Show(model.FilterValues);
        Bind(view.Filter.OnChange, row => model.FilterValues = row.Apply(model.FilterValues), Se.Select);
        return view.UpdateView(model);
    }
}
