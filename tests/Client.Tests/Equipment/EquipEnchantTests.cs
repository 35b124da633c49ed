using VEM.Server;

namespace VEM.Tests.Equipment;

public sealed class EquipEnchantTests : SmithyTestBase
{
    const string Normal = "エンチャント変更";
    const string Rare = "オーバーエンチャント変更";

    static int Powder => Prices.Powder;

    static OwnedEquipment Resonated
    {
        get
        {
            OwnedEquipment piece = Awakened with { Resonance = Prices.Resonances.Length };
            return piece with { Level = piece.MaxLevel };
        }
    }

    int[] ChangedFrames => [.. Enumerable.Range(1, 4).Where(frame => Piece.Enchants[frame - 1] != Awakened.Enchants[frame - 1])];

    [Theory]
    [InlineData(0, new[] { 1, 2, 3 }, Normal)]
    [InlineData(1, new[] { 1, 2, 3 }, Normal, "数値のみ")]
    [InlineData(2, new[] { 2 }, Normal, "選んで変更", "+3%")]
    [InlineData(3, new[] { 1 }, Normal, "数値のみ", "選んで変更")]
    [InlineData(2, new[] { 4 }, Rare)]
    [InlineData(3, new[] { 4 }, Rare, "数値のみ")]
    public void Each_kind_of_draw_takes_its_price_and_changes_its_frames(int kind, int[] frames, params string[] road)
    {
        int powder = Prices.Draws[kind].Powder;
        // If the kind is even, the player has enough powder for two draws. If it is odd, one piece of powder is missing for the second
        // draw.
        bool isEnough = kind % 2 == 0;
        Hold(Powder, 2 * powder - (isEnough ? 0 : 1));
        Open(Resonated);
        Tap(["切替", .. road, "抽選する", "変更する", "決定"]);
        Assert.Equal((powder - (isEnough ? 0 : 1), isEnough), (Held(Powder), IsOn("抽選する")));
        Assert.Subset(frames.ToHashSet(), ChangedFrames.ToHashSet());
        Assert.NotEmpty(ChangedFrames);
        play.Back();
        // Each value is shown twice: in the panel and in the status window.
        Assert.All(Piece.Enchants, held => Assert.True(play.Texts.Count(text => text == $"+{held.Value}{held.Kind.Unit}") >= 2));
    }

    [Fact]
    public void The_question_before_another_draw_can_be_muted_until_tomorrow()
    {
        Hold(Powder, 300);
        Hold(Coin, 900_000);
        Open(Resonated);
        Tap(Normal, "抽選する");
        int asked = 0;
        for (int draw = 0; draw < 12; draw++)
        {
            Tap("連続エンチャント");
            if (!play.Sees("再抽選確認"))
                continue;
            asked++;
            Tap("今日はもう表示しない", "決定");
        }
        // Each of two questions was asked once, and then muted: one before another draw, and one before a result of the best tier is
        // discarded.
        Assert.Equal((2, 300 - 13 * Prices.Draws[0].Powder), (asked, Held(Powder)));
        play.Time.Advance(TimeSpan.FromDays(1));
        Tap("連続エンチャント", "連続エンチャント");
        Assert.True(play.Sees("再抽選確認"));
    }

    [Theory]
    [InlineData(ApiName.EquipEnchantFix, "変更する")]
    [InlineData(ApiName.EquipEnchantDelete, "破棄する")]
    public void A_refused_answer_leaves_the_draw_open(ApiName refused, string answer)
    {
        Open(Resonated);
        Tap(Normal, "抽選する", "効果一覧", "閉じる", answer);
        EnchantDraw? drawn = Piece.Drawn;
        Refuse(refused);
        play.Tap("決定");
        play.WaitFor(Refused);
        // Undo the player's decision: the server has carried it out, although its reply was replaced by an error.
        play.Arrange(call => call.Player.Get<EquipmentBook>().Get(1).Drawn = drawn);
        play.Server.Interfere = null;
        play.Back();
        Assert.Equal(2, PopupController.GetPopupLength());
        Tap(answer, "決定");
        Assert.Equal((1, null), (PopupController.GetPopupLength(), Piece.Drawn));
    }

    [Theory]
    [InlineData(2, "変更する")]
    [InlineData(4, "変更する")]
    [InlineData(4, "破棄する")]
    public void A_draw_that_was_left_waiting_is_offered_again(int frame, string answer)
    {
        Enchant[] drawn = Awakened.Enchants;
        drawn[frame - 1] = drawn[frame - 1] with { Value = 5.5f };
        Open(Resonated with { Drawn = new(drawn, [frame]) });
        play.WaitFor("未確定の抽選結果");
        Assert.True(play.Sees("+5.5%"));
        Tap(answer, "キャンセル", answer, "決定");
        Assert.Equal(answer == "変更する" ? [frame] : [], ChangedFrames);
        Assert.Equal((0, null), (PopupController.GetPopupLength(), Piece.Drawn));
    }

    [Fact]
    public void The_list_of_effects_tells_the_range_of_each()
    {
        Open(Resonated);
        Tap(Normal, "抽選する", "効果一覧");
        string[] told = [.. play.Texts.Where(text => text.Contains('～'))];
        Assert.NotEmpty(told);
        Assert.Subset(EnchantTable.All.Select(kind => $"{kind.Least}{kind.Unit}～{kind.Most}{kind.Unit}").ToHashSet(), told.ToHashSet());
    }

    [Fact]
    public void The_answers_wait_for_the_reveal()
    {
        Open(Resonated);
        Tap(Normal);
        play.Host.Tap(play.Find("抽選する")!);
        Assert.True(play.Host.RunUntil(() => play.Sees("gaugeShine")));
        play.Host.Tap(play.Find("変更する")!);
        play.Host.Run(5);
        Assert.Equal(2, PopupController.GetPopupLength());
        Tap("変更する");
        Assert.Equal(3, PopupController.GetPopupLength());
    }

    [Fact]
    public void The_rare_frame_waits_for_the_first_resonance()
    {
        Open(Awakened);
        Tap("エンチャント");
        Assert.True(IsDimmed("overEnchantButton"));
        play.Tap(Rare);
        play.WaitFor("覚醒強化を行うと解放されます");
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_smithy()
    {
        Hold(Powder, 300);
        Hold(StandIn, 9);
        Hold(Prices.ResonanceItem, 9);
        Own(Awakened with { IsLocked = true }, Grown with { Id = 30003, IsLocked = true });
        var smithy = new EquipPresenterElementsModel(EquipSubPresenterType.EquipStrengthen, EquipData: new() { U_Id = 1 });
        var walk = new Walk(play, Presenter.Equip) { Elements = () => smithy, CloseOwnPopup = DiscardDraw };
        walk.Take(taps: 600, proof: () => play.GoTo(Presenter.Equip, smithy));

        void DiscardDraw()
        {
            if (play.Sees("破棄確認"))
                Tap("決定");
        }
    }
}
