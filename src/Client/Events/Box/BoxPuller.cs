namespace VEM.Events;

/// <summary>Draws prizes, for the top and for the result screen.</summary>
sealed class BoxPuller(ActionPresenter owner, QuestRootModel root) : ActionPart(owner)
{
    /// <summary>Draws prizes. The answer is stored in the scene's model, where the result screen finds it.</summary>
    public async Task Pull(BoxPull pull, BoxGachaDataModel data)
    {
        var request = new BoxGachaEventExecRequest { quest_id = data.QuestId, exec_count = pull.Count };
        var answer = await Fetch(ApiName.BoxGachaEventExec, request);
        root.BoxGachaResultEntity = answer.result;
        // The button for a single pull doesn't change the count that the player has chosen for the other one.
        if (pull.Count > 1)
            data.PullCount = pull.Count;
        await HideLoading();
    }

    /// <summary>
    /// Returns the prizes for whose new characters an entrance is played. A box contains only one character, so there are none if it was
    /// converted into pieces.
    /// </summary>
    public static IEnumerable<RewardDetail> Newcomers(BoxGachaEventExecEntity drawn) =>
        drawn.is_convert_chara_piece.IsSet() ? [] : drawn.emission_list.Select(RewardDetail.Of);
}
