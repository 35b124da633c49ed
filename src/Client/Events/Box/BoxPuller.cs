namespace VEM.Events;

/// <summary>The pull itself, for the top and for the result.</summary>
sealed class BoxPuller(ActionPresenter owner, QuestRootModel root) : ActionPart(owner)
{
    /// <summary>Leaves the answer with the scene, where the result screen finds it.</summary>
    public async Task Pull(BoxPull pull, BoxGachaDataModel data)
    {
        var request = new BoxGachaEventExecRequest { quest_id = data.QuestId, exec_count = pull.Count };
        var answer = await Fetch(ApiName.BoxGachaEventExec, request);
        (root.BoxGachaResultEntity, data.PullCount) = (answer.result, pull.Count);
        await HideLoading();
    }

    /// <summary>A box holds one character, who may have become pieces.</summary>
    public static IEnumerable<RewardDetail> Newcomers(BoxGachaEventExecEntity drawn) =>
        drawn.is_convert_chara_piece > 0 ? [] : drawn.emission_list.Select(RewardDetail.Of);
}
