namespace VEM.Events;

/// <summary>A stage's ranking. A player's icon opens their profile.</summary>
public sealed class PopupSoloRaidRankingPresenter()
    : PopupPresenterBase<PopupSoloRaidRankingModel, PopupSoloRaidRankingView>(
        "Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidRankingView.prefab"
    )
{
    protected override Task Setup(PopupSoloRaidRankingModel model, PopupSoloRaidRankingView view)
    {
        On(view.OnClickRankingList, touch => OpenFriendProfile(model.Raid, model.ProfileAt(touch.Id)), Se.Select);
        On(view.OnHoldSRankingList, touch => OpenFriendProfile(model.Raid, model.ProfileAt(touch.Id)));
        if (model.Raid.SelectOpenId is { Length: > 0 } left)
        {
            model.Raid.SelectOpenId = "";
            Run(() => OpenFriendProfile(model.Raid, left));
        }
        return view.UpdateView(model);
    }

    async Task OpenFriendProfile(SoloRaidEventDataModel raid, string? openId)
    {
        if (openId is null)
            return;
        // Leaving for the trophies ends this action, and so keeps the note.
        await OpenPlayerProfile(openId, onClosed: _ => raid.SelectOpenId = openId);
        raid.SelectOpenId = "";
    }
}
