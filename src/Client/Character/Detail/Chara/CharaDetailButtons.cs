namespace VEM.Character;

/// <summary>The buttons that only show more of a character, whether she is the player's or not.</summary>
sealed class CharaDetailButtons(ActionPresenter owner, CharaDetailModel model, CharaDetailView view) : ActionPart(owner)
{
    UnitModel Unit => model.Unit;

    public void SubscribePortrait()
    {
        On(view.OnClickBtn(CharaDetailButtonType.Change), () => view.UpdateChara(Unit, !view.Transformed), Se.Select);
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
        IEnumerable<string> rules = Unit.SpecificData.specific_detail!.Split('\n').Select(WithCaption);
        return NoButtonDialogPopup(Unit.SpecificData.specific_name!, $"<align=left>{string.Join('\n', rules)}</align>");
    }

    static string WithCaption(string rule) =>
        rule.Split('：', 2) is [var caption, var text] ? $"<color=#b06a00>{caption}</color>　{text}" : rule;
}
