using VEM.Engine;
using VEM.Header;
using VEM.Network;
using VEM.Network.Domain;
using VEM.Rewards;
using VEM.Server;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>
/// Finds things that the player was given without being told. Everything that the server gives must be named or pictured somewhere on the
/// screen. The header doesn't count, because it only shows totals.
/// </summary>
public sealed class GainWatch : Component
{
    const double SecondsPerLook = 0.1;

    /// <summary>
    /// Gains that are shown later: the season pass shows the points of completed missions, and the gacha shows at the next visit what its
    /// unused points and tickets have become.
    /// </summary>
    static readonly HashSet<int> toldLater =
    [
        .. PassTable.Values.Select(pass => pass.Point),
        .. GachaTable.All.SelectMany(gacha => new[] { gacha.Points?.Becomes?.Id, gacha.Ticket?.Becomes?.Id }).OfType<int>(),
    ];

    /// <summary>
    /// The tickets that fill up each day, each with its full number. They need no word: their descriptions promise them, and every event
    /// shows how many the player has.
    /// </summary>
    static readonly HashSet<Reward> fullTickets = [.. EventTable.All.SelectMany(each => each.TopUp)];

    /// <param name="Name">The thing's name. Either this text or the thing's picture must be on the screen.</param>
    /// <param name="Touches">The number of touches that the player had made when this was given.</param>
    sealed record Gain(Reward Thing, string Name, string Picture, int Touches);

    readonly PlayHost play;
    readonly List<Gain> untold = [];
    Dictionary<Reward, int>? held;
    double sinceLook;

    internal GainWatch(PlayHost play)
    {
        this.play = play;
        Compare();
        RepositoryClient.Answered += Compare;
    }

    /// <summary>The number of touches so far. The walk sets it.</summary>
    public int Touches { get; set; }

    /// <summary>
    /// Returns what was never shown, although it was given at least this number of touches ago. Each thing is returned only once.
    /// </summary>
    public string[] TakeUntold(int touchesAgo = 0)
    {
        Gain[] old = [.. untold.Where(gain => gain.Touches <= Touches - touchesAgo)];
        untold.RemoveAll(old.Contains);
        return Array.ConvertAll(old, gain => $"{gain.Thing} ({gain.Name})");
    }

    /// <summary>
    /// Forgets all gains so far. Call it after the test itself has given something, and after an answer of the server was lost.
    /// </summary>
    public void Forget()
    {
        Compare();
        untold.Clear();
    }

    static Dictionary<Reward, int> Holdings(Call call)
    {
        IEnumerable<Reward> things =
        [
            .. call.Player.Get<ItemBook>().Ids(call.Now).Except(toldLater).Select(id => Reward.Item(id, call.Held(id))),
            .. call.Player.Get<EquipmentBook>().Pieces.Select(piece => Reward.Equipment(piece.Id)),
            .. call.Player.Get<CharacterBook>().Characters.Select(owned => Reward.Character(owned.Id)),
            .. call.Player.Get<SisterBook>().Sisters.Select(owned => Reward.Sister(owned.Id)),
            .. call.Player.Get<FrameBook>().Ids.Select(id => new Reward(RewardKind.Frame, id)),
        ];
        return Reward.Sum([.. things]).ToDictionary(thing => thing with { Count = 1 }, thing => thing.Count);
    }

    void Compare(CommonRepository answer) => Compare();

    void Compare()
    {
        if (!play.Server.World.Accounts.All.Any())
            return;
        Dictionary<Reward, int> now = play.Arrange(Holdings);
        if (held is { } before)
        {
            Reward[] gained =
            [
                .. now.Where(each => !fullTickets.Contains(each.Key with { Count = each.Value }))
                    .Select(each => each.Key with { Count = each.Value - before.GetValueOrDefault(each.Key) })
                    .Where(thing => thing.Count > 0),
            ];
            untold.AddRange(play.Arrange(call => Array.ConvertAll(gained, thing => AsGain(call, thing))));
        }
        held = now;
    }

    Gain AsGain(Call call, Reward thing)
    {
        Description told = call.Describe(thing);
        return new Gain(thing, told.Name, told.Illust, Touches);
    }

    protected override void Update()
    {
        sinceLook += Clock.RealDelta;
        if (untold.Count == 0 || sinceLook < SecondsPerLook)
            return;
        sinceLook = 0;
        SceneObject[] seen = [.. play.Host.Loop.Stage.Visible().Where(scene => scene.GetInParents<HeaderView>() is null)];
        HashSet<string> pictures = [.. seen.Select(scene => scene.Get<Image>()?.Sprite?.Name).OfType<string>()];
        string texts = string.Join('\n', seen.Select(StageSearch.TextOf));
        HashSet<(int, int)> listed =
        [
            .. seen.SelectMany(scene => scene.Get<ListView>()?.Items ?? [])
                .OfType<RewardListItemModel>()
                .Select(row => ((int)row.Reward.Type, row.Reward.Id)),
        ];
        untold.RemoveAll(gain =>
            pictures.Contains(gain.Picture) || texts.Contains(gain.Name) || listed.Contains(((int)gain.Thing.Kind, gain.Thing.Id))
        );
    }

    protected override void OnDestroy() => RepositoryClient.Answered -= Compare;
}
