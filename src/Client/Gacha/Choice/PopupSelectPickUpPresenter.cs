namespace VEM.Gacha;

/// <summary>Lets the player choose the pick-up characters of a gacha. The caller saves the choice.</summary>
public sealed class PopupSelectPickUpPresenter()
    : PopupPresenterBase<PopupSelectPickUpModel, PopupSelectPickUpView>("Assets/Prefabs/Popup/Gacha/PopupSelectPickup.prefab")
{
    static readonly DisplayChoices choices = ShopListUtitlity.Choices(ShopFilterType.Unit).Without((int)UnitFilterType.Rarity);

    protected override Task Setup(PopupSelectPickUpModel model, PopupSelectPickUpView view)
    {
        view.InitializeList(model);
        On(view.OnClickSelectedUnits.WithoutDoubles(), slot => Change(() => model.RemoveUnitSelectedId(slot.Id)), Se.Select);
        On(view.OnClickList.WithoutDoubles(), row => Change(() => model.AddSelectedUnits(row.Id)), Se.Select);
        On(view.OnClickOrder, () => Change(() => model.Arrange(model.Settings.Reversed())), Se.Select);
        On(view.OnClickFilter, AskSettings, Se.Select);
        On(view.OnHoldList, LeaveForDetail, Se.Select);
        return view.UpdateView(model);

        void Change(Action change)
        {
            change();
            view.Draw(model);
        }

        async Task AskSettings()
        {
            if (await AskListSettings(choices, model.Settings) is { } settings)
                Change(() => model.Arrange(settings));
        }

        void LeaveForDetail(CustomEventData row)
        {
            model.HeldUnitId = row.Id;
            Answer(DialogButton.Close);
        }
    }
}
