namespace VEM.Team;

// The teams with which other players have cleared the stage.
public abstract partial class QuestFamily
{
    /// <summary>
    /// Lets the player choose one of the teams with which other players have cleared the stage. The members that the player owns become the
    /// shown team.
    /// </summary>
    protected async Task OpenClearTeamPopup(ISortie sortie, int round = 0)
    {
        var request = new StageClearTeamListRequestEntity { stage_id = Root.StageId, wave = round };
        var popup = new PopupExFinisTeamModel(request, sortie.Team, (await Teams.Members()).result);
        popup.Inject(await Fetch(ApiName.StageClearTeamList, request));
        await Ask<PopupExFinisTeamListPresenter>(popup);
        if (popup.UseTeam is not { } chosen)
            return;
        int[] units = [.. chosen.UnitModels.Select(unit => unit.GetIdValue())];
        SisterRequestEntity[] sisters =
        [
            .. chosen.SisterModels.Select(sister => new SisterRequestEntity { sister_unit_id = sister.GetIdValue() }),
        ];
        await sortie.ShowTeam(await Teams.Save(sortie.Team.Id, units, sisters));
    }
}
