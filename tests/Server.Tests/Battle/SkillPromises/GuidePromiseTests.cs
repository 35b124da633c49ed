/*
 * Plays battles with Nagisa, Polka, Zevavo and Roviru and checks the effects of their skills from
 * the outside. Each test picks a team, a sparring enemy and a PlayerInput, then advances the
 * battle with Until and reads its state or its records, such as Placed and Hits. Until moves a
 * battle on, so a value that is to be compared later must be read before the next call.
 */
using VEM.Rules.Battle;
using Xunit;
using static VEM.Server.Tests.Teams;
using static VEM.Server.Tests.Witness;

namespace VEM.Server.Tests;

/// <summary>Tests of the skills of the characters who are guides elsewhere in the game.</summary>
public sealed class GuidePromiseTests
{
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 4)]
    public void Nagisa_lets_the_others_arrive_together(int slot, int together)
    {
        // First leaves the chosen battle standing at the moment when the effect arrived, so the
        // positions below are those right after the skill.
        Witness battle = Of(Grown(Nagisa, Akari, Ruri, Jin, Sora), Sparring(Foes.Jelly), Hands.Using(slot))
            .First(each => each.Until(now => now.Got(onPlayer: true, SkillType.UnisonDamageRateUp)));

        IEnumerable<int> waiting = battle.Player.NoteList.Select(note => note.NoteCount).Where(cell => cell > 0);

        // Counts how many share the smallest cell above 0. Cells 3, 3, 5 and 7 would give 2,
        // enough for slot 0 but not for slot 1.
        Assert.InRange(waiting.Count(cell => cell == waiting.Min()), together, 4);
    }

    [Fact]
    public void Polka_buys_ex_while_the_team_is_well_and_hp_when_it_is_not()
    {
        var deals = new HashSet<(bool IsWell, bool HpRose)>();
        // Polka fights alone, so that no companion's skill changes HP and EX.
        foreach (Witness battle in Of(Grown(Polka), Sparring(Foes.Jelly, Foes.Jelly, Foes.Jelly), Hands.Using(0)).Take(10))
        {
            (long hp, int used) = (battle.Player.HP, 0);
            while (battle.Until(_ => true))
            {
                // A higher total of uses means that a skill was used in this step. Here hp still
                // holds the value from the step before, so it tells whether the team was well when
                // the skill was chosen.
                if (battle.Main.Statistics.ex_skill_data.Sum(each => each.count) is var count && count > used)
                    deals.Add((hp >= battle.Player.MaxHP * 0.9, battle.Player.HP > hp));
                (hp, used) = (battle.Player.HP, count);
            }
        }

        // False sorts before true. The set must hold exactly these two pairs, so one deal of the
        // wrong kind in any of the battles fails the test.
        Assert.Equal([(false, true), (true, false)], deals.Order());
    }

    [Theory]
    [InlineData(0, SkillType.AtkUp)]
    [InlineData(1, SkillType.CriticalDamageUp)]
    public void Zevavos_gifts_come_when_the_bookmark_is_due(int slot, SkillType gift)
    {
        Witness battle = Of(Grown(Zevavo), Sparring(Foes.Jelly), Hands.Using(slot)).First();

        Assert.True(battle.Until(now => now.Got(onPlayer: true, SkillType.Sequel)));
        // Keeps the effect object itself, because its Time goes on falling as the battle runs.
        ZORBattleSkillData bookmark = battle.Placed.Last(each => each.Effect.Type == SkillType.Sequel).Effect;
        int before = Gifts();
        Assert.True(battle.Until(_ => bookmark.Time < 1));
        Assert.Equal(before + 1, Gifts());

        // Leaves out effects from equipment abilities, which would otherwise be counted as gifts.
        int Gifts() => battle.Placed.Count(each => each.OnPlayer && each.Effect.Type == gift && !each.Effect.IsEquipAbility);
    }

    [Fact]
    public void Roviru_lets_whoever_fits_strike_critically()
    {
        // The jelly is weak against Kohaku's attribute, but not against Roviru's.
        PlayerInput hand = Hands.Plain with { PickSkill = offer => _ = offer.Note.LaneId == 0 && offer.SelectSkill(0) };
        Witness battle = Of(Grown(Roviru, Kohaku), Sparring(Foes.Jelly), hand).First();
        var hits = new List<Hit>();
        // Looks at the new hits after each stop and keeps them if an enemy has the weak point at
        // that moment.
        for (int seen = 0; battle.Until(now => now.Hits.Count > seen); seen = battle.Hits.Count)
            if (battle.Enemy.Units.Exists(note => note.Effects.Has(SkillType.WeakPoint)))
                hits.AddRange(battle.Hits.Skip(seen).Where(each => !each.OnPlayer).Select(each => each.Hit));

        // Average throws on an empty sequence, so hits of both compatibilities must have been
        // collected.
        Assert.InRange(CriticalRate(AbilityCompatibility.Week), 0.75, 1);
        Assert.InRange(CriticalRate(AbilityCompatibility.None), 0, 0.35);

        double CriticalRate(AbilityCompatibility compatibility) =>
            hits.Where(hit => hit.Compatibility == compatibility).Average(hit => hit.IsCritical ? 1.0 : 0);
    }
}
