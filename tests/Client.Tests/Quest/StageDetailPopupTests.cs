using VEM.Server;

namespace VEM.Tests;

public sealed class StageDetailPopupTests : StagePopupTestBase
{
    List<CommonListIconView> Icons => play.Find<PopupStageListView>()!.Object.GetAllInChildren<CommonListIconView>(activeOnly: true);

    void OpenDetail(QuestStageDetailResultEntity stage, ePopupStageDetailTab tab) =>
        Open(opener.Popup<PopupStageDetailPresenter>(new PopupStageDetailModel(stage, tab)));

    void TapIcon(int position)
    {
        Vector3 Spot(Component icon) => icon.Place.LocalPosition;
        play.Host.Tap(Icons.OrderByDescending(icon => Spot(icon).Y).ThenBy(icon => Spot(icon).X).ElementAt(position).Object);
        play.Host.Run(0.3);
        play.Settle();
    }

    [Fact]
    public void The_four_tabs_show_what_the_server_says_of_a_stage()
    {
        QuestStageDetailResultEntity stage = Detail(10001105);
        OpenDetail(stage, ePopupStageDetailTab.DropItem);
        Assert.Equal(stage.reward_list.drop.Length, Icons.Count);
        play.Tap("達成報酬");
        Assert.Equal(stage.reward_list.first_only.Length, Icons.Count);
        play.Tap("クリア条件");
        Assert.Null(play.Find<PopupStageListView>());
        AssertSees([
            .. stage.stage_rank_condition_list.GroupBy(each => each.rank, each => each.detail).Select(rank => string.Join('\n', rank)),
        ]);
        play.Tap("敵情報");
        int boss = Array.FindIndex(stage.enemy_list, enemy => enemy.is_boss > 0);
        TapIcon(boss);
        AssertSees(stage.enemy_list[boss].unit_name);
        Assert.DoesNotContain("SPスキル", play.Texts);
    }

    [Theory]
    [InlineData(new[] { 3, 3, 2, 1 }, new[] { "#0\n#1", "#2", "#3" })]
    [InlineData(new[] { 4, 2 }, new[] { "#0" })]
    [InlineData(new[] { 101, 102, 103 }, new[] { "#2", "#1", "#0" })]
    [InlineData(new[] { 104, 103, 102, 101 }, new[] { "#0", "#1", "#2" })]
    [InlineData(new int[0], new string[0])]
    public void Ranks_are_listed_from_the_highest_down_to_the_first_gap(int[] ranks, string[] blocks)
    {
        QuestStageDetailResultEntity stage = Detail();
        stage.stage_rank_condition_list =
        [
            .. ranks.Select((rank, i) => new QusetStageDetailRankConditionEntity { rank = rank, detail = $"#{i}" }),
        ];
        OpenDetail(stage, ePopupStageDetailTab.Rank);
        Assert.Equal(blocks, play.Texts.Where(text => text.StartsWith('#')));
        Assert.Equal(ranks.Length == 0, play.Texts.Contains("クリア条件はありません"));
    }

    [Fact]
    public void A_reward_is_found_by_its_position_and_none_leaves_the_popup_dead()
    {
        QuestStageDetailResultEntity stage = Detail();
        QuestStageDetailRewardElementEntity item = stage.reward_list.drop.First(reward => reward.reward_type == (int)RewardType.Item);
        var namesake = new QuestStageDetailRewardElementEntity { reward_id = item.reward_id, illust_id = item.illust_id };
        stage.reward_list = new() { drop = [namesake, item] };
        OpenDetail(stage, ePopupStageDetailTab.DropItem);
        TapIcon(0);
        TapIcon(1);
        AssertSees("アイテム詳細", item.name);
        play.Back();
        play.Tap("達成報酬");
        AssertSees("達成報酬はありません");
    }

    [Theory]
    [InlineData(1, 1, "EquipType1")]
    [InlineData(2, 0, "EquipPart2")]
    public void Equipment_bears_the_mark_of_its_kind_or_part(int part, int type, string mark)
    {
        QuestStageDetailResultEntity stage = Detail();
        var piece = new QuestStageDetailRewardElementEntity
        {
            reward_type = (int)RewardType.Equip,
            illust_id = "equip_0020001",
            equip_data = new() { equip_part = part, equip_type = type },
        };
        stage.reward_list = new() { drop = [piece] };
        OpenDetail(stage, ePopupStageDetailTab.DropItem);
        IEnumerable<Image> shown = Icons[0].Object.GetAllInChildren<Image>(activeOnly: true);
        Assert.Equal(
            [mark],
            shown.Select(image => image.Sprite?.Name ?? "").Where(name => name.StartsWith("Equip", StringComparison.Ordinal))
        );
    }

    [Fact]
    public void A_long_list_scrolls_once_the_popup_is_open()
    {
        QuestStageDetailResultEntity stage = Detail();
        stage.enemy_list = [.. Enumerable.Repeat(stage.enemy_list[0], 40)];
        OpenDetail(stage, ePopupStageDetailTab.Enemy);
        play.Host.Drag(new Vector2(0, -100), new Vector2(0, 100));
        Assert.InRange(play.Find<PopupStageListView>()!.Object.GetInChildren<ScrollArea>()!.VerticalPosition, 0, 0.9f);
    }

    [Fact]
    public void Field_effects_are_listed_once_by_side_with_their_waves()
    {
        static FieldEffectEntity Wave(int number, params (string Name, int Side)[] effects) =>
            new()
            {
                wave = number,
                field_effect_list =
                [
                    .. effects.Select(each => new FieldEffectListEntity
                    {
                        field_effect_id = each.Name[0],
                        field_effect_name = each.Name,
                        target_type = each.Side,
                    }),
                ],
            };
        static IEnumerable<(string, bool)> Lines(ListModel list) =>
            list.ListItems.Cast<PopupFieldEffectListItemModel>().Select(line => (line.Name, line.IsBottom));
        using var model = new PopupFieldEffectModel([
            Wave(1, ("A", 1), ("B", 2)),
            new() { field_effect_list = null! },
            Wave(3, ("C", 1), ("A", 1), ("D", 3)),
        ]);
        Assert.Equal([("A WAVE 1・3", true), ("C WAVE 3", false)], Lines(model.AllyListModel));
        Assert.Equal([("B WAVE 1", false)], Lines(model.EnemyListModel));
    }

    [Fact]
    public void The_field_effects_of_an_encounter_are_shown()
    {
        FieldEffectEntity[] waves = EncounterTable
            .All.Select(each => each.At(level: 20).FieldEffects())
            .MaxBy(each => each.Sum(wave => wave.field_effect_list.Length))!;
        Open(opener.Popup<PopupFieldEffectPresenter>(new PopupFieldEffectModel(waves)));
        FieldEffectListEntity effect = waves.SelectMany(wave => wave.field_effect_list).First();
        AssertSees(effect.detail);
        Assert.Contains(play.Texts, text => text.StartsWith($"{effect.field_effect_name} WAVE {waves[0].wave}"));
    }

    [Theory]
    [InlineData("解放する", DialogButton.Yes)]
    [InlineData("キャンセル", DialogButton.No)]
    public void Releasing_a_boss_is_asked_with_its_price(string button, int id)
    {
        var key = new UnlockCostItemEntity
        {
            item_name = "鍵",
            illust_id = "item_0010001",
            have_count = 37,
        };
        Task<IPopupData> asked = Open(opener.Popup<PopupQuestCompCheckItemPresenter>(new PopupQuestCompCheckItemModel(key)));
        AssertSees("鍵を消費して\nボスを解放しますか？", "37", "36");
        play.Tap(button);
        Assert.Equal(id, play.Host.Await(asked).BtnId);
    }
}
