/*
 * Reduces a player's possessions to named counts, so that states can be compared by subtraction.
 * Of takes a snapshot, and Since turns two snapshots into a change with positive gains and
 * negative losses. Rehearsal measures each trial this way, and AbuseTests compares the changes of
 * valid and altered requests.
 */
using VEM.Network.Domain;

namespace VEM.Server.Tests;

/// <summary>Everything valuable that a player has, including growth; or the difference between two such states.</summary>
sealed class Holdings(IEnumerable<(string Name, long Count)> counts)
{
    /// <summary>
    /// Equal names are added up and zeros dropped, so a missing name means no change.
    /// </summary>
    readonly Dictionary<string, long> all = counts
        .AggregateBy(each => each.Name, 0L, (sum, each) => sum + each.Count)
        .Where(each => each.Value != 0)
        .ToDictionary();

    /// <summary>
    /// Adds up units of all kinds alike: one coin weighs as much as one character.
    /// </summary>
    public long Gained => all.Values.Where(count => count > 0).Sum();
    public bool HasLoss => all.Values.Any(count => count < 0);
    public bool IsGift => Gained > 0 && !HasLoss;

    /// <summary>Counts what the player has, including the presents that wait in the box.</summary>
    public static Holdings Of(Call call)
    {
        var bag = call.Player.Get<ItemBook>();
        var armory = call.Player.Get<EquipmentBook>();
        Reward[] things =
        [
            Reward.Stamina(call.Stamina()),
            .. bag.Lasting.Select(item => Reward.Item(item.Key, item.Value)),
            .. bag.Passing(call.Now),
            .. call.Player.Get<PresentBook>().Waiting.Where(present => !present.HasEnded(call.Now)).Select(present => present.Reward),
            .. call.Player.Get<CharacterBook>().Characters.Select(owned => Reward.Character(owned.Id)),
            .. call.Player.Get<SisterBook>().Sisters.Select(owned => Reward.Sister(owned.Id)),
            .. call.Player.Get<FrameBook>().Ids.Select(id => new Reward(RewardKind.Frame, id)),
            .. armory.Pieces.Select(piece => Reward.Equipment(piece.Id)),
        ];
        // Within a trial, this exception is recorded as a fault of the request.
        if (Array.Find(things, thing => thing.Count < 0) is { } debt)
            throw new InvalidOperationException($"The player holds {debt}.");
        int rank = call.Player.Get<ProfileBook>().Rank;
        return new([
            .. things.Select(thing => ($"{thing.Kind} {thing.Id}", thing.Count)),
            ("rank", rank),
            // A new rank refills the stamina, which would hide what the battle has cost. Subtract these refills.
            ($"{RewardKind.Stamina} 0", -Enumerable.Range(1, rank).Sum(each => new ProfileBook { Rank = each }.MaxStamina)),
            ("slots", armory.Expansions),
            ("growth of pieces", armory.Pieces.Sum(piece => piece.Level + piece.LimitBreaks + piece.Resonance + piece.Enchants.Length)),
            ("growth of characters", call.Player.Get<CharacterBook>().Characters.Sum(Growth)),
            (
                "growth of sisters",
                call.Player.Get<SisterBook>().Sisters.Sum(each => each.SupportLevel + each.ActiveLevel + each.HasExtra.AsFlag())
            ),
        ]);
    }

    /// <summary>
    /// One step in any of these counts as one unit gained.
    /// </summary>
    static int Growth(OwnedCharacter of) =>
        of.Stars + of.CoreLevel + of.Level + of.Releases + of.LoveLevel + of.FirstSkillLevel + of.SecondSkillLevel;

    /// <summary>
    /// With 5 before and 3 now, the sum is -2.
    /// </summary>
    public Holdings Since(Holdings before) =>
        new([.. all.Select(each => (each.Key, each.Value)), .. before.all.Select(each => (each.Key, -each.Value))]);

    /// <summary>
    /// Looks at losses only. A loss of 3 passes against one of 5, but fails if the other doesn't
    /// lose that thing, which counts as 0.
    /// </summary>
    public bool CostsNoMoreThan(Holdings other) =>
        all.Where(each => each.Value < 0).All(each => each.Value >= other.all.GetValueOrDefault(each.Key));

    /// <summary>
    /// AbuseTests also compares snapshots by this text, so the order of entries matters.
    /// </summary>
    public override string ToString() => string.Join(", ", all.Select(each => $"{each.Key}: {each.Value:+0;-0}"));
}
