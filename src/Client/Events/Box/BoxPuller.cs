namespace VEM.Events;

/// <summary>Draws prizes from a box, for the gacha's main screen and for the result screen.</summary>
sealed class BoxPuller(ActionPresenter owner, QuestRootModel root) : ActionPart(owner)
{
    /// <summary>Draws prizes. The server's answer is stored in the scene's model, where the result screen finds it.</summary>
    /// <returns>False if the server has refused. The player has been told why, and the shown boxes may be out of date.</returns>
    public async Task<bool> Pull(BoxPull pull, BoxGachaDataModel data)
    {
        var request = new BoxGachaEventExecRequest { quest_id = data.QuestId, exec_count = pull.Count };
        if (await TryFetch(ApiName.BoxGachaEventExec, request) is not { } answer)
            return false;
        root.BoxGachaResultEntity = answer.result;
        // Remember the number of prizes only for larger pulls: a single pull has a button of its own.
        if (pull.Count > 1)
            data.PullCount = pull.Count;
        await HideLoading();
        return true;
    }

    /// <summary>
    /// Returns the drawn prizes, so that the caller can introduce a new character. A box contains only one character: if she was converted
    /// into pieces, nobody is new, and nothing is returned.
    /// </summary>
    public static IEnumerable<RewardDetail> Newcomers(BoxGachaEventExecEntity drawn) =>
        drawn.is_convert_chara_piece.IsSet() ? [] : drawn.emission_list.Select(RewardDetail.Of);
}
