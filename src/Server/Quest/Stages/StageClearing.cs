using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A stage was won, or skipped so many times.</summary>
/// <param name="Results">Where its family keeps the player's best.</param>
public sealed record Clearing(Stage Stage, StageResults Results, int Rank, Boosts Boosts)
{
    public int Runs { get; init; } = 1;
    public int Score { get; init; }

    /// <summary>Drops that are none of the stage's own, for all the runs together.</summary>
    public Reward[] Finds { get; init; } = [];

    /// <summary>A skip has called a guerrilla boss, and ended there.</summary>
    public bool CallsBoss { get; init; }

    /// <summary>Those that a skip was asked for and has not made.</summary>
    public int CancelledRuns { get; init; }

    /// <summary>Who was there; the player's own among them grow by it.</summary>
    public int[] Characters { get; init; } = [];

    /// <summary>The place of its battle, where that isn't its encounter's own.</summary>
    public string? Ground { get; init; }

    /// <summary>Dropped equipment that it admits is sold at once.</summary>
    public BattleStartEquipAutoSell AutoSell { get; init; } = new();
}

/// <summary>What a clearing has brought.</summary>
/// <param name="Drops">Without the coins.</param>
/// <param name="Coins">The stage's own, and those for what was sold at once.</param>
/// <param name="IsAnyBoxed">Some of it did not fit, and waits in the present box.</param>
public sealed record Haul(IReadOnlyList<(int Rank, Reward Reward)> First, IReadOnlyList<Reward> Drops, int Coins, int Exp, bool IsAnyBoxed);

public static class StageClearing
{
    /// <summary>The one way in which a stage is cleared, by battle or by skip: first rewards, drops, coins, experience and the record.</summary>
    public static Haul Clear(this Call call, Clearing clearing)
    {
        var (stage, results, rank, boosts) = clearing;
        ArgumentOutOfRangeException.ThrowIfLessThan(rank, 1);
        (int Rank, Reward Reward)[] first = [.. stage.FirstRewards(above: results.Of(stage.Id).Rank, upTo: rank)];
        results.Note(stage.Id, rank, clearing.Score);

        ILookup<bool, Reward> isSold = Roll(call, clearing).ToLookup(drop => IsSoldAtOnce(drop, clearing.AutoSell));
        Reward[] proceeds = [.. isSold[true].SelectMany(piece => Proceeds(call, piece))];
        Reward[] drops = Reward.Sum([
            .. isSold[false],
            .. clearing.Finds,
            .. proceeds.Where(each => each.Id != ItemTable.Coin && each.Count > 0),
        ]);
        int coins =
            boosts.Raise(Boost.Coins, StageRules.Values.Coins.Of(stage) * stage.Riches) * clearing.Runs
            + proceeds.Where(each => each.Id == ItemTable.Coin).Sum(each => each.Count);
        int exp = boosts.Raise(Boost.Exp, StageRules.Values.PlayerExp.Of(stage)) * clearing.Runs;

        Receipt receipt = call.Grant([.. first.Select(each => each.Reward), .. drops, Reward.Coins(coins)]);
        call.GiveExp(exp);
        Train(call, clearing);
        call.Did(DeedKind.StageCleared, stage.Id, clearing.Runs);
        // Who is there already has come as pieces.
        first = [.. first.Zip(receipt.Rows, (each, row) => (each.Rank, row.Instead ?? each.Reward))];
        return new Haul(first, drops, coins, exp, receipt.IsAnyBoxed);
    }

    static void Train(Call call, Clearing clearing)
    {
        foreach (OwnedCharacter owned in clearing.Characters.Select(call.Player.Get<CharacterBook>().Find).OfType<OwnedCharacter>())
        {
            call.GiveExp(owned, clearing.Boosts.Raise(Boost.Exp, StageRules.Values.CharacterExp.Of(clearing.Stage)) * clearing.Runs);
            call.GiveLove(owned, clearing.Boosts.Raise(Boost.Love, StageRules.Values.Love.Of(clearing.Stage)) * clearing.Runs);
        }
    }

    static IEnumerable<Reward> Roll(Call call, Clearing clearing)
    {
        foreach (Drop drop in clearing.Stage.Drops)
        {
            int rate = clearing.Boosts.Raise(Boost.Drops, drop.Percent * Chance.Certain / 100);
            int times = Enumerable
                .Range(0, clearing.Runs)
                .Sum(_ => rate / Chance.Certain + call.Chance.Happens(rate % Chance.Certain).AsFlag());
            if (times > 0)
                yield return drop.Thing.Times(times);
        }
    }

    static bool IsSoldAtOnce(Reward drop, BattleStartEquipAutoSell setting) =>
        setting.equip_auto_sell_flg > 0
        && drop.Kind == RewardKind.Equipment
        && EquipmentTable.Get(drop.Id) is var kind
        && setting.rarity_list.Contains(kind.Rarity)
        && setting.equip_part_list.Contains((int)kind.Part);

    static Reward[] Proceeds(Call call, Reward pieces)
    {
        var piece = new OwnedEquipment { Id = pieces.Id };
        call.Player.Get<EquipmentBook>().Known.Add(piece.Id);
        return
        [
            Reward.Coins(piece.SaleCoins).Times(pieces.Count),
            Reward.Item(EquipmentGrowth.Values.SaleMedal, piece.SaleMedals).Times(pieces.Count),
        ];
    }
}
