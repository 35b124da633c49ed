using VEM.Rules.Battle;

namespace VEM.Events;

/// <summary>
/// The choice of a boost: more damage in a battle, for a higher cost. <see cref="BoostNum"/> is the result, no matter how the popup is
/// closed.
/// </summary>
/// <param name="cost">The cost of a battle without a boost.</param>
public sealed class PopupEventBoostModel(int boostNum, SortieCost cost) : ReadingPopupModel
{
    public int BoostNum { get; private set; } = boostNum;
    public SortieCost Cost => cost;

    public int BoostType
    {
        get => QuestEventBoostConvart.GetBoostType(BoostNum);
        set => BoostNum = QuestEventBoostConvart.GetMagn(value);
    }
}

[FromTemplate]
public sealed class PopupEventBoostView : PopupViewBase
{
    static readonly SKColor tooMuch = SKColor.Parse("#ff5a5a");

    VEMRadioButtonGroup radioGroup = null!;
    SpriteView[] costIcons = [];

    /// <summary>The costs, in the order of the kinds of boost.</summary>
    VEMTextLabel[] costTexts = [];

    VEMTextLabel heldText = null!;

    /// <summary>Raised with the kind of boost that was chosen.</summary>
    public Observable<int> OnClickRadio => radioGroup.OnSelectedChanged.Select(group => group.SelectedIndex);

    public override Task UpdateView(IModel model)
    {
        var boost = (PopupEventBoostModel)model;
        radioGroup.UpdateSelected(boost.BoostType);
        heldText.SetText($"{boost.Cost.Held}");
        foreach (SpriteView icon in costIcons)
            icon.UpdateRender(boost.Cost.IconPath).Forget();
        foreach (var (type, label) in costTexts.Index())
        {
            int need = boost.Cost.Need * QuestEventBoostConvart.GetCostFactor(QuestEventBoostConvart.GetMagn(type));
            label.SetText($"消費 {need}");
            label.SetColor(need > boost.Cost.Held ? tooMuch : SKColors.White);
        }
        return base.UpdateView(model);
    }
}

public sealed class PopupEventBoostPresenter()
    : PopupPresenterBase<PopupEventBoostModel, PopupEventBoostView>("Assets/Prefabs/Popup/Quest/Boost/PopupEventBoostView.prefab")
{
    protected override Task Setup(PopupEventBoostModel model, PopupEventBoostView view)
    {
        Bind(view.OnClickRadio, type => model.BoostType = type, Se.Select);
        return view.UpdateView(model);
    }
}
