using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;
using static VEM.Server.Tests.Teams;
using static VEM.Server.Tests.Witness;

namespace VEM.Server.Tests;

/// <summary>Tests of the tap at the start, the three commands, rumbles, rushes and stuns.</summary>
public sealed class TimelinePromiseTests
{
    [Theory]
    [InlineData(Timing.PREFECT, 10)]
    [InlineData(Timing.GOOD, 6)]
    [InlineData(Timing.OK, 3)]
    public void The_tap_sends_the_team_ahead(Timing tap, int cells)
    {
        Witness battle = Of(Young(Akari, Ruri, Uta), EncounterTable.Get("harbour-1").At(1), Hands.Plain with { Tap = tap })
            .First()
            .ToTheEnd();

        Assert.Equal([-cells, -cells, -cells], battle.Moves.Where(move => move.Motion == NoteMotion.StartDash).Select(move => move.Cells));
    }

    [Theory]
    [InlineData(Kohaku, Foes.Jelly, 7)]
    [InlineData(Ruri, Foes.Jelly, 5)]
    [InlineData(Akari, Foes.Jelly, 3)]
    [InlineData(Ruri, Foes.Anvil, 1)]
    public void A_weak_hit_pushes_further_and_a_heavy_enemy_hardly_moves(int attacker, string enemy, int cells)
    {
        Witness battle = Of(Young(attacker), Sparring(enemy), Hands.Plain with { Tap = Timing.PREFECT })
            .First(each => each.Until(now => now.Hits.Count > 0) && !each.Hits[0].OnPlayer);

        battle.Until(now => now.Moves.Exists(move => move.Motion == NoteMotion.KnockBack));

        Assert.Equal(cells, battle.Moves.Find(move => move.Motion == NoteMotion.KnockBack).Cells);
    }

    [Fact]
    public void After_a_restart_the_same_input_gives_the_same_battle()
    {
        BattleStartResultEntity setup = BattleSetup.Of(Drawn(3, size: 5), EncounterTable.Get("forge-5").At(110), seed: 5);
        Witness first = new Witness(setup, Hands.Careful).ToTheEnd();
        var givenUp = new Witness(setup, Hands.Careful);
        givenUp.Until(now => now.Hits.Count > 8);
        givenUp.Main.ReStart();

        Witness again = new Witness(setup, Hands.Careful).ToTheEnd();

        Assert.Equal(first.Hits, again.Hits);
        Assert.Equal(WireJson.Write(first.Main.Statistics), WireJson.Write(again.Main.Statistics));
    }

    [Fact]
    public void A_charge_strikes_harder_unless_a_hit_takes_it_away()
    {
        Witness[] battles = [.. Of(Young(Ruri), Sparring(Foes.Jelly), Hands.Charging).Take(10)];
        var struckWhileCharging = new List<bool>();
        foreach (Witness battle in battles)
        {
            while (battle.Until(now => now.Player.NoteList[0].IsCharge))
            {
                int hits = battle.Hits.Count;
                if (battle.Until(now => now.Hits.Count > hits) && battle.Hits[hits].OnPlayer)
                    struckWhileCharging.Add(battle.Player.NoteList[0].IsCharge);
            }
        }

        Assert.Equal([false], struckWhileCharging.Distinct());
        Assert.Contains(battles.SelectMany(battle => battle.Hits), each =>
            each is { OnPlayer: false, Hit: { Rate: >= 50 and < 60, IsCritical: false } }
        );
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Waiting_gathers_a_unison(int size) =>
        Assert.Contains(
            Of(Young([.. ((int[])[Akari, Ruri, Uta, Sora, Jin]).Take(size)]), EncounterTable.Get("training").At(40), Hands.Waiting),
            battle => battle.ToTheEnd().Main.Statistics.max_unison_unit_count == size
        );

    [Theory]
    [InlineData(-1, true)]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void The_greater_attack_wins_a_rumble_and_a_tie_is_the_players(int enemysLead, bool isWon)
    {
        Witness battle = Rumbles(enemysLead).First(each => each.Until(now => now.Main.Statistics.rumble_attack_count == 1));

        battle.Until(now => now.Main.Scene == MainScene.Move);

        Assert.Equal((isWon.AsFlag(), !isWon), (battle.Main.Statistics.rumble_win_count, battle.Player.NoteList[0].IsStun));
    }

    [Fact]
    public void A_second_lost_rumble_stuns_longer()
    {
        int[] stuns = Rumbles(enemysLead: 1).Select(battle => Stuns(battle).ToArray()).First(each => each.Length >= 2);

        Assert.True(stuns[1] > stuns[0]);

        static IEnumerable<int> Stuns(Witness battle)
        {
            for (
                int count = 1;
                battle.Until(now => now.Main.Statistics.rumble_attack_count == count && now.Player.NoteList[0].IsStun);
                count++
            )
                yield return battle.Player.NoteList[0].StunWT;
        }
    }

    [Theory]
    [InlineData(Jin, false)]
    [InlineData(Chitose, true)]
    public void A_rush_outlives_a_hit_only_behind_a_defender(int character, bool canBeKept)
    {
        var kept = new List<bool>();
        foreach (Witness battle in Of(Young(character), Sparring(Foes.Jelly), Hands.Plain).Take(10))
        {
            while (battle.Until(now => now.Player.RushCount > 0))
            {
                long hp = battle.Player.HP;
                if (battle.Until(now => now.Player.HP < hp))
                    kept.Add(battle.Player.RushCount > 0);
            }
        }

        Assert.Contains(false, kept);
        Assert.Equal(canBeKept, kept.Contains(true));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_broken_gauge_stuns_for_less_each_time_doubles_hits_and_refills(bool isPlayer)
    {
        (BattleTeam team, EncounterAtLevel enemies) = isPlayer
            ? (Young(Ruri), Sparring(Foes.Jelly, Foes.Jelly, Foes.Jelly))
            : (Young(Ruri, Shion, Minato), Sparring(Foes.Jelly));

        Assert.Contains(Of(team, enemies, Hands.Plain), battle =>
        {
            ZORBattleTeam side = battle.Side(isPlayer);
            ZORBattleNote note = side.NoteList[isPlayer ? 0 : 2];
            if (!battle.Until(_ => note.StunCount == 1))
                return false;
            (int first, int hits) = (note.StunWT, battle.Hits.Count);
            battle.Until(now => now.Main.Scene == MainScene.Move);
            Assert.Equal(side.MaxStunGauge, side.StunGauge);
            battle.Until(_ => !note.IsStun);
            Hit[] whileStunned = [.. battle.Hits.Skip(hits).Where(each => each.OnPlayer == isPlayer).Select(each => each.Hit)];
            return whileStunned.Length > 0
                && whileStunned.All(hit => hit.Rate >= 100)
                && battle.Until(_ => note.StunCount == 2)
                && note.StunWT < first;
        });
    }

    [Fact]
    public void A_healer_heals_past_full_and_regeneration_comes_again_and_again()
    {
        Witness healed = Of(Young(Ruri), Sparring(Foes.Jelly), Hands.Using(0)).First();
        Witness regenerating = Of(Young(Sora), Sparring(Foes.Jelly), Hands.Using(0)).First();

        Assert.True(healed.Until(now => now.Player.HP > now.Player.MaxHP));
        Assert.True(regenerating.Until(now => now.Player.RegeneSkill is not null && now.Heals >= 3));
    }

    /// <summary>
    /// Returns battles of one character against one enemy, with enough HP to last. The enemy never charges, and its attack is that of the
    /// character plus the given lead.
    /// </summary>
    static IEnumerable<Witness> Rumbles(int enemysLead) =>
        Enumerable
            .Range(1, 100)
            .Select(seed =>
            {
                BattleStartResultEntity setup = BattleSetup.Of(new([new(OwnedCharacter.Fresh(Ruri))]), Sparring(Foes.Jelly), seed);
                setup.enemy_unit_list[0].attack = setup.player_unit_list[0].attack + enemysLead;
                setup
                    .ai_list.Single(ai => ai.ai_type == setup.enemy_unit_list[0].ai_type)
                    .action_pattern_list[0]
                    .action_list[0]
                    .charge_rate = 0;
                setup.player_team_hp *= 100;
                return new Witness(setup, Hands.Plain);
            });
}
