/*
 * Plays whole battles and watches for moments where two effects meet. Most of the work is done by
 * Until: with a condition that is always true it stops at each step, so a loop can compare the
 * state before and after, and it returns false when nothing more comes. Because such moments
 * depend on the course of a battle, the tests collect them over several battles and also check
 * that at least one occurred.
 */
using VEM.Rules.Battle;
using Xunit;
using static VEM.Server.Tests.Teams;
using static VEM.Server.Tests.Witness;

namespace VEM.Server.Tests;

/// <summary>What a text promises when two effects, or both sides, meet.</summary>
public class PromiseRoadTests
{
    const int Mariela = 2001001;

    /// <summary>She may answer an enemy's skill, and then must not serve the enemy.</summary>
    [Fact]
    public void TheFirstSistersExIsForHerOwnTeam()
    {
        BattleTeam team = Grown(Akari, Ruri) with { Sisters = [OwnedSister.FullyGrown(Mariela)] };
        var gains = new List<int>();
        foreach (Witness battle in Of(team, Sparring(Foes.Mushroom, Foes.Salamander), Hands.Using(0)).Take(5))
        {
            battle.Until(now => now.Main.Scene == MainScene.Move);
            ZORBattleSisterUnit sister = battle.Fight.Sisters.PlayerSisterUnitList[0];
            (int charge, int ex) = (0, 0);
            while (battle.Until(_ => true))
            {
                // A falling gauge shows that the sister has just used her skill. The difference is
                // taken from the team's gauge one step earlier, and only if that was below 300.
                if (sister.ActiveSkillGaugeNow < charge && ex < 300)
                    gains.Add(battle.Player.SkillGauge - ex);
                (charge, ex) = (sister.ActiveSkillGaugeNow, battle.Player.SkillGauge);
            }
        }

        // Assert.All passes on an empty list, so this makes sure that she acted at all.
        Assert.NotEmpty(gains);
        // From 100 to 138 is a gain of 38 and passes; no change gives 0 and fails. A negative
        // difference means that the team's gauge fell in the same step, so it says nothing about
        // her gift.
        Assert.All(gains, gain => Assert.True(gain >= 38 || gain < 0));
    }

    [Fact]
    public void ASongOutlivesJinsAwakening()
    {
        // Jin uses slot 1 and his partner slot 0.
        PlayerInput hand = Hands.Charging with { PickSkill = offer => offer.SelectSkill(offer.Note.UnitData.Id == Jin ? 1 : 0) };
        var songs = new List<(int Before, int After)>();
        foreach (Witness battle in Of(Grown(Jin, Uta), Sparring(Foes.Jelly), hand).Take(5))
        {
            ZORBattleNote jin = battle.Player.NoteList[0];
            (bool isAwakened, int count) = (false, 0);
            while (battle.Until(_ => true))
            {
                // Catches the step in which the awakening ends, and compares the songs on Jin just
                // before it with those just after.
                if (isAwakened && !jin.SpecificSkillData.IsAwakening)
                    songs.Add((count, Songs()));
                (isAwakened, count) = (jin.SpecificSkillData.IsAwakening, Songs());
            }

            // Counts only attack boosts that come from Uta and have a Time above 1.
            int Songs() => jin.Effects.Of(SkillType.AtkUp).Count(song => song.Note?.UnitData.Id == Uta && song.Time > 1);
        }

        // Without a song before the end, the next check would only compare 0 with 0.
        Assert.Contains(songs, song => song.Before > 0);
        Assert.All(songs, song => Assert.True(song.After >= song.Before));
    }

    [Fact]
    public void YumesProphecyNeverPullsAnEnemyCloser()
    {
        int moves = 0;
        foreach (Witness battle in Of(Grown(Yume), Sparring(Foes.Bee), Hands.Using(0)).Take(10))
        {
            ZORBattleNote bee = battle.Enemy.NoteList[2];
            // Remembers how many moves were already seen, so each one is examined once.
            for (int seen = 0; battle.Until(_ => true); seen = battle.Moves.Count)
            {
                foreach (var (_, _, cells) in battle.Moves.Skip(seen).Where(move => move.Note == bee && move.Motion == NoteMotion.Jump))
                {
                    Assert.True(cells >= 0);
                    moves++;
                }
            }
        }
        // Fails if the bee never jumped, since then nothing was checked.
        Assert.NotEqual(0, moves);
    }

    /// <summary>The colossus raises a barrier during its own warning, which nothing can wear down before the break.</summary>
    [Fact]
    public void ABarrierDoesNotSaveABossFromTheStunOfABreak()
    {
        Opposition colossus = (EncounterTable.Get("colossus") with { Might = 0.5, Toughness = 3 }).At(40);
        // The search itself plays the battle, and leaves it at the moment of the break for the
        // next check.
        Witness broken = Of(Grown(Akari, Kureha, Hisui, Daichi, Uta), colossus, Hands.Careful).First(IsBrokenBehindABarrier);

        Assert.True(broken.Enemy.WeakGauge.SpBossNote.IsStun);

        static bool IsBrokenBehindABarrier(Witness battle)
        {
            ZORBattleTeam boss = battle.Enemy;
            // Waits for a warning to begin and then to end. If it ended without a break behind a
            // barrier, the loop goes on to the next one.
            while (battle.Until(_ => boss.WeakGauge.IsWarning) && battle.Until(_ => !boss.WeakGauge.IsWarning))
            {
                if (boss is { WeakGauge.IsBreak: true, IsBarrierSkill: true })
                    return true;
            }
            return false;
        }
    }

    [Fact]
    public void HisuiBelongsToBothOfHerPeoples()
    {
        Witness battle = Of(Grown(Hisui), Sparring(Foes.Jelly)).First();
        battle.Until(now => now.Main.Scene == MainScene.Move);

        // Each camp is checked by itself, so belonging to only one of them isn't enough.
        Assert.All(CharacterTable.Get(Hisui).Camps, camp => Assert.True(battle.Player.NoteList[0].CheckRace((int)camp)));
    }
}
