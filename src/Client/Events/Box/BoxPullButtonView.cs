namespace VEM.Events;

/// <summary>
/// The button of a pull, with its number of prizes and its cost. The number is red if fewer prizes are left, and the cost is red if the
/// player can't pay it.
/// </summary>
[FromTemplate]
public sealed class BoxPullButtonView : Component
{
    const float Outline = 2.5f;

    ButtonWrapper pullBtn = null!;
    VEMTextLabel countText = null!;
    VEMTextLabel costText = null!;
    SpriteView costIcon = null!;

    BoxPull shown = new(0, 0);

    public Observable<BoxPull> OnClick => pullBtn.OnClick.Select(_ => shown);

    public void Show(BoxPull pull, BoxPulls pulls)
    {
        shown = pull;
        bool isEnabled = pulls.Allows(pull);
        pullBtn.UpdateInteractable(isEnabled);
        Write(countText, $"{pull.Count}回引く", isEnabled, pulls.LacksStock(pull));
        Write(costText, $"{pull.Cost}", isEnabled, pulls.LacksItems(pull));
        costIcon.UpdateRender(pulls.CostItem.Path, keepActive: true).Forget();
        costIcon.UpdateColor(isEnabled ? SKColors.White : SKColors.Gray);
    }

    static void Write(VEMTextLabel label, string text, bool isEnabled, bool isShort)
    {
        label.SetText(text);
        label.SetColor(
            isEnabled ? SKColors.White
            : isShort ? SKColors.Maroon
            : SKColors.Gray
        );
        label.OutlineWidth = isEnabled ? Outline : 0;
    }
}
