using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>How much of the news a player has read.</summary>
[Document("news")]
public sealed class ReadNews
{
    public int Number { get; set; }
}

/// <summary>Knows whether there is news that a player has not read. The client asks each time it has closed the news.</summary>
sealed class News : IEndpoints, IHomePart
{
    /// <param name="Number">Counts the news; it rises with every page that is added.</param>
    sealed record NewsTable(int Number);

    static readonly NewsTable table = Tables.Read<NewsTable>("World/News");

    public void Add(EndpointTable endpoints) => endpoints.On(ApiName.InfoNewCheck, Close);

    public static bool IsUnread(Call call) => call.Player.Get<ReadNews>().Number < table.Number;

    public void Fill(Call call, HomeDataResultEntity home)
    {
        home.exist_new_info = IsUnread(call);
        home.button_data.info.is_batch = home.exist_new_info ? 1 : 0;
    }

    static InfoNewCheckRepository Close(Call call)
    {
        call.Player.Get<ReadNews>().Number = table.Number;
        return new InfoNewCheckRepository();
    }
}
