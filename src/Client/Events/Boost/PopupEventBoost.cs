using VEM.Rules.Battle;

namespace VEM.Events;

public sealed class PopupEventBoostView : PopupViewBase
{
    static readonly SKColor tooMuch = SKColor.Parse("#ff5a5a");

    [FromTemplate]
    VEMRadioButtonGroup radioGroup = null!;

    [FromTemplate]
    SpriteView[] costIcons = [];

    /// <summary>By the kinds of boost.</summary>
    [FromTemplate]
    VEMTextLabel[] costTexts = [];

    [FromTemplate]
    VEMTextLabel heldText = null!;

    /// <summary>The kind that has just been chosen.</summary>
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
