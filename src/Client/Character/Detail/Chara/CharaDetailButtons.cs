namespace VEM.Character;

/// <summary>
/// Handles the buttons that show more about a character, but change nothing. They also work for characters that the player doesn't own.
/// </summary>
sealed class CharaDetailButtons(ActionPresenter owner, CharaDetailModel model, CharaDetailView view) : ActionPart(owner)
{
    UnitModel Unit => model.Unit;

    public void SubscribePortrait()
    {
        On(view.OnClickBtn(CharaDetailButtonType.Change).WithoutDoubles(), () => view.UpdateChara(Unit, !view.Transformed), Se.Select);
        On(view.OnClickBtn(CharaDetailButtonType.Specific), ExplainGauge);
        On(view.OnClickBtn(CharaDetailButtonType.UnitCard), ShowCard, Se.Decide);
    }

    public void SubscribeStatusPage(CharaDetailStatusView page)
    {
        On(page.CharaSkillView.OnBtnClick, () => Ask<PopupSkillDetailPresenter>(new PopupSkillDetailModel(Unit.Skills)), Se.Select);
        On(page.Figures.OnClickChange, page.Figures.UpdateStatusChange, Se.Select);
        On(page.EquipDetailButton.OnClick, () => Ask<PopupEquipListDetailPresenter>(new PopupEquipListDetailModel(Unit)), Se.Select);
    }

    Task ShowCard() => Ask<PopupPicturebookProfilePresenter>(new PopupPicturebookProfileModel(UnitProfileCardModel.Of(Unit)));

    Task ExplainGauge()
    {
        SpecificGaugeDataEntity gauge = Unit.SpecificData;
        return Ask<PopupAwakeningPresenter>(new PopupAwakeningModel(gauge.specific_name!, gauge.specific_detail!, gauge.icon_id));
    }
}
