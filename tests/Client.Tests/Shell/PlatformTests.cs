namespace VEM.Tests;

/// <summary>Tests of the platform's menu and pages, and its check of the texts that players write.</summary>
public sealed class PlatformTests : IDisposable
{
    readonly PlayHost play = new();

    public PlatformTests() => play.GoTo(Presenter.Home);

    public void Dispose() => play.Dispose();

    [Fact]
    public void The_drawer_opens_pages_and_closes_beside_its_list_or_by_the_back_key()
    {
        play.Tap("menuButton");
        play.Tap("アカウント");
        // The page arrives some frames after the tap, so the test waits for its text.
        play.Host.RunUntil(() => play.Texts.Any(text => text.Contains("このパソコンのためのアカウント")));
        Assert.Contains(play.Texts, text => text.Contains("このパソコンのためのアカウント"));
        play.Tap("btns");
        // This point lies beside the drawer's list. Afterwards neither the hide button nor the
        // list may be left.
        play.Host.Tap(new Vector2(500, 0));
        play.Host.Run(1);
        Assert.False(play.Sees("hideButton") || play.Sees("menuList"));

        play.Tap("menuButton");
        play.Back();
        play.Host.Run(1);
        Assert.False(play.Sees("hideButton"));
        // The back key must be used up by closing the drawer and may not open a popup as well.
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    [Fact]
    public void The_drawers_button_goes_where_it_is_dragged_and_stays_in_reach()
    {
        SceneObject button = play.Find("menuButton")!;
        play.Host.Drag(new Vector2(button.Place.Position.X, button.Place.Position.Y), new Vector2(200, 900));
        play.Host.Run(1);
        // The button takes over the 200 across, but the 900 upwards is cut to 336, so that it
        // stays within reach.
        Assert.Equal(new Vector3(200, 336, 0), button.Place.Position);
        // Letting go after a drag must not count as a click that opens the drawer. The tap that
        // follows shows that a real click still does.
        Assert.False(play.Sees("hideButton"));
        play.Tap("menuButton");
        Assert.True(play.Sees("hideButton"));
    }

    [Fact]
    public void The_drawers_button_stands_aside_where_a_screen_asks_for_it_until_the_player_has_placed_it()
    {
        Place button = play.Find("menuButton")!.Place;
        Vector3 usual = button.Position;
        // The place is a sibling of the button at position zero. While it is active it draws the
        // button to itself, and when inactive it lets the button return to its usual position.
        var place = new SceneObject("place", button.Object.Parent);
        place.GetOrAdd<DrawerButtonPlace>();
        (bool IsShown, Vector3 Position)[] steps = [(true, Vector3.Zero), (false, usual), (true, Vector3.Zero)];
        foreach (var (isShown, position) in steps)
        {
            place.SetActive(isShown);
            play.Host.Run(0.1f);
            Assert.Equal(position, button.Position);
        }

        // The drag starts at zero because the button stands at the place at that moment. From then
        // on the player's choice counts, so destroying the place must not send the button back to
        // its usual position.
        play.Host.Drag(Vector2.Zero, new Vector2(200, 100));
        place.Destroy();
        play.Host.Run(1);
        Assert.Equal(new Vector3(200, 100, 0), button.Position);
    }

    [Fact]
    public void The_drawers_button_leaves_and_returns_with_the_header()
    {
        HeaderController.Hide().Forget();
        play.Host.Run(1);
        Assert.False(play.Sees("menuButton"));
        HeaderController.Show(HeaderType.First, forced: false).Forget();
        play.Host.Run(1);
        Assert.True(play.Sees("menuButton"));
    }

    /// <summary>
    /// Answers at once with a fixed result, so the callback has already run when the inspection
    /// call returns.
    /// </summary>
    sealed class Inspector(KavInspectionResult answer) : KavGamesStoreSdk
    {
        public override void Inspection(InspectionParameter parameter, Action<KavInspectionResult> callback) => callback(answer);
    }

    /// <summary>
    /// Each row holds the ids of the inspected texts, an error, and the number expected from them.
    /// The first id counts; an id that is no number, an empty list or an error gives 0.
    /// </summary>
    public static TheoryData<string[], string?, int> Inspections =>
        new()
        {
            { ["4711", "4712"], null, 4711 },
            { ["?"], null, 0 },
            { [], null, 0 },
            { ["4711"], "busy", 0 },
        };

    [Theory]
    [MemberData(nameof(Inspections))]
    public void Whoever_has_a_text_inspected_hears_of_it(string[] texts, string? error, int expected)
    {
        KavGamesStoreSdkManager platform = GameManager.Instance.KavSDKManager;
        platform.SDK = new Inspector(
            new([.. texts.Select(id => new KavInspectedText(id, ""))], error is null ? null : new KavError(error))
        );
        var answers = new List<int>();
        platform.KavSDKInspectionApi("こんにちは", answers.Add);
        // Comparing whole lists also checks that the callback comes exactly once, even after an
        // error.
        Assert.Equal([expected], answers);
    }

    [Fact]
    public void Without_the_servers_words_the_maintenance_screen_leads_to_the_store()
    {
        Uri? opened = null;
        // The address is recorded here instead of being opened in a real browser.
        Application.Browser = page => opened = page;
        ClientSettings.Current = ClientSettings.Current with { Platform = new() { StorePage = "https://store.example/pelloran" } };
        play.GoTo(Presenter.Maintenance);
        play.Tap("updateButton");
        Assert.Equal("https://store.example/pelloran", opened?.AbsoluteUri);
    }
}
