using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Tells the client whether there is unread news. The client asks each time the news is closed.</summary>
sealed class News : IEndpoints, IHomePart
{
    const string Start = "info.";
    const string Index = "info.index";

    /// <param name="Number">The version of the news; it rises with every page that is added.</param>
    sealed record NewsTable(int Number);

    static readonly NewsTable table = Tables.Read<NewsTable>("World/News");
    static readonly string[] pages = [.. Pages.All.Where(page => page.StartsWith(Start, StringComparison.Ordinal) && page != Index)];

    public void Add(EndpointTable endpoints) => endpoints.On(ApiName.InfoNewCheck, Close);

    /// <summary>Whether pages were added since the player last closed the news.</summary>
    public static bool HasGrown(Call call) => call.Player.Get<NewsBook>().Number < table.Number;

    public void Fill(Call call, HomeDataResultEntity home)
    {
        home.exist_new_info = IsAnyUnread(call);
        home.button_data.info.is_batch = home.exist_new_info.AsFlag();
    }

    /// <summary>
    /// A page's request doesn't say who reads it, so it counts for the player who signed in last. This server has one player at a time.
    /// </summary>
    public static void NoteOpened(World world, string page)
    {
        if (!pages.Contains(page))
            return;
        world.Transact(() =>
        {
            if (world.Accounts.All.MinBy(player => (world.Now - player.Get<ProfileBook>().LastSignIn).Duration()) is { } reader)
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
