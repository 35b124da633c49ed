using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The popularity vote's icon under the home screen's header. It goes from here when the vote fills in its own.</summary>
sealed class HomeShortcuts : IHomePart
{
    const int VoteIsOpen = 1;

    public void Fill(Call call, HomeDataResultEntity home)
    {
        home.popularity_vote_data.status = VoteIsOpen;
        TimeSpan left = call.EndOf(call.RunOf(Calendar.Week).Last) - call.Now;
        home.popularity_vote_data.limit_text = left.Days > 0 ? $"あと{left.Days}日" : $"あと{left:hh\\:mm\\:ss}";
    }
}
