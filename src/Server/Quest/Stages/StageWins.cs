using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A win on a stage, or a number of skips.</summary>
/// <param name="Results">The player's best results in the stage's family.</param>
public sealed record StageWin(Stage Stage, StageResults Results, int Rank, Boosts Boosts)
{
    public int Runs { get; init; } = 1;
    public int Score { get; init; }

    /// <summary>Additional drops from other features, for all runs together.</summary>
    public Reward[] Drops { get; init; } = [];

    /// <summary>Whether a skip ended early, because a guerrilla boss appeared.</summary>
    public bool CallsBoss { get; init; }

    /// <summary>The number of requested runs that were not made.</summary>
    public int CancelledRuns { get; init; }

    /// <summary>The characters who took part. Those whom the player owns gain experience.</summary>
    public int[] Characters { get; init; } = [];

    /// <summary>The battle's background, if it differs from that of the encounter.</summary>
    public string? Ground { get; init; }

    /// <summary>Determines which dropped equipment is sold immediately.</summary>
    public BattleStartEquipAutoSell AutoSell { get; init; } = new();
}

/// <summary>The rewards of a win or of skips.</summary>
/// <param name="Drops">All drops except coins.</param>
/// <param name="Coins">The stage's coins, and those for equipment that was sold immediately.</param>
/// <param name="IsAnyBoxed">Whether some rewards didn't fit and were sent to the present box.</param>
public sealed record Haul(IReadOnlyList<(int Rank, Reward Reward)> First, IReadOnlyList<Reward> Drops, int Coins, int Exp, bool IsAnyBoxed);

public static class StageWins
{
    /// <summary>
    /// Clears a stage, by battle or by skip: gives first-clear rewards, drops, coins and experience, and records the result.
    /// </summary>
    public static Haul Clear(this Call call, StageWin win)
    {
        var (stage, results, rank, boosts) = win;
        ArgumentOutOfRangeException.ThrowIfLessThan(rank, 1);
        (int Rank, Reward Reward)[] first = [.. stage.FirstRewards(above: results.Of(stage.Id).Rank, upTo: rank)];
        results.Note(stage.Id, rank, win.Score);

        ILookup<bool, Reward> isSold = Roll(call, win).ToLookup(drop => IsSoldAtOnce(drop, win.AutoSell));
        Reward[] proceeds = [.. isSold[true].SelectMany(piece => Proceeds(call, piece))];
        Reward[] drops = Reward.Sum([
            .. isSold[false],
            .. win.Drops,
            .. proceeds.Where(each => each.Id != ItemTable.Coin && each.Count > 0),
        ]);
        int coins =
            boosts.Raise(Boost.Coins, StageRules.Values.Coins.Of(stage) * stage.Riches) * win.Runs
            + proceeds.Where(each => each.Id == ItemTable.Coin).Sum(each => each.Count);
        int exp = boosts.Raise(Boost.Exp, StageRules.Values.PlayerExp.Of(stage)) * win.Runs;

        Receipt receipt = call.Grant([.. first.Select(each => each.Reward), .. drops, Reward.Coins(coins)]);
        call.GiveExp(exp);
        Train(call, win);
        call.Did(DeedKind.StageCleared, stage.Id, win.Runs);
        // A character whom the player already owns was converted into pieces.
        first = [.. first.Zip(receipt.Rows, (each, row) => (each.Rank, row.Instead ?? each.Reward))];
        return new Haul(first, drops, coins, exp, receipt.IsAnyBoxed);
    }

    static void Train(Call call, StageWin win)
    {
        foreach (OwnedCharacter owned in win.Characters.Select(call.Player.Get<CharacterBook>().Find).OfType<OwnedCharacter>())
        {
            call.GiveExp(owned, win.Boosts.Raise(Boost.Exp, StageRules.Values.CharacterExp.Of(win.Stage)) * win.Runs);
            call.GiveLove(owned, win.Boosts.Raise(Boost.Love, StageRules.Values.Love.Of(win.Stage)) * win.Runs);
        }
    }

    static IEnumerable<Reward> Roll(Call call, StageWin win)
    {
        foreach (Drop drop in win.Stage.Drops)
        {
            int rate = win.Boosts.Raise(Boost.Drops, drop.Percent * Chance.Certain / 100);
            int times = Enumerable.Range(0, win.Runs).Sum(_ => rate / Chance.Certain + call.Chance.Happens(rate % Chance.Certain).AsFlag());
            if (times > 0)
                yield return drop.Thing.Times(times);
        }
    }

    static bool IsSoldAtOnce(Reward drop, BattleStartEquipAutoSell setting) =>
        setting.equip_auto_sell_flg.IsSet()
        && drop.Kind == RewardKind.Equipment
        && EquipmentTable.Get(drop.Id) is var kind
        && setting.rarity_list.Contains(kind.Rarity)
        && setting.equip_part_list.Contains((int)kind.Part);

    static Reward[] Proceeds(Call call, Reward pieces)
    {
        var piece = new OwnedEquipment { Id = pieces.Id };
        call.Player.Get<EquipmentBook>().Known.Add(piece.Id);
        call.Did(DeedKind.EquipmentSold, piece.Id, pieces.Count);
        return
        [
            Reward.Coins(piece.SaleCoins).Times(pieces.Count),
            Reward.Item(EquipmentGrowth.Values.SaleMedal, piece.SaleMedals).Times(pieces.Count),
        ];
    }
}
