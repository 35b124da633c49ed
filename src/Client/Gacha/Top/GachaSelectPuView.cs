namespace VEM.Gacha;

/// <summary>Shows the pick-up characters that the player has chosen. A tap lets the player choose others.</summary>
[FromTemplate]
public sealed class GachaSelectPuView : Component
{
    CommonIconView[] selectUnitList = [];
    CustomEventView trigger = null!;

    public Observable<CustomEventData> OnClick => trigger.OnClick;

    public void Show(GachaModel gacha)
    {
        trigger.Initialize(CustomeEventType.Click);
        Object.SetActive(gacha.IsSelectPickup);
        selectUnitList.ShowChoice(gacha.SelectUnits, gacha.SelectPuCount);
    }
}
