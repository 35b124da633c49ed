/*
 * Plays the popup with an enemy's details, using enemies from the encounter tables and changing
 * their data where a case needs special figures. Show opens the popup for an enemy, Open and
 * AssertSees come from the base class, and Read opens a skill plate on top of it and returns.
 * Skills picks an enemy's skills of one kind, which decides both which plates are expected and
 * which texts they must show. One test needs no popup and only checks the names of pictures.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class EnemyDetailTests : StagePopupTestBase
{
    /// <summary>
    /// The order matters: the layout test compares it place by place with skills of the kinds Ex,
    /// Characteristic and Sp.
    /// </summary>
    static readonly string[] plates = ["EXスキル", "アビリティ", "SPスキル"];

    /// <summary>
    /// Collects the enemies of encounters 1 to 5 in each region, such as harbour-1 to harbour-5, at
    /// level 20.
    /// </summary>
    static QuestStageEnemyEntity[] Enemies(params string[] regions) =>
        [
            .. regions.SelectMany(region =>
                Enumerable.Range(1, 5).SelectMany(n => EncounterTable.Get($"{region}-{n}").At(level: 20).Enemies())
            ),
        ];

    static SkillEntity[] Skills(QuestStageEnemyEntity enemy, SkillKind kind) =>
        Array.FindAll(enemy.skill_data, skill => skill.skill_data_type == (int)kind);

    /// <summary>
    /// The enemy with the most Sp skills; the first one wins a tie. Each read runs the search
    /// again, so a test that changes a skill must keep the result in a local variable.
    /// </summary>
    static QuestStageEnemyEntity Boss => Enemies("harbour", "forest", "shore", "forge").MaxBy(enemy => Skills(enemy, SkillKind.Sp).Length)!;

    Task Show(QuestStageEnemyEntity enemy, bool isDamageChallenge = false) =>
        opener.Popup<PopupEnemyDetailPresenter>(new PopupEnemyDetailModel(enemy) { IsDamageChallenge = isDamageChallenge });

    [Fact]
    public void Figures_and_resistances_show_in_turn()
    {
        QuestStageEnemyEntity enemy = Detail().enemy_list[0];
        // The base figures and the added ones are summed for display. 2147483647 + 10 gives
        // 2147483657, which no longer fits an int; 1200 + 34 are hundredths of a percent and give
        // 12.34. Equal minimum and maximum waits show as one number, 18.
        enemy.status_data.base_data = new()
        {
            hp = int.MaxValue,
            critical = 1200,
            min_wt = 18,
            max_wt = 18,
        };
        enemy.status_data.add_love_lv = new() { hp = 10, critical = 34 };
        enemy.resist_data = new() { poison = 1, flostbite = 5 };
        Task shown = Open(Show(enemy));
        AssertSees(enemy.unit_name, enemy.unit_detail);
        Assert.Equal(
            ["2147483657", "12.34<size=-4>%</size>", "18<size=-4>CT</size>"],
            Written<CharaStatusView>().Where(text => text.Length > 9)
        );
        // The button swaps the two views, so at any step one is found and the other is null.
        play.Tap("切り替え");
        Assert.Null(play.Find<CharaStatusView>());
        Assert.Contains("<color=#5179F2>無効</color>", Written<CharaResistView>());
        Assert.Equal("<color=#f3508d>大弱点</color>", Written<CharaResistView>().Last());
        play.Tap("切り替え");
        Assert.Null(play.Find<CharaResistView>());
        play.Tap("閉じる");
        // The task of the popup ends only once it has been closed.
        play.Host.Await(shown);

        IEnumerable<string> Written<T>()
            where T : Component => play.Find<T>()!.Object.GetAllInChildren<Label>().Select(label => label.Text);
    }

    [Fact]
    public void Each_layout_has_the_plates_of_its_skills_and_each_plate_opens_its_popup()
    {
        // Picks one ordinary enemy for each combination of having or lacking Ex and Characteristic
        // skills. The count of four proves that the tables cover all combinations; with fewer, a
        // layout would go untested.
        QuestStageEnemyEntity[] layouts =
        [
            .. Enemies("harbour", "forest")
                .Where(enemy => enemy.is_boss == 0)
                .DistinctBy(enemy => (Skills(enemy, SkillKind.Ex).Length > 0, Skills(enemy, SkillKind.Characteristic).Length > 0)),
        ];
        Assert.Equal(4, layouts.Length);
        foreach (QuestStageEnemyEntity enemy in layouts)
        {
            (SkillEntity[] ex, SkillEntity[] traits) = (Skills(enemy, SkillKind.Ex), Skills(enemy, SkillKind.Characteristic));
            Open(Show(enemy));
            // The last value is false because none of these enemies is a boss, so no SP plate may
            // appear.
            Assert.Equal([ex.Length > 0, traits.Length > 0, false], plates.Select(play.Texts.Contains));
            if (ex.Length > 0)
                Read("EXスキル", "スキル詳細", [.. ex.Select(skill => skill.skill_detail)]);
            // The abilities are shown as one text with a line for each, while the Ex skills are
            // separate texts.
            if (traits.Length > 0)
                Read("アビリティ", "アビリティ詳細", string.Join('\n', traits.Select(skill => skill.skill_detail)));
            play.Back();
            Assert.Equal(0, PopupController.GetPopupLength());
        }
    }

    [Fact]
    public void A_boss_tells_its_special_skills_and_when_they_come()
    {
        QuestStageEnemyEntity boss = Boss;
        SkillEntity[] specials = Skills(boss, SkillKind.Sp);
        Assert.Equal(2, specials.Length);
        // Has to be set before the popup opens. This cost is shown as ALL instead of a number.
        Skills(boss, SkillKind.Ex)[0].cost_ex_gauge = SkillModel.AllUseExNum;
        Open(Show(boss));
        AssertSees(["ALL", "BOSS", .. specials.Select(skill => skill.enemy_special_skill_trigger_text)]);
        Read("SPスキル", "SPスキル詳細", [.. specials.Select(skill => skill.enemy_weak_gauge_decrease_condition_text)]);
        Read("EXスキル", "スキル詳細", "EXスキル1");
    }

    [Fact]
    public void In_a_damage_challenge_only_resistances_show()
    {
        Open(Show(Boss, isDamageChallenge: true));
        Assert.NotNull(play.Find<CharaResistView>());
        Assert.Null(play.Find<CharaStatusView>());
        Assert.False(play.Sees("切り替え"));
    }

    /// <summary>
    /// The border lies at 2000000: an ID below it gives a character's picture, with the number
    /// padded to seven digits, and one from there on an enemy's.
    /// </summary>
    [Theory]
    [InlineData(5, "chara_0000005_2_1")]
    [InlineData(1999999, "chara_1999999_2_1")]
    [InlineData(2000000, "enemy_2000000")]
    public void A_character_who_is_an_enemy_keeps_her_own_picture(int illustId, string picture) =>
        Assert.Equal(picture, EnemyIcons.PictureName(illustId));

    /// <summary>
    /// Needs the enemy's popup to be open. After the step back one popup must be left, so the
    /// plate's popup has closed and the enemy's has not.
    /// </summary>
    void Read(string plate, string title, params string[] texts)
    {
        play.Tap(plate);
        AssertSees([title, .. texts]);
        play.Back();
        Assert.Equal(1, PopupController.GetPopupLength());
    }
}
