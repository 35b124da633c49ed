namespace VEM.Team;

// What the selected character wears: a piece is changed without leaving the list, and strengthened in the equipment scene.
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

    /// <summary>The list comes back first, so that it stands there also when the server refuses to tell what has changed.</summary>
    async Task BackFromList(bool isChanged)
    {
        StopHosting();
        ShowHeader();
        page.BackFromList();
        if (!isChanged)
            return;
        list.InjectData((await purpose.Teams.Members()).result, purpose.IsBonusOff, list.Selected?.GetIdValue() ?? 0);
        page.Redraw(list);
    }

    Task GotoEquipStrengthen(EquipDataModel piece)
    {
        var smithy = new EquipPresenterElementsModel(EquipSubPresenterType.EquipStrengthen, EquipData: piece, IsDirectStrengthen: true);
        return ChangeScene(new PresenterModel(Presenter.Equip, smithy), CreateHeaderHistoryModel());
    }
}
