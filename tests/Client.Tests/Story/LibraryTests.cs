using VEM.Battle;
using VEM.Server;
using VEM.Story;

namespace VEM.Tests;

public sealed class LibraryTests : IDisposable
{
    const int Harbour = 1,
        Forest = 2,
        Forge = 4,
        Mermaid = 200002;

    readonly PlayHost play = new();

    public LibraryTests() => GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Story, true);

    public void Dispose() => play.Dispose();

    void Open(StoryModeType mode, int story = -1, Presenter? from = null) =>
        play.GoTo(Presenter.Story, new StoryPresenterElementsModel(mode, story, -1), from);

    static string ChapterName(int id) => StoryTable.Find(id)!.Name;

    /// <summary>Returns the title of a chapter's episode. The first episode is 1.</summary>
    static string Episode(int chapter, int number) => StoryTable.Find(chapter)!.Episodes[number - 1].Title;

    void HasRead(int chapter, int number) =>
        play.Arrange(call => call.Player.Get<StoryBook>().Read.Add(StoryTable.Find(chapter)!.Episodes[number - 1].Id));

    void Tap(params string[] names)
    {
        foreach (string name in names)
        {
            play.WaitFor(name);
            play.Tap(name);
        }
    }

    [Fact]
    public void A_chapter_ends_with_its_unlocks_its_reward_and_the_next_chapter()
    {
        HasRead(Harbour, 2);
        play.GoTo(Presenter.Story);
        Tap("Main", "第1部", ChapterName(Forest), "解放条件", "閉じる", ChapterName(Harbour), Episode(Harbour, 3), "ボイスなし");
        Tap("新しいコンテンツ", "閉じる", "初回報酬", "閉じる", "新しい章が解放されました！", "閉じる", ChapterName(Forest));
        Tap(Episode(Forest, 1), "ボイスあり", "初回報酬", "閉じる", "連続再生確認", "閉じる");
        foreach (string before in new[] { "メインストーリー 第1部", "サイドストーリー", "落ちた星をおう、旅団の物語" })
        {
            play.Back();
            Assert.Contains(before, play.Texts);
        }
    }

    [Fact]
    public void The_link_of_an_unlocked_content_is_followed()
    {
        HasRead(Harbour, 2);
        Open(StoryModeType.Main, story: Harbour);
        Tap(Episode(Harbour, 3), "ボイスなし", "移動");
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Fact]
    public void An_episode_brings_its_reward_when_the_server_knows_that_it_was_played()
    {
        HasRead(Harbour, 2);
        Open(StoryModeType.Main, story: Harbour);
        play.Server.Interfere = name => name == ApiName.StoryDataSave ? new() { BreakOff = true } : null;
        Tap(Episode(Harbour, 3), "ボイスなし");
        play.WaitFor("リトライ");
        play.Server.Interfere = null;
        Tap("リトライ", "新しいコンテンツ", "閉じる", "初回報酬");
    }

    [Fact]
    public void A_part_that_has_opened_can_be_entered_when_its_lock_has_broken()
    {
        HasRead(chapter: 3, number: 3);
        Open(StoryModeType.MainPartSelect);
        play.Host.Run(3);
        Tap("第2部", ChapterName(Forge));
        Assert.Contains(2, play.Arrange(call => call.Player.Get<StoryBook>().SeenParts));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_cleared_battle_brings_its_reward(bool isClear)
    {
        Open(StoryModeType.Main, story: Harbour);
        Tap(Episode(Harbour, 2), "バトル開始");
        var battle = (BattlePresenterElementsModel)SceneController.CurrentPresenter!.PresenterElementsModel!;
        play.Arrange(call => call.EndBattle(new() { is_retire = isClear ? 0 : 1 }));
        play.GoTo(Presenter.Story, battle.WayBack(isClear).PresenterElementsModel);
        if (isClear)
            Tap("初回報酬", "閉じる", "連続再生確認", "閉じる");
        Tap(Episode(Harbour, 3), isClear ? "再生確認" : "解放条件", "閉じる");

        // The list was opened for a certain story. Lists that open later must not begin at this story.
        play.Back();
        play.Back();
        Tap("第1部", ChapterName(Forest));
    }

    [Fact]
    public void A_key_opens_one_episode_and_back_leads_to_whoever_sent_the_player()
    {
        play.SetHeld(StoryTable.Find(Mermaid)!.Episodes[1].Key!);
        Open(StoryModeType.Event, story: Mermaid, from: Presenter.Home);
        Tap(Episode(Mermaid, 2), "解放する", Episode(Mermaid, 2), "再生確認", "閉じる", Episode(Mermaid, 3));
        Reward key = StoryTable.Find(Mermaid)!.Episodes[2].Key!;
        Assert.Contains($"{ItemTable.Get(key.Id).Name}×{key.Count}", play.Texts);
        Assert.Contains($"{play.Held(key.Id) - key.Count}", play.Texts);
        Tap("キャンセル");
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Fact]
    public void The_order_of_the_characters_is_kept()
    {
        Open(StoryModeType.Unit);
        Tap("デフォルト", "50音順", "決定", "▼降順");
        play.GoTo(Presenter.Home);
        Open(StoryModeType.Unit);
        Assert.Superset(new HashSet<string> { "50音順", "▲昇順", "陽ノ瀬 あかり" }, play.Texts.ToHashSet());
    }

    [Theory]
    [InlineData(UnitStorySortType.Default, OrderType.Decsending, 0, new[] { 2, 1, 3 })]
    [InlineData(UnitStorySortType.Love, OrderType.Decsending, 0, new[] { 1, 3, 2 })]
    [InlineData(UnitStorySortType.Love, OrderType.Ascending, 0, new[] { 2, 1, 3 })]
    [InlineData(UnitStorySortType.Japanese, OrderType.Ascending, 0, new[] { 2, 3, 1 })]
    [InlineData(UnitStorySortType.GetOrder, OrderType.Ascending, 1, new[] { 3, 2 })]
    [InlineData((UnitStorySortType)7, OrderType.Decsending, 0, new[] { 3, 1, 2 })]
    public void Characters_are_sorted_and_filtered(UnitStorySortType sort, OrderType order, int unread, int[] expected)
    {
        UnitStoryModel[] units = [Unit(3, love: 5, "か", notice: 1), Unit(1, love: 5, "さ", notice: 0), Unit(2, love: 1, "あ", notice: 1)];
        var settings = new ListSettings((int)sort, order, new FilterFlags(1).WithMask(0, unread));
        Assert.Equal(expected, StoryListUtility.Arrange(units, settings).Select(unit => unit.CharaId));

        static UnitStoryModel Unit(int id, int love, string kana, int notice) =>
            new(
                new()
                {
                    character_id = id,
                    u_unit_id = -id,
                    love_lv = love,
                    character_name_kana = kana,
                    notice_flg = notice,
                }
            );
    }

    [Fact]
    public void A_refused_list_leads_to_the_top()
    {
        play.Refuse(ApiName.StoryEventList, "準備中です");
        Open(StoryModeType.Event);
        Tap("閉じる", "Unit", "デフォルト");
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen() => new Walk(play, Presenter.Story).Take(taps: 400, proof: () =>
        {
            play.Host.Run(3);
            Tap("staminaBtn");
            play.WaitFor("スタミナ回復");
            play.Back();
        });
}
