using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The icons under the home screen's header for the season pass and the popularity vote. Each goes from
/// here when its feature fills in its own.
/// </summary>
sealed class HomeShortcuts : IHomePart
{
    const int VoteIsOpen = 1;

    public void Fill(Call call, HomeDataResultEntity home)
    {
        home.button_data.season_pass.season_pass_id = 1;
        home.button_data.season_pass.layout_pattern = 1;
        home.popularity_vote_data.status = VoteIsOpen;
        TimeSpan left = call.EndOf(call.RunOf(Calendar.Week).Last) - call.Now;
        home.popularity_vote_data.limit_text = left.Days > 0 ? $"あと{left.Days}日" : $"あと{left:hh\\:mm\\:ss}";
    }
}
