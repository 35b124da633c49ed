namespace VEM.Team;

/// <summary>The cost on a button: how much the player has, and how much will be left.</summary>
[FromTemplate]
public sealed class SortieCostView : Component
{
    static readonly SKColor tooLittle = SKColor.Parse("#ff5a5a");

    SceneObject staminaIcon = null!;
    SpriteView costItemIcon = null!;
    VEMTextLabel costCaption = null!;
    VEMTextLabel currentText = null!;
    VEMTextLabel resultText = null!;

    public void UpdateCost(SortieCost cost)
    {
        Object.SetActive(cost.Need > 0);
        staminaIcon.SetActive(cost.Type == eStageCostType.Stamina);
        costCaption.SetText(cost.Caption);
        if (cost.IconPath.Length > 0)
            costItemIcon.UpdateRender(cost.IconPath).Forget();
        else
            costItemIcon.UpdateToBlank();
        foreach (var (label, amount) in new[] { (currentText, cost.Held), (resultText, cost.Left) })
        {
            label.SetText($"{amount}");
            label.SetColor(cost.IsEnough ? SKColors.White : tooLittle);
        }
    }
}
