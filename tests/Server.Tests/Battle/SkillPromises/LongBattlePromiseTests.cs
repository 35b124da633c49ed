/*
 * Plays battles up to a late event or to their end, to check what builds up over time: sister
 * gauges, awakenings, waves, modes and weak gauges. A test takes a battle from Of and drives it
 * with Until, which returns false when the awaited moment does not come. Several tests wait for
 * one event after another in the same battle, so the order of their calls is part of what they
 * check. ToTheEnd comes last, as the statistics are then complete.
 */
using VEM.Rules.Battle;
using Xunit;
using static VEM.Server.Tests.Teams;
using static VEM.Server.Tests.Witness;

namespace VEM.Server.Tests;

/// <summary>Tests of sisters, equipment, awakenings, waves, modes and bosses, which need longer battles.</summary>
public sealed class LongBattlePromiseTests
{
    const int Pirika = 2003001;
    const int Olga = 2008001;
    const int GiantsHammer = 16003;
    const int TwinPendant = 31003;

    [Fact]
    public void Sisters_support_from_the_start_and_a_full_gauge_waits_for_its_trigger()
    {
        BattleTeam team = Young(Akari, Ruri, Uta) with { Sisters = [new OwnedSister { Id = Pirika }, new OwnedSister { Id = Olga }] };
        Witness battle = Of(team, Sparring(Foes.Jelly), Hands.Plain).First();
        // Stops at the first move, so the effects checked next come from the sisters' support and
        // not from a skill that a player chose.
        battle.Until(now => now.Main.Scene == MainScene.Move);
        ZORBattleSisterUnit olga = battle.Fight.Sisters.PlayerSisterUnitList[1];

        Assert.All(battle.Player.NoteList.Take(3), note =>
            Assert.True(note.Effects.Has(SkillType.SpdUp) && note.Effects.Has(SkillType.AtkUp))
        );
        // A full gauge during a Move scene shows that filling alone does not set off the skill.
        // The next wait sees the gauge drop, and the effect on the enemy shows that it was spent
        // on Olga's skill.
        Assert.True(battle.Until(now => now.Main.Scene == MainScene.Move && olga.ActiveSkillGaugeNow >= olga.ActiveSkillGaugeMax));
        Assert.True(battle.Until(_ => olga.ActiveSkillGaugeNow < olga.ActiveSkillGaugeMax));
        Assert.True(battle.Got(onPlayer: false, SkillType.DmgUpUnison));
    }

    [Theory]
    [InlineData(0, 1.13, 0)]
    [InlineData(1, 1.14, 4)]
    public void A_worn_ability_and_an_open_enchant_change_the_numbers(int resonance, double attack, int firstRush)
    {
        // The enchant of 3.2 is expected to give 4 rushes with one resonance and none without.
        var pendant = new OwnedEquipment
        {
            Id = TwinPendant,
            Resonance = resonance,
            Enchants = [new((int)SkillType.EnchantFirstRushCountUp, 3.2f)],
        };
        var team = new BattleTeam([
            new(OwnedCharacter.Fresh(Akari), new OwnedEquipment { Id = GiantsHammer }.AsEntity(), pendant.AsEntity()),
        ]);
        Witness battle = Of(team, Sparring(Foes.Jelly)).First();

        battle.Until(now => now.Main.Scene == MainScene.Move);

        ZORBattleNote akari = battle.Player.NoteList[0];
        // The result is rounded up: a base attack of 150 with a factor of 1.13 gives 169.5 and so
        // 170.
        Assert.Equal(Math.Ceiling(akari.GetBaseAttack() * attack), akari.GetAttack());
        Assert.Equal(firstRush, battle.Player.RushCount);
    }

    [Theory]
    [InlineData(Akari, false)]
    [InlineData(Hisui, true)]
    public void An_awakening_changes_look_and_skill_then_refills_or_is_gone(int character, bool isOnce)
    {
        Witness battle = Of(Grown(character, Ruri), Sparring(Foes.Jelly), Hands.Plain).First();
        ZORBattleNote note = battle.Player.NoteList[0];
        Skill awakened = CharacterSkills.Of(character).Awakening!.First!;

        Assert.True(battle.Until(_ => note.SpecificSkillData.IsAwakening));
        // The last entry of Looks tells whether the character now wears her awakened look. Name
        // and look must have changed by the same moment.
        Assert.Equal((awakened.Name, true), (note.GetSkill(0).skill_name, battle.Looks[^1]));
        int attack = note.GetAttack();

        Assert.True(battle.Until(_ => !note.SpecificSkillData.IsAwakening));
        Assert.Equal((CharacterSkills.Of(character).Skills[0].Name, false), (note.GetSkill(0).skill_name, battle.Looks[^1]));
        Assert.True(note.GetAttack() < attack);
        // The tuple is evaluated from left to right, so MaxGauge is read right after the awakening
        // ended. Then the battle runs on: Akari must awaken a second time, while for Hisui the
        // wait must fail.
        Assert.Equal((isOnce, !isOnce), (note.SpecificSkillData.MaxGauge == 0, battle.Until(_ => note.SpecificSkillData.IsAwakening)));
    }

    [Fact]
    public void Buffs_and_the_gauge_carry_over_three_waves_while_the_field_changes()
    {
        PlayerInput singing = Hands.Plain with { PickSkill = offer => _ = offer.Note.UnitData.Id == Uta && offer.SelectSkill(0) };
        Witness battle = Of(Young(FirstFive), EncounterTable.Get("forest-4").At(30), singing).First();
        var fields = new List<string>();
        var buffsKept = new List<int>();
        for (int wave = 1; wave <= 3; wave++)
        {
            (int gauge, int buffs) = (battle.Player.SkillGauge, Buffs());
            // The gauge and buffs above were read at the end of the previous wave, since each
            // round of the loop stops there. They are compared at the start of this wave, before
            // anybody acts.
            Assert.True(battle.Until(now => now.Fight.NowWave == wave && now.Main.Scene == MainScene.MoveStart));
            fields.Add(battle.Fight.Field.FieldEffect.Single().field_effect_name);
            // Before the first wave there is nothing to carry over.
            if (wave > 1)
            {
                Assert.Equal((gauge, buffs), (battle.Player.SkillGauge, Buffs()));
                buffsKept.Add(buffs);
            }
            battle.Until(now => now.Main.Scene == MainScene.WaveEnd);
        }

        Assert.Equal(["眠りの霧", "ぬかるみ", "森の息吹"], fields);
        // Without this, the comparison would also hold if there had been no buffs at all, as 0
        // equals 0.
        Assert.Contains(buffsKept, count => count > 0);

        int Buffs() => battle.Player.NoteList.Sum(note => note.Effects.Of(SkillType.AtkUp).Count());
    }

    [Theory]
    [InlineData("forest-trial", BattleMode.OnlyBoss, BattleEndStatus.Win, 0)]
    [InlineData("training", BattleMode.DamageAttack, BattleEndStatus.TimeOver, 0)]
    [InlineData("harbour-trial", BattleMode.DefeatAttack, BattleEndStatus.Win, 7)]
    [InlineData("colossus-target", BattleMode.DamageChallengeAtMode, BattleEndStatus.TimeOver, 0)]
    [InlineData("whale-watch", BattleMode.DamageChallenge, BattleEndStatus.TimeOver, 0)]
    public void Each_mode_ends_in_its_own_way(string key, BattleMode mode, BattleEndStatus end, int beatenOneByOne)
    {
        // Nobody waits for a certain moment here, because the end status and the statistics are
        // what is compared.
        Witness battle = Of(Young(FirstFive), EncounterTable.Get(key).At(25)).First().ToTheEnd();

        var wave = Assert.Single(battle.Main.Statistics.wave_result);
        Assert.Equal((mode, end), (battle.Fight.Mode, battle.Main.EndStatus));
        Assert.True(wave.total_damage > 0);
        // Beaten enemies are compared where they have HP of their own. In the other modes 0 stands
        // in, so those rows expect 0.
        Assert.Equal(beatenOneByOne, battle.Enemy.HasOwnHp ? wave.defeat_count : 0);
        // Compares two truths: a frozen enemy side must have dealt no damage, and one that is not
        // frozen must have dealt some.
        Assert.Equal(battle.Enemy.IsFrozen, battle.Main.Statistics.total_received_damage == 0);
    }

    [Fact]
    public void A_later_waves_boss_stops_at_its_markers_is_broken_once_and_uses_its_other_special()
    {
        // The lambda reads this variable at each offer, so a later change affects the running
        // battle.
        bool standsBy = false;
        // Once this flag is set, the player uses no more skills. Normal attacks can't break the second weak gauge, so its time runs out.
        PlayerInput hand = Hands.Plain with { PickSkill = offer => _ = !standsBy && offer.SelectSkill(0) };
        EncounterAtLevel octopus = (EncounterTable.Get("shore-5") with { Might = 0.2 }).At(45);
        Witness battle = Of(Young(Akari, Minato, Hisui, Yoru), octopus, hand).First();
        ZORBattleTeam boss = battle.Enemy;

        Assert.True(battle.Until(_ => boss.WeakGauge.IsWarning));
        // HP must stand exactly on the marker, even if the blow was stronger. With 1,000 HP the
        // first stop is at 700 and the second at 300.
        Assert.Equal((2, boss.MaxHP * 7 / 10), (battle.Fight.NowWave, boss.HP));
        Assert.True(battle.Until(_ => boss.WeakGauge.IsBreak));
        Assert.True(boss.WeakGauge.SpBossNote.IsStun);

        Assert.True(battle.Until(_ => boss.WeakGauge.IsWarning));
        standsBy = true;
        Assert.Equal(boss.MaxHP * 3 / 10, boss.HP);
        // Waits for the last tick, so that the HP read next is as close as possible to the special
        // and earlier damage does not count.
        Assert.True(battle.Until(_ => boss.WeakGauge.TicksLeft == 1));
        long hp = battle.Player.HP;
        Assert.True(battle.Until(now => now.WeakGauge.Contains(WeakGaugeChange.RanOut) && now.Main.Scene == MainScene.Move));
        // The special must take at least a quarter of the maximum, with one point of tolerance:
        // from 249 up to 1,000 for a team with 1,000 HP.
        Assert.InRange(hp - battle.Player.HP, battle.Player.MaxHP / 4 - 1, battle.Player.MaxHP);
        // The left side plays the battle to its end before break_count is read. One break in total
        // proves that the second gauge ran out unbroken.
        Assert.Equal((BattleEndStatus.Win, 1), (battle.ToTheEnd().Main.EndStatus, battle.Main.Statistics.break_count));
    }
}
