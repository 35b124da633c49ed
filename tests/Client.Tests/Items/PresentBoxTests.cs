/*
 * Covers the present box from its badge on the home screen to its list, filter, history and reward
 * details. Most tests put their own presents on the server through Open or Fill, tap through the
 * box, and compare the visible texts, Rows and the badge with the server's data. The base class
 * supplies the host, the list of called endpoints and the refusal of a chosen endpoint. Its Tap
 * waits until the screen is at rest, so the texts can be read right after it.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class PresentBoxTests : ItemsTestBase
{
    const string Title = "プレゼントボックス";
    const string ExpiryWarning = "※期限が切れたプレゼントは自動的に削除されます。一度に受け取れるプレゼントは100件までです。";

    static readonly string stone = ItemTable.Get(ItemTable.Stone).Name;

    static string Stones(int count) => $"{stone}×{count}";

    /// <summary>Replaces the presents in the box.</summary>
    /// <param name="days">The number of days on which the presents can be received, including today.</param>
    void Fill(int days, params Reward[] presents) =>
        play.Arrange(call =>
        {
            // The old presents have to go first, because the tests count on knowing the exact
            // content of the box.
            call.Player.Get<PresentBook>().Waiting.Clear();
            Array.ForEach(presents, present => call.SendPresent(present, "おためし", call.AfterDays(days)));
        });

    /// <summary>Opens the box. If presents are given, they replace those in the box, and expire today.</summary>
    void Open(params Reward[] presents)
    {
        // Without arguments the box keeps its content, which lets a test call Fill with another
        // period first.
        if (presents.Length > 0)
            Fill(days: 1, presents);
        play.GoTo(Presenter.Home);
        Tap("プレゼント");
    }

    int Waiting => play.Player.Get<PresentBook>().Waiting.Count;
    string Badge => BadgeOf("プレゼント");

    /// <summary>
    /// The badge is the one label under the button whose text is not the button's own. Single makes
    /// the test fail if there is no such label or more than one.
    /// </summary>
    string BadgeOf(string button) =>
        play.Find(button)!
            .GetInParents<ButtonWrapper>()!
            .Object.GetAllInChildren<VEMTextLabel>()
            .Single(label => label.Text != button)
            .Text;

    /// <summary>
    /// Inactive row views are skipped, so the result holds only the rows in use, in the order of
    /// the list view.
    /// </summary>
    string[] Rows =>
        [
            .. play.Find<PopupPresentBoxView>()!
                .Object.GetInChildren<ListView>()!
                .GetItemViews()
                .Where(row => row.Object.IsActive)
                .Select(row => row.Object.GetAllInChildren<VEMTextLabel>().Single(label => label.Object.Name == "itemName").Text),
        ];

    [Fact]
    public void A_present_is_listed_counted_and_remembered_and_the_badge_is_one_lower()
    {
        Fill(days: 2, Reward.Coins(5), Reward.Stones(500), Reward.Item(10001));
        Open();
        (int waiting, int stones) = (Waiting, Held(ItemTable.Stone) + Held(ItemTable.PaidStone));
        AssertSees($"{waiting}/999", ExpiryWarning, "あと2日");
        Tap("受け取る", near: Stones(500));
        AssertSees(stone, "×500");
        // The total on the screen covers free and paid stones together. Its thousands separators
        // are removed before the comparison.
        Assert.Contains(play.Texts, text => text.Replace(",", "") == $"{stones + 500}");
        play.Back();
        Tap("受取履歴");
        Assert.Equal([Stones(500)], Rows);
        Assert.False(CanPress("一括受取") || play.Sees("受け取る") || play.Sees("countRoot"));
        Tap("閉じる");
        Assert.Equal($"{waiting - 1}", Badge);
    }

    [Fact]
    public void A_mission_that_a_present_achieves_is_counted_at_home_at_once()
    {
        play.Arrange(call =>
        {
            MissionList list = MissionTable.All.First(list => list.Kind == MissionListKind.Beginner);
            // The mission needs just one received present. Its progress and its receipt are both
            // removed, so that the next present achieves it again.
            int mission = list.Missions.First(mission => mission is { Deed: DeedKind.PresentReceived, Target: 1 }).Id;
            MissionBook.Sheet sheet = call.Player.Get<MissionBook>().Sheets[list.Id].Value;
            sheet.Progress.Remove(mission);
            sheet.Received.Remove(mission);
        });
        Open(Reward.Stones(500), Reward.Coins(5));
        int before = Count();
        Tap("受け取る", near: Stones(500));
        play.Back();
        Tap("閉じる");
        Assert.Equal(before + 1, Count());

        int Count() => int.Parse(BadgeOf("ミッション"));
    }

    [Fact]
    public void Receiving_all_takes_what_the_filter_shows_in_the_order_shown()
    {
        Open(Reward.Stones(1), Reward.Item(10001, 2), Reward.Sister(Torte), Reward.Stones(4));
        Tap("しぼりこみ");
        Tap("スタミナ");
        Tap("キャンセル");
        // Cancelling must drop the chosen filter: all four rows remain, and the list is not
        // fetched a second time.
        Assert.Equal((4, 1), (Rows.Length, calls.Count(name => name == ApiName.PresentBoxReciveList)));

        Tap("しぼりこみ");
        Tap("ヴァルネ晶");
        Tap("キャラ・他");
        Tap("決定");
        Tap("▼降順");
        // The stamina item is filtered out, and the other three appear in the order in which they
        // were sent.
        Assert.Equal([Stones(1), "シスター・トルテ×1", Stones(4)], Rows);
        Tap("一括受取");
        // Equal rewards are shown as one, with their sum.
        Assert.Equal(["×5", stone, "×1", "シスター・トルテ"], play.Texts.SkipWhile(text => text != "×5").Take(4));
        Tap("閉じる");
        AssertSees("該当するプレゼントはありません");
        // The one present still waiting is the stamina item that the filter hid. Receiving all
        // must not touch it.
        Assert.Equal((false, 1), (CanPress("一括受取"), Waiting));

        Tap("受取履歴");
        AssertSees("▼降順");
        // The history runs the other way round: what was received last comes first.
        Assert.Equal([Stones(4), "シスター・トルテ×1", Stones(1)], Rows);
        Assert.False(play.Sees("attentionText") || play.Sees(ExpiryWarning));
    }

    [Fact]
    public void Notes_tell_what_stayed_what_ended_and_what_became_pieces()
    {
        const int limited = 20007;
        int piece = CharacterTable.Get(Ruri).Piece;
        // This leaves room for one more, so the three sent below cannot all be taken in.
        Hold(limited, ItemTable.Get(limited).Limit - 1);
        Open(Reward.Character(Ruri), Reward.Item(limited, 3));
        // This present is sent when the box is already open and ends at the current moment, so it
        // is over by the time of the tap.
        play.Arrange(call => call.SendPresent(Reward.Coins(5), "", call.Now));
        int pieces = Held(piece);
        Tap("一括受取");
        AssertSees(
            ItemTable.Get(piece).Name,
            $"×{Held(piece) - pieces}",
            "※所持上限を超えるものは、プレゼントボックスに残っています。",
            "※受取期限を過ぎたプレゼントは、受け取れませんでした。",
            "※すでに仲間のキャラは、ピースに変換されました。"
        );
        Tap("閉じる");

        Tap("受け取る");
        Assert.Contains(play.Texts, text => text.StartsWith("所持上限のため"));
        Tap("閉じる");
        // The remaining present ends today. The clock passes that end while the open box still
        // lists it, so the next attempt meets an expired present.
        play.Time.Advance(TimeSpan.FromHours(13));
        Tap("受け取る");
        Assert.Contains(play.Texts, text => text.StartsWith("期限切れのため"));
        Tap("閉じる");
        Assert.Empty(Rows);
    }

    [Theory]
    [InlineData("item 10001", "アイテム詳細")]
    [InlineData("equipment 10003", "装備詳細")]
    [InlineData("frame 1001", "未所持")]
    [InlineData("frame 1", "アイテム詳細")] // The player has it already, so it comes as coins.
    public void An_icon_opens_the_detail_of_its_kind(string reward, string text)
    {
        Open(Reward.Parse(reward)!);
        Tap("iconView");
        AssertSees(text);
        // Opened from the box, a detail must offer neither a further detail nor the use of the
        // item.
        Assert.False(play.Sees("詳細") || play.Sees("使う"));
        play.Back();
        Tap("受け取る");
        AssertSees("受取完了");
    }

    [Fact]
    public void A_pack_leads_on_to_its_contents_and_to_a_pack_among_them()
    {
        Pack pack = PackTable.Find(20003)!;
        // Contents of a group share its percentage equally. For example, 50 percent over three
        // contents gives 16.666..., shown as 16.66%.
        PackGroup group = pack.Groups[0];
        Reward inner = pack.Contents().First(content => content.Kind == RewardKind.Item && PackTable.Find(content.Id) is not null);
        Open(Reward.Item(pack.Id));
        Tap("iconView");
        Assert.False(play.Sees("使う"));
        Tap("詳細");
        play.Back();
        Tap("詳細");
        // Each probability is rounded down to two decimals.
        AssertSees("抽選詳細", $"{group.Percent}%", $"{Math.Floor(100m * group.Percent / group.Contents.Length) / 100:0.00}%");
        // The detail was opened twice, but the contents may be fetched only once.
        Assert.Single(calls, ApiName.GetGroupItemDetail);
        Tap("iconView", near: TextOf(inner));
        Tap("詳細");
        AssertSees(TextOf(PackTable.Find(inner.Id)!.Contents().First()));

        static string TextOf(Reward item) => $"{ItemTable.Get(item.Id).Name}×{item.Count}";
    }

    [Theory]
    [InlineData("character 1007001", Presenter.CharaDetail)]
    [InlineData("sister 2004001", Presenter.SisterDetail)]
    public void Back_from_somebodys_detail_the_box_is_open_on_the_same_tab(string reward, Presenter screen)
    {
        Open(Reward.Parse(reward)!);
        Tap("受け取る");
        // A character's entrance has to be watched before the result can be closed. A sister has
        // none here.
        if (screen == Presenter.CharaDetail)
            play.WatchEntrance();
        Tap("閉じる");
        Tap("受取履歴");
        Tap("iconView");
        Assert.Equal(screen, play.Screen);
        play.Back();
        play.WaitFor(Title);
        AssertSees("受取済み");
    }

    [Fact]
    public void A_box_that_showed_only_the_history_leaves_the_badge()
    {
        // The box opens directly on its history, so the badge must stay right although the waiting
        // presents were not shown.
        play.GoTo(Presenter.Home, new HomePresenterElementsModel(HomeOpenPopupType.PresentBox, (int)PresentBoxListType.History));
        play.WaitFor("受け取ったプレゼントはありません");
        Tap("閉じる");
        Assert.Equal($"{Waiting}", Badge);
    }

    /// <summary>
    /// Each endpoint is paired with the button that calls it. The first has none, because opening
    /// the box already fetches the list.
    /// </summary>
    [Theory]
    [InlineData(ApiName.PresentBoxReciveList, null)]
    [InlineData(ApiName.PresentBoxHistoryList, "受取履歴")]
    [InlineData(ApiName.PresentBoxRecive, "一括受取")]
    public void A_refusal_closes_the_box_and_home_works_on(ApiName refused, string? button)
    {
        play.GoTo(Presenter.Home);
        // Set only after home has been reached, so that the refusal meets the box and not the way
        // there.
        Refused = refused;
        play.Tap("プレゼント");
        if (button is not null)
            play.Tap(button);
        play.Host.Run(1);
        Tap("閉じる");
        Assert.False(play.Sees(Title));
        // With the refusal lifted, the box must open again, which shows that the home screen still
        // takes taps.
        Refused = null;
        Tap("プレゼント");
        AssertSees(Title);
    }
}
