/*
 * Builds a character's stats in layers. The bare status comes from level and stars; enchants are
 * then added to one copy of it, while the love bonus is calculated from another and kept in a
 * separate field. Equipment stats and skill levels complete the result.
 */
using VEM.Network.Domain;
using VEM.Rules.Stats;

namespace VEM.Server;

/// <summary>Calculates the values of characters for lists, previews and battles.</summary>
public static class CharacterFigures
{
    internal const int FullExGauge = 100;

    static CharacterGrowth Growth => CharacterGrowth.Values;

    /// <summary>The values of one of the player's characters, with her equipment.</summary>
    public static CharacterStats StatsOf(this Call call, OwnedCharacter owned) => owned.StatsWith(call.WornBy(owned));

    public static CharacterStats StatsWith(this OwnedCharacter owned, EquipListEntity[] worn)
    {
        // Stays free of enchants as the basis for love. WithEnchants changes its argument, so it
        // gets a second status of its own.
        StatusEntity bare = owned.BareStatus();
        var status = new UnitStatusEntity
        {
            base_data = WithEnchants(owned.BareStatus(), worn),
            add_love_lv = LoveBonus(bare, owned.LoveLevel),
        };
        // A locked second skill is passed as level 0, whatever level is stored.
        return new CharacterStats(
            status,
            EquipmentStats.Of(worn, [(int)owned.Who.Attack]),
            owned.FirstSkillLevel,
            owned.HasSecondSkill ? owned.SecondSkillLevel : 0
        );
    }

    /// <summary>The status from her level and her stars, without love and equipment.</summary>
    public static StatusEntity BareStatus(this OwnedCharacter owned)
    {
        Aptitude aptitude = owned.Who.Status;
        return new StatusEntity
        {
            hp = Grown(aptitude.Hp),
            attack = Grown(aptitude.Attack),
            critical = aptitude.Critical,
            init_ex_gauge = aptitude.FirstEx,
            max_ex_gauge = FullExGauge,
            ex_gauge_rate = aptitude.ExRate,
            min_wt = aptitude.MinWait,
            max_wt = aptitude.MaxWait,
            weight = aptitude.Weight,
        };

        // Multiplies before the integer division, which drops the fraction: 1235 at 150 percent
        // gives 1852. Once she has a core level, its percentage replaces that of the stars.
        int Grown(Curve curve) => curve.At(owned.Level, Growth.Caps[^1]) * Growth.StepOf(owned).Percent / 100;
    }

    static StatusEntity WithEnchants(StatusEntity status, EquipListEntity[] worn)
    {
        status.hp += Added(StatusEnchant.Hp, (int)status.hp);
        status.attack += Added(StatusEnchant.Attack, status.attack);
        status.init_ex_gauge += Added(StatusEnchant.FirstEx, status.init_ex_gauge);
        status.critical += Added(StatusEnchant.Critical, status.critical, unit: 100);
        return status;

        // Rounds for each piece before summing, so two bonuses of 10.4 add 20, not 21. With a unit
        // of 100, a critical bonus of 1.5 adds 150.
        int Added(StatusEnchant kind, int bare, int unit = 1) =>
            worn.Sum(piece => (int)MathF.Round(Bonus.OfEnchants(kind, piece, bare) * unit));
    }

    static StatusEntity LoveBonus(StatusEntity bare, int loveLevel)
    {
        // Already the sum over the levels so far, capped at the highest one.
        CharacterGrowth.LoveLevel reached = Growth.LoveSoFar(loveLevel);
        return new StatusEntity
        {
            hp = Bonus.OfLove(reached.Hp, (int)bare.hp),
            attack = Bonus.OfLove(reached.Attack, bare.attack),
            critical = (int)reached.Critical,
        };
    }
}
