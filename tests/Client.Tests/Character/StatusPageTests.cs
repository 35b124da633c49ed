/*
 * Tests the blocks that show a character's status, skills and level, mostly by comparing the texts
 * of their active labels. Build puts a single prefab on the first popup layer, so a block can be
 * tried without the screen around it. The units come from the server's list, as BestDressed picks
 * one with much to show.
 */
namespace VEM.Tests;

public sealed class StatusPageTests : StagePopupTestBase
{
    const string Folder = "Assets/Prefabs/View/Chara/Status/";

    T Build<T>(string name)
        where T : Component =>
        play
            .Host.Await(AssetWrapper<Template>.Load($"{Folder}{name}.prefab"))!
            .Value.Instantiate<T>(PopupController.GetLayer(PopupLayer.First)!);

    /// <summary>
    /// Labels that are switched off are left out, so a text that is merely hidden counts as gone.
    /// </summary>
    static string[] Written(Component block) => [.. block.Object.GetAllInChildren<Label>(activeOnly: true).Select(label => label.Text)];

    /// <summary>
    /// Prefers the unit with the most pieces of equipment and lets power decide between equals. The
    /// caller disposes of the model.
    /// </summary>
    UnitModel BestDressed() =>
        UnitModel.Of(
            Call<RequestBase, UnitListRepository>(ApiName.UnitList, new())
                .result.unit_list.MaxBy(unit => (unit.equip_data.Length, unit.power))
        );

    [Fact]
    public void The_page_shows_her_totals_and_nothing_of_her_once_it_is_cleared()
    {
        using UnitModel unit = BestDressed();
        var page = Build<CharaDetailStatusView>("CharaDetailStatus");
        page.UpdateView(unit);
        play.Settle();
        string[] hers = [$"{unit.Power}", $"{unit.GetTotalStatus().Hp}", unit.Skills[0].Name];
        Assert.All(hers, text => Assert.Contains(text, Written(page)));
        Assert.Equal(unit.Equips.Count, page.Object.GetAllInChildren<EquipCommonIconView>(activeOnly: true).Count);

        // Holding a piece must report the number of its equipment part, here that of the armour.
        int held = 0;
        page.OnHoldEquip.Subscribe(touch => held = touch.Id);
        play.Hold("Armor");
        Assert.Equal((int)EquipPartType.Armor, held);

        // The status change is shown first, so that clearing also has to remove what it wrote. The
        // status block itself remains, while the equipment icons disappear.
        page.Figures.UpdateStatusChange();
        page.AllClear();
        Assert.All(hers, text => Assert.DoesNotContain(text, Written(page)));
        Assert.NotNull(play.Find<CharaStatusView>());
        Assert.Null(play.Find<EquipCommonIconView>());
    }

    [Fact]
    public void The_skill_popup_shows_ex_skills_with_their_level_their_lock_and_their_stronger_form()
    {
        using UnitModel unit = BestDressed();
        (SkillModel first, SkillModel second) = (unit.Skills[0], unit.Skills[1]);
        // The first skill gets a level gain and a stronger form, whose name, text and cost replace
        // the usual ones; the special cost value is written as ALL. The second stays locked and
        // has no such form, hence no "EXスキル2+".
        first.LvBefore = 1;
        first.IsLvUp = true;
        first.SpecificName = "真・奥義";
        first.SpecificDetail = "もっと強い。";
        first.SpecificCostExGauge = SkillModel.AllUseExNum;
        (second.IsUnlocked, second.UnlockCondition) = (false, "★5で解放");
        Open(opener.Popup<PopupSkillDetailPresenter>(new PopupSkillDetailModel([unit.UnisonSkill, first, second, unit.SisterSkill])));
        string[] texts =
        [
            $"1→<color=#5affb7>{first.Lv}</color>/{first.MaxLv}",
            "EXスキル1+",
            "もっと強い。",
            "ALL",
            "<sprite name=\"lock\"> ★5で解放",
        ];
        Assert.All(texts, text => Assert.Contains(text, Written(play.Find<PopupSkillDetailView>()!)));
        // Four skills are handed over, but just the two EX skills get a block of this type.
        Assert.Equal(2, play.Find<PopupSkillDetailView>()!.Object.GetAllInChildren<SkillBlockView>().Count);
        Assert.DoesNotContain("EXスキル2+", play.Texts);
    }

    /// <summary>
    /// The level shown is 7 plus the levels gained. With 100 points per level, a rest of 30 leaves
    /// 70 to go and a rest of 5 leaves 95; the row with 0 reads 0.
    /// </summary>
    [Theory]
    [InlineData(0, 30, "7", 70)]
    [InlineData(2, 0, "9", 0)]
    [InlineData(60, 5, "67", 95)]
    public void The_gauge_runs_through_any_number_of_levels_in_half_a_second(int gained, int next, string level, int missing)
    {
        var block = Build<CharaLevelView>("Level");
        // The list needs one entry more than the levels gained, for the level on which the gauge
        // stops. The limit of 0.6 seconds is the same for 0 and 60 levels, so the duration must
        // not grow with them.
        play.Host.Await(
            block.GageAnim(gained, current: 10, next, [.. Enumerable.Repeat(100, gained + 1)], currentLv: 7, maxLv: 80),
            seconds: 0.6
        );
        Assert.Equal(["LV", level, "/80", $"次のLVまで {missing}"], Written(block));
        // At the highest level the block adds MAX and shows dashes in place of the missing points.
        block.UpdateView(new GrowthModel(Lv: 80, MaxLv: 80));
        Assert.Equal(["LV", "80", "/80", "MAX", "次のLVまで - -"], Written(block));
    }
}
