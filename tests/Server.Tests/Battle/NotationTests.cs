/*
 * Checks how a line of the skill notation becomes a battle record and a Japanese description, and
 * how a slip in it is reported. The tests send their lines through Record, which parses them like
 * a small Skills.json and builds the skill at one fixed strength. The expected numbers depend on
 * that strength: level 3 of 5 lies halfway through a range, so 180..260% gives 220%, stored as
 * 22000.
 */
using System.Text;
using System.Text.Json;
using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

public sealed class NotationTests
{
    /// <summary>
    /// The second text contains numbers: the type, the five values, the time's type and value, the target and its values, and the condition
    /// with its rate and values. The third text is the description for an enemy's skill, which says 相手 instead of 敵.
    /// </summary>
    [Theory]
    [InlineData("Attack(180..260%)", "100 22000,0,0,0,0 0:0 2:0,0 0:10000:0,0,0", "相手単体に220%のダメージ。")]
    [InlineData(
        "Attack(power 140%, stun 2) to EnemyAll",
        "100 14000,0,2,0,0 0:0 4:0,0 0:10000:0,0,0",
        "相手全体に140%のダメージ（スタンゲージ-2）。"
    )]
    [InlineData("KnockBack(5..9)", "200 7,7,0,0,0 0:0 2:0,0 0:10000:0,0,0", "相手単体を7ノックバック。")]
    [InlineData("AtkUp(20%)", "300 2000,0,0,1,0 0:99999 1:0,0 0:10000:0,0,0", "自分の攻撃力+20%。")]
    [InlineData("Paralysis for SelfAction(2)", "501 0,0,0,1,0 1:2 2:0,0 1:10000:0,0,0", "相手単体を麻痺させる（進めない）［行動2回］。")]
    [InlineData(
        "Sealed for CT(30) if TargetRace(Demon) chance 60..80%",
        "504 0,0,0,1,0 0:30 2:0,0 16:7000:3,0,0",
        "対象が魔族なら、70%の確率で相手単体のEXスキルを封印［30CT］。"
    )]
    [InlineData(
        "CrtUp(1.0..1.5%) to AllyTargetTypeOrRace(Fire+Light, Angel)",
        "301 130,0,0,1,0 0:99999 50:9,2 0:10000:0,0,0",
        "炎属性・光属性か神族の味方のクリティカル率+1.3%。"
    )]
    [InlineData(
        "HpContinuationRecovery(Slash, rate 1%, every 6) for CT(36)",
        "602 3,2,100,6,0 0:36 1:0,0 0:10000:0,0,0",
        "6CTごとに、斬撃の味方1人につきHPを1%回復［36CT］。"
    )]
    [InlineData("AttackValue(1.5x, Blockable)", "115 300,3,0,0,0 0:0 2:0,0 0:10000:0,0,0", "相手単体に300の固定ダメージ。")]
    [InlineData("HPBarrierValue(1.5x)", "354 150,0,0,1,0 0:99999 1:0,0 0:10000:0,0,0", "ダメージを150までふせぐバリア。")]
    public void A_line_gives_the_record_and_the_text_of_its_level(string line, string numbers, string text)
    {
        // Ranges take their middle here: 5..9 becomes 7, and 1.0..1.5% becomes 1.25%, which is
        // rounded to 1.3% and stored as 130.
        BattleStartSkillDatumEntity skill = Record(line);

        // One line must give exactly one effect.
        BattleStartSkillEffectEntity e = Assert.Single(skill.skill_effect);
        // Written as one string, so a failure shows all fields side by side. The multiples show
        // which attack they start from: 1.5x gives 300 for AttackValue, from the NormAttack of
        // 200, but 150 for HPBarrierValue, from the EvenAttack of 100.
        Assert.Equal(
            numbers,
            $"{e.effect_type} {e.effect_value_1},{e.effect_value_2},{e.effect_value_3},{e.effect_value_4},{e.effect_value_5} {e.effect_time_type}:{e.effect_time} "
                + $"{e.effect_target_type}:{e.effect_target_value},{e.effect_target_value_2} {e.apply_type}:{e.apply_rate}:{e.apply_value_1},{e.apply_value_2},{e.apply_value_3}"
        );
        Assert.Equal(text, skill.detail);
    }

    /// <summary>
    /// The battle checks the condition for each member of a group separately. The text must not sound as if one member decided for all.
    /// </summary>
    [Theory]
    [InlineData("対象が炎属性なら、相手単体の速度-10%。", "SpdDown(10%) if TargetType(Fire)")]
    [InlineData("いちばん遅い相手が炎属性なら、いちばん遅い相手の速度-10%。", "SpdDown(10%) to EnemySpdUnder if TargetType(Fire)")]
    [InlineData("炎属性でない味方の速度+10%。", "SpdUp(10%) to AllyAll if TargetTypeOut(Fire)")]
    [InlineData("ユニゾンできる味方のうち、炎属性の味方の速度+10%。", "SpdUp(10%) to Unison if TargetType(Fire)")]
    [InlineData(
        "ランダムな相手2体のうち、50%の確率で、正面にいる相手を麻痺させる（進めない）。",
        "Paralysis to EnemyRandom2 if TargetFacingLane chance 50%"
    )]
    [InlineData(
        "相手全体に100%のダメージ。\n状態異常の相手の速度-10%。\nスタン中の相手には、かわりに速度-20%。",
        "Attack(100%) to EnemyAll",
        "SpdDown(10%) to Target1 if TargetDebuff",
        "SpdDown(20%) if TargetDown as IndividualOverWrite"
    )]
    public void A_condition_says_who_of_the_targets_must_meet_it(string text, params string[] lines) =>
        Assert.Equal(text, Record(lines).detail);

    /// <summary>
    /// Lines refer to each other by their role, and the record must hold the right positions.
    /// </summary>
    [Fact]
    public void Effects_find_each_other_without_counting()
    {
        // The order matters, because the expected numbers are places in this list, counted from 1.
        // The leading AtkUp moves the attack to place 2, so a reference that always named the
        // first effect would be noticed.
        BattleStartSkillEffectEntity[] effects = Record(
            "AtkUp(10%)",
            "Attack(100%) to EnemyAll",
            "Attack(200%) if TargetDown as IndividualOverWrite",
            "SetBombNote(12)",
            "Attack(300%) to TargetStepInstallation"
        ).skill_effect;

        // The overwrite gives up its own type Attack, keeps its power of 200% as 20000, and points
        // to the attack at place 2.
        Assert.Equal(
            ((int)SkillType.IndividualOverWrite, 20000, 2),
            (effects[2].effect_type, effects[2].effect_value_1, effects[2].effect_value_4)
        );
        // The bomb points to the attack at place 5, which is aimed at TargetStepInstallation.
        Assert.Equal((5, 0), (effects[3].effect_value_2, effects[3].effect_value_3));
    }

    [Theory]
    [InlineData("Atack(100%)", "no SkillType Atack")]
    [InlineData("UnitHpRecovery(10%)", "no SkillType UnitHpRecovery")]
    [InlineData("Attack", "does not say its power")]
    [InlineData("Attack(100)", "100 is no percentage")]
    [InlineData("Barrier(2%)", "2% is no plain number")]
    [InlineData("Attack(might 100%)", "no place for might; it takes power, stun")]
    [InlineData("AtkUpType(5%, Human)", "Human is no attribute")]
    [InlineData("AtkUpType(5%, Fire+Water)", "Fire+Water is no attribute")]
    [InlineData("Attack(100%) for CT(10)", "Attack does not last")]
    [InlineData("Attack(100%) to Self to EnemyAll", "says \"to\" twice")]
    [InlineData("Attack(100%) as Poison", "Poison is no overwrite")]
    public void A_slip_is_told_with_its_place(string line, string complaint)
    {
        // Covers both parsing and building the record, and accepts exactly this type of exception.
        var error = Assert.Throws<InvalidDataException>(() => Record(line));

        Assert.StartsWith("Skills.json(1), $[0]", error.Message);
        Assert.Contains(complaint, error.Message);
    }

    /// <summary>
    /// Serializing the lines takes care of quotes and other special characters. The strength is
    /// fixed, and the expected values in this class are worked out from it, so changing it means
    /// changing them too.
    /// </summary>
    static BattleStartSkillDatumEntity Record(params string[] lines) =>
        Tables
            .Parse<Effect[]>("Skills.json", new MemoryStream(Encoding.UTF8.GetBytes(JsonSerializer.Serialize(lines))))
            .AsRecord(1, SkillDataType.Ex, new Strength(Level: 3, MaxLevel: 5, NormAttack: 200, EvenAttack: 100), ReleaseKind.Ordinary);
}
