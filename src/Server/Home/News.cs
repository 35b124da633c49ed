using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Knows whether there is news that a player has not read. The client asks each time it has closed the news.</summary>
sealed class News : IEndpoints, IHomePart
{
    const string Start = "info.";
    const string Index = "info.index";

    /// <param name="Number">Counts the news; it rises with every page that is added.</param>
    sealed record NewsTable(int Number);

    static readonly NewsTable table = Tables.Read<NewsTable>("World/News");
    static readonly string[] pages = [.. Pages.All.Where(page => page.StartsWith(Start, StringComparison.Ordinal) && page != Index)];

    public void Add(EndpointTable endpoints) => endpoints.On(ApiName.InfoNewCheck, Close);

    /// <summary>Whether pages have come since the player last looked at the news.</summary>
    public static bool HasGrown(Call call) => call.Player.Get<NewsBook>().Number < table.Number;

    public void Fill(Call call, HomeDataResultEntity home)
    {
        home.exist_new_info = IsAnyUnread(call);
        home.button_data.info.is_batch = home.exist_new_info.AsFlag();
    }

    /// <summary>A page's request names nobody, so it counts for who has signed in last: this server has one player at a time.</summary>
    public static void NoteOpened(World world, string page)
    {
        if (!pages.Contains(page))
            return;
        world.Transact(() =>
        {
            if (world.Accounts.All.MaxBy(player => player.Get<ProfileBook>().LastSignIn) is { } reader)
                (reader.Get<NewsBook>().Opened ??= []).Add(page);
            return true;
        });
    }

    static bool IsAnyUnread(Call call) => call.Player.Get<NewsBook>().Opened is { } opened ? pages.Except(opened).Any() : HasGrown(call);

    static InfoNewCheckRepository Close(Call call)
    {
        var read = call.Player.Get<NewsBook>();
        if (HasGrown(call))
            read.Opened ??= [];
        read.Number = table.Number;
        return new() { result = { is_batch = IsAnyUnread(call).AsFlag() } };
    }
}
