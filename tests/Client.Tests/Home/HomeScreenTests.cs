/*
 * Plays on the home screen with taps, swipes and the back key, and reads the outcome from the
 * scene, the popups, the sound and the player's books on the server. The constructor enters the
 * screen and waits for its campaign text, so each test starts on a loaded home. For a special
 * state, a test changes the player's books or replaces answers through Interfere, and then enters
 * home again. Animations and calls advance only while the host runs, which is why waits stand
 * between an action and its check.
 */
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the home screen with a real server.</summary>
public sealed class HomeScreenTests : IDisposable
{
    readonly PlayHost play = new();

    public HomeScreenTests() => Enter();

    void Enter(IPresenterElementsModel? elements = null)
    {
        play.GoTo(Presenter.Home, elements);
        play.WaitFor("キャンペーン実施中");
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Converts a point counted from the top left of a 1280 x 720 screen, with y downwards, to one
    /// counted from the center, with y upwards. At(690, 400) is (50, -40).
    /// </summary>
    static Vector2 At(float x, float y) => new(x - 640, 360 - y);

    /// <summary>Swipes sideways. The swipe begins on a character, because this must work as well.</summary>
    void Swipe(int way)
    {
        // With way 1 the finger moves 150 to the right, which brings in the place on the left,
        // "Third". With -1 it goes the other way. The run afterwards lets the places finish
        // moving.
        play.Host.Drag(At(640, 300), At(640 + way * 150, 300));
        play.Host.Run(0.8);
    }

    /// <summary>
    /// Checks the names in a fixed order, so that the result can be compared as one text. A name is
    /// left out if its object isn't found or has no HomeCharaView.
    /// </summary>
    string Standing() =>
        string.Join(
            ' ',
            new[] { "First", "Second", "Third", "Unique", "Guest" }.Where(name => play.Find(name)?.Get<HomeCharaView>() is not null)
        );

    [Fact]
    public void Swipes_lead_from_place_to_place_and_no_further()
    {
        Assert.Equal("First Unique Guest", Standing());
        Swipe(1);
        Assert.Equal("Third", Standing());
        Swipe(1);
        Assert.Equal("Third", Standing());
        Swipe(-1);
        Assert.Equal("First Unique Guest", Standing());
        Assert.False(play.Sees("Jukebox"));
        // A tap on the mark at the screen's edge leads to the same place as a swipe.
        play.Tap("rightAdvAnnounce");
        play.Host.Run(0.8);
        Assert.Equal("Second", Standing());
        Assert.True(play.Sees("Jukebox"));
    }

    [Fact]
    public void A_greeting_ends_when_its_speaker_goes()
    {
        play.GoTo(Presenter.Home);
        // The voice must be heard first, or the silence after the swipe would prove nothing.
        Assert.True(play.Host.RunUntil(() => SoundManager.Instance.IsPlayVoice(0)));
        Swipe(1);
        Assert.False(SoundManager.Instance.IsPlayVoice(0));
    }

    [Fact]
    public void The_places_effects_go_with_the_screen()
    {
        // Counts the cached templates by a part of their path. The check for 3 comes first,
        // because with a wrong path the final 0 would pass as well.
        static int Held() => AssetWrapper<Template>.GetCache().Count(asset => asset.Path.Contains("/HomeEffBack_"));
        Assert.Equal(3, Held());
        play.GoTo(Presenter.Mission);
        play.Settle();
        Assert.Equal(0, Held());
    }

    [Fact]
    public void A_tapped_character_jumps_with_another_face_and_says_something()
    {
        // Gives the greeting time to end, so that the height read below is that of a character at
        // rest.
        play.Host.Run(6);
        HomeCharaView first = play.Find("First")!.Get<HomeCharaView>()!;
        var body = first.Object.GetInChildren<CharacterView>()!;
        float rest = body.Place.LocalPosition.Y;
        play.Host.Tap(At(690, 400));
        Assert.NotEqual(rest, body.Place.LocalPosition.Y);
        Assert.NotEqual("face1", body.Chara!.RenderComp!.Skeleton!.Skin!.Name);
        Assert.True(play.Host.RunUntil(() => Words(first).Length > 0, 1));
        Assert.Equal(rest, body.Place.LocalPosition.Y);
        // Each reaction adds one voice to the book, so the guest's must raise this count by
        // exactly one.
        int heard = play.Player.Get<HomeVoiceBook>().Ids.Count;

        // Another character interrupts the first one.
        HomeCharaView guest = play.Find("Guest")!.Get<HomeCharaView>()!;
        play.Host.Tap(At(360, 420));
        Assert.True(play.Host.RunUntil(() => Words(guest).Length > 0, 2));
        Assert.Equal(("", "face1"), (Words(first), body.Chara.RenderComp.Skeleton.Skin!.Name));
        Assert.Equal(heard + 1, play.Player.Get<HomeVoiceBook>().Ids.Count);
        // The voices are short, so the text stays a little longer for the player to read it.
        play.Host.Run(1.5);
        Assert.NotEqual("", Words(guest));
        Assert.True(play.Host.RunUntil(() => Words(guest).Length == 0, 10));
    }

    /// <summary>
    /// Gives an empty text if the label is missing, inactive or without text, so "" means that the
    /// character is silent.
    /// </summary>
    static string Words(HomeCharaView chara) =>
        chara.Object.GetAllInChildren<VEMTextLabel>().Find(label => label.Object.Name == "words" && label.Object.IsActive)?.Text ?? "";

    [Fact]
    public void An_events_banner_leads_to_its_event_and_back()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.SubdueEvent, true);
        // Mark the event as visited and its rewards as received, so that the event opens without popups.
        play.Arrange(call =>
        {
            EventVisit visit = call.VisitEvent(300001);
            visit.Know().Top<SubdueEventTopEntity>();
            foreach (RewardTrack track in visit.Event.Tracks)
                visit.GiveSteps(track);
        });
        play.Tap("bannerList");
        play.WaitFor("討伐報酬");
        play.Settle();
        play.Back();
        // Describe is passed along so that a failure tells what was on the screen.
        Assert.True(play.Screen == Presenter.Home, play.Describe());
    }

    [Fact]
    public void The_book_above_a_character_opens_her_own_stories()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Story, true);
        play.Tap("advBtn");
        play.WaitFor("陽ノ瀬 あかり");
        Assert.Equal(Presenter.Story, play.Screen);
        play.Settle();
        play.Back();
        Assert.True(play.Screen == Presenter.Home, play.Describe());
    }

    [Fact]
    public void Banners_turn_by_themselves_unless_the_player_holds_them()
    {
        var banners = play.Find<InfinityScroll>()!;
        Vector2 place = banners.Place.ToWorld(banners.Place.Rect.Center);
        // The content moves left by 336 for each page, so X is negated: -672 gives page 2.
        int Page() => (int)MathF.Round(-banners.Object.GetInChildren<ScrollArea>()!.Content!.Place.AnchoredPosition.X / 336);
        int before = Page();
        Assert.True(play.Host.RunUntil(() => Page() == before + 1, 8));
        // Holds the banners for 12, longer than the 8 within which they turned by themselves. The
        // step after Down lets the loop see the touch before it moves. A drag of 40 is too short
        // to change the page, so after the release the same page stays until the next turn by
        // itself.
        play.Host.Loop.Input.Report(0, TouchPhase.Down, place);
        play.Host.Step();
        play.Host.Loop.Input.Report(0, TouchPhase.Move, place + new Vector2(40, 0));
        play.Host.Run(12);
        Assert.Equal(before + 1, Page());
        play.Host.Loop.Input.Report(0, TouchPhase.Up, place + new Vector2(40, 0));
        play.Host.Run(3);
        Assert.Equal(before + 1, Page());
        Assert.True(play.Host.RunUntil(() => Page() == before + 2, 8));
    }

    [Fact]
    public void The_way_back_opens_the_menu_again_and_greets_nobody()
    {
        Enter(new HomePresenterElementsModel(HomeOpenPopupType.Menu, 0));
        Assert.Equal(1, PopupController.GetPopupLength());
        Assert.Equal("", Words(play.Find("First")!.Get<HomeCharaView>()!));
    }

    [Fact]
    public void A_story_that_waits_is_told_and_saved_before_the_screen_opens()
    {
        List<ApiName> called = EnterWith(home =>
            home.play_scenario = new FirstPlayScenarioEntity
            {
                adv_id = 12,
                adv_file_name = "MainScenario/MainScenario0000",
                adv_label_name = "Main00004",
            }
        );
        // Enter has returned by now, so a save in this list was made before the home screen was
        // ready.
        Assert.Contains(ApiName.StoryDataSave, called);
        Assert.Equal("First Unique Guest", Standing());
        Assert.True(HeaderController.IsActive() && play.Sees("ミッション"));
    }

    [Fact]
    public void A_chapter_that_begins_on_the_way_back_to_the_menu_is_announced_once_its_stones_are_given()
    {
        // With nothing read, a chapter begins on entering home. Its save is refused the first
        // time, so nothing may be announced or given until the second visit, when the save
        // succeeds.
        play.Player.Get<StoryBook>().Read.Clear();
        var refusal = new Interference { Refusal = Refusal.Notice("いまは記録できません") };
        play.Server.Interfere = name => name == ApiName.StoryDataSave ? refusal : null;
        play.GoTo(Presenter.Home, new HomePresenterElementsModel(HomeOpenPopupType.Menu, 0));
        play.Tap("閉じる");
        Assert.Equal(0, PopupController.GetPopupLength());
        play.Server.Interfere = null;
        play.GoTo(Presenter.Home, new HomePresenterElementsModel(HomeOpenPopupType.Menu, 0));
        play.WaitFor("アイテム獲得");
        Assert.Contains(play.Texts, text => text.Contains("がはじまりました"));
        play.Back();
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    [Fact]
    public void A_won_story_battle_is_told_of_on_the_way_back_to_the_menu()
    {
        Episode fight = EpisodeTable.All.First(each => each.Battle is not null);
        // Written straight into the book on the server, so the client first hears of the win when
        // it enters home.
        play.Arrange(call => call.Player.Get<StoryBook>().Won.Add(fight.Id));
        play.GoTo(Presenter.Home, new HomePresenterElementsModel(HomeOpenPopupType.Menu, 0));
        play.WaitFor("アイテム獲得");
        Assert.Contains(play.Texts, text => text.Contains(fight.Title));
    }

    [Fact]
    public void Recommended_products_that_are_gone_take_their_icon_with_them()
    {
        // The home data still promises products, so the icon appears, but EnterWith answers the
        // product list with an empty result. The swipe at the end shows that the screen still
        // accepts input.
        EnterWith(home => home.recommend_shop_data = new() { is_recommend_shop = 1, recommend_shop_limit_time_text = "01:00:00" });
        play.Tap("おすすめ");
        Assert.False(play.Sees("おすすめ"));
        Swipe(1);
        Assert.Equal("Third", Standing());
    }

    /// <summary>Opens the home screen again with another answer of the server, and without recommended products.</summary>
    /// <returns>The endpoints that are called while the screen opens, and afterwards.</returns>
    List<ApiName> EnterWith(Action<HomeDataResultEntity> change)
    {
        var home = (HomeDataRepository)RepositoryClient.Get(ApiName.HomeData)!;
        change(home.result);
        // Joins two JSON objects into one: the envelope loses its closing brace here and the home
        // data its opening brace below, so {"a":1} and {"result":{}} become {"a":1,"result":{}}.
        // Neither may be empty, or the comma would make the JSON invalid.
        string envelope = WireJson.Write((CommonRepository)RepositoryClient.Get(ApiName.Common)!)[..^1];
        var called = new List<ApiName>();
        // Stays in place after this method returns, so later calls are recorded and replaced too.
        // For null, the server answers as usual.
        play.Server.Interfere = name =>
        {
            called.Add(name);
            return name switch
            {
                ApiName.HomeData => new Interference { Body = $"{envelope},{WireJson.Write(home)[1..]}" },
                ApiName.RecommendShopProductList => new Interference { Body = $"{envelope},\"result\":{{}}}}" },
                _ => null,
            };
        };
        Enter();
        return called;
    }
}
