/*
 * Plays battles with Azusa, Mugi, Hayato and Daichi and checks their skills by what happens to
 * effects, healing, damage and the weak gauge. The PlayerInput of each test restricts who uses
 * which skill, so that a result can be traced to one character. Where the moment of choice
 * matters, PickSkill also writes to a local variable, and the test waits with Until for that
 * variable to change.
 */
using VEM.Rules.Battle;
using Xunit;
using static VEM.Server.Tests.Teams;
using static VEM.Server.Tests.Witness;

namespace VEM.Server.Tests;

/// <summary>
/// Tests that the skills of the newest characters do what their texts promise, in battles against the game's own enemies.
/// </summary>
public sealed class NewcomerPromiseTests
{
    [Fact]
    public void Azusa_takes_the_fire_on_herself_and_shields_the_others()
    {
        // The others use no skills, so whatever shields them comes from Azusa.
        PlayerInput hand = Hands.Plain with { PickSkill = offer => _ = offer.Note.UnitData.Id == Azusa && offer.SelectSkill(0) };
        // Searches for a battle in which a burn has left the player's side. The next wait then
        // finds the fire on Azusa, who stands first in the team.
        Witness battle = Of(Grown(Azusa, Ruri, Uta), Sparring(Foes.Salamander, Foes.Salamander), hand)
            .First(battle => battle.Until(now => now.Released.Contains((OnPlayer: true, SkillType.Burn))));
        ZORBattleNote[] team = [.. battle.Player.Units];

        Assert.True(battle.Until(now => now.Main.Scene == MainScene.Move && team[0].Effects.Has(SkillType.Burn)));
        Assert.False(team[0].Effects.Has(SkillType.DamageDown));
        Assert.All(team[1..], other => Assert.True(other.Effects.Has(SkillType.DamageDown)));
    }

    [Fact]
    public void Mugis_healing_rises_while_it_is_left_alone()
    {
        var heals = new List<long>();
        // Only Mugi uses skills. Her healing rises until she uses her skill again.
        PlayerInput hand = Hands.Plain with { PickSkill = offer => _ = offer.Note.UnitData.Id == Mugi && offer.SelectSkill(0) };
        Witness battle = Of(Grown(Mugi, Akari, Uta), Sparring(Foes.Jelly), hand).First();

        Assert.True(battle.Until(now => now.Player.RegeneSkill is not null));
        // Using the skill again replaces this object, so comparing references tells when the
        // undisturbed rise is over.
        RegeneSkillData dough = battle.Player.RegeneSkill!;
        // Until stops at a changed value or at a new object; the second condition ends the loop in
        // the latter case. Values of 100, 120 and 150 would be added once each, as last holds the
        // value already seen.
        for (
            long last = 0;
            battle.Until(now => now.Player.RegeneSkill != dough || dough.Value != last) && battle.Player.RegeneSkill == dough;

        )
            heals.Add(last = dough.Value);

        Assert.True(heals.Count >= 7);
        Assert.True(heals[^1] > 5 * heals[0]);
    }

    [Fact]
    public void Hayato_hits_hardest_whoever_is_not_ahead_of_him()
    {
        var blows = new List<(bool IsAhead, long Damage)>();
        // Null means that no skill has been chosen since the last blow was recorded.
        bool? isAhead = null;
        PlayerInput hand = Hands.Plain with
        {
            PickSkill = offer =>
            {
                // The positions are compared at the moment of choice, because the blow itself may
                // move the bee. SelectSkill returns whether the choice was accepted, so a refused
                // one leaves the variable null.
                if (offer.SelectSkill(0))
                    isAhead = offer.Note.EnemyTeam.NoteList[2].TurnCount > offer.Note.TurnCount;
            },
        };

        foreach (Witness battle in Of(Grown(Hayato), Sparring(Foes.Bee), hand).Take(40))
        {
            for (isAhead = null; battle.Until(_ => isAhead is not null); isAhead = null)
            {
                // Lets the attack finish, after which the last hit on the enemy's side belongs to
                // the chosen skill.
                battle.Until(now => now.Main.Scene == MainScene.Move);
                blows.Add((isAhead is true, battle.Hits.Last(each => !each.OnPlayer).Hit.Damage));
            }
        }

        ILookup<bool, long> damage = blows.ToLookup(blow => blow.IsAhead, blow => blow.Damage);
        // Both groups need at least one blow, as Average throws on an empty one. An average of 100
        // against a bee ahead demands more than 130 against the others.
        Assert.True(damage[false].Average() > 1.3 * damage[true].Average());
    }

    /// <summary>The first weak gauge of this boss normally resists the skills of a bell, which is Daichi's weapon.</summary>
    [Fact]
    public void Daichi_wears_the_weak_gauge_of_any_boss()
    {
        (ZORBattleTeamWeakGauge? gauge, long before) = (null, 0);
        PlayerInput tolling = Hands.Plain with
        {
            PickSkill = offer =>
            {
                ZORBattleTeamWeakGauge boss = offer.Note.EnemyTeam.WeakGauge;
                // The skill is not even tried outside a warning. The value of the gauge is noted
                // as soon as the choice is accepted, before the skill wears it down.
                if (boss.IsWarning && offer.SelectSkill(1))
                    (gauge, before) = (boss, boss.WeakGaugeValue);
            },
        };
        EncounterAtLevel octopus = (EncounterTable.Get("shore-5") with { Might = 0.1 }).At(30);
        Witness battle = Of(Grown(Daichi, Akari), octopus, tolling).First(battle => battle.Until(_ => gauge is not null));

        battle.Until(now => now.Main.Scene == MainScene.Move);

        // The skill must take at least 12 percent of the first phase: between 12 and 100 for a
        // Count of 100.
        Assert.InRange(before - gauge!.WeakGaugeValue, gauge.Phases[0].Count * 0.12, gauge.Phases[0].Count);
    }
}
