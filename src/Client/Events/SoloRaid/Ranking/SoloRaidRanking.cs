namespace VEM.Events;

/// <summary>Opens the ranking, for the raid's main screen and for its sortie screen.</summary>
sealed class SoloRaidRanking(ActionPresenter owner, SoloRaidEventDataModel raid) : ActionPart(owner)
{
    public async Task Open(int stageId)
    {
        var answer = await Fetch(ApiName.SoloRaidEventRanking, new SoloRaidEventRankingRequest { stage_id = stageId });
        await Ask<PopupSoloRaidRankingPresenter>(new PopupSoloRaidRankingModel(answer.result, raid));
    }

    /// <summary>Opens the ranking again, if the player returns from the trophies of a player in the ranking.</summary>
    public Task Reopen(int stageId) => raid.SelectOpenId.Length > 0 ? Open(stageId) : Task.CompletedTask;
}
