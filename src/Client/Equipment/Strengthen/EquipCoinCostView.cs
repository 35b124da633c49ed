namespace VEM.Equipment;

/// <summary>The price in coins, and the button that pays it.</summary>
[FromTemplate]
public sealed class EquipCoinCostView : Component
{
    VEMTextLabel costCoinText = null!;
    ButtonWrapper execButton = null!;

    public Observable<Unit> OnClick => execButton.OnClick;

    public void Show(int coins, bool canPay, bool hasChoice)
    {
        costCoinText.SetText(canPay ? $"{coins}" : $"<color=#ea6174>{coins}</color>");
        execButton.UpdateInteractable(canPay && hasChoice);
    }
}
