/*
 * Compares what the screens receive about characters and enemies with what BattleSetup puts into a
 * battle, and checks that the texts themselves change with growth. The tests build both views from
 * the same tables: AsEntity and Enemies() give the page's view, BattleSetup.Of gives the fight's.
 * No battle is played here, as the result of the setup is read as it stands. The tests share no
 * state and can run in any order.
 */
using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests that what the screens say about skills and enemies agrees with the battle's data.</summary>
public sealed class ShownSkillTests
{
    [Fact]
    public void Every_step_of_growth_changes_what_a_skill_says()
    {
        // Each ladder holds the texts of one skill or ability at consecutive steps of growth.
        // Levels start at 1, cores and equipment steps at 0. Equipment adds limit breaks and
        // resonance into one count, so maxima of 4 and 3 would give eight texts, for steps 0 to 7.
        IEnumerable<string[]> ladders =
        [
            .. from who in CharacterTable.All
            from slot in (int[])[0, 1]
            select Ladder(1, CharacterGrowth.Values.MaxSkillLevel, level => CharacterSkills.Of(who.Id).ExSkill(slot, level).skill_detail),
            .. CharacterTable.All.Select(who =>
                Ladder(0, CharacterGrowth.Values.MaxCoreLevel, core => CharacterSkills.Of(who.Id).UniqueSkill(1, core).detail)
            ),
            .. SisterTable.All.Select(who => Ladder(1, SisterGrowth.Values.MaxSkillLevel, SisterSkills.Of(who.Id).SupportText)),
            .. SisterTable.All.Select(who => Ladder(1, SisterGrowth.Values.MaxSkillLevel, SisterSkills.Of(who.Id).ActiveText)),
            .. EquipmentTable
                .All.Where(kind => kind.Rarity > 1)
                .Select(kind => Ladder(0, kind.Grade.MaxLimitBreaks + kind.MaxResonance, steps => kind.AbilityAt(steps).skill_detail)),
        ];

        // Distinct drops repeats wherever they stand, so a text that returns several steps later
        // fails as well as one that equals its neighbour.
        Assert.All(ladders, texts => Assert.Equal(texts, texts.Distinct()));

        // Both ends are included: first 0 and last 3 give the texts for 0, 1, 2 and 3.
        static string[] Ladder(int first, int last, Func<int, string> text) => [.. Enumerable.Range(first, last - first + 1).Select(text)];
    }

    [Theory]
    [InlineData(4, 0)]
    [InlineData(5, 1)]
    public void A_character_fights_with_what_her_page_shows(int stars, int secondsOpen)
    {
        // With 4 stars the second EX skill is expected to be locked, with 5 to be open. Level and
        // skill level stay the same in both cases.
        OwnedCharacter owned = OwnedCharacter.Fresh(Teams.Akari) with { Stars = stars, Level = 30, FirstSkillLevel = 3 };
        EquipListEntity sword = new OwnedEquipment { Id = 10003, LimitBreaks = 2 }.AsEntity();
        UnitEntity page = owned.AsEntity(sword);

        BattleStartResultEntity setup = BattleSetup.Of(new([new(owned, sword)]), EncounterTable.Get("harbour-1").At(1), seed: 7);

        // A lookup gives an empty group for a type that is absent, so a missing skill shows up as
        // a failed comparison and not as a missing key.
        ILookup<SkillDataType, BattleStartSkillDatumEntity> skills = setup
            .player_unit_list[0]
            .skill_data.ToLookup(skill => (SkillDataType)skill.skill_data_type);
        // The team has one member, so the HP on her page must equal that of the whole team.
        Assert.Equal((page.team_hp, 7), (setup.player_team_hp, setup.battle_seed));
        Assert.Equal([1, secondsOpen], page.skill_data.Select(skill => skill.is_unlock));
        Assert.Equal(
            page.skill_data.Select(skill => (skill.skill_detail, skill.is_unlock)),
            skills[SkillDataType.Ex].Select(skill => (skill.detail, skill.is_unlock))
        );
        Assert.Equal(page.skill_data[0].specific_skill_detail, skills[SkillDataType.SpecificEx].First().detail);
        // The battle lists the open unique abilities first and the ability of the sword after
        // them. Order counts in this comparison, and locked abilities must be absent.
        Assert.Equal(
            [
                .. page.unique_skill_data.Where(ability => ability.is_unlock == 1).Select(ability => ability.detail),
                sword.skill_data.skill_detail,
            ],
            skills[SkillDataType.Equip].Select(skill => skill.detail)
        );
    }

    [Fact]
    public void A_stage_shows_the_enemies_that_are_fought() =>
        Assert.All(BattleWorld.Encounters.Select(encounter => encounter.At(33)), opposition =>
            Assert.Equal(
                BattleSetup
                    .Of(Teams.Usual(1, Teams.Akari), opposition, seed: 1)
                    .enemy_unit_list.Select(unit => (unit.unit_illust_id, (long)unit.hp, unit.attack))
                    .Distinct()
                    .Order(),
                opposition
                    .Enemies()
                    .Select(enemy => (enemy.unit_illust_id, enemy.status_data.base_data.hp, enemy.status_data.base_data.attack))
                    .Order()
            )
        );

    [Fact]
    public void The_enemies_fill_every_form_of_their_popups()
    {
        SkillEntity[][] enemies =
        [
            .. BattleWorld.Encounters.SelectMany(encounter => encounter.At(1).Enemies()).Select(enemy => enemy.skill_data),
        ];

        // Two yes-or-no questions, whether an enemy has EX skills and whether it has enemy skills,
        // allow four combinations, and each must occur among the encounters.
        Assert.Equal(
            4,
            enemies.Select(skills => (Count(skills, SkillDataType.Ex) > 0, Count(skills, SkillDataType.Enemy) > 0)).Distinct().Count()
        );
        Assert.Contains(enemies, skills => Count(skills, SkillDataType.WeakGaugeSp) == 2);
        Assert.Contains(enemies, skills => skills.Any(skill => skill.cost_ex_gauge == (int)ExCost.All));
        // The trigger text must be filled for weak gauge specials and empty for other skills;
        // either mismatch fails.
        Assert.All(enemies.SelectMany(skills => skills), skill =>
            Assert.Equal(skill.skill_data_type == (int)SkillDataType.WeakGaugeSp, skill.enemy_special_skill_trigger_text != "")
        );

        static int Count(SkillEntity[] skills, SkillDataType use) => skills.Count(skill => skill.skill_data_type == (int)use);
    }

    [Fact]
    public void A_raids_boss_may_have_more_hp_than_32_bits_hold()
    {
        EncounterAtLevel raid = (EncounterTable.Get("forge-trial") with { Toughness = 200_000 }).At(80);

        BattleStartResultEntity setup = BattleSetup.Of(Teams.Usual(80, Teams.Akari), raid, seed: 1);

        Assert.InRange(setup.wave_list[0].enemy_team_hp, int.MaxValue, long.MaxValue);
        Assert.Equal(setup.wave_list[0].enemy_team_hp, raid.Enemies()[0].status_data.base_data.hp);
        // The first warning belongs at three quarters of the HP of wave 1: 4,000 HP would give
        // 3,000.
        Assert.Equal(raid.HpOf(wave: 1) * 3 / 4, setup.enemy_unit_list[0].weak_gauge_data_list[0].trigger[0].warning_trigger_value_1);
    }
}
