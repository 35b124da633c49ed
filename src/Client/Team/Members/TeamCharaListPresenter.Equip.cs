namespace VEM.Team;

// The equipment of the selected character. Pieces are changed without leaving the list, and strengthened in the equipment scene.
public sealed partial class TeamCharaListPresenter
{
    async Task ChooseEquip(EquipPartType part)
    {
        if (list.Selected is not UnitModel unit)
            return;
        scene.SetUnitIdValue(unit.GetIdValue());
        scene.SelectCharaUnitIds = list.Filtered.GetListItemIds();
        var choice = EquipRootModel.ForChoice(unit, part);
        await Host(
            choice.Type,
            page.equipListRoot,
            choice,
            new CharaDetailEquipTopRoot(scene, CreateHeaderHistoryModel, isChanged => Run(() => BackFromList(isChanged)))
        );
        page.ChangeToList();
    }

    /// <summary>
    /// Closes the choice of equipment, and fetches the members again if something has changed. The list is shown first, so that it appears
    /// even if the request fails.
    /// </summary>
    async Task BackFromList(bool isChanged)
    {
        StopHosting();
        ShowHeader();
        page.BackFromList();
        // The buttons of the list of members lie where those of the list of equipment were.
        page.Guard.Begin();
        if (!isChanged)
            return;
        list.InjectData((await purpose.Teams.Members()).result, purpose.IsBonusOff, list.Selected?.GetIdValue() ?? 0);
        page.Redraw(list);
    }

    Task GotoEquipStrengthen(EquipDataModel piece)
    {
        var smithy = new EquipPresenterElementsModel(EquipSubPresenterType.EquipStrengthen, EquipData: piece, IsDirectStrengthen: true);
        return LeaveFor(Presenter.Equip, smithy);
    }
}
