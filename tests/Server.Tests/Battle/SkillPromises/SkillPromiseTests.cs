/*
 * Tests that rules of battle can be seen in play: when the picker allows a skill, how defences and
 * targeting work, and how bad statuses are suffered, inflicted and cured. Most tests search the
 * battles from Of for one in which the expected thing happens, since it need not happen in each.
 * They steer the player through Hands or a PlayerInput of their own. What happened is read from
 * the records of a Witness, such as Flashes, Moves, Placed and Released, or through Got.
 */
using VEM.Rules.Battle;
using Xunit;
using static VEM.Server.Tests.Teams;
using static VEM.Server.Tests.Witness;

namespace VEM.Server.Tests;

/// <summary>
/// Tests of the skill picker, of defences and of bad statuses. Each is tried against the game's own enemies, by characters whom a player
/// can own.
/// </summary>
public sealed class SkillPromiseTests
{
    const int Mint = 2009001;

    /// <summary>
    /// Each entry names a state of the picker and says who meets it, whether she is fully grown,
    /// against which enemy, and how to recognise it from an offer. A new entry becomes a test case
    /// by itself, because Pickers lists the keys.
    /// </summary>
    static readonly Dictionary<string, (int Character, bool IsGrown, string Enemy, Func<SkillOffer, bool> Shows)> pickers = new()
    {
        ["second locked"] = (Akari, false, Foes.Jelly, offer => offer.CanSelect(0) && !offer.Note.IsUnlocked(1) && !offer.CanSelect(1)),
        ["two skills"] = (Akari, true, Foes.Jelly, offer => offer.CanSelect(0) && offer.CanSelect(1)),
        ["short of gauge"] = (Akari, true, Foes.Jelly, offer =>
            offer.Note.Team.SkillGauge < offer.Note.GetSkillCost(1) && offer.CanSelect(0) && !offer.CanSelect(1)
        ),
        ["cooling down"] = (Chitose, true, Foes.Jelly, offer => offer.Note.GetSkillCoolTime(0) > 0 && !offer.CanSelect(0)),
        ["sealed"] = (Akari, true, Foes.Book, offer => offer.Note.IsSealed && !offer.CanSelect(0) && !offer.CanSelect(1)),
        ["the whole gauge"] = (Jin, true, Foes.Jelly, offer =>
            offer.CanSelect(1) && offer.Note.GetSkillCost(1) == offer.Note.Team.GetNowSkillGauge()
        ),
        ["a lowered cost"] = (Hisui, true, Foes.Jelly, offer => offer.Note.GetSkillCost(0) < offer.Note.GetSkill(0).cost_ex_gauge),
    };

    /// <summary>
    /// Hands out the keys alone; the test looks up the rest, including the delegate.
    /// </summary>
    public static TheoryData<string> Pickers => [.. pickers.Keys];

    [Theory]
    [MemberData(nameof(Pickers))]
    public void The_picker_shows(string state)
    {
        var (character, isGrown, enemy, shows) = pickers[state];
        (bool isSeen, int offers) = (false, 0);
        // Refuse two offers and accept the next two, so that the gauge is sometimes low and sometimes full.
        PlayerInput hand = Hands.Plain with
        {
            PickSkill = offer => (isSeen, _) = (isSeen || shows(offer), offers++ % 4 >= 2 && offer.SelectSkill(0)),
        };

        // The flag and the count of offers live outside the battles, so the pattern of refusing
        // and accepting runs on from one battle to the next. Each offer is examined before a skill
        // is selected, as selecting would change the gauge.
        Assert.Contains(Of(isGrown ? Grown(character) : Young(character), Sparring(enemy), hand), battle => battle.Until(_ => isSeen));
    }

    [Fact]
    public void A_picker_that_runs_out_costs_nothing()
    {
        Witness battle = Of(Young(Akari), Sparring(Foes.Jelly), Hands.Plain).First().ToTheEnd();

        // After a whole battle without a chosen skill the gauge must be full and no use may have
        // been counted.
        Assert.Equal((ZORBattleTeam.MaxSkillGauge, 0), (battle.Player.SkillGauge, battle.Main.Statistics.ex_skill_data.Length));
    }

    [Fact]
    public void Sub_gauges_pay_what_the_main_one_cannot()
    {
        EncounterAtLevel sparring = Sparring(Foes.Jelly);
        // Copies the sparring encounter and replaces its waves by a single one with a field. The
        // nested with expressions leave the first object unchanged.
        EncounterAtLevel spring = sparring with
        {
            Encounter = sparring.Encounter with { Waves = [new Wave([Foes.Jelly], Fields: ["星の泉"])] },
        };
        Witness battle = Of(Grown(Kureha), spring, Hands.Using(1)).First();

        Assert.True(battle.Until(now => now.Player.SubSkillGauge > 0));
        // Remembers the sub gauge before a skill is used. A drop below this value, together with a
        // recorded use, shows that it paid a part.
        int subGauges = battle.Player.SubSkillGauge;
        Assert.True(battle.Until(now => now.Main.Statistics.ex_skill_data.Length > 0 && now.Player.SubSkillGauge < subGauges));
    }

    [Theory]
    [InlineData(SkillType.Barrier, "BE_15018", Foes.King, Chitose, 0)]
    [InlineData(SkillType.CounterBarrier, "BE_15018", Foes.Armour, Chitose, 1)]
    [InlineData(SkillType.HPBarrier, "BE_15025", Foes.Shell, Mashiro, 1)]
    [InlineData(SkillType.AuraNoteUnder, "BE_15011", Foes.Shell, Yume, 0)]
    [InlineData(SkillType.DamageDrain, "BE_15014", Foes.Mirror, Sora, 1)]
    [InlineData(SkillType.DamageReflection, "BE_15016", Foes.Blowfish, Kurou, 1)]
    [InlineData(SkillType.DamageDown, "BE_15009", Foes.Crab, Mashiro, 0)]
    [InlineData(SkillType.StunBarrier, "BE_15028", Foes.Anvil, Mashiro, 1)]
    public void A_defence_flashes_on_either_side(SkillType defence, string flash, string enemy, int character, int slot)
    {
        // First the enemy defends itself against a young Akari, then a grown character uses the
        // same kind of defence.
        Assert.Contains(Of(Young(Akari), Sparring(enemy), Hands.Plain), battle => Flashed(battle.ToTheEnd(), onPlayer: false));
        // Barrier and CounterBarrier share one flash, so the flash alone would not tell them
        // apart. Got makes sure that the right effect was there.
        Assert.Contains(Of(Grown(character), Sparring(Foes.Jelly, Foes.Jelly), Hands.Using(slot)), battle =>
            Flashed(battle.ToTheEnd(), onPlayer: true) && battle.Got(onPlayer: true, defence)
        );

        // Compares the beginning of the name, so variants with a suffix count too.
        bool Flashed(Witness battle, bool onPlayer) =>
            battle.Flashes.Exists(each => each.OnPlayer == onPlayer && each.Name.StartsWith(flash));
    }

    [Theory]
    [InlineData(Foes.Crab, true)]
    [InlineData(Foes.Cat, false)]
    public void A_taunting_enemy_is_the_only_target_and_a_hidden_one_is_none(string enemy, bool taunts)
    {
        var targets = new List<string>();
        PlayerInput hand = Hands.Plain with
        {
            Command = request =>
            {
                // Targets are noted while some enemy taunts or hides. At other times the full
                // choice is allowed and would spoil the comparison.
                if (request.Leader.EnemyTeam.NoteList.Any(note => note.IsProvocation || note.IsStealth))
                    targets.AddRange(request.Targets.Select(note => note.UnitData.UnitName));
                // Attacks in any case, so that the battle goes on whether or not something was
                // noted.
                request.Attack(request.Targets[^1]);
            },
        };

        Of(Young(Akari), Sparring(enemy, Foes.Jelly), hand).First(battle => battle.Until(_ => targets.Count > 0)).ToTheEnd();

        // One name must remain: the crab itself when it taunts, but the jelly when the cat hides.
        // An empty list fails too.
        Assert.Equal([taunts ? enemy : Foes.Jelly], targets.Distinct());
    }

    [Theory]
    [InlineData(Mashiro, SkillType.Provocation, 0)]
    [InlineData(Yoru, SkillType.Stealth, 1)]
    public void A_taunting_character_takes_the_blows_and_a_hidden_one_none(int character, SkillType effect, int struckLane)
    {
        Witness battle = Of(Grown(character, Ruri), Sparring(Foes.Jelly, Foes.Jelly, Foes.Jelly), Hands.Using(0)).First();
        var struck = new List<int>();

        // Stops at attacks by a single enemy while the character in the first lane has the effect.
        // Attacks in which several arrive together are left out. The loop ends when no such attack
        // comes any more.
        while (
            battle.Until(now =>
                now.Main is { Scene: MainScene.Attack, AttackTeam: TeamType.Enemy }
                && now.Main.Arrived.Count() == 1
                && now.Player.NoteList[0].Effects.Has(effect)
            )
        )
        {
            // Marks the end of the record, so that the moves read below belong to this attack.
            int moves = battle.Moves.Count;
            battle.Until(now => now.Main.Scene == MainScene.Move);
            // A knock-back of a player's note shows who was struck.
            struck.AddRange(
                battle
                    .Moves.Skip(moves)
                    .Where(move => move is { Note.IsPlayer: true, Motion: NoteMotion.KnockBack })
                    .Select(move => move.Note.LaneId)
            );
        }

        // The taunting character stands in lane 0 and must take the blows herself; beside a hidden
        // one they must go to Ruri in lane 1.
        Assert.Equal([struckLane], struck.Distinct());
    }

    [Fact]
    public void An_enemy_is_pushed_over_a_bomb_and_a_ghost_lays_one_too()
    {
        Assert.Contains(Of(Grown(Minato), Sparring(Foes.Jelly), Hands.Using(0)), battle =>
        {
            // A lone enemy stands at index 2 of its list.
            ZORBattleNote jelly = battle.Enemy.NoteList[2];
            // Three things must follow in this order: the jelly's NoteCount lies below the bomb's
            // SkillValue1, something explodes, and the jelly is stunned. Each part runs only if
            // the one before it succeeded.
            return battle.Until(_ => jelly.Bomb is { } bomb && jelly.NoteCount < bomb.SkillValue1)
                && battle.Until(now => now.Explosions > 0)
                && jelly.IsStun;
        });
        Assert.Contains(Of(Young(Akari), Sparring(Foes.Ghost), Hands.Plain), battle => battle.Until(now => now.Explosions > 0));
    }

    [Theory]
    [InlineData(SkillType.Poison, Foes.Mushroom, Yoru, 1)]
    [InlineData(SkillType.Paralysis, Foes.Bee, Yoru, 0)]
    [InlineData(SkillType.Panic, Foes.Butterfly, Tsubaki, 0)]
    [InlineData(SkillType.Atrophy, Foes.Jellyfish, Kureha, 0)]
    [InlineData(SkillType.Sealed, Foes.Book, Shion, 0)]
    [InlineData(SkillType.Burn, Foes.Salamander, Tsubaki, 0)]
    [InlineData(SkillType.Frostbite, Foes.Penguin, Shion, 1)]
    [InlineData(SkillType.Charm, Foes.Lily, Tsubaki, 1)]
    [InlineData(SkillType.Collapse, Foes.Whale, Kureha, 0)]
    public void An_affliction_is_suffered_and_inflicted(SkillType affliction, string enemy, int character, int slot)
    {
        BattleTeam withMint = Grown(character) with { Sisters = [OwnedSister.FullyGrown(Mint)] };

        // Three enemies of the same kind fight two young characters, and one battle in which the
        // affliction arrives is enough.
        Assert.Contains(Of(Young(Akari, Ruri), Sparring(enemy, enemy, enemy), Hands.Plain), battle =>
            battle.ToTheEnd().Got(onPlayer: true, affliction)
        );
        // Now the roles are swapped: the grown character, supported by Mint, must inflict the same
        // affliction on a jelly.
        Assert.Contains(Of(withMint, Sparring(Foes.Jelly), Hands.Using(slot)), battle =>
            battle.ToTheEnd().Got(onPlayer: false, affliction)
        );
    }

    [Theory]
    [InlineData(SkillType.ChargeSealed)]
    [InlineData(SkillType.UnisonSealed)]
    public void A_seal_of_the_players_commands_is_suffered(SkillType seal) =>
        Assert.Contains(Of(Young(Akari, Ruri), Sparring(Foes.Book, Foes.Book, Foes.Book), Hands.Plain), battle =>
            battle.ToTheEnd().Got(onPlayer: true, seal)
        );

    [Fact]
    public void The_mimic_is_immune()
    {
        Witness battle = Of(Grown(Tsubaki, Yoru), Sparring(Foes.Mimic), Hands.Using(0)).First().ToTheEnd();

        // Proves that a skill did reach the mimic. Without it, the next check could pass merely
        // because nothing was ever tried.
        Assert.True(battle.Got(onPlayer: false, SkillType.Purgatory));
        Assert.DoesNotContain(battle.Placed, each => !each.OnPlayer && each.Effect.Type.Family == EffectType.BadStatus);
    }

    [Fact]
    public void A_charm_spreads_to_neighbours_on_the_same_cell() =>
        Assert.Contains(Of(Young(Akari, Ruri, Uta, Sora), Sparring(Foes.Lily, Foes.Lily), Hands.Plain), battle =>
            battle.ToTheEnd().Placed.Exists(each => each is { OnPlayer: true, Effect: { Type: SkillType.Charm, IsCopy: true } })
        );

    [Fact]
    public void Effects_are_cured_stolen_and_lengthened()
    {
        Assert.Contains(Of(Grown(Ruri), Sparring(Foes.Mushroom), Hands.Using(1)), battle =>
            battle.ToTheEnd().Released.Contains((OnPlayer: true, SkillType.Poison))
        );
        // The crab shields itself with DamageDown, so the same effect on Yoru's side shows the
        // theft.
        Assert.Contains(Of(Grown(Yoru), Sparring(Foes.Crab), Hands.Using(0)), battle =>
            battle.ToTheEnd().Got(onPlayer: true, SkillType.DamageDown)
        );

        // Uta sings with her first skill while she has no AtkUp and turns to the second once she
        // has one, so there is a song to lengthen.
        PlayerInput inTurn = Hands.Plain with { PickSkill = offer => offer.SelectSkill(offer.Note.Effects.Has(SkillType.AtkUp) ? 1 : 0) };
        // A song counts as lengthened when its SkillEffectValue has risen above its SkillValue1.
        Assert.Contains(Of(Grown(Uta), Sparring(Foes.Jelly), inTurn), battle =>
            battle.Until(now => now.Player.NoteList[0].Effects.Of(SkillType.AtkUp).Any(song => song.SkillEffectValue > song.SkillValue1))
        );
    }

    [Fact]
    public void A_confused_character_acts_without_asking()
    {
        // The assertion runs inside the battle at each request for a command. It fails if a
        // confused character is among those asked, or if the attack is not accepted.
        PlayerInput hand = Hands.Plain with
        {
            Command = request => Assert.True(!request.Notes.Any(note => note.IsPanic) && request.Attack(request.Targets[0])),
        };

        // The confused Akari must really reach an attack, otherwise the assertion in the command
        // might never have been put to the test.
        Assert.Contains(Of(Young(Akari), Sparring(Foes.Butterfly), hand), battle =>
            battle.Until(now => now.Main is { Scene: MainScene.Attack, AttackTeam: TeamType.Player } && now.Player.NoteList[0].IsPanic)
        );
    }
}
