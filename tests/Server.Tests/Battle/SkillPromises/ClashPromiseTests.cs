using VEM.Rules.Battle;
using Xunit;
using static VEM.Server.Tests.Teams;
using static VEM.Server.Tests.Witness;

namespace VEM.Server.Tests;

/// <summary>Tests that texts stay true when two effects, or the effects of both sides, meet.</summary>
public sealed class ClashPromiseTests
{
    const int Mariela = 2001001;

    /// <summary>Mariela can act in answer to an enemy's skill. Even then, her own team must get the EX points.</summary>
    [Fact]
    public void The_first_sisters_ex_is_for_her_own_team()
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
                if (sister.ActiveSkillGaugeNow < charge && ex < 300)
                    gains.Add(battle.Player.SkillGauge - ex);
                (charge, ex) = (sister.ActiveSkillGaugeNow, battle.Player.SkillGauge);
            }
        }

        Assert.NotEmpty(gains);
        Assert.All(gains, gain => Assert.True(gain >= 38 || gain < 0));
    }

    /// <summary>
    /// Mariela removes the harmful effects that come from enemies. Azusa has set herself on fire: this must stay, because her shield for
    /// the others depends on it.
    /// </summary>
    [Fact]
    public void The_first_sister_leaves_Azusa_the_fire_that_she_has_taken_on()
    {
        BattleTeam team = Grown(Azusa, Ruri) with { Sisters = [OwnedSister.FullyGrown(Mariela)] };
        PlayerInput hand = Hands.Plain with { PickSkill = offer => _ = offer.Note.UnitData.Id == Azusa && offer.SelectSkill(0) };
        var fires = new List<bool>();
        foreach (Witness battle in Of(team, Sparring(Foes.Mushroom), hand).Take(10))
        {
            (bool wasAlight, int released) = (false, 0);
            while (battle.Until(_ => true))
            {
                if (wasAlight && battle.Released.Skip(released).Contains((OnPlayer: true, SkillType.Poison)))
                    fires.Add(IsAlight());
                (wasAlight, released) = (IsAlight(), battle.Released.Count);
            }

            bool IsAlight() => battle.Player.NoteList[0].Effects.Of(SkillType.Burn).Any(fire => fire.Time > 1);
        }

        Assert.NotEmpty(fires);
        Assert.DoesNotContain(false, fires);
    }

    [Fact]
    public void A_song_outlives_Jins_awakening()
    {
        PlayerInput hand = Hands.Charging with { PickSkill = offer => offer.SelectSkill(offer.Note.UnitData.Id == Jin ? 1 : 0) };
        var songs = new List<(int Before, int After)>();
        foreach (Witness battle in Of(Grown(Jin, Uta), Sparring(Foes.Jelly), hand).Take(5))
        {
            ZORBattleNote jin = battle.Player.NoteList[0];
            (bool isAwakened, int count) = (false, 0);
            while (battle.Until(_ => true))
            {
                if (isAwakened && !jin.SpecificSkillData.IsAwakening)
                    songs.Add((count, Songs()));
                (isAwakened, count) = (jin.SpecificSkillData.IsAwakening, Songs());
            }

            int Songs() => jin.Effects.Of(SkillType.AtkUp).Count(song => song.Note?.UnitData.Id == Uta && song.Time > 1);
        }

        Assert.Contains(songs, song => song.Before > 0);
        Assert.All(songs, song => Assert.True(song.After >= song.Before));
    }

    [Fact]
    public void Yumes_prophecy_never_pulls_an_enemy_closer()
    {
        int moves = 0;
        foreach (Witness battle in Of(Grown(Yume), Sparring(Foes.Bee), Hands.Using(0)).Take(10))
        {
            ZORBattleNote bee = battle.Enemy.NoteList[2];
            for (int seen = 0; battle.Until(_ => true); seen = battle.Moves.Count)
            {
                foreach (var (_, _, cells) in battle.Moves.Skip(seen).Where(move => move.Note == bee && move.Motion == NoteMotion.Jump))
                {
                    Assert.True(cells >= 0);
                    moves++;
                }
            }
        }
        Assert.NotEqual(0, moves);
    }

    /// <summary>
    /// The colossus raises a barrier during its warning, and nothing can remove it before the weak gauge breaks. The break must stun the
    /// colossus nevertheless.
    /// </summary>
    [Fact]
    public void A_barrier_does_not_save_a_boss_from_the_stun_of_a_break()
    {
        EncounterAtLevel colossus = (EncounterTable.Get("colossus") with { Might = 0.5, Toughness = 3 }).At(40);
        Witness broken = Of(Grown(Akari, Kureha, Hisui, Daichi, Uta), colossus, Hands.Careful).First(IsBrokenBehindABarrier);

        Assert.True(broken.Enemy.WeakGauge.SpBossNote.IsStun);

        static bool IsBrokenBehindABarrier(Witness battle)
        {
            ZORBattleTeam boss = battle.Enemy;
            while (battle.Until(_ => boss.WeakGauge.IsWarning) && battle.Until(_ => !boss.WeakGauge.IsWarning))
            {
                if (boss is { WeakGauge.IsBreak: true, IsBarrierSkill: true })
                    return true;
            }
            return false;
        }
    }

    /// <summary>
    /// The hints about these bosses say that their strength can be stolen. So it must come from a skill: strength from an ability can't be
    /// stolen.
    /// </summary>
    [Theory]
    [InlineData("sounder-leader")]
    [InlineData("raid-badger")]
    public void The_new_strength_of_a_boss_can_be_stolen(string boss)
    {
        EncounterAtLevel glutton = (EncounterTable.Get(boss) with { Might = 0.15, Toughness = 30 }).At(40);

        Assert.Contains(Of(Grown(Yoru), glutton, Hands.Using(0)), battle =>
            battle.Until(now => now.Released.Contains((OnPlayer: false, SkillType.AtkUp))) && battle.Got(onPlayer: true, SkillType.AtkUp)
        );
    }

    /// <summary>
    /// The shell stops weak hits. Its limit is measured against the player's attacks, not against the strength of the encounter's enemies.
    /// </summary>
    [Theory]
    [InlineData("shore-2", 32)]
    [InlineData("theme-lights-2", 12)]
    public void A_charged_blow_gets_through_the_pearls_shell(string encounter, int level)
    {
        EncounterAtLevel shells = EncounterTable.Get(encounter).At(level);
        bool strikesShell = false;
        PlayerInput hand = Hands.Plain with
        {
            Command = request =>
            {
                if (request.Charge())
                    return;
                ZORBattleNote target = request.Targets.FirstOrDefault(note => note.Effects.Has(SkillType.Aura)) ?? request.Targets[0];
                strikesShell = request.Leader.IsCharge && target.Effects.Has(SkillType.Aura);
                request.Attack(target);
            },
        };
        var blows = new List<bool>();
        foreach (Witness battle in Of(Recommended(shells, FirstFive), shells, hand).Take(30))
        {
            for (strikesShell = false; battle.Until(_ => strikesShell); strikesShell = false)
            {
                int hits = battle.Hits.Count;
                battle.Until(now => now.Hits.Count > hits);
                blows.Add(battle.Hits[hits].Hit.Damage > 0);
            }
        }

        Assert.NotEmpty(blows);
        Assert.InRange(blows.Average(isThrough => isThrough ? 1.0 : 0), 0.8, 1);
    }

    /// <summary>
    /// In this encounter enemies are beaten one by one. Their side has no common HP that could fall, so the number of beaten enemies counts
    /// instead.
    /// </summary>
    [Fact]
    public void Minatos_hunger_grows_with_every_beaten_enemy()
    {
        Witness battle = Of(Grown(Minato, Akari, Kohaku, Jin, Uta), EncounterTable.Get("harbour-trial").At(40)).First();
        ZORBattleNote minato = battle.Player.NoteList[0];
        var attacks = new SortedDictionary<int, int>();
        while (battle.Until(now => now.Main.Scene == MainScene.Move))
            if (!minato.IsCharge && !minato.Effects.Any(effect => effect.Release == ReleaseKind.Ordinary))
                attacks.TryAdd(-battle.Enemy.DefeatCount, minato.GetAttack());

        Assert.True(attacks.Count > 2);
        Assert.Equal(attacks.Values.Order().Distinct(), attacks.Values);
    }

    [Fact]
    public void Hisui_belongs_to_both_of_her_peoples()
    {
        Witness battle = Of(Grown(Hisui), Sparring(Foes.Jelly)).First();
        battle.Until(now => now.Main.Scene == MainScene.Move);

        Assert.All(CharacterTable.Get(Hisui).Camps, camp => Assert.True(battle.Player.NoteList[0].CheckRace((int)camp)));
    }
}
