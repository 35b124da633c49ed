/*
 * Checks which tabs, arrows, notes and footers a detail page offers when it shows a character or
 * sister through a preview. A test reaches the page through a screen of its own, a quest's reward,
 * or the local Open method, which puts a made-up result into a server answer before the preview
 * asks for it. AssertShows then compares the portrait, power and note with the expected record.
 * The pair in twins is one character in two states: index 0 as she comes, index 1 fully grown.
 */
using System.Text.Json.Nodes;
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the detail pages of characters whom the player does not own.</summary>
public sealed class PreviewTests : DetailSceneTestBase
{
    const int Stranger = Hisui;
    const string Grown = "★5最大育成";
    const string Note = "AttentionText";

    static readonly UnitEntity[] twins = UnitEntities.Previews(Stranger);

    /// <summary>Opens a preview, and replaces the answer of its endpoint with the given one.</summary>
    void Open(DetailPreview preview, ApiName endpoint, IResult answer)
    {
        play.GoTo(Presenter.Chara);
        // The visit to Chara comes first, so that RepositoryClient holds an envelope that can be
        // reused here; just its result is exchanged.
        JsonNode body = JsonNode.Parse(WireJson.Write(RepositoryClient.Envelope!))!;
        // A JsonNode that has a parent can't be put under another one, hence the clone.
        body["result"] = JsonNode.Parse(WireJson.Write(answer))!["result"]!.DeepClone();
        var told = new Interference { Body = BodyMask.Apply(body.ToJsonString(), play.Server.Masks.Request) };
        // Other endpoints get null and so keep their normal answers.
        play.Server.Interfere = name => name == endpoint ? told : null;
        TestPreviewScope.Open(play, preview);
    }

    void AssertShows(UnitEntity unit, bool hasNote)
    {
        Assert.Equal(unit.unit_id, View.PortraitId);
        Assert.True(play.Sees($"{unit.power}"), play.Describe());
        Assert.Equal(hasNote, play.Sees(Note));
    }

    [Fact]
    public void Her_own_screen_shows_her_as_she_comes_and_fully_grown_and_never_a_footer()
    {
        play.GoTo(Presenter.CharaDetail, new CharaDetailRootElementsModel(Stranger), from: Presenter.Chara);
        AssertShows(twins[0], hasNote: false);
        play.Tap(Grown);
        AssertShows(twins[1], hasNote: true);
        play.Tap("拡大");
        play.WaitFor("リセット");
        play.Back();
        play.WaitFor("LV1");
        // Time passes before the check for absent elements, which would prove nothing if they were
        // merely late to appear.
        play.Host.Run(0.6);
        Assert.All(["ホーム", "RightArrow", "図鑑"], absent => Assert.False(play.Sees(absent)));
        play.Back();
        Assert.Equal(Presenter.Chara, play.Screen);
    }

    [Fact]
    public void A_sisters_own_screen_has_two_tabs_too()
    {
        play.GoTo(Presenter.SisterDetail, new SisterDetailRootElementsModel(Mint));
        Assert.True(play.Sees("LV1/10") && !play.Sees(Note) && !play.Sees("ホーム"));
        play.Tap("最大育成");
        Assert.True(play.Sees("LV10/10") && play.Sees(Note));
    }

    [Fact]
    public void A_quests_reward_leads_back_to_its_stage_and_leaves_the_members_their_tabs()
    {
        Open(1, 5);
        CommonIconView reward = play.Find("firstRewards")!.GetAllInChildren<CommonIconView>(activeOnly: true)[1];
        // The icon is tapped by position, at its centre in world coordinates, because it is picked
        // by index and not by a text.
        play.Host.Tap(reward.Place.ToWorld(reward.Place.Rect.Center));
        play.WaitFor(Grown);
        play.Settle();
        play.Tap(Grown);
        play.Back();
        play.WaitFor("Start");
        Assert.True(BackGroundController.GetParent()!.GetAllInChildren<Image>(activeOnly: true).Count > 0);
        play.Hold("charas");
        Assert.True(play.Sees("上限解放") && play.Sees("図鑑") && !play.Sees(Note));
    }

    /// <summary>
    /// The answer holds twins[0], twins[1] and single. From the grown twin, the left arrow wraps
    /// round to single, who has no grown form and so shows no note. The next step returns to
    /// twins[1], not twins[0], so the chosen tab outlasts a character without tabs.
    /// </summary>
    [Fact]
    public void Pick_ups_are_walked_without_a_request_and_nobody_gets_anothers_twin()
    {
        UnitEntity single = UnitEntities.Previews(Ruri)[0];
        var answer = new GachaUnitDetailListRepository { result = { detail_unit_list = [.. twins, single] } };
        bool hasLeft = false;
        Open(new(PreviewSource.Gacha, 1, Back: () => hasLeft = true), ApiName.GachaUnitDetail, answer);
        // Listening starts after the preview has loaded, so that its own request isn't counted in
        // asked.
        Listen();
        play.Tap(Grown);
        play.Tap("LeftArrow");
        AssertShows(single, hasNote: false);
        play.Tap("LeftArrow");
        AssertShows(twins[1], hasNote: true);
        Assert.Empty(asked);
        play.Back();
        Assert.True(hasLeft);
    }

    [Fact]
    public void A_product_has_no_arrows()
    {
        Open(
            new(PreviewSource.Shop, Stranger),
            ApiName.ShopUnitDetail,
            new ShopUnitDetailRepository { result = { detail_unit_list = twins } }
        );
        AssertShows(twins[0], hasNote: false);
        Assert.True(play.Sees("カード") && play.Sees("キャラ詳細") && !play.Sees("RightArrow"));
    }

    [Theory]
    [InlineData(PreviewSource.Friend, false)]
    [InlineData(PreviewSource.Profile, true)]
    public void A_lent_character_is_only_read(PreviewSource source, bool explainsGauge)
    {
        // The lent record is described from the player's own Akari, which gives it real equipment
        // for the names checked at the end.
        UnitEntity lent = play.Arrange(call => call.Describe(call.Player.Get<CharacterBook>().Get(Akari)));
        Open(new(source) { OpenId = "1" }, ApiName.ProfileCharaDetail, new ProfileUnitDetailRepository { result = lent });
        // Neither a tap nor a hold on the weapon may open a popup here; the popup count of 0 below
        // proves both.
        play.Tap("Weapon");
        play.Hold("Weapon");
        AssertShows(lent, hasNote: false);
        Assert.Equal(0, PopupController.GetPopupLength());
        Assert.Equal(explainsGauge, play.Sees("覚醒ゲージ"));
        Assert.All(["LV1", "拡大", "衣装切替", "図鑑", "RightArrow"], absent => Assert.False(play.Sees(absent)));
        play.Tap("装備詳細");
        Assert.All(lent.equip_data, piece => Assert.Contains(piece.equip_name, play.Texts));
    }

    [Fact]
    public void An_answer_without_anybody_leads_back()
    {
        // The repository is left without any units. Open passes through Chara, yet the test
        // expects to end on Home.
        Open(new(PreviewSource.Shop, Stranger), ApiName.ShopUnitDetail, new ShopUnitDetailRepository());
        Assert.Equal(Presenter.Home, play.Screen);
    }
}
