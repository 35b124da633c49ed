using System.Text.RegularExpressions;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Tells the client whether there is unread news. The client asks each time the news is closed.</summary>
sealed partial class News : IEndpoints, IHomePart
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

    /// <summary>Notes that an article is read, and marks in the index those that are not.</summary>
    /// <returns>The page's text for its reader.</returns>
    public static string Open(World world, string page, string html) =>
        page == Index ? world.Transact(() => ReaderOf(world) is { } read ? MarkUnread(html, read) : html)
        : pages.Contains(page) ? world.Transact(() => NoteOpened(world, page, html))
        : html;

    static string NoteOpened(World world, string page, string html)
    {
        if (ReaderOf(world) is { } read)
            (read.Opened ??= []).Add(page);
        return html;
    }

    /// <summary>
    /// A page's request doesn't say who reads it, so it counts for the player who signed in last. This server has one player at a time.
    /// </summary>
    static NewsBook? ReaderOf(World world) =>
        world.Accounts.All.MinBy(player => (world.Now - player.Get<ProfileBook>().LastSignIn).Duration())?.Get<NewsBook>();

    static string MarkUnread(string index, NewsBook read)
    {
        HashSet<string> unread = [.. Unread(read)];
        return IndexRow().Replace(index, row => unread.Contains(Start + row.Groups[1].Value) ? $"{row.Value} <b>未読</b>" : row.Value);
    }

    [GeneratedRegex("<a href=\"(\\w+)\"><small>[^<]*</small>")]
    private static partial Regex IndexRow();

    static IEnumerable<string> Unread(NewsBook read) =>
        read.Opened is { } opened ? pages.Except(opened)
        : read.Number < table.Number ? pages
        : [];

    static bool IsAnyUnread(Call call) => Unread(call.Player.Get<NewsBook>()).Any();

    static InfoNewCheckEntity Close(Call call)
    {
        var read = call.Player.Get<NewsBook>();
        if (HasGrown(call))
            read.Opened ??= [];
        read.Number = table.Number;
        return new() { is_batch = IsAnyUnread(call).AsFlag() };
    }
}
