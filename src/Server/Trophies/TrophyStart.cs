/*
 * Builds a set of trophies and matching records from a zeal value, so equal inputs give equal
 * results. Prepare awards them to a player with a seasoned start, while Of returns the same kind
 * of data to other callers. Of makes one feat per event through FeatIn, then attaches it to each
 * trophy whose Zeal does not exceed the given one. Tower events go to Climbed, and the others are
 * filled with rounds from Fought.
 */
namespace VEM.Server;

/// <summary>Generates trophies with their records for the residents and the seasoned start.</summary>
sealed class TrophyStart : IStartPart
{
    const int SeasonedZeal = 66;
    const int ExtraTower = 7000;
    const int SoloRaid = 9000;
    const int RaidRounds = 4;
    const int TeamSize = 5;

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        // A trophy id listed twice would make Of throw, because the pairs become dictionary keys.
        foreach (var (trophy, feat) in Of(SeasonedZeal, call.Player.Get<ProfileBook>().Favorite))
            call.AwardTrophy(trophy, feat);
    }

    /// <summary>All trophies of an event have the same record.</summary>
    public static Dictionary<int, TrophyFeat> Of(int zeal, int favorite) =>
        (
            from past in TrophyTable.Events
            let feat = FeatIn(past, zeal, favorite)
            from trophy in past.Trophies
            where trophy.Zeal <= zeal
            select (trophy.Id, feat)
        ).ToDictionary();

    static TrophyFeat FeatIn(TrophyEvent past, int zeal, int favorite)
    {
        if (past.Type == ExtraTower)
            return Climbed(TowerTable.Get(past.Quest), past.Trophies, zeal);
        // The seed makes the trophies the same every time.
        var luck = new Random(past.Quest + zeal);
        // The rounds are stored in an array because Score and Rounds must see the same draws. All
        // share one generator, so reordering the draws changes every record.
        TrophyRound[] rounds =
            past.Type == SoloRaid
                ? [.. Enumerable.Range(1, RaidRounds).Select(_ => Fought(luck, zeal, favorite))]
                : [Fought(luck, zeal, favorite)];
        return new TrophyFeat
        {
            Score = rounds.SelectMany(round => round.Lines).Sum(line => line.Points),
            Ranking = past.Type == SoloRaid ? $"{1 + Residents.All.Count(other => other.Zeal > zeal)}位" : "",
            Rounds = rounds,
        };
    }

    /// <summary>The floor depends on the zeal, but is at least that of each trophy won.</summary>
    static TrophyFeat Climbed(Tower tower, Trophy[] trophies, int zeal)
    {
        // Single throws unless each prize of the tower is among the event's trophies exactly once.
        int least = tower.Extra!.Trophies.Max(prize => trophies.Single(each => each.Id == prize.Value).Zeal <= zeal ? prize.Key : 0);
        // With height 30, zeal 66 and a best trophy at 90, this gives floor 22, but a won trophy
        // at floor 25 raises it to 25.
        int floor = Math.Clamp(tower.Height * zeal / trophies[^1].Zeal, least, tower.Height);
        return new TrophyFeat
        {
            Floor = floor,
            MaxFloor = tower.Height,
            Stars = tower.MostStars * floor / tower.Height - floor * (100 - zeal) / 100,
            MaxStars = tower.MostStars,
        };
    }

    /// <summary>The lines and their points are those of a real round, so that a real record can replace it.</summary>
    static TrophyRound Fought(Random luck, int zeal, int favorite) =>
        new(
            [
                new TrophyLine("クリア", 3000),
                new TrophyLine("クリアタイム", zeal * luck.Next(8, 15)),
                new TrophyLine("残りHP", 20 * (zeal * luck.Next(60, 101) / 100)),
                new TrophyLine("最大ラッシュ", 30 * luck.Next(10, 40)),
                new TrophyLine("最大ダメージ", zeal * luck.Next(8, 30)),
            ],
            [TeamAround(favorite, luck, zeal)]
        );

    /// <summary>
    /// Next is never negative, so the key -1 puts the favorite first. A level of 80 at zeal 66
    /// becomes 52.
    /// </summary>
    static TrophyTeam TeamAround(int favorite, Random luck, int zeal) =>
        new(
            [
                .. CharacterTable
                    .All.OrderBy(who => who.Id == favorite ? -1 : luck.Next())
                    .Take(TeamSize)
                    .Select(who => OwnedCharacter.FullyGrown(who.Id))
                    .Select(grown => grown with { Level = Math.Max(1, grown.Level * zeal / 100) }),
            ],
            [.. SisterTable.All.OrderBy(_ => luck.Next()).Take(luck.Next(1, 3)).Select(sister => OwnedSister.FullyGrown(sister.Id))]
        );
}
