namespace VEM.Events;

// The popups with the reward tracks.
public sealed partial class QuestSubdueEventPresenter
{
    const string Need = "必要討伐回数";

    Task OpenEventRewardPopup(MiniSubdueEventCount count)
    {
        RewardTrackWording wording = (model.IsMiniSubdueEvent, count) switch
        {
            (false, _) => new("討伐報酬一覧", "討伐回数", Need),
            (_, MiniSubdueEventCount.Personal) => new("個人討伐報酬一覧", "個人討伐回数", Need),
            _ => new("全ユーザー総討伐報酬一覧", "全ユーザー総討伐回数", Need) { Stamp = Data.AllSubjugationStamp, IsAllPerson = true },
        };
        var popup = PopupRewardTrackModel.List(wording, Data.RewardDatas.ElementAtOrDefault((int)count) ?? new());
        if (Data.DamageChallenge is { } challenge)
            popup.Challenge = new(challenge.Rewards, challenge.Lock, IsShownFirst: Data.IsDamageChallenge);
        return OpenTrack(popup, SubdueEventDefaltPopup.RewardPopup);
    }

    /// <summary>
    /// Shows the new rewards, and the number of victories for which they were given. If they belong to both reward tracks, this is the
    /// number for all players.
    /// </summary>
    Task OpenGetRewardPoppup()
    {
        int[] ids = [.. Data.NewSteps.Select(step => step.achieved_id)];
        int track = Array.FindLastIndex(Data.RewardDatas, each => each.achieved_list.Any(step => ids.Contains(step.achieved_id)));
        long count = Data.RewardDatas.ElementAtOrDefault(Math.Max(0, track))?.achieved_value ?? 0;
        var wording = new RewardTrackWording("討伐報酬獲得", track > 0 ? "全ユーザー総討伐回数" : "討伐回数", Need);
        return OpenTrack(
            PopupRewardTrackModel.Given(wording, count, Data.NewSteps.Select(RewardStep.Of)),
            SubdueEventDefaltPopup.GetRewardPopup
        );
    }

    Task OpenTrack(PopupRewardTrackModel popup, SubdueEventDefaltPopup which)
    {
        popup.IsReopened = Data.DefaultPopup == which;
        Data.DefaultPopup = SubdueEventDefaltPopup.None;
        popup.Leaving = () => Data.DefaultPopup = which;
        return Ask<PopupRewardTrackPresenter>(popup);
    }
}
