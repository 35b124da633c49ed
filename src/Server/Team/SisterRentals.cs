namespace VEM.Server;

/// <summary>The sisters that every player can borrow: <c>content/World/Teams/Rentals.json</c>.</summary>
/// <param name="PerDay">How many battles and skips per day can use a borrowed sister.</param>
/// <param name="Shop">The exchange that sells sisters.</param>
public sealed record SisterRentals(int PerDay, int Shop, OwnedSister[] Sisters)
{
    public static SisterRentals Values { get; } = Tables.Read<SisterRentals>("World/Teams/Rentals");

    public OwnedSister? Find(int id) => Array.Find(Sisters, sister => sister.Id == id);

    public int LeftFor(Call call) => Math.Max(0, PerDay - call.Player.Get<TeamBook>().Rentals.On(call.Today));

    /// <exception cref="Refusal">No rental is left today.</exception>
    public void TakeOne(Call call)
    {
        if (LeftFor(call) == 0)
            throw Refusal.Notice("今日のシスターのレンタル回数は、もう残っていません。");
        call.Player.Get<TeamBook>().Rentals.Add(call.Today);
    }
}
